/*
 * Builds the notebook text for the end of the story: three new entries, then further notes pushed
 * onto entries that earlier chapters export. The pushes run once, when the module is first loaded,
 * and change the imported arrays themselves, so other code holding those entries sees the longer
 * lists. C5_END is a stock of alternatives and can't be read straight through. Its four notes
 * about the lake of fire cover Ari taken or not, with the witches' blade or only the knife. Notes
 * have no identifier, so a number can refer to one only by its place; inserting in the middle
 * would shift the later ones.
 */
import type { EntryRecord } from '../../data/records';
import { BOOK_DSPAWN, L_MACE, ORC_DEATH, PROMISE } from '../c1/journal';
import { RIVERA } from '../c2/journal';
import { EDGARDO } from '../c3/journal';

// The notes that this chapter adds to the heroine's notebook; chapter 1's journal.ts explains their form.

export const C5_END: EntryRecord = {
  ID: 501,
  heading: { en: 'Devotion', de: 'Ergebenheit', ru: 'Верность', pt: 'Devoção', it: 'Devozione' },
  nodes: [
    { text: {
      en: '<p>Rivera came back through the gate, and Sir Brash with her. He said he would kill me, and then he turned on her.</p>',
      de: '<p>Rivera kam durch das Tor zurück, und Sir Brash mit ihr. Er sagte, dass er mich umbringt, und dann wandte er sich gegen sie.</p>',
      ru: '<p>Ривера вернулась через портал, и с ней сэр Браш. Он сказал, что убьёт меня, а потом обернулся против неё.</p>',
      pt: '<p>Rivera voltou pelo portal, e Sir Brash com ela. Disse que me matava, e depois virou-se contra ela.</p>',
      it: '<p>Rivera tornò dal portale, e Sir Brash con lei. Lui disse che mi avrebbe uccisa, e poi si rivoltò contro di lei.</p>',
    } },
    { text: {
      en: '<p>She died in front of her own gate.</p>',
      de: '<p>Sie starb vor ihrem eigenen Tor.</p>',
      ru: '<p>Она умерла перед собственным порталом.</p>',
      pt: '<p>Ela morreu diante do seu próprio portal.</p>',
      it: '<p>Morì davanti al suo stesso portale.</p>',
    } },
    { text: {
      en: "<p>Lord Mace's soldiers took Rivera away, tied up and gagged. She looked back at us until the dark took her.</p>",
      de: '<p>Lord Maces Soldaten führten Rivera ab, gefesselt und geknebelt. Sie sah sich nach uns um, bis das Dunkel sie verschluckte.</p>',
      ru: '<p>Солдаты лорда Мейса увели Риверу, связанную и с кляпом во рту. Она оглядывалась на нас, пока её не скрыла темнота.</p>',
      pt: '<p>Os soldados de Lorde Mace levaram Rivera, atada e amordaçada. Foi a olhar para trás, para nós os dois, até o escuro a engolir.</p>',
      it: '<p>I soldati di Lord Mace portarono via Rivera, legata e imbavagliata. Si voltò a guardarci finché il buio non la prese.</p>',
    } },
    { text: {
      en: '<p>Sir Brash went back to Scarcewall, so that the soldiers would go with him. We parted.</p>',
      de: '<p>Sir Brash ging zurück nach Scarcewall, damit die Soldaten mit ihm gingen. Wir trennten uns.</p>',
      ru: '<p>Сэр Браш вернулся в Шрамостен, чтобы солдаты ушли за ним. Мы расстались.</p>',
      pt: '<p>Sir Brash voltou para Scarcewall, para que os soldados fossem com ele. Separámo-nos.</p>',
      it: '<p>Sir Brash tornò a Scarcewall, perché i soldati andassero con lui. Ci separammo.</p>',
    } },
    { text: {
      en: '<p>Sir Brash went back to Scarcewall, so that the soldiers would go with him. In seven days we were to meet again, outside the South.</p>',
      de: '<p>Sir Brash ging zurück nach Scarcewall, damit die Soldaten mit ihm gingen. In sieben Tagen wollten wir uns wiedersehen, außerhalb des Südens.</p>',
      ru: '<p>Сэр Браш вернулся в Шрамостен, чтобы солдаты ушли за ним. Через семь дней мы должны были встретиться, и не на Юге.</p>',
      pt: '<p>Sir Brash voltou para Scarcewall, para que os soldados fossem com ele. Daí a sete dias tornávamos a ver-nos, fora do Sul.</p>',
      it: '<p>Sir Brash tornò a Scarcewall, perché i soldati andassero con lui. Dopo sette giorni dovevamo rivederci, fuori dal Sud.</p>',
    } },
    { text: {
      en: '<p>I set the wheels of the gate myself. Behind it was a house in Inferno, and my heart came to meet me. It went in where it had come out.</p>',
      de: '<p>Ich stellte die Räder am Tor selbst ein. Dahinter lag ein Haus im Inferno, und mein Herz kam mir entgegen. Es ging da hinein, wo es herausgekommen war.</p>',
      ru: '<p>Колёса портала я выставила сама. За ним был дом в Преисподней, и моё сердце вышло мне навстречу. Вошло оно там же, где его вынули.</p>',
      pt: '<p>Fui eu que acertei as rodas do portal. Do outro lado havia uma casa, no Inferno, e o meu coração veio ter comigo. Entrou por onde tinha saído.</p>',
      it: "<p>Le ruote del portale le girai da sola. Di là c'era una casa, nell'Inferno, e il mio cuore mi venne incontro. Rientrò da dov'era uscito.</p>",
    } },
    { text: {
      en: "<p>At the end of that house I found two demons, and I knew them both. The one who had called himself Raze wasn't Raze.</p>",
      de: '<p>Am Ende dieses Hauses fand ich zwei Dämonen, und ich kannte sie beide. Der sich Raze genannt hatte, war nicht Raze.</p>',
      ru: '<p>В глубине этого дома я нашла двух демонов и узнала обоих. Тот, кто называл себя Рейзом, Рейзом не был.</p>',
      pt: '<p>Ao fundo daquela casa dei com dois demónios, e conhecia ambos. O que dizia chamar-se Raze não era Raze.</p>',
      it: '<p>In fondo a quella casa trovai due demoni, e li conoscevo entrambi. Quello che si era fatto chiamare Raze non era Raze.</p>',
    } },
    { text: {
      en: '<p>Ari never heard it. She had put a knife in my back for her mistress, and had died of that.</p>',
      de: '<p>Ari hörte es nicht mehr. Sie hatte mir für ihre Meisterin ein Messer in den Rücken gestoßen und war daran gestorben.</p>',
      ru: '<p>Ари этого уже не услышала. Она ударила меня ножом в спину за свою наставницу и от этого умерла.</p>',
      pt: '<p>Ari já não o ouviu. Tinha-me espetado uma faca nas costas, pela mestra dela, e morreu disso.</p>',
      it: '<p>Ari non lo seppe mai. Mi aveva piantato un coltello nella schiena per la sua signora, e ne era morta.</p>',
    } },
    { text: {
      en: '<p>He had killed Orchid, and taken her child away. He kept him in a trap, and the boy was awake in there, and screamed.</p>',
      de: '<p>Er hatte Orchid getötet und ihr das Kind weggenommen. Er hielt es in einer Falle. Der Junge war wach da drin, und er schrie.</p>',
      ru: '<p>Он убил Орхидею и забрал её ребёнка. Мальчика он держал в ловушке, и тот всё чувствовал и кричал.</p>',
      pt: '<p>Ele tinha matado Orchid e levado a criança. Guardava-a numa armadilha, e o menino estava lá dentro acordado, e gritava.</p>',
      it: '<p>Aveva ucciso Orchid, e portato via il suo bambino. Lo teneva in una trappola, e lì dentro il bambino era sveglio, e urlava.</p>',
    } },
    { text: {
      en: "<p>Then he ran, and took Ari with him. I went after them, over a lake of fire. I had the witches' blade under my belt.</p>",
      de: '<p>Dann rannte er davon und nahm Ari mit. Ich lief ihnen nach, über einen See aus Feuer. Unter dem Gürtel hatte ich die Klinge der Hexen.</p>',
      ru: '<p>Потом он сбежал и унёс с собой Ари. Я пошла за ними через огненное озеро. За поясом у меня был клинок ведьм.</p>',
      pt: '<p>Depois fugiu, e levou Ari com ele. Fui atrás deles, por cima de um lago de fogo. No cinto levava a lâmina das bruxas.</p>',
      it: '<p>Poi scappò, e si portò via Ari. Li inseguii, sopra un lago di fuoco. Nella cintura avevo la lama delle streghe.</p>',
    } },
    { text: {
      en: "<p>Then he ran. I went after him, over a lake of fire. I had the witches' blade under my belt.</p>",
      de: '<p>Dann rannte er davon. Ich lief ihm nach, über einen See aus Feuer. Unter dem Gürtel hatte ich die Klinge der Hexen.</p>',
      ru: '<p>Потом он сбежал. Я пошла за ним через огненное озеро. За поясом у меня был клинок ведьм.</p>',
      pt: '<p>Depois fugiu. Fui atrás dele, por cima de um lago de fogo. No cinto levava a lâmina das bruxas.</p>',
      it: '<p>Poi scappò. Lo inseguii, sopra un lago di fuoco. Nella cintura avevo la lama delle streghe.</p>',
    } },
    { text: {
      en: '<p>Then he ran, and took Ari with him. I went after them, over a lake of fire, with nothing but my knife.</p>',
      de: '<p>Dann rannte er davon und nahm Ari mit. Ich lief ihnen nach, über einen See aus Feuer. Ich hatte nur mein Messer.</p>',
      ru: '<p>Потом он сбежал и унёс с собой Ари. Я пошла за ними через огненное озеро, и у меня был один только нож.</p>',
      pt: '<p>Depois fugiu, e levou Ari com ele. Fui atrás deles, por cima de um lago de fogo, e só levava a minha faca.</p>',
      it: "<p>Poi scappò, e si portò via Ari. Li inseguii, sopra un lago di fuoco, col mio coltello e nient'altro.</p>",
    } },
    { text: {
      en: '<p>Then he ran. I went after him, over a lake of fire, with nothing but my knife.</p>',
      de: '<p>Dann rannte er davon. Ich lief ihm nach, über einen See aus Feuer. Ich hatte nur mein Messer.</p>',
      ru: '<p>Потом он сбежал. Я пошла за ним через огненное озеро, и у меня был один только нож.</p>',
      pt: '<p>Depois fugiu. Fui atrás dele, por cima de um lago de fogo, e só levava a minha faca.</p>',
      it: "<p>Poi scappò. Lo inseguii, sopra un lago di fuoco, col mio coltello e nient'altro.</p>",
    } },
    { text: {
      en: '<p>He threw Ari into the fire.</p>',
      de: '<p>Er warf Ari ins Feuer.</p>',
      ru: '<p>Ари он бросил в огонь.</p>',
      pt: '<p>Ele atirou Ari ao fogo.</p>',
      it: '<p>Gettò Ari nel fuoco.</p>',
    } },
    { text: {
      en: '<p>We fought, until he lay on the ground and had no rage left.</p>',
      de: '<p>Wir kämpften, bis er am Boden lag und keine Wut mehr hatte.</p>',
      ru: '<p>Мы дрались, пока он не упал и ярость в нём не кончилась.</p>',
      pt: '<p>Lutámos, até ele estar deitado no chão, sem fúria nenhuma.</p>',
      it: '<p>Ci battemmo, finché lui non fu a terra, e la rabbia gli era passata.</p>',
    } },
    { text: {
      en: '<p>We fought, until he lay on the ground and had no rage left. Then I kissed him.</p>',
      de: '<p>Wir kämpften, bis er am Boden lag und keine Wut mehr hatte. Dann küsste ich ihn.</p>',
      ru: '<p>Мы дрались, пока он не упал и ярость в нём не кончилась. Потом я его поцеловала.</p>',
      pt: '<p>Lutámos, até ele estar deitado no chão, sem fúria nenhuma. Nessa altura beijei-o.</p>',
      it: '<p>Ci battemmo, finché lui non fu a terra, e la rabbia gli era passata. Poi lo baciai.</p>',
    } },
    { text: {
      en: "<p>He took the amulet off my neck, and we parted in peace. Orchid's son stayed in the trap.</p>",
      de: '<p>Er nahm mir das Amulett vom Hals, und wir gingen in Frieden auseinander. Orchids Sohn blieb in der Falle.</p>',
      ru: '<p>Он снял с меня амулет, и мы расстались с миром. Сын Орхидеи остался в ловушке.</p>',
      pt: '<p>Ele tirou-me o amuleto do pescoço, e separámo-nos em paz. O filho de Orchid ficou na armadilha.</p>',
      it: "<p>Mi tolse l'amuleto dal collo, e ci lasciammo in pace. Il figlio di Orchid restò nella trappola.</p>",
    } },
    { text: {
      en: "<p>We were allies again. Orchid's son stayed in the trap.</p>",
      de: '<p>Wir waren wieder Verbündete. Orchids Sohn blieb in der Falle.</p>',
      ru: '<p>Мы снова стали союзниками. Сын Орхидеи остался в ловушке.</p>',
      pt: '<p>Voltámos a ser aliados. O filho de Orchid ficou na armadilha.</p>',
      it: '<p>Eravamo di nuovo alleati. Il figlio di Orchid restò nella trappola.</p>',
    } },
    { text: {
      en: "<p>I left Inferno with Orchid's son. He held my hand.</p>",
      de: '<p>Ich verließ das Inferno mit Orchids Sohn. Er hielt meine Hand.</p>',
      ru: '<p>Из Преисподней я ушла с сыном Орхидеи. Он держал меня за руку.</p>',
      pt: '<p>Saí do Inferno com o filho de Orchid. Ele deu-me a mão.</p>',
      it: "<p>Lasciai l'Inferno col figlio di Orchid. Mi teneva per mano.</p>",
    } },
    { text: {
      en: '<p>We left the South together, Ari, young Raze and I. Nobody had sent us, and nobody had signed for us.</p>',
      de: '<p>Wir verließen den Süden zusammen, Ari, der junge Raze und ich. Niemand hatte uns geschickt, und niemand hatte für uns unterschrieben.</p>',
      ru: '<p>Мы ушли с Юга втроём: Ари, юный Рейз и я. Никто нас не посылал, и никто за нас не расписывался.</p>',
      pt: '<p>Deixámos o Sul juntos, Ari, o jovem Raze e eu. Ninguém nos tinha mandado, e ninguém tinha passado recibo por nós.</p>',
      it: '<p>Lasciammo il Sud insieme, Ari, il piccolo Raze e io. Non ci aveva mandati nessuno, e nessuno aveva firmato per noi.</p>',
    } },
    { text: {
      en: '<p>Ari and I left the South together. Nobody had sent us, and nobody had signed for us.</p>',
      de: '<p>Ari und ich verließen den Süden zusammen. Niemand hatte uns geschickt, und niemand hatte für uns unterschrieben.</p>',
      ru: '<p>Мы с Ари ушли с Юга вместе. Никто нас не посылал, и никто за нас не расписывался.</p>',
      pt: '<p>Ari e eu deixámos o Sul juntas. Ninguém nos tinha mandado, e ninguém tinha passado recibo por nós.</p>',
      it: '<p>Ari e io lasciammo il Sud insieme. Non ci aveva mandate nessuno, e nessuno aveva firmato per noi.</p>',
    } },
    { text: {
      en: '<p>I left the South with young Raze. Nobody had sent us, and nobody had signed for us.</p>',
      de: '<p>Ich verließ den Süden mit dem jungen Raze. Niemand hatte uns geschickt, und niemand hatte für uns unterschrieben.</p>',
      ru: '<p>Мы с юным Рейзом ушли с Юга вместе. Никто нас не посылал, и никто за нас не расписывался.</p>',
      pt: '<p>Deixei o Sul com o jovem Raze. Ninguém nos tinha mandado, e ninguém tinha passado recibo por nós.</p>',
      it: '<p>Lasciai il Sud col piccolo Raze. Non ci aveva mandati nessuno, e nessuno aveva firmato per noi.</p>',
    } },
    { text: {
      en: '<p>I left the South alone. Nobody had sent me, and nobody had signed for me.</p>',
      de: '<p>Ich verließ den Süden allein. Niemand hatte mich geschickt, und niemand hatte für mich unterschrieben.</p>',
      ru: '<p>Я ушла с Юга одна. Никто меня не посылал, и никто за меня не расписывался.</p>',
      pt: '<p>Deixei o Sul sozinha. Ninguém me tinha mandado, e ninguém tinha passado recibo por mim.</p>',
      it: '<p>Lasciai il Sud da sola. Non mi aveva mandata nessuno, e nessuno aveva firmato per me.</p>',
    } },
    { text: {
      en: '<p>I stayed in Inferno, with him. There was one room that we never went into.</p>',
      de: '<p>Ich blieb im Inferno, bei ihm. In ein Zimmer gingen wir nie.</p>',
      ru: '<p>Я осталась в Преисподней, с ним. В одну комнату мы никогда не заходили.</p>',
      pt: '<p>Fiquei no Inferno, com ele. Numa das salas nunca entrávamos.</p>',
      it: "<p>Restai all'Inferno, con lui. C'era una stanza dove non entravamo mai.</p>",
    } },
  ],
};

