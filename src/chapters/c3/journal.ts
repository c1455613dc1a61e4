/*
 * Defines ten new notebook records, numbered 301 to 310, and then adds notes to six records that
 * belong to chapters 1 and 2. A record is a heading and a list of notes, each written out in five
 * languages as a small piece of HTML. The additions are plain push calls at the top level, so they
 * happen as soon as this module is loaded, and they change the very objects the earlier chapters
 * export. Modules load after what they import and run once, so the older lists exist by then and
 * receive each note a single time.
 */
import type { EntryRecord } from '../../data/records';
import { DSPAWN, KESTRUNES, L_MACE, ORC_DEATH, POISON } from '../c1/journal';
import { INFERNO } from '../c2/journal';

// The notes that this chapter adds to the heroine's notebook; chapter 1's journal.ts explains their form.

export const RAZEY_SYMBOLS: EntryRecord = {
  ID: 301,
  heading: {
    en: "Raze's Dream",
    de: 'Razes Traum',
    ru: 'Сон Рейза',
    pt: 'O Sonho de Raze',
    it: 'Il sogno di Raze',
  },
  nodes: [
    { text: {
      en: '<p>I dreamt of Raze again. He was a child, and we sat in one cage.</p>',
      de: '<p>Ich träumte wieder von Raze. Er war ein Kind, und wir saßen in einem Käfig.</p>',
      ru: '<p>Мне опять снился Рейз. Он был ребёнком, и клетка у нас была одна на двоих.</p>',
      pt: '<p>Voltei a sonhar com Raze. Era uma criança, e estávamos os dois na mesma gaiola.</p>',
      it: '<p>Sognai di nuovo Raze. Era un bambino, e stavamo nella stessa gabbia.</p>',
    } },
    { text: {
      en: '<p>He begged me to keep these signs. I drew them before they could fade.</p><p><img src="chapters/c3/bg/journal_symbols.png"></p>',
      de: '<p>Er flehte mich an, mir diese Zeichen zu merken. Ich zeichnete sie, bevor sie verblassten.</p><p><img src="chapters/c3/bg/journal_symbols.png"></p>',
      ru: '<p>Он умолял меня запомнить эти знаки. Я успела их зарисовать, пока они не растаяли.</p><p><img src="chapters/c3/bg/journal_symbols.png"></p>',
      pt: '<p>Suplicou-me que guardasse estes sinais. Desenhei-os antes que se apagassem.</p><p><img src="chapters/c3/bg/journal_symbols.png"></p>',
      it: '<p>Mi supplicò di tenere a mente questi segni. Li disegnai prima che svanissero.</p><p><img src="chapters/c3/bg/journal_symbols.png"></p>',
    } },
  ],
};

/**
 * The three notes do not form one story. The first tells of the two warnings and stands by itself;
 * the second and third both tell how Fisher died, with different reasons: he wanted her heart, or
 * he wanted to take her away. Read together they would contradict each other. The record carries
 * no condition to choose between them, so whoever refers to these notes must know which is which,
 * and swapping the two would change the story told. The Russian version calls Fisher Илька
 * throughout.
 */
