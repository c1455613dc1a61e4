/*
 * Holds the notebook entries of the chapter as plain data, one exported constant per entry, with
 * heading and notes in five languages. The IDs run from 101 to 114 in the order of the constants,
 * without gaps or repeats. No entry points to another in code, yet their texts lean on each other:
 * people, places and events named in one are explained in another, so a changed fact has to be
 * followed through all five languages and the related entries. Texts with a straight apostrophe
 * stand in double quotes, because it would end a single-quoted string.
 */
import type { EntryRecord } from '../../data/records';

// The heroine's notebook. The story reveals the notes of an entry by their place in `nodes`, counted from 0, so a note
// keeps its place for good. Notes are shown one after another without a break: each is a paragraph, <p>...</p>. A drawing
// that she made is <img src="chapters/c3/bg/journal_symbols.png">, as wide as the page.
//
//   nodes: [
//     { text: {
//       en: '<p>...</p>',
//       de: '<p>...</p>',
//       ru: '<p>...</p>',
//       pt: '<p>...</p>',
//       it: '<p>...</p>',
//     } },
//   ],

export const FELINE: EntryRecord = {
  ID: 101,
  heading: { en: 'Feline', de: 'Feline', ru: 'Котодол', pt: 'Feline', it: 'Feline' },
  nodes: [
    { text: {
      en: '<p>Feline was my town. The nobles had the clean half and we had the other. On the border between them lived Orchid, the healer witch, and both halves loved her.</p>',
      de: '<p>Feline war meine Stadt. Die Adligen hatten die saubere Hälfte, wir hatten die andere. Auf der Grenze wohnte Orchid, die Heilhexe, und beide Hälften liebten sie.</p>',
      ru: '<p>Котодол был моим городом. Чистая половина принадлежала знати, другая — нам. На границе жила Орхидея, ведьма-целительница, и любили её обе половины.</p>',
      pt: '<p>Feline era a minha cidade. Os nobres tinham a metade limpa, e nós a outra. Na fronteira entre as duas morava Orchid, a bruxa curandeira, e ambas gostavam dela.</p>',
      it: '<p>Feline era la mia città. I nobili avevano la metà pulita, noi avevamo i vicoli. Sul confine abitava Orchid, la strega guaritrice, e le volevano bene tutte e due le metà.</p>',
    } },
  ],
};

/**
 * The lord's name is translated in some languages and kept in others: Second in English and
 * German, Segundo in Portuguese, Secondo in Italian, and a spelling by sound in Russian. The first
 * note of MARK_REC uses the same forms, with Russian endings as the grammar needs, so a new
 * spelling has to go into both entries or the player meets two different lords. The title changes
 * as well: Portuguese writes Lorde where the other Latin-script texts write Lord.
 */
export const L_SECOND: EntryRecord = {
  ID: 102,
  heading: { en: 'Lord Second', de: 'Lord Second', ru: 'Лорд Сэконд', pt: 'Lorde Segundo', it: 'Lord Secondo' },
  nodes: [
    { text: {
      en: '<p>Lord Second was the lord of Feline. He had a hundred soldiers in green and bronze. He seldom ordered a death, and people thanked him for it.</p>',
      de: '<p>Lord Second war der Lord von Feline. Er hatte hundert Soldaten in Grün und Bronze. Todesurteile verhängte er selten, und dafür bedankte man sich bei ihm.</p>',
      ru: '<p>Лорд Сэконд правил Котодолом. У него была сотня солдат в зелёном и бронзовом. Смертных приговоров он почти не выносил, и люди говорили ему за это спасибо.</p>',
      pt: '<p>Lorde Segundo era o senhor de Feline. Tinha cem soldados, de verde e bronze. Raramente mandava matar alguém, e havia quem lho agradecesse.</p>',
      it: '<p>Lord Secondo era il signore di Feline. Aveva cento soldati, in verde e bronzo. Condannava a morte di rado, e la gente gli diceva grazie.</p>',
    } },
  ],
};