/**
 * This entry has one note, and it has to make sense beside the C5_END note saying that the one who
 * called himself Raze wasn't Raze. The heading wording is used elsewhere too: German has "Der
 * falsche Raze", which returns in the Edgardo note below and in npc 6 of c5_095.de.ts, while
 * Italian and Portuguese use their word for impostor in the same places. A change to one heading
 * should be carried through to those lines. The English and Italian texts are in double quotes
 * because they contain apostrophes.
 */
export const IMPOSTOR: EntryRecord = {
  ID: 502,
  heading: { en: 'The Impostor', de: 'Der falsche Raze', ru: 'Самозванец', pt: 'O impostor', it: "L'impostore" },
  nodes: [
    { text: {
      en: "<p>He wasn't Orchid's son. He had taken the boy's name, his letters and his amulet, and he would have liked his mother as well.</p>",
      de: '<p>Er war nicht Orchids Sohn. Er hatte dem Jungen den Namen genommen, die Briefe und das Amulett, und die Mutter hätte er auch gern gehabt.</p>',
      ru: '<p>Он не был сыном Орхидеи. Он забрал у мальчика имя, письма и амулет, а хотел ещё и его маму.</p>',
      pt: '<p>Não era filho de Orchid. Tinha ficado com o nome do menino, com as cartas e com o amuleto, e gostava de ter ficado também com a mãe.</p>',
      it: "<p>Non era il figlio di Orchid. Al bambino aveva preso il nome, le lettere e l'amuleto, e gli avrebbe preso volentieri anche la madre.</p>",
    } },
  ],
};