export const BRA_FISH: EntryRecord = {
  ID: 302,
  heading: {
    en: 'Brash or Fisher',
    de: 'Brash oder Fisher',
    ru: 'Браш или Илька',
    pt: 'Brash ou Fisher',
    it: 'Brash o Fisher',
  },
  nodes: [
    { text: {
      en: '<p>Fisher warned me of Sir Brash. A moment later Sir Brash warned me of Fisher. I had breakfast with both of them.</p>',
      de: '<p>Fisher warnte mich vor Sir Brash. Gleich darauf warnte mich Sir Brash vor Fisher. Gefrühstückt habe ich mit beiden.</p>',
      ru: '<p>Илька предостерёг меня от сэра Браша. Минуту спустя сэр Браш предостерёг меня от Ильки. Завтракала я с обоими.</p>',
      pt: '<p>Fisher avisou-me contra Sir Brash. Logo a seguir, Sir Brash avisou-me contra Fisher. Tomei o pequeno-almoço com os dois.</p>',
      it: '<p>Fisher mi mise in guardia da Sir Brash. Un attimo dopo Sir Brash mi mise in guardia da Fisher. Feci colazione con tutti e due.</p>',
    } },
    { text: {
      en: '<p>Fisher wanted my heart. He had the knife in me when Sir Brash killed him.</p>',
      de: '<p>Fisher wollte mein Herz. Sein Messer steckte in mir, als Sir Brash ihn erschlug.</p>',
      ru: '<p>Ильке нужно было моё сердце. Его нож был ещё во мне, когда сэр Браш его убил.</p>',
      pt: '<p>Fisher queria o meu coração. Tinha a faca dentro de mim quando Sir Brash o matou.</p>',
      it: '<p>Fisher voleva il mio cuore. Aveva il coltello dentro di me quando Sir Brash lo uccise.</p>',
    } },
    { text: {
      en: '<p>Fisher wanted to take me away from the others. Sir Brash killed him for it, on his knees.</p>',
      de: '<p>Fisher wollte mich von den anderen wegbringen. Dafür erschlug ihn Sir Brash. Fisher lag vor ihm auf den Knien.</p>',
      ru: '<p>Илька хотел увести меня от остальных. За это сэр Браш убил его. Илька стоял перед ним на коленях.</p>',
      pt: '<p>Fisher queria levar-me para longe dos outros. Por isso Sir Brash o matou. Fisher estava de joelhos.</p>',
      it: '<p>Fisher voleva portarmi via dagli altri. Per questo Sir Brash lo uccise. Fisher era in ginocchio.</p>',
    } },
  ],
};

/**
 * The second note leans on the first. It speaks of the first owner without naming the armour,
 * which in English is a bare "its", so it makes sense after the note in which Tunes recognises the
 * armour. The German, Portuguese and Italian pronouns are feminine because their words for armour
 * are, and would have to change with the noun. Russian avoids this by naming доспехи again. In
 * Russian, Tunes is Лад, here as in any later note that mentions him.
 */
export const SNAKES: EntryRecord = {
  ID: 303,
  heading: {
    en: "The Serpents' Guild",
    de: 'Die Schlangengilde',
    ru: 'Гильдия Змей',
    pt: 'A Guilda das Serpentes',
    it: 'La Gilda delle Serpi',
  },
  nodes: [
    { text: {
      en: "<p>Tunes knew my armour. He said that it was the work of the Serpents' Guild, and he said it from three steps away.</p>",
      de: '<p>Tunes kannte meine Rüstung. Sie sei eine Arbeit der Schlangengilde, sagte er, und er sagte es aus drei Schritten Abstand.</p>',
      ru: '<p>Лад узнал мои доспехи. Он сказал, что это работа Гильдии Змей, и сказал это с трёх шагов.</p>',
      pt: '<p>Tunes conhecia a minha armadura. Disse que era obra da Guilda das Serpentes, e disse-o a três passos de distância.</p>',
      it: '<p>Tunes conosceva la mia armatura. Disse che era opera della Gilda delle Serpi, e lo disse da tre passi di distanza.</p>',
    } },
    { text: {
      en: '<p>Its first owner was alive, according to Sir Brash. She had no more use for it.</p>',
      de: '<p>Ihre erste Besitzerin lebte noch, sagte Sir Brash. Sie brauchte sie nicht mehr.</p>',
      ru: '<p>Первая хозяйка, по словам сэра Браша, была жива. Просто доспехи ей больше не требовались.</p>',
      pt: '<p>A primeira dona estava viva, segundo Sir Brash. Já não precisava dela.</p>',
      it: '<p>La prima padrona era viva, a sentire Sir Brash. Non le serviva più.</p>',
    } },
  ],
};

/**
 * The first note sets the limit on her healing: wounds close, burnt flesh does not come back, and
 * enough fire or acid is the end of her. Other notes in this chapter have to agree with it, among
 * them the one on Lord Mace and fire further down. The Portuguese version ends with the name
 * Bright where the other languages say "I" or "me", so a change to that name has to reach this
 * string too. The second note opens with "And" and is written to follow the first.
 */