/**
 * Four notes, at places 0 to 3: what a kestrune is, how long one lives, the law and childlessness,
 * and the bad name of the changed heart. Note 0 carries the definition. Note 3 speaks of the
 * changed heart as something already known, and in English it never says kestrune, so it reads
 * best with note 0 above it. Note 1 sets kestrunes, who age and die, against demonspawn, who stay
 * young; DSPAWN says that those don't die, and the two entries have to agree. The word is feminine
 * in German here and masculine in Russian, Portuguese and Italian.
 */
export const KESTRUNES: EntryRecord = {
  ID: 103,
  heading: { en: 'Kestrunes', de: 'Kestrunen', ru: 'Кеструны', pt: 'Kestrunes', it: 'Kestrune' },
  nodes: [
    { text: {
      en: '<p>A kestrune was a person whose heart had changed and become part demon. After that, wounds closed by themselves.</p>',
      de: '<p>Eine Kestrune war ein Mensch, dessen Herz sich verwandelt hatte und zum Teil Dämon war. Von da an schlossen sich seine Wunden von allein.</p>',
      ru: '<p>Кеструном становился человек, у которого изменилось сердце. Он делался отчасти демоном, и раны у него затягивались сами.</p>',
      pt: '<p>Um kestrune era uma pessoa com o coração mudado, meio demónio. As feridas fechavam-se-lhe sozinhas.</p>',
      it: '<p>Un kestrune era una persona con il cuore cambiato, e in parte demone. Da quel momento le sue ferite si chiudevano da sole.</p>',
    } },
    { text: {
      en: '<p>Kestrunes grew old and died like the rest of us. Only demonspawn stayed young.</p>',
      de: '<p>Kestrunen wurden alt und starben wie wir anderen auch. Jung blieben nur Demonspawn.</p>',
      ru: '<p>Кеструны старели и умирали, как все мы. Вечно молодыми оставались только порождения.</p>',
      pt: '<p>Os kestrunes envelheciam e morriam como nós. Jovens para sempre, só os demonspawn.</p>',
      it: '<p>I kestrune invecchiavano e morivano come noialtri. Giovani per sempre restavano solo i demonspawn.</p>',
    } },
    { text: {
      en: '<p>It was a crime to be a kestrune, anywhere in the kingdom. And no kestrune could have a child.</p>',
      de: '<p>Eine Kestrune zu sein war im ganzen Königreich verboten. Und Kinder konnte sie nicht bekommen.</p>',
      ru: '<p>Быть кеструном считалось преступлением во всём королевстве. И детей у кеструнов не бывало.</p>',
      pt: '<p>Ser kestrune era crime no reino inteiro. E nenhum kestrune podia ter filhos.</p>',
      it: '<p>Essere kestrune era reato in tutto il regno. E nessun kestrune poteva avere figli.</p>',
    } },
    { text: {
      en: '<p>The changed heart was said to drive people to evil. Orchid thought that being hunted might do it just as well.</p>',
      de: '<p>Das verwandelte Herz, hieß es, treibe die Leute zum Bösen. Orchid meinte, die Jagd auf sie könne das genauso gut.</p>',
      ru: '<p>Говорили, что такое сердце толкает людей на зло. Орхидея считала, что травля справится с этим не хуже.</p>',
      pt: '<p>Dizia-se que um coração desses puxava as pessoas para o mal. Orchid achava que andar a ser caçado fazia o mesmo efeito.</p>',
      it: '<p>Si diceva che un cuore così spingesse la gente al male. Secondo Orchid, a spingerla bastava la caccia.</p>',
    } },
  ],
};

/**
 * The joke about the heroine's name is built anew in each language, so these five texts can't be
 * matched word for word. English, Portuguese and Italian print Bright, and the last two add a
 * translation after it. German and Russian give only the meaning: German picks a word that also
 * means clever, and Russian says that the parents hoped it was about her head. A change to the
 * English joke therefore needs fresh wording in the others. The closing sentence prepares the
 * reader for names without a meaning, from far away.
 */