/**
 * The notes here belong to different courses of the story. The first has the witches ask for their
 * own destruction; the second has them ask for their Master's fall and hand over the blade. Both
 * name S'yke and Rynn, so either can open the entry. The third says only "them" and leans on the
 * second. The last two exclude each other: she used the blade or she didn't. That the trap holds
 * only one is the rule behind the plot: if he goes in, the boy comes out, and if he stays free,
 * the boy remains, as the second PROMISE note tells it.
 */
export const SKELETON_WITCHES_PLEA: EntryRecord = {
  ID: 503,
  heading: {
    en: "The Witches' Plea",
    de: 'Die Bitte der Hexen',
    ru: 'Мольба ведьм',
    pt: 'A súplica das bruxas',
    it: 'La supplica delle streghe',
  },
  nodes: [
    { text: {
      en: "<p>S'yke and Rynn couldn't die, whatever he did to them. They asked me for one thing. I was to beg him to destroy them for good.</p>",
      de: "<p>S'yke und Rynn konnten nicht sterben, was er ihnen auch antat. Sie baten mich um eine einzige Sache. Ich sollte ihn anflehen, sie für immer zu vernichten.</p>",
      ru: '<p>С’ик и Рин не могли умереть, что бы он с ними ни делал. Они просили меня об одном: упросить его, чтобы он уничтожил их насовсем.</p>',
      pt: "<p>S'yke e Rynn não podiam morrer, fizesse-lhes ele o que fizesse. Pediram-me uma só coisa. Que eu lhe suplicasse que as destruísse de vez.</p>",
      it: "<p>S'yke e Rynn non potevano morire, qualunque cosa lui facesse. Mi chiesero un favore solo. Dovevo supplicarlo di distruggerle per sempre.</p>",
    } },
    { text: {
      en: "<p>S'yke and Rynn wanted their Master to fall. They gave me a blade of blood steel. If it goes in deep enough, a demonspawn can't move.</p>",
      de: "<p>S'yke und Rynn wollten ihren Gebieter fallen sehen. Sie gaben mir eine Klinge aus Blutstahl. Geht sie tief genug hinein, kann ein Demonspawn sich nicht mehr rühren.</p>",
      ru: '<p>С’ик и Рин хотели, чтобы их Хозяин пал. Они дали мне клинок из кровавой стали. Если он войдёт глубоко, порождение не сможет шевельнуться.</p>',
      pt: "<p>S'yke e Rynn queriam ver cair o Amo. Deram-me uma lâmina de aço de sangue. Se entrar bem fundo, um demonspawn já não se mexe.</p>",
      it: "<p>S'yke e Rynn volevano la caduta del loro Padrone. Mi diedero una lama d'acciaio di sangue. Se entra abbastanza a fondo, un demonspawn non si muove più.</p>",
    } },
    { text: {
      en: '<p>I was to wound him and call them, and they would shut him in the trap. It holds only one, so the boy would come out.</p>',
      de: '<p>Ich sollte ihn verwunden und sie rufen, und sie würden ihn in die Falle sperren. Sie hält nur einen, also käme der Junge heraus.</p>',
      ru: '<p>Мне надо было ранить его и позвать их, а они заперли бы его в ловушке. Вмещает она только одного, и мальчик вышел бы.</p>',
      pt: '<p>Eu devia feri-lo e chamá-las, e elas fechavam-no na armadilha. Lá só cabe um, por isso o menino saía.</p>',
      it: "<p>Dovevo ferirlo e chiamarle, e loro l'avrebbero chiuso nella trappola. Ne contiene uno solo, quindi il bambino sarebbe uscito.</p>",
    } },
    { text: {
      en: "<p>I had him under me, and I didn't use the blade.</p>",
      de: '<p>Ich hatte ihn unter mir, und ich nahm die Klinge nicht.</p>',
      ru: '<p>Он лежал подо мной, и я не ударила его клинком.</p>',
      pt: '<p>Tive-o debaixo de mim, e não usei a lâmina.</p>',
      it: "<p>Ce l'avevo sotto di me, e non usai la lama.</p>",
    } },
    { text: {
      en: "<p>I used the blade. Now he sat where he had kept the boy, and didn't make a sound.</p>",
      de: '<p>Ich nahm die Klinge. Jetzt saß er da, wo er den Jungen gehalten hatte, und gab keinen Laut von sich.</p>',
      ru: '<p>Я ударила его клинком. Теперь он сидел там, где держал мальчика, и не издавал ни звука.</p>',
      pt: '<p>Usei a lâmina. Agora estava ele onde tinha guardado o menino, e não fazia barulho nenhum.</p>',
      it: '<p>Usai la lama. Adesso lui stava dove aveva tenuto il bambino, e non faceva un suono.</p>',
    } },
  ],
};