export const QZ_VULNERABILITY: EntryRecord = {
  ID: 304,
  heading: {
    en: 'Fire and Acid',
    de: 'Feuer und Säure',
    ru: 'Огонь и кислота',
    pt: 'Fogo e ácido',
    it: 'Fuoco e acido',
  },
  nodes: [
    { text: {
      en: '<p>My wounds closed, but burnt flesh did not grow back. With enough fire or acid, I would be gone for good.</p>',
      de: '<p>Meine Wunden schlossen sich, aber Verbranntes wuchs nicht nach. Genug Feuer oder Säure, und es gab mich nicht mehr.</p>',
      ru: '<p>Раны у меня затягивались, но сожжённое не отрастало. Довольно огня или кислоты — и меня не станет совсем.</p>',
      pt: '<p>As minhas feridas fechavam, mas o que ardia não voltava a crescer. Com fogo ou ácido que chegasse, deixava de haver Bright.</p>',
      it: '<p>Le mie ferite si chiudevano, ma la carne bruciata non ricresceva. Con abbastanza fuoco, o acido, di me non sarebbe rimasto niente.</p>',
    } },
    { text: {
      en: '<p>And there were people who wanted my heart. They wanted it on a plate.</p>',
      de: '<p>Und es gab Leute, die mein Herz wollten. Sie wollten es auf einem Teller.</p>',
      ru: '<p>А ещё были люди, которым нужно было моё сердце. На тарелке.</p>',
      pt: '<p>E havia quem quisesse o meu coração. Queriam-no num prato.</p>',
      it: "<p>E c'era gente che voleva il mio cuore. Lo voleva in un piatto.</p>",
    } },
  ],
};

/**
 * One note is enough for a record, but it still sits in a list, so that a later chapter can push
 * more in the way this one does for chapters 1 and 2. The words match the flight in c3_030: there
 * she passes Tunes and Jasper in text 33, finds even Brash behind her in 31, and in 26 it begins
 * to hurt everywhere. If that scene changes its order or its price, this note has to follow.
 */
export const SPEED: EntryRecord = {
  ID: 305,
  heading: {
    en: 'Speed',
    de: 'Schnelligkeit',
    ru: 'Скорость',
    pt: 'Velocidade',
    it: 'Velocità',
  },
  nodes: [
    { text: {
      en: '<p>What I had got was speed. It came when it liked, and afterwards everything hurt.</p>',
      de: '<p>Was ich bekommen hatte, war Schnelligkeit. Sie kam, wann sie wollte, und danach tat alles weh.</p>',
      ru: '<p>Мне досталась быстрота. Приходила она, когда хотела, а потом болело всё.</p>',
      pt: '<p>O que me tinha calhado era a rapidez. Vinha quando queria, e depois doía-me tudo.</p>',
      it: '<p>A me era toccata la velocità. Veniva quando voleva, e dopo faceva male dappertutto.</p>',
    } },
  ],
};

/**
 * The notes build on each other. The first says that the cat is a kestrune, the second says just
 * that Raze could feel "it", and the third calls the cat "him". Put in another order, the second
 * would lose its meaning. Grammar differs by language: Kestrune is feminine in German, hence eine
 * even for a tomcat, while Russian, Portuguese and Italian treat the word as masculine. The
 * general rule, that animals can become kestrunes, is added to KESTRUNES below and should not be
 * contradicted here.
 */
export const EDGARDO: EntryRecord = {
  ID: 306,
  heading: {
    en: 'Mr. Edgardo',
    de: 'Mr. Edgardo',
    ru: 'Мистер Эдгардо',
    pt: 'O Sr. Edgardo',
    it: 'Il Signor Edgardo',
  },
  nodes: [
    { text: {
      en: "<p>Orchid's cat was a kestrune too. I had given him fish every day, and he had never said a word.</p>",
      de: '<p>Orchids Kater war auch eine Kestrune. Ich hatte ihn jeden Tag gefüttert, und er hatte nie ein Wort gesagt.</p>',
      ru: '<p>Кот Орхидеи тоже был кеструном. Я кормила его каждый день, и он ни разу не проговорился.</p>',
      pt: '<p>O gato de Orchid também era um kestrune. Dei-lhe de comer todos os dias, e ele nunca disse uma palavra.</p>',
      it: '<p>Anche il gatto di Orchid era un kestrune. Gli avevo dato da mangiare ogni giorno, e lui non aveva mai detto una parola.</p>',
    } },
    { text: {
      en: '<p>Raze could feel it in him. What the cat had been made for, he could not find out.</p>',
      de: '<p>Raze spürte es ihm an. Wozu der Kater eine geworden war, bekam er nicht heraus.</p>',
      ru: '<p>Рейз это чуял. Зачем коту такое сердце, он понять не мог.</p>',
      pt: '<p>Raze sentia-o nele. Para que é que tinham feito aquilo ao gato, não conseguia descobrir.</p>',
      it: '<p>Raze glielo sentiva addosso. A che scopo, non riusciva a scoprirlo.</p>',
    } },
    { text: {
      en: '<p>Raze kept him in a cage. He called it safe.</p>',
      de: '<p>Raze hielt ihn in einem Käfig. Sicher, nannte er das.</p>',
      ru: '<p>Рейз держал его в клетке. Говорил, что так безопаснее.</p>',
      pt: '<p>Raze tinha-o numa gaiola. Chamava a isso estar a salvo.</p>',
      it: '<p>Raze lo teneva in una gabbia. Al sicuro, diceva lui.</p>',
    } },
  ],
};