export const SOUTH_NAMES: EntryRecord = {
  ID: 104,
  heading: { en: 'Southern Names', de: 'Südliche Namen', ru: 'Южные имена', pt: 'Nomes do Sul', it: 'Nomi del Sud' },
  nodes: [
    { text: {
      en: '<p>In the South, a name had to mean something. Mine was Bright, which was brave of my parents. Names that only sounded pretty came from far away.</p>',
      de: '<p>Im Süden musste ein Name etwas bedeuten. Meiner hieß so viel wie helle, und das war mutig von meinen Eltern. Namen, die bloß hübsch klangen, kamen von weit her.</p>',
      ru: '<p>На Юге имя обязано было что-то значить. Моё значило «светлая». Родители надеялись, что речь о голове. А имена, которые просто красиво звучали, приходили издалека.</p>',
      pt: '<p>No Sul, um nome tinha de querer dizer alguma coisa. O meu era Bright, brilhante, o que foi uma coragem dos meus pais. Os nomes que só soavam bem vinham de longe.</p>',
      it: '<p>Al Sud un nome doveva voler dire qualcosa. Il mio, Bright, voleva dire brillante: i miei erano ottimisti. I nomi che erano soltanto belli da sentire venivano da lontano.</p>',
    } },
  ],
};

/**
 * Three notes, at places 0 to 2: descent, body, and rarity with its price. Note 0 limits the claim
 * about daughters to what Orchid knew, so it is her knowledge and not a fixed rule of the world; a
 * translation that drops this turns it into a plain fact. Note 1 says that demonspawn don't die,
 * which matches the remark on staying young in KESTRUNES. Note 2 leaves open who made the
 * sacrifice. Russian uses the full two-word term in the heading and in note 0, and only its second
 * word in notes 1 and 2, so the short form relies on the heading.
 */
export const DSPAWN: EntryRecord = {
  ID: 105,
  heading: { en: 'Demonspawn', de: 'Demonspawn', ru: 'Демонические порождения', pt: 'Demonspawn', it: 'Demonspawn' },
  nodes: [
    { text: {
      en: '<p>A demonspawn was the son of a demon and a human mother. There were never any daughters, as far as Orchid knew.</p>',
      de: '<p>Ein Demonspawn war der Sohn eines Dämons und einer Menschenfrau. Töchter gab es keine, soviel Orchid wusste.</p>',
      ru: '<p>Демоническим порождением звали сына демона и земной женщины. Дочерей, насколько знала Орхидея, не бывало.</p>',
      pt: '<p>Um demonspawn era filho de um demónio e de uma mãe humana. Filhas nunca houve, que Orchid soubesse.</p>',
      it: '<p>Un demonspawn era figlio di un demone e di una madre umana. Di figlie non ne nascevano, per quanto ne sapeva Orchid.</p>',
    } },
    { text: {
      en: "<p>Demonspawn had wings, and legs that bent twice. They healed from anything, and they didn't die. I made a note of the horns.</p>",
      de: '<p>Demonspawn hatten Flügel und Beine, die zweimal knickten. Jede Wunde heilte, und sie starben nicht. Die Hörner habe ich mir gemerkt.</p>',
      ru: '<p>У порождений были крылья и по два колена на каждой ноге. На них заживало всё, и они не умирали. Про рога я сделала отдельную пометку.</p>',
      pt: '<p>Os demonspawn tinham asas, e pernas que dobravam duas vezes. Saravam de tudo, e não morriam. Tomei nota dos chifres.</p>',
      it: '<p>I demonspawn avevano le ali, e gambe che si piegavano due volte. Guarivano da tutto, e non morivano. Delle corna presi nota.</p>',
    } },
    { text: {
      en: '<p>Demonspawn were very rare. Each of them had cost somebody a grave sacrifice. Nobody told me who had paid.</p>',
      de: '<p>Demonspawn waren sehr selten. Jeder von ihnen hatte jemanden ein großes Opfer gekostet. Wer bezahlt hatte, sagte mir keiner.</p>',
      ru: '<p>Порождения встречались очень редко. Каждое стоило кому-то тяжкой жертвы. Кто её принёс, мне не сказали.</p>',
      pt: '<p>Os demonspawn eram muito raros. Cada um deles tinha custado a alguém um grande sacrifício. Ninguém me disse quem o pagou.</p>',
      it: '<p>I demonspawn erano rarissimi. Ognuno era costato a qualcuno un grave sacrificio. Nessuno mi disse a chi.</p>',
    } },
  ],
};