// The note goes after those the book's entry already has, so their places don't change. In c5_095
// the node where she says "Dorius?" calls reveal with BOOK_DSPAWN and the number 3, just after the
// book has given the name. That node lies on the path entered through npc 9, whose link requires G
// DspawnBookC1 > 0, which suits a note that speaks of "the child in the book". Should notes be
// added to this entry before this push runs, this one would move along and that number would need
// checking. The name must match the one in the conversation, with Russian using its own spelling.
BOOK_DSPAWN.nodes.push(
    { text: {
      en: '<p>The child in the book was called Dorius. I had been talking to him all along.</p>',
      de: '<p>Das Kind in dem Buch war Dorius. Mit ihm hatte ich die ganze Zeit geredet.</p>',
      ru: '<p>Ребёнка из этой книги звали Дориус. Всё это время я разговаривала с ним.</p>',
      pt: '<p>A criança do livro chamava-se Dorius. Era com ele que eu falava desde o princípio.</p>',
      it: "<p>Il bambino del libro si chiamava Dorius. Era con lui che parlavo, fin dall'inizio.</p>",
    } },
);

// This adds to an entry imported from chapter 3. The text says only that she meant to take him
// along, not that she did, so it stays true beside any of the C5_END endings, including the one in
// which she stays in Inferno. Turning the intention into a fact would contradict that ending. "The
// impostor" relies on what the IMPOSTOR entry explains, and the German text uses that entry's
// heading, "des falschen Raze", in the genitive.
EDGARDO.nodes.push(
    { text: {
      en: "<p>I found Mr. Edgardo in the impostor's house. He was well, only thin. I meant to take him with me when I left.</p>",
      de: '<p>Ich fand Mr. Edgardo im Haus des falschen Raze. Es ging ihm gut, er war nur dünn. Ich wollte ihn mitnehmen, wenn ich ging.</p>',
      ru: '<p>Мистера Эдгардо я нашла в доме самозванца. Он был здоров, только похудел. Я решила забрать его с собой, когда буду уходить.</p>',
      pt: '<p>Dei com o Sr. Edgardo em casa do impostor. Estava bem, só estava magro. Queria levá-lo comigo quando saísse dali.</p>',
      it: "<p>Trovai il Signor Edgardo in casa dell'impostore. Stava bene, era solo magro. Andandomene volevo portarlo con me.</p>",
    } },
);