/**
 * This is the plan as the heroine understands it: the first note is about the son Orchid wanted,
 * the second about herself as his present. The "him" of the second is the son of the first, so
 * they belong in this order. The same plan is told again, in Raze's words, by the note pushed onto
 * ORC_DEATH below, where she is to die young and he is to remember. A change to one of the two has
 * to be carried over to the other.
 */
export const ORC_DESIGN: EntryRecord = {
  ID: 307,
  heading: {
    en: "Orchid's Plan",
    de: 'Orchids Plan',
    ru: 'Замысел Орхидеи',
    pt: 'O plano de Orchid',
    it: 'Il piano di Orchid',
  },
  nodes: [
    { text: {
      en: '<p>Orchid never meant to grow old. She meant to have a son who would live for ever, and remember her.</p>',
      de: '<p>Orchid wollte nicht alt werden. Sie wollte einen Sohn, der ewig lebt und sich an sie erinnert.</p>',
      ru: '<p>Орхидея не собиралась стареть. Ей нужен был сын, который будет жить вечно и помнить её.</p>',
      pt: '<p>Orchid não tencionava envelhecer. Queria um filho que vivesse para sempre e se lembrasse dela.</p>',
      it: '<p>Orchid non aveva mai avuto intenzione di invecchiare. Voleva un figlio che vivesse per sempre e si ricordasse di lei.</p>',
    } },
    { text: {
      en: '<p>I was to be her present to him. I would have been good company for him, for ever.</p>',
      de: '<p>Ich sollte ihr Geschenk an ihn sein. Er hätte für immer Gesellschaft gehabt.</p>',
      ru: '<p>Я была подарком для него. Чтобы он вечно был не один.</p>',
      pt: '<p>Eu era o presente que ela lhe deixava. Assim teria companhia, para sempre.</p>',
      it: '<p>Io ero il regalo per lui. Così avrebbe avuto compagnia, per sempre.</p>',
    } },
  ],
};

/**
 * The first note gives the fact, that she talks of a child in her sleep, the second the cause, and
 * the third the price. The third depends most on its place: English begins with "Such dreams", and
 * the Portuguese and Italian versions have no subject at all, just "they were the price", so
 * without the notes before it nobody could tell what is meant. The child is Raze, as the dream in
 * RAZEY_SYMBOLS shows, where he sits with her in one cage.
 */