/**
 * The last sentence works by pointing back at two things, the army and the prisons, so both must
 * stay in the sentence before it. Italian shows this most clearly: its words for the one and the
 * others follow the gender and number of army (masculine singular) and prisons (feminine plural),
 * and would have to change with the nouns. The city keeps its English name except in Russian,
 * which has a name of its own and uses it again in L_MACE. That entry covers the lord who is only
 * named here.
 */
export const SCARCEWALL: EntryRecord = {
  ID: 106,
  heading: { en: 'Scarcewall', de: 'Scarcewall', ru: 'Шрамостен', pt: 'Scarcewall', it: 'Scarcewall' },
  nodes: [
    { text: {
      en: "<p>Scarcewall was the next city, and it belonged to Lord Mace. It had a strong army and harsh prisons. In Feline, children who wouldn't sleep were told about both.</p>",
      de: '<p>Scarcewall war die nächste Stadt und gehörte Lord Mace. Sie hatte ein starkes Heer und harte Gefängnisse. In Feline erzählte man von beidem den Kindern, die nicht schlafen wollten.</p>',
      ru: '<p>Шрамостен был соседним городом и принадлежал лорду Мейсу. Там были сильное войско и суровые тюрьмы. В Котодоле и тем и другим пугали детей, которые не хотели спать.</p>',
      pt: '<p>Scarcewall era a cidade a seguir à nossa, e pertencia a Lorde Mace. Tinha um exército forte e umas prisões duras. Em Feline falava-se de ambos às crianças que não queriam dormir.</p>',
      it: "<p>Scarcewall era la città più vicina, e apparteneva a Lord Mace. Aveva un esercito forte e prigioni dure. A Feline raccontavano dell'uno e delle altre ai bambini che non volevano dormire.</p>",
    } },
  ],
};

/**
 * Three notes about one book, at places 0 to 2, that build on each other. Note 0 brings in the two
 * witches and the young demonspawn. Note 1 opens with a bare pronoun for the witches in English
 * and gives their names. Note 2 does the same with the finding of the boy, so without note 0 a
 * reader can't tell who found whom. The story goes backwards: the witches' disappearance in note 1
 * comes before the finding of the child in note 2. Russian writes its names with a curly
 * apostrophe, which is why that text can stay in single quotes.
 */
export const BOOK_DSPAWN: EntryRecord = {
  ID: 107,
  heading: {
    en: 'On The Demonspawn',
    de: 'Über den Demonspawn',
    ru: 'О демонических порождениях',
    pt: 'Sobre Os Demonspawn',
    it: 'Sul Demonspawn',
  },
  nodes: [
    { text: {
      en: "<p>Ari put this book into my hands in the library under Orchid's house. Two witches had kept a journal on the life of one young demonspawn.</p>",
      de: '<p>Dieses Buch hat mir Ari in die Hand gedrückt, in der Bibliothek unter Orchids Haus. Zwei Hexen hatten darin das Leben eines jungen Demonspawns festgehalten.</p>',
      ru: '<p>Эту книгу мне дала Ари, в библиотеке под домом Орхидеи. Две ведьмы записывали в неё, как растёт одно демоническое порождение.</p>',
      pt: '<p>Foi Ari que me pôs este livro nas mãos, na biblioteca por baixo da casa de Orchid. Duas bruxas tinham feito um diário da vida de um jovem demonspawn.</p>',
      it: '<p>Questo libro me lo mise in mano Ari, nella biblioteca sotto la casa di Orchid. Era il diario di due streghe, sulla vita di un giovane demonspawn.</p>',
    } },
    { text: {
      en: "<p>They were S'yke and her apprentice Rynn, of El'shei. A year after the book appeared, both of them were gone. Some thought that the boy had taken his revenge.</p>",
      de: "<p>Sie hießen S'yke und Rynn, Meisterin und Schülerin, aus El'shei. Ein Jahr nachdem das Buch erschienen war, waren beide weg. Manche glaubten, der Junge habe sich gerächt.</p>",
      ru: '<p>Ведьм звали С’ик и Рин, наставница и ученица, обе из Эль’шея. Через год после выхода книги обе пропали. Кое-кто думал, что мальчик отомстил.</p>',
      pt: "<p>Eram S'yke e a sua aprendiza Rynn, de El'shei. Um ano depois de sair o livro, já não havia nem uma nem outra. Houve quem pensasse que o rapaz se tinha vingado.</p>",
      it: "<p>Erano S'yke e la sua apprendista Rynn, di El'shei. Un anno dopo l'uscita del libro non c'era più né l'una né l'altra. Qualcuno pensava che il ragazzo si fosse vendicato.</p>",
    } },
    { text: {
      en: '<p>They had found him under a tree, beside his dead mother, and named him Dorius. He hated the name.</p>',
      de: '<p>Sie hatten ihn unter einem Baum gefunden, bei seiner toten Mutter, und ihn Dorius genannt. Er hasste den Namen.</p>',
      ru: '<p>Они нашли его под деревом, рядом с мёртвой матерью, и назвали Дориусом. Имя он возненавидел.</p>',
      pt: '<p>Tinham-no encontrado debaixo de uma árvore, ao lado da mãe morta, e chamaram-lhe Dorius. Ele odiava o nome.</p>',
      it: "<p>L'avevano trovato sotto un albero, accanto alla madre morta, e l'avevano chiamato Dorius. Lui odiava quel nome.</p>",
    } },
  ],
};