// One call appends two notes, and push keeps the order of its arguments: if the entry held two
// notes before, the heart would be at index 2 and the Hunter at index 3. Neither text names the
// man, so both lean on the entry they are in and would be unclear if moved to another. The
// "either" in the first compares him with the heroine, whose own heart was out of her chest until
// the C5_END note where it comes to meet her. The second looks ahead to a danger without saying
// that it came, so it fits the different endings.
L_MACE.nodes.push(
    { text: {
      en: '<p>He had no heart in his chest, either. A witch called Alonda had hidden it for him. He killed her, so that nobody could ever find it.</p>',
      de: '<p>Auch er hatte kein Herz in der Brust. Eine Hexe namens Alonda hatte es für ihn versteckt. Er tötete sie, damit niemand es je finden konnte.</p>',
      ru: '<p>В груди у него тоже не было сердца. Его спрятала ведьма по имени Алонда, и он убил её, чтобы никто никогда его не нашёл.</p>',
      pt: '<p>Também ele não tinha coração no peito. Uma bruxa chamada Alonda tinha-lho escondido. Ele matou-a, para que nunca ninguém lá chegasse.</p>',
      it: "<p>Neanche lui aveva un cuore nel petto. Gliel'aveva nascosto una strega, Alonda. Lui la uccise, perché nessuno potesse mai trovarlo.</p>",
    } },
    { text: {
      en: '<p>He was a Hunter. He ate every kestrune he found in the South, and one day he would come looking for me.</p>',
      de: '<p>Er war ein Jäger. Er aß jede Kestrune, die er im Süden fand, und eines Tages würde er mich suchen kommen.</p>',
      ru: '<p>Он был Охотником. Он ел всех кеструнов, каких находил на Юге, и однажды должен был прийти за мной.</p>',
      pt: '<p>Era um Caçador. Comia todos os kestrunes que encontrava no Sul, e um dia havia de vir à minha procura.</p>',
      it: '<p>Era un Cacciatore. Mangiava tutti i kestrune che trovava al Sud, e un giorno sarebbe venuto a cercarmi.</p>',
    } },
);