export const NIGHTMARES: EntryRecord = {
  ID: 308,
  heading: {
    en: 'Nightmares',
    de: 'Albträume',
    ru: 'Кошмары',
    pt: 'Pesadelos',
    it: 'Incubi',
  },
  nodes: [
    { text: {
      en: '<p>I talked in my sleep, of a child. I only knew it because Sir Brash had been listening.</p>',
      de: '<p>Ich redete im Schlaf, von einem Kind. Ich wusste es nur, weil Sir Brash zugehört hatte.</p>',
      ru: '<p>Во сне я говорила о ребёнке. Узнала я об этом только потому, что сэр Браш не спал и слушал.</p>',
      pt: '<p>Falava a dormir, de uma criança. Só o soube porque Sir Brash tinha ficado a ouvir.</p>',
      it: '<p>Parlavo nel sonno, di un bambino. Lo sapevo solo perché Sir Brash era rimasto ad ascoltare.</p>',
    } },
    { text: {
      en: '<p>What I dreamt had been done to Raze. So he told me.</p>',
      de: '<p>Was ich träumte, hatte man Raze angetan. So sagte er.</p>',
      ru: '<p>То, что мне снилось, когда-то делали с Рейзом. Так он мне сказал.</p>',
      pt: '<p>O que eu sonhava tinham-no feito a Raze. Foi o que ele me disse.</p>',
      it: '<p>Quello che sognavo lo avevano fatto a Raze. Così mi disse.</p>',
    } },
    { text: {
      en: '<p>Such dreams were the price of an Infernal patron. Nobody had shown me the price before.</p>',
      de: '<p>Solche Träume waren der Preis für einen Infernalischen Patron. Den Preis hatte mir vorher niemand gezeigt.</p>',
      ru: '<p>Такие сны — цена за Покровителя из Преисподней. О цене мне заранее никто не сказал.</p>',
      pt: '<p>Eram o preço de um Patrono Infernal. Antes, ninguém me tinha mostrado o preço.</p>',
      it: '<p>Erano il prezzo di un Custode Infernale. Il prezzo, prima, non me lo aveva mostrato nessuno.</p>',
    } },
  ],
};

/**
 * A record of its own, not to be confused with DSPAWN, which comes from chapter 1 and gets its
 * additions further down. The second note is an example of the first: a demonspawn costs a woman
 * her life, so the two witches who "found" an orphan had made him one by letting his mother die.
 * That turn needs the first note before it. The note on another woman bearing the child, pushed
 * onto DSPAWN, states the same rule in general words.
 */
export const CREATING_DSPAWN: EntryRecord = {
  ID: 309,
  heading: {
    en: 'Whose Sons They Are',
    de: 'Wessen Söhne sie sind',
    ru: 'Чьи они сыновья',
    pt: 'De quem são filhos',
    it: 'Di chi sono figli',
  },
  nodes: [
    { text: {
      en: "<p>A demonspawn cost a woman her life. It didn't have to be the witch's.</p>",
      de: '<p>Ein Demonspawn kostete eine Frau das Leben. Die Hexe musste das nicht sein.</p>',
      ru: '<p>Порождение стоило женщине жизни. Не обязательно ведьме.</p>',
      pt: '<p>Um demonspawn custava a vida a uma mulher. Não tinha de ser a bruxa.</p>',
      it: '<p>Un demonspawn costava la vita a una donna. Non doveva essere per forza la strega.</p>',
    } },
    { text: {
      en: '<p>Two witches across the eastern sea wrote that they had found an orphan under a tree. They had made him one.</p>',
      de: '<p>Zwei Hexen jenseits des Ostmeers schrieben, sie hätten unter einem Baum eine Waise gefunden. Zur Waise hatten sie ihn gemacht.</p>',
      ru: '<p>Две ведьмы за восточным морем писали, что нашли под деревом сироту. Сиротой он стал их стараниями.</p>',
      pt: '<p>Duas bruxas de além do mar do Leste escreveram que tinham achado um órfão debaixo de uma árvore. Órfão, fizeram-no elas.</p>',
      it: '<p>Due streghe al di là del mare orientale scrissero di aver trovato un orfano sotto un albero. Orfano lo avevano reso loro.</p>',
    } },
  ],
};

/**
 * The six notes are not one continuous text. The first, on the apple, and the second, on the
 * warnings, hold however Fisher's end came about. The others look back on particular events: a
 * night in one room with Sir Brash, a kiss, holding on until somebody came, or running straight to
 * the man with the knife. The fifth says she never learnt whether Fisher would have hurt her,
 * which cannot stand beside the knife of BRA_FISH. Nothing in the record picks among them, so
 * their order and meaning matter to whoever does.
 */