/**
 * A single note, at place 0, that covers both Ari's arrival and her dismissal, so revealing it
 * gives away how her visit ended. That she was a thief sent by another witch is told as Orchid's
 * word and not as the heroine's own finding; each translation keeps this distance in its own way,
 * and it should survive a rewording. The cloak hints that Ari had money, and German says outright
 * that she needed no wages and leaves the cloak out. The first note of BOOK_DSPAWN tells of the
 * book that Ari handed over.
 */
export const ARI: EntryRecord = {
  ID: 108,
  heading: { en: 'Ari', de: 'Ari', ru: 'Ари', pt: 'Ari', it: 'Ari' },
  nodes: [
    { text: {
      en: '<p>Ari wanted the same job as I did, in a cloak that needed no wages. Orchid told me that another witch had sent the girl to steal, and that she had thrown her out.</p>',
      de: '<p>Ari wollte bei Orchid dieselbe Stelle wie ich, obwohl sie keinen Lohn brauchte. Orchid sagte, sie habe sie hinausgeworfen: eine Diebin, geschickt von einer anderen Hexe.</p>',
      ru: '<p>Ари пришла к Орхидее за тем же местом, что и я, в плаще, которому жалованье ни к чему. Потом Орхидея выставила её за дверь: мол, воровка, которую подослала другая ведьма.</p>',
      pt: '<p>Ari foi a casa de Orchid pelo mesmo lugar que eu, com uma capa que não precisava de ordenado. Segundo Orchid, vinha roubar por ordem de outra bruxa, e acabou na rua.</p>',
      it: "<p>Ari venne da Orchid per lo stesso posto che volevo io, con un mantello che non aveva bisogno di paga. Orchid mi disse che era una ladra, mandata da un'altra strega, e che l'aveva messa alla porta.</p>",
    } },
  ],
};

/**
 * Place 0 sets out the request, and places 1 and 2 are two endings that rule each other out: 1
 * says that there was no letter, 2 that Mark got it. That is why both open with the same sentence,
 * which would sound like a slip if they were shown together. Revealing 0 and 2 gives the trials
 * passed and then the letter; 0 and 1 gives the same start and no letter. Swapping the last two
 * would tell players the opposite of what they decided, with no error to show it. A further ending
 * belongs after place 2.
 */