// The opening "It wasn't the birth" corrects an explanation instead of starting a story, so this
// note needs something before it to correct. Because it is appended, the older notes of the entry
// stay as they were, and the notebook can show what she believed as well as what she learned. The
// demon who called himself her son is the one in IMPOSTOR, and C5_END also says that he killed
// Orchid, so the three accounts have to agree on who did it. The woman is only "she" here, which
// means that the text depends on its entry for her name.
ORC_DEATH.nodes.push(
    { text: {
      en: "<p>It wasn't the birth. The demon who called himself her son came in when I had gone home. She pulled out a chair for him, and he killed her.</p>",
      de: '<p>Die Geburt war es nicht. Der Dämon, der sich ihren Sohn nannte, kam herein, als ich nach Hause gegangen war. Sie fragte ihn, ob er Hunger habe, und er tötete sie.</p>',
      ru: '<p>Умерла она не от родов. Демон, который называл себя её сыном, вошёл, когда я ушла домой. Она отодвинула для него стул, и он её убил.</p>',
      pt: '<p>Não foi o parto. O demónio que se dizia filho dela entrou, quando eu já tinha ido para casa. Ela puxou uma cadeira para ele, e ele matou-a.</p>',
      it: '<p>Non fu il parto. Il demone che si faceva passare per suo figlio entrò quando ero già andata a casa. Lei gli scostò una sedia, e lui la uccise.</p>',
    } },
);