export const C3_END: EntryRecord = {
  ID: 310,
  heading: {
    en: 'Deception',
    de: 'Täuschung',
    ru: 'Обман',
    pt: 'Decepção',
    it: 'Inganno',
  },
  nodes: [
    { text: {
      en: '<p>Fisher was dead. The morning before, he had peeled an apple for me.</p>',
      de: '<p>Fisher war tot. Am Morgen davor hatte er mir einen Apfel geschält.</p>',
      ru: '<p>Илька был мёртв. Ещё вчера утром он чистил мне яблоко.</p>',
      pt: '<p>Fisher estava morto. Na manhã anterior descascara-me uma maçã.</p>',
      it: '<p>Fisher era morto. La mattina prima mi aveva sbucciato una mela.</p>',
    } },
    { text: {
      en: '<p>Everybody here had warned me of somebody. Nobody had warned me of himself.</p>',
      de: '<p>Jeder hier hatte mich vor jemandem gewarnt. Vor sich selbst hatte mich keiner gewarnt.</p>',
      ru: '<p>Здесь каждый предостерегал меня от кого-нибудь другого. От себя не предостерёг никто.</p>',
      pt: '<p>Ali, todos me tinham avisado contra alguém. Ninguém me avisou contra si próprio.</p>',
      it: '<p>Lì ognuno mi aveva messo in guardia da qualcun altro. Da se stesso, nessuno.</p>',
    } },
    { text: {
      en: '<p>I had spent a night in one room with Sir Brash, and I still had no idea what he wanted of me.</p>',
      de: '<p>Ich hatte eine Nacht mit Sir Brash in einer Kammer verbracht und wusste immer noch nicht, was er von mir wollte.</p>',
      ru: '<p>Я провела ночь в одной комнате с сэром Брашем и до сих пор не знала, чего он от меня хочет.</p>',
      pt: '<p>Tinha passado uma noite no mesmo quarto que Sir Brash, e continuava sem saber o que ele queria de mim.</p>',
      it: '<p>Avevo passato una notte nella stessa stanza con Sir Brash, e ancora non sapevo che cosa volesse da me.</p>',
    } },
    { text: {
      en: '<p>I knew by then what it was like to kiss Sir Brash. It told me nothing about him.</p>',
      de: '<p>Wie es war, Sir Brash zu küssen, wusste ich jetzt. Über ihn verriet es mir nichts.</p>',
      ru: '<p>Каково целоваться с сэром Брашем, я теперь знала. О нём самом это ничего мне не сказало.</p>',
      pt: '<p>Já sabia como era beijar Sir Brash. Sobre ele, isso não me disse nada.</p>',
      it: "<p>Com'era baciare Sir Brash, ormai lo sapevo. Di lui non mi aveva detto niente.</p>",
    } },
    { text: {
      en: '<p>Whether Fisher would have hurt me, I never found out. I had held on, and somebody had come.</p>',
      de: '<p>Ob Fisher mir etwas getan hätte, habe ich nie erfahren. Ich hatte mich gewehrt, und jemand war gekommen.</p>',
      ru: '<p>Сделал бы мне Илька что-нибудь плохое или нет, я так и не узнала. Я упёрлась, и за мной пришли.</p>',
      pt: '<p>Nunca soube se Fisher me teria feito mal. Dei sinal, e alguém veio.</p>',
      it: '<p>Se Fisher mi avrebbe fatto del male, non lo seppi mai. Mi ero aggrappata, e qualcuno era venuto.</p>',
    } },
    { text: {
      en: '<p>I had run from the man who frightened me, straight to the one who had a knife.</p>',
      de: '<p>Ich war vor dem Mann davongelaufen, der mir Angst machte, und geradewegs zu dem mit dem Messer.</p>',
      ru: '<p>Я убежала от того, кого боялась, и прямо к тому, у кого был нож.</p>',
      pt: '<p>Fugi do homem que me metia medo, direita ao que tinha uma faca.</p>',
      it: '<p>Ero scappata da quello che mi faceva paura, dritta da quello che aveva il coltello.</p>',
    } },
  ],
};