export const MARK_REC: EntryRecord = {
  ID: 109,
  heading: {
    en: 'A Word for Mark',
    de: 'Ein gutes Wort für Mark',
    ru: 'Словечко за Марка',
    pt: 'Uma cunha para Mark',
    it: 'Una buona parola per Mark',
  },
  nodes: [
    { text: {
      en: '<p>Mark had passed all his trials for a knighthood. What he still needed was one letter from Orchid to Lord Second, with his name in it.</p>',
      de: '<p>Mark hatte alle Prüfungen zum Ritter bestanden. Ihm fehlte nur noch ein Brief von Orchid an Lord Second, in dem sein Name stand.</p>',
      ru: '<p>Марк прошёл все рыцарские испытания. Не хватало ему одного письма: от Орхидеи лорду Сэконду, с его именем.</p>',
      pt: '<p>Mark tinha passado em todas as provas para cavaleiro. Só lhe faltava uma carta de Orchid a Lorde Segundo, com o nome dele lá dentro.</p>',
      it: '<p>Mark aveva superato tutte le prove da cavaliere. Gli mancava solo una lettera di Orchid a Lord Secondo, con dentro il suo nome.</p>',
    } },
    { text: {
      en: "<p>Orchid left it to me. There was no letter.</p>",
      de: '<p>Orchid überließ es mir. Es gab keinen Brief.</p>',
      ru: '<p>Орхидея предоставила решать мне. Письма не было.</p>',
      pt: '<p>Orchid deixou isso comigo. Não houve carta nenhuma.</p>',
      it: '<p>Orchid lasciò decidere a me. La lettera non ci fu.</p>',
    } },
    { text: {
      en: '<p>Orchid left it to me. He got his letter.</p>',
      de: '<p>Orchid überließ es mir. Er bekam seinen Brief.</p>',
      ru: '<p>Орхидея предоставила решать мне. Письмо он получил.</p>',
      pt: '<p>Orchid deixou isso comigo. Ele teve a sua carta.</p>',
      it: '<p>Orchid lasciò decidere a me. Mark ebbe la sua lettera.</p>',
    } },
  ],
};

/**
 * The promise concerns a son who isn't born yet, and that ties this note to two later entries:
 * ORC_DEATH says that no child was found, and C1_END that the heroine still doesn't know what
 * became of him. The sex of the child is given here, so later texts in languages with grammatical
 * gender have to follow it. The heroine's face on the table is the joke of the note, and the final
 * turn, that she promised all the same, needs it in front. All five languages keep that order.
 */
export const PROMISE: EntryRecord = {
  ID: 110,
  heading: { en: 'The Promise', de: 'Das Versprechen', ru: 'Обещание', pt: 'A Promessa', it: 'La Promessa' },
  nodes: [
    { text: {
      en: '<p>Orchid was going to have a son. She asked me to love him and to keep him safe. My face was on the table at the time, but I promised.</p>',
      de: '<p>Orchid bekam einen Sohn. Ich sollte ihn lieb haben und auf ihn aufpassen. Mein Gesicht lag dabei auf dem Tisch, aber versprochen habe ich es.</p>',
      ru: '<p>Орхидея ждала сына. Она попросила меня любить его и беречь. Я в это время лежала лицом на столе, но пообещала.</p>',
      pt: '<p>Orchid ia ter um filho. Pediu-me que o amasse e que tomasse conta dele. Nessa altura eu estava com a cara na mesa, mas prometi.</p>',
      it: '<p>Orchid aspettava un figlio. Mi chiese di volergli bene e di proteggerlo. In quel momento avevo la faccia sul tavolo, ma promisi.</p>',
    } },
  ],
};

/**
 * The note ends on a joke about order: people looked round first and then called him a tyrant,
 * although the text tells it the other way about. The last sentence needs its word for first or
 * before, or the looking round seems to come afterwards. Unlike Lord Second, this lord keeps his
 * name in all the Latin-script languages, and Russian writes it by sound; only the title changes,
 * to Lorde in Portuguese. His city has the entry SCARCEWALL, which names him as its owner.
 */