PROMISE.nodes.push(
    { text: {
      en: "<p>I kept it. Orchid's son was free.</p>",
      de: '<p>Ich habe es gehalten. Orchids Sohn war frei.</p>',
      ru: '<p>Я сдержала слово. Сын Орхидеи был свободен.</p>',
      pt: '<p>Cumpri-a. O filho de Orchid estava livre.</p>',
      it: '<p>La mantenni. Il figlio di Orchid era libero.</p>',
    } },
    { text: {
      en: "<p>I broke it. It had been the one or the other, and I left Orchid's son in the trap.</p>",
      de: '<p>Ich habe es gebrochen. Es ging nur das eine oder das andere, und ich ließ Orchids Sohn in der Falle.</p>',
      ru: '<p>Я нарушила слово. Спасти можно было только одного, и сына Орхидеи я оставила в ловушке.</p>',
      pt: '<p>Quebrei-a. Era um, ou era o outro, e deixei o filho de Orchid na armadilha.</p>',
      it: "<p>La infransi. O l'uno o l'altro, e lasciai il figlio di Orchid nella trappola.</p>",
    } },
);

// Again these are alternatives: Rivera is dead, or she is Lord Mace's prisoner. Each has a partner
// in C5_END, the note where she dies in front of her own gate and the one where the soldiers lead
// her away tied and gagged. The same outcome has to be chosen in both entries, or the notebook
// would bury her in one place and imprison her in the other. The first text doesn't say how she
// died, so that part can change in C5_END without touching this one. Both stand after whatever
// notes the chapter 2 entry already holds when this line runs.
RIVERA.nodes.push(
    { text: {
      en: '<p>She was dead. All she had ever wanted was not to die.</p>',
      de: '<p>Sie war tot. Sie hatte nie etwas anderes gewollt, als nicht zu sterben.</p>',
      ru: '<p>Она умерла. А ведь всю жизнь хотела одного: не умереть.</p>',
      pt: '<p>Estava morta. Na vida só tinha querido uma coisa: não morrer.</p>',
      it: '<p>Era morta. In vita sua aveva voluto una cosa sola, non morire.</p>',
    } },
    { text: {
      en: "<p>She went to Lord Mace as a prisoner, and wasn't a danger to anybody any more.</p>",
      de: '<p>Sie kam als Gefangene zu Lord Mace und war für niemanden mehr eine Gefahr.</p>',
      ru: '<p>Её увезли к лорду Мейсу, в плен, и больше она никому не угрожала.</p>',
      pt: '<p>Foi entregue a Lorde Mace, e já não era um perigo para ninguém.</p>',
      it: '<p>Andò da Lord Mace come prigioniera, e non fu più un pericolo per nessuno.</p>',
    } },
);