// An imported name cannot be assigned to, but the object behind it can be changed, which is why
// this uses push and not a new list. Everyone who holds the chapter 1 record sees the longer list.
// The notes land behind whatever is there, in the order written: if the list held four, at
// positions 4, 5 and 6, counted from zero. A note put in front of them would move them all along
// by one. The third explains why people want the heroine's heart in QZ_VULNERABILITY.
KESTRUNES.nodes.push(
  { text: {
    en: '<p>Animals could become kestrunes too.</p>',
    de: '<p>Auch Tiere konnten Kestrunen werden.</p>',
    ru: '<p>Кеструнами становились и звери.</p>',
    pt: '<p>Os animais também podiam ser kestrunes.</p>',
    it: '<p>Anche gli animali potevano diventare kestrune.</p>',
  } },
  { text: {
    en: '<p>What changed the heart was the flesh of demons. Whoever ate it, and was a woman, would never have a child.</p>',
    de: '<p>Was das Herz verwandelte, war Dämonenfleisch. Eine Frau, die davon aß, bekam nie ein Kind.</p>',
    ru: '<p>Сердце менялось от мяса демонов. Женщина, которая его съела, уже никогда не могла родить.</p>',
    pt: '<p>O que mudava o coração era carne de demónio. A mulher que a comesse nunca teria filhos.</p>',
    it: '<p>A cambiare il cuore era la carne di demone. Una donna che la mangiava non avrebbe mai avuto figli.</p>',
  } },
  { text: {
    en: '<p>What a kestrune could do sat in the heart. So kestrunes killed one another for it.</p>',
    de: '<p>Was eine Kestrune konnte, saß im Herzen. Deshalb brachten Kestrunen einander um.</p>',
    ru: '<p>Сила кеструна жила в сердце. Поэтому кеструны убивали друг друга.</p>',
    pt: '<p>O que um kestrune sabia fazer estava no coração. Por isso os kestrunes matavam-se uns aos outros.</p>',
    it: '<p>Quello che un kestrune sapeva fare stava nel cuore. Per questo i kestrune si uccidevano tra loro.</p>',
  } },
);

// None of these three carries a replaces number, so they stand beside the chapter 1 notes and take
// nothing back. Each must therefore agree with what is already in the record. The first two give
// rules for demonspawn in general, the third is about Raze alone. German, Portuguese and Italian
// speak of one demonspawn in the first note, Russian of порождения in the plural, so the pronouns
// there cannot be copied from the English sentence by sentence.
DSPAWN.nodes.push(
  { text: {
    en: '<p>A demonspawn was hunted in both worlds. He could not die of it, so it never stopped.</p>',
    de: '<p>Ein Demonspawn wurde in beiden Welten gejagt. Sterben konnte er nicht, also hörte es nie auf.</p>',
    ru: '<p>На порождений охотились в обоих мирах. Умереть они не могли, и это никогда не кончалось.</p>',
    pt: '<p>Um demonspawn era caçado nos dois mundos. Morrer não podia, por isso aquilo nunca acabava.</p>',
    it: '<p>Un demonspawn era braccato in tutti e due i mondi. Morirne non poteva, perciò non finiva mai.</p>',
  } },
  { text: {
    en: '<p>A witch could let another woman bear him for her, and die for her.</p>',
    de: '<p>Eine Hexe konnte ihn von einer anderen Frau gebären lassen. Dann starb die andere.</p>',
    ru: '<p>Ведьма могла заставить родить его другую женщину. Умирала тогда другая.</p>',
    pt: '<p>Uma bruxa podia fazer com que outra mulher o desse à luz. Morria a outra.</p>',
    it: "<p>Una strega poteva farlo partorire a un'altra. A morire era l'altra.</p>",
  } },
  { text: {
    en: '<p>Raze found his way through Inferno by getting it wrong first. Nobody was there to show him.</p>',
    de: '<p>Raze fand sich im Inferno zurecht, indem er es erst einmal falsch machte. Zeigen konnte es ihm niemand.</p>',
    ru: '<p>Дорогу в Преисподней Рейз находил на своих ошибках. Показать её было некому.</p>',
    pt: '<p>Raze aprendeu a andar pelo Inferno a errar primeiro. Não havia ninguém que lhe mostrasse o caminho.</p>',
    it: "<p>Raze imparò a muoversi nell'Inferno sbagliando. Non c'era nessuno a mostrargli la strada.</p>",
  } },
);

// A single note goes through the same push, so the record from chapter 1 keeps its heading and
// number and just grows by one. The text reports what could be seen, that he kept away from fire
// even in winter, and draws no conclusion. The reader can do that with the help of
// QZ_VULNERABILITY, and a translation that gave the reason away would spoil it.
L_MACE.nodes.push(
  { text: {
    en: '<p>Lord Mace kept away from every fire, even in winter.</p>',
    de: '<p>Lord Mace hielt sich von jedem Feuer fern, auch im Winter.</p>',
    ru: '<p>Лорд Мейс сторонился любого огня, даже зимой.</p>',
    pt: '<p>Lorde Mace fugia de qualquer lume, mesmo no Inverno.</p>',
    it: '<p>Lord Mace stava alla larga da ogni fuoco, anche in inverno.</p>',
  } },
);