export const L_MACE: EntryRecord = {
  ID: 111,
  heading: { en: 'Lord Mace', de: 'Lord Mace', ru: 'Лорд Мейс', pt: 'Lorde Mace', it: 'Lord Mace' },
  nodes: [
    { text: {
      en: '<p>Lord Mace was the lord of Scarcewall. People in Feline called him a tyrant. They always looked round first.</p>',
      de: '<p>Lord Mace war der Lord von Scarcewall. In Feline nannten sie ihn einen Tyrannen. Vorher sahen sie sich immer um.</p>',
      ru: '<p>Лорд Мейс правил Шрамостеном. В Котодоле его называли тираном. Но сперва всегда оглядывались.</p>',
      pt: '<p>Lorde Mace era o senhor de Scarcewall. Em Feline chamavam-lhe tirano. Antes disso olhavam sempre em volta.</p>',
      it: '<p>Lord Mace era il signore di Scarcewall. A Feline lo chiamavano tiranno. Prima si guardavano sempre intorno.</p>',
    } },
  ],
};

/**
 * Two notes, at places 0 and 1: the death, then the blame. Note 0 holds the heroine's answer to
 * the question that nobody asks in note 1: she had been sent home that night. Note 1 says only her
 * in English and leaves the name to the heading and to note 0. Neither note names a killer, and
 * the missing child is mentioned without an explanation, because C1_END closes with both questions
 * still open; a hint added here would contradict it. Portuguese and Italian say more exactly that
 * she slept at her parents' home.
 */
export const ORC_DEATH: EntryRecord = {
  ID: 112,
  heading: {
    en: "Orchid's Death",
    de: 'Orchids Tod',
    ru: 'Смерть Орхидеи',
    pt: 'A morte de Orchid',
    it: 'La morte di Orchid',
  },
  nodes: [
    { text: {
      en: '<p>Orchid sent me home for the night, and that same night she died. The guards found her in her own house, burnt. They found no child.</p>',
      de: '<p>Orchid schickte mich für die Nacht nach Hause, und in dieser Nacht starb sie. Die Wachen fanden sie in ihrem eigenen Haus, verbrannt. Ein Kind fanden sie nicht.</p>',
      ru: '<p>Орхидея отпустила меня домой на ночь, и в ту же ночь она умерла. Стражники нашли её в её собственном доме, сожжённую. Ребёнка они не нашли.</p>',
      pt: '<p>Orchid mandou-me dormir a casa dos meus pais, e nessa noite morreu. Os guardas encontraram-na em casa dela, queimada. Criança, não encontraram nenhuma.</p>',
      it: '<p>Orchid mi mandò a dormire dai miei, e quella notte morì. Le guardie la trovarono in casa sua, bruciata. Un bambino non lo trovarono.</p>',
    } },
    { text: {
      en: '<p>All of Feline believed that I had murdered her. Nobody ever asked me where I had been.</p>',
      de: '<p>Ganz Feline glaubte, dass ich sie ermordet hatte. Wo ich gewesen war, hat mich niemand gefragt.</p>',
      ru: '<p>Весь Котодол считал, что её убила я. Никто так и не спросил, где я была.</p>',
      pt: '<p>Feline inteira acreditava que eu a tinha assassinado. Nunca ninguém me perguntou onde é que eu estava.</p>',
      it: "<p>Tutta Feline credeva che l'avessi uccisa io. Nessuno mi chiese mai dove fossi quella notte.</p>",
    } },
  ],
};

/**
 * The last sentence states as a fact that the heroine kept the bottle, so the note suits only a
 * point in the story where she has it. The other facts, no colour, no smell and fit for any food,
 * describe what the poison can do, and scenes that use it should agree with them. Rose keeps her
 * name in the Latin-script languages and gets the Russian word for the flower in Russian, both in
 * the heading and in the text.
 */
export const POISON: EntryRecord = {
  ID: 113,
  heading: { en: "Rose's Poison", de: 'Roses Gift', ru: 'Яд Розы', pt: 'Veneno de Rose', it: 'Il veleno di Rose' },
  nodes: [
    { text: {
      en: '<p>In the armour that Rose gave me was a little bottle of poison. It had no colour and no smell, so it could be slipped into any food. I kept it.</p>',
      de: '<p>In der Rüstung, die Rose mir gab, steckte ein Fläschchen Gift. Es hatte keine Farbe und keinen Geruch, man konnte es in jedes Essen tun. Ich habe es behalten.</p>',
      ru: '<p>В доспехах, которые отдала мне Роза, был пузырёк с ядом. Ни цвета, ни запаха: такой подольёшь в любую еду. Я оставила его себе.</p>',
      pt: '<p>Na armadura que Rose me deu havia um frasquinho de veneno. Não tinha cor nem cheiro, por isso podia deitar-se em qualquer comida. Fiquei com ele.</p>',
      it: "<p>Nell'armatura che mi diede Rose c'era una boccetta di veleno. Non aveva colore né odore, e si poteva mettere in qualsiasi piatto. Me la tenni.</p>",
    } },
  ],
};