// The replaces number ties this note to an older one in the same record, number 3. The push itself
// removes nothing: the older note stays in the list and the new one goes to the end, so a reader
// of the list has to take account of the number. If the notes of the chapter 1 record are
// reordered, or one is put in before that place, the 3 here has to be changed as well, and the
// compiler will not notice if it is forgotten.
ORC_DEATH.nodes.push(
  { replaces: 3, text: {
    en: '<p>Raze said that he had killed her by being born, and that she had planned it so. She was to die young, and he was to remember.</p>',
    de: '<p>Raze sagte, er habe sie umgebracht, indem er geboren wurde, und sie habe es so geplant. Sie sollte jung sterben, und er sollte sich erinnern.</p>',
    ru: '<p>Рейз сказал, что убил её своим рождением и что она сама так задумала. Ей полагалось умереть молодой, а ему — помнить.</p>',
    pt: '<p>Raze disse que a matou ao nascer, e que ela o tinha planeado assim. Ela morria nova, e ele lembrava-se.</p>',
    it: '<p>Raze disse di averla uccisa nascendo, e che lei aveva previsto tutto. Lei doveva morire giovane, e lui ricordare.</p>',
  } },
);

// The note begins with "it" and does not say what was found, because it continues the record from
// chapter 1 and cannot stand alone. The pronouns have to fit the noun used there in each language.
// Italian shows this best: trovata is feminine, while il veleno is masculine, so what Sir Brash
// found is not the poison but something else, and German too names das Gift apart from the es he
// found.
POISON.nodes.push(
  { text: {
    en: '<p>Sir Brash had found it and got rid of it. He knew now that I had carried poison.</p>',
    de: '<p>Sir Brash hatte es gefunden und das Gift beseitigt. Jetzt wusste er, dass ich welches bei mir gehabt hatte.</p>',
    ru: '<p>Его нашёл сэр Браш и от яда избавился. Теперь он знал, что я носила с собой яд.</p>',
    pt: '<p>Sir Brash tinha-o encontrado e dado sumiço ao veneno. Agora sabia o que eu trazia comigo.</p>',
    it: "<p>L'aveva trovata Sir Brash, e il veleno era sparito. Adesso sapeva che cosa mi portavo dietro.</p>",
  } },
);

// Two kinds of addition in one call: the first note supersedes number 0 of the chapter 2 record,
// the second is simply new. Zero is a real value here although JavaScript treats it as false, so a
// test for this field has to compare with undefined and not ask whether it is truthy. Had the list
// held two notes, it would now hold four, with the superseding one at position 2 and the old one
// still at 0. The second note says just "it" and relies on the first to name Inferno.
INFERNO.nodes.push(
  { replaces: 0, text: {
    en: '<p>There was a second world right beside ours. It was called Inferno, the demons came from there, and Raze lived in it.</p>',
    de: '<p>Gleich neben unserer gab es eine zweite Welt. Sie hieß Inferno, die Dämonen kamen von dort, und Raze lebte darin.</p>',
    ru: '<p>Совсем рядом с нашим миром был второй. Он назывался Преисподней, оттуда приходили демоны, и там жил Рейз.</p>',
    pt: '<p>Mesmo ao lado do nosso mundo havia outro. Chamava-se Inferno, os demónios vinham de lá, e Raze morava nele.</p>',
    it: "<p>Proprio accanto al nostro mondo ce n'era un altro. Si chiamava Inferno, i demoni venivano da lì, e Raze ci abitava.</p>",
  } },
  { text: {
    en: '<p>Raze said that it looked like the inside of an animal, with a fire here and there.</p>',
    de: '<p>Raze sagte, es sehe dort aus wie im Innern eines Tiers, mit ein paar Feuern.</p>',
    ru: '<p>По словам Рейза, там как у зверя внутри, только кое-где горит огонь.</p>',
    pt: '<p>Raze disse que aquilo parecia o interior de um bicho, com uma fogueira aqui e ali.</p>',
    it: "<p>Raze disse che sembrava l'interno di una bestia, con qualche fuoco qua e là.</p>",
  } },
);