/**
 * The chapter told over again in three steps, at places 0 to 2: the good weeks, the beheading and
 * the waking, and how matters stand now. Notes 1 and 2 open with words for then and now, so they
 * make sense only in this order. Note 1 rests on KESTRUNES, whose closing wounds fit a heroine who
 * wakes up whole. Portuguese and Italian use the feminine article for kestrune here, since she
 * speaks of herself, while the general entry has the masculine. Note 2 repeats what ORC_DEATH left
 * open, the killer and the child.
 */
export const C1_END: EntryRecord = {
  ID: 114,
  heading: { en: 'Descension', de: 'Abstieg', ru: 'Падение', pt: 'Descensão', it: 'Discesa' },
  nodes: [
    { text: {
      en: "<p>For a few weeks I had everything. I had work in Orchid's shop, money to send home, and a ginger cat who put up with me.</p>",
      de: '<p>Ein paar Wochen lang hatte ich alles: eine Stelle in Orchids Laden, Geld für zu Hause und einen roten Kater, der mich ertrug.</p>',
      ru: '<p>Несколько недель у меня было всё. Место в лавке Орхидеи, деньги, чтобы посылать домой, и рыжий кот, который меня терпел.</p>',
      pt: '<p>Durante umas semanas tive tudo. Tive um lugar na loja de Orchid, dinheiro para mandar para casa, e um gato ruivo que me aturava.</p>',
      it: '<p>Per qualche settimana ebbi tutto: un posto nella bottega di Orchid, soldi da mandare a casa, e un gatto rosso che mi sopportava.</p>',
    } },
    { text: {
      en: '<p>Then Orchid was dead, and they cut off my head for it. I woke up in a cell, whole. My heart had turned part demon, and that made me a kestrune.</p>',
      de: '<p>Dann war Orchid tot, und dafür schlugen sie mir den Kopf ab. Ich wachte in einer Zelle auf, an einem Stück. Mein Herz war zum Teil Dämon, und damit war ich eine Kestrune.</p>',
      ru: '<p>Потом Орхидея умерла, и мне за это отрубили голову. Очнулась я в камере, целая. Сердце у меня стало отчасти демоном: я была кеструном.</p>',
      pt: '<p>Depois Orchid apareceu morta, e a mim cortaram-me a cabeça por isso. Acordei numa cela, inteira. O meu coração tinha ficado meio demónio, e isso fazia de mim uma kestrune.</p>',
      it: '<p>Poi Orchid morì, e per questo mi tagliarono la testa. Mi svegliai in una cella, tutta intera. Il mio cuore era diventato in parte demone, e io una kestrune.</p>',
    } },
    { text: {
      en: "<p>Now I was out, as long as I was useful, and my kind was hunted. I still didn't know who had killed Orchid, or what had become of her child.</p>",
      de: '<p>Jetzt war ich draußen, solange ich zu etwas taugte, und meinesgleichen wurde gejagt. Wer Orchid getötet hatte und was aus ihrem Kind geworden war, wusste ich noch immer nicht.</p>',
      ru: '<p>Теперь я была на воле, пока от меня была польза, а на таких, как я, охотились. Кто убил Орхидею и что стало с её ребёнком, я так и не знала.</p>',
      pt: '<p>Agora estava cá fora, enquanto tivesse préstimo, e gente como eu era caçada. Continuava sem saber quem tinha matado Orchid, nem o que era feito do filho dela.</p>',
      it: '<p>Adesso ero fuori, finché servivo a qualcosa, e a quelli come me davano la caccia. Non sapevo ancora chi avesse ucciso Orchid, né che fine avesse fatto il suo bambino.</p>',
    } },
  ],
};
