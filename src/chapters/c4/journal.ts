/*
 * Defines nine notebook entries, numbered 401 to 409, and adds one note each to Ari's entry from
 * chapter 1 and Alonda's from chapter 2. A node here holds nothing but its text in five languages,
 * so its place in the array is all that sets it apart from its neighbours. Some neighbours are
 * steps of one story and others are rival versions of one event, and the data doesn't mark which.
 * The two additions happen as the module loads, so the older entries are complete only after that.
 */
import type { EntryRecord } from '../../data/records';
import { ARI } from '../c1/journal';
import { ALONDA } from '../c2/journal';

// The notes that this chapter adds to the heroine's notebook; chapter 1's journal.ts explains their form.

export const TUNES: EntryRecord = {
  ID: 401,
  heading: { en: 'Tunes', de: 'Tunes', ru: 'Лад', pt: 'Tunes', it: 'Tunes' },
  nodes: [
    { text: {
      en: "<p>Tunes left us in the fog, and Sir Brash let him go. He walked backwards, with an arrow on the string, until I couldn't see him any more.</p><p>He had always known more than he should. He even knew that I was a kestrune, and he never said a word about it to the others.</p>",
      de: '<p>Tunes verließ uns im Nebel, und Sir Brash ließ ihn gehen. Er ging rückwärts, einen Pfeil auf der Sehne, bis ich ihn nicht mehr sah.</p><p>Er hatte immer mehr gewusst, als er sollte. Er wusste sogar, dass ich eine Kestrune war, und den anderen hat er nie ein Wort davon gesagt.</p>',
      ru: '<p>Лад ушёл от нас в тумане, и сэр Браш его отпустил. Лад пятился со стрелой на тетиве, пока я не перестала его видеть.</p><p>Он всегда знал больше, чем следовало. Он знал даже, что я кеструн, и никому из наших не сказал об этом ни слова.</p>',
      pt: '<p>Tunes deixou-nos no meio do nevoeiro, e Sir Brash não o impediu. Foi às arrecuas, com uma flecha na corda, até eu já não o ver.</p><p>Sempre soube mais do que devia. Sabia até que eu era uma kestrune, e nunca disse uma palavra disso aos outros.</p>',
      it: "<p>Tunes ci lasciò nella nebbia, e Sir Brash lo lasciò andare. Camminava all'indietro, con una freccia sulla corda, finché non lo vidi più.</p><p>Aveva sempre saputo più del dovuto. Sapeva perfino che ero una kestrune, e agli altri non l'aveva mai detto.</p>",
    } },
  ],
};

/**
 * A single note, so there is no rival version to keep in step. What it says of the dead reaches
 * the heroine through Jasper's whisper, and each translation names him as the source, which keeps
 * it his tale and not a settled fact. The name changes form in Russian: the heading has 'Аллиран'
 * while the text needs 'Аллирана', so renaming the place takes more than swapping one word. The
 * English and Italian texts stand in double quotes because they contain apostrophes.
 */
export const ALLIRAN: EntryRecord = {
  ID: 402,
  heading: { en: 'Alliran', de: 'Alliran', ru: 'Аллиран', pt: 'Alliran', it: 'Alliran' },
  nodes: [
    { text: {
      en: "<p>The ruins were Alliran's, an old empire that had been all forest. A curse had ended it. The dead were still bound to the swamps, Jasper whispered, and forgave nobody who was alive.</p>",
      de: '<p>Die Ruinen gehörten zu Alliran, einem alten Reich, das ganz aus Wald bestanden hatte. Ein Fluch hatte es ausgelöscht. Die Toten waren noch immer an die Sümpfe gebunden, flüsterte Jasper, und verziehen keinem, der lebte.</p>',
      ru: '<p>Развалины остались от Аллирана, древней лесной империи. Её погубило проклятие. Мёртвые так и не ушли с болот, шептал Яспис, и не прощают никого, кто жив.</p>',
      pt: '<p>As ruínas eram de Alliran, um antigo império que tinha sido todo floresta. Acabou com ele uma maldição. Os mortos continuavam presos aos pântanos, segredou-me Jasper, e não perdoavam a ninguém que estivesse vivo.</p>',
      it: "<p>Le rovine erano di Alliran, un antico regno, tutto foresta. L'aveva finito una maledizione. I morti erano ancora legati alle paludi, sussurrava Jasper, e ai vivi non la perdonavano.</p>",
    } },
  ],
};

/**
 * Note 0 fits whatever follows, while notes 1, 2 and 3 are accounts of his death that rule each
 * other out: Sir Brash kills him after she asked for help, she stabs him and Sir Brash finishes
 * it, or Sir Brash kills him over a question. A consistent reading is 0 and at most one of the
 * others, for example 0 then 2. The notes carry no condition, so the choice lies with whatever
 * opens them. Inserting a note between these would shift the later ones, so a new one belongs at
 * the end.
 */
export const JASPER: EntryRecord = {
  ID: 403,
  heading: { en: 'Jasper', de: 'Jasper', ru: 'Яспис', pt: 'Jasper', it: 'Jasper' },
  nodes: [
    { text: {
      en: "<p>Jasper could have gone home with Tunes. He stayed, and told me in the witch's ruin that he had always been fond of me.</p>",
      de: '<p>Jasper hätte mit Tunes nach Hause gehen können. Er blieb, und in der Ruine der Hexe sagte er mir, dass er mich immer gern gehabt hatte.</p>',
      ru: '<p>Яспис мог уйти домой вместе с Ладом. Он остался и в ведьминых развалинах сказал, что я всегда ему нравилась.</p>',
      pt: '<p>Jasper podia ter ido para casa com Tunes. Ficou, e na ruína da bruxa disse-me que sempre tinha gostado de mim.</p>',
      it: '<p>Jasper poteva tornare a casa con Tunes. Rimase, e nella rovina della strega mi disse che mi aveva sempre voluto bene.</p>',
    } },
    { text: {
      en: '<p>Sir Brash killed him, because I had asked for help.</p>',
      de: '<p>Sir Brash tötete ihn, weil ich um Hilfe gebeten hatte.</p>',
      ru: '<p>Сэр Браш убил его, потому что я попросила о помощи.</p>',
      pt: '<p>Sir Brash matou-o, porque eu tinha pedido ajuda.</p>',
      it: '<p>Sir Brash lo uccise, perché avevo chiesto aiuto io.</p>',
    } },
    { text: {
      en: '<p>I stabbed him. He held on to my hand, and Sir Brash finished it.</p>',
      de: '<p>Ich stach ihn nieder. Er hielt meine Hand fest, und Sir Brash brachte es zu Ende.</p>',
      ru: '<p>Я ударила его ножом. Он держался за мою руку, и сэр Браш его добил.</p>',
      pt: '<p>Esfaqueei-o. Ele não me largou a mão, e Sir Brash fez o resto.</p>',
      it: '<p>Lo accoltellai. Si tenne alla mia mano, e Sir Brash lo finì.</p>',
    } },
    { text: {
      en: '<p>Sir Brash killed him. Jasper had only asked what the plan was.</p>',
      de: '<p>Sir Brash tötete ihn. Jasper hatte nur gefragt, wie der Plan ging.</p>',
      ru: '<p>Сэр Браш убил его. Яспис только спросил, какой у нас план.</p>',
      pt: '<p>Sir Brash matou-o. Jasper só tinha perguntado qual era o plano.</p>',
      it: '<p>Sir Brash lo uccise. Jasper aveva solo chiesto qual era il piano.</p>',
    } },
  ],
};

/**
 * The three notes build on one another and can all stand together: he serves Rivera, he was a
 * subject in her journal, and she holds his heart. The second leans on RIV_SUBJECTS, where Subject
 * Three is the man whose heart was cut out, so the label has to match there in each language, such
 * as 'Versuchsperson Drei' or 'Cobaia Três'. The third explains the obedience told in the first.
 * Notes 1 and 2 don't name him, so they make sense only after note 0 or under the heading.
 */
export const BRASH_RIVERA: EntryRecord = {
  ID: 404,
  heading: {
    en: 'Sir Brash and Rivera',
    de: 'Sir Brash und Rivera',
    ru: 'Браш и Ривера',
    pt: 'Brash e Rivera',
    it: 'Sir Brash e Rivera',
  },
  nodes: [
    { text: {
      en: '<p>Sir Brash worked for Rivera. She had sent him to fetch me. She had also made him immortal, long before anybody made him a knight.</p>',
      de: '<p>Sir Brash arbeitete für Rivera. Sie hatte ihn geschickt, um mich zu holen. Dass nichts ihn umbrachte, war ihr Werk, und dafür hatte man ihn zum Ritter geschlagen.</p>',
      ru: '<p>Сэр Браш работал на Риверу. Это она послала его за мной. И бессмертным его сделала она, задолго до того, как его сделали рыцарем.</p>',
      pt: '<p>Sir Brash trabalhava para Rivera. Ela tinha-o mandado buscar-me. Também foi ela que o tornou imortal, muito antes de alguém o fazer cavaleiro.</p>',
      it: '<p>Sir Brash lavorava per Rivera. Era stata lei a mandarlo a prendermi. Ed era stata lei a renderlo immortale, molto prima che lo facessero cavaliere.</p>',
    } },
    { text: {
      en: "<p>In Rivera's journal he was Subject Three. He had been drunk, and had said yes.</p>",
      de: '<p>In Riveras Forschungsbuch war er Versuchsperson Drei. Er war betrunken gewesen und hatte Ja gesagt.</p>',
      ru: '<p>В журнале Риверы он был Третьим подопытным. Он был пьян и согласился.</p>',
      pt: '<p>No diário de Rivera, ele era a Cobaia Três. Estava bêbedo, e tinha dito que sim.</p>',
      it: '<p>Nel diario di Rivera era il Soggetto Tre. Era ubriaco, e aveva detto di sì.</p>',
    } },
    { text: {
      en: '<p>She kept his heart in one of her Gardens. That was why he came when she called.</p>',
      de: '<p>Sein Herz hielt sie in einem ihrer Gärten versteckt. Darum kam er, wenn sie rief.</p>',
      ru: '<p>Его сердце она держала в одном из своих Садов. Поэтому он и приходил, когда она звала.</p>',
      pt: '<p>Ela guardava-lhe o coração num dos seus Jardins. Era por isso que ele vinha quando ela o chamava.</p>',
      it: '<p>Rivera teneva il suo cuore in uno dei Giardini. Per questo lui veniva, quando lei lo chiamava.</p>',
    } },
  ],
};

/**
 * A single note, told as a dream already over. Russian turns Orchid's name into the flower, which
 * takes endings, so the heading has 'Орхидее' and the text 'Орхидея'. The narrator's gender also
 * shows in the Russian past tense, as in 'держала', where the English 'held' shows nothing, so
 * whoever rewords it from the English has to remember that a woman is speaking. In the last
 * sentence 'her' is Orchid, whom the heroine helps in the dream.
 */
export const DREAMS_ORCHID: EntryRecord = {
  ID: 405,
  heading: {
    en: 'Dreams of Orchid',
    de: 'Träume von Orchid',
    ru: 'Сны об Орхидее',
    pt: 'Sonhos com Orchid',
    it: 'Orchid in sogno',
  },
  nodes: [
    { text: {
      en: '<p>I dreamt of Orchid in a hospital. The dead lay there beside the living, and she made no difference between them. I held the bowl for her.</p>',
      de: '<p>Ich träumte von Orchid in einem Hospital. Dort lagen die Toten neben den Lebenden, und sie machte zwischen ihnen keinen Unterschied. Ich hielt ihr die Schüssel.</p>',
      ru: '<p>Мне приснилась Орхидея в больнице. Мёртвые лежали там рядом с живыми, и она не видела между ними разницы. Я держала ей миску.</p>',
      pt: '<p>Sonhei com Orchid num hospital. Os mortos estavam deitados ao lado dos vivos, e ela não fazia diferença entre eles. Eu segurava-lhe na tigela.</p>',
      it: "<p>Sognai Orchid in un ospedale. I morti stavano accanto ai vivi, e per lei non c'era differenza. Io le reggevo la bacinella.</p>",
    } },
  ],
};

/**
 * The place of a note isn't the number of the subject it describes. Note 0 introduces the journal,
 * note 1 covers Subjects One and Two together, note 2 is about Subject Three and note 3 about
 * Subject Four. Opening note 3 for Subject Three would therefore reveal that Four was the heroine
 * herself. BRASH_RIVERA says that Three is Sir Brash, but the note here leaves his name out, and
 * adding it would give him away to a player who hasn't read that entry. The notes don't contradict
 * one another, so all four may be open together.
 */
export const RIV_SUBJECTS: EntryRecord = {
  ID: 406,
  heading: {
    en: "Rivera's Subjects",
    de: 'Riveras Versuchspersonen',
    ru: 'Подопытные Риверы',
    pt: 'As cobaias de Rivera',
    it: 'Le cavie di Rivera',
  },
  nodes: [
    { text: {
      en: '<p>Rivera kept a journal about the people she worked on. In it they had numbers.</p>',
      de: '<p>Rivera führte Buch über die Leute, an denen sie arbeitete. Sie hatten darin Nummern.</p>',
      ru: '<p>Ривера вела журнал о людях, над которыми работала. Имён у них там не было, только номера.</p>',
      pt: '<p>Rivera tinha um diário sobre as pessoas em quem fazia experiências. Lá dentro, elas eram números.</p>',
      it: '<p>Rivera teneva un diario sulle persone a cui lavorava. Lì dentro avevano un numero.</p>',
    } },
    { text: {
      en: '<p>Subject One was a soldier. He asked her every morning what day it was. When there was only his heart left, she made Subject Two eat it.</p>',
      de: '<p>Versuchsperson Eins war ein Soldat. Jeden Morgen fragte er sie, welcher Tag war. Als nur noch sein Herz übrig war, musste Versuchsperson Zwei es essen.</p>',
      ru: '<p>Первым подопытным был солдат. Каждое утро он спрашивал её, какой сегодня день. Когда от него осталось одно сердце, она заставила Второго его съесть.</p>',
      pt: '<p>A Cobaia Um era um soldado. Todas as manhãs lhe perguntava que dia era. Quando dele já só restava o coração, ela deu-o a comer à Cobaia Dois.</p>',
      it: '<p>Il Soggetto Uno era un soldato. Ogni mattina le chiedeva che giorno era. Quando di lui restò solo il cuore, lo fece mangiare al Soggetto Due.</p>',
    } },
    { text: {
      en: '<p>Subject Three had his heart cut out, and lived on without it. Whoever has the heart has the man.</p>',
      de: '<p>Versuchsperson Drei lebte weiter, nachdem sie ihm das Herz herausgeschnitten hatte. Wer das Herz hat, der hat den Mann.</p>',
      ru: '<p>Третьему подопытному вырезали сердце, и он жил дальше без него. У кого сердце, у того и человек.</p>',
      pt: '<p>À Cobaia Três tiraram o coração, e continuou a viver sem ele. Quem tem o coração tem o homem.</p>',
      it: "<p>Al Soggetto Tre tolsero il cuore, e visse anche senza. Chi ha il cuore ha l'uomo.</p>",
    } },
    { text: {
      en: '<p>Subject Four was me. I was her last rehearsal, before she had the same done to herself.</p>',
      de: '<p>Versuchsperson Vier war ich. An mir wollte sie noch einmal proben, bevor sie dasselbe an sich machen ließ.</p>',
      ru: '<p>Четвёртой подопытной была я. На мне она репетировала, прежде чем то же самое сделают с ней.</p>',
      pt: '<p>A Cobaia Quatro era eu. Era o último ensaio dela, antes de mandar que lho fizessem também.</p>',
      it: "<p>Il Soggetto Quattro ero io. Ero l'ultima prova generale, prima che toccasse a lei.</p>",
    } },
  ],
};

/**
 * Stands apart from chapter 1's ARI entry, which gets its own addition further down. The notes
 * aren't in order of time: 0 and 1 tell of the promise and its price, and 2 goes back to Ari at
 * eighteen. The help that must stay secret in note 1 is also recorded in C4_END, in two versions,
 * so a change to the bargain touches both entries. In note 2 the Russian spelling of El'shei has a
 * curly apostrophe and can stay in single quotes, while the other four languages have a straight
 * one and need double quotes.
 */
export const ARI_RIVERA: EntryRecord = {
  ID: 407,
  heading: { en: 'Ari and Rivera', de: 'Ari und Rivera', ru: 'Ари и Ривера', pt: 'Ari e Rivera', it: 'Ari e Rivera' },
  nodes: [
    { text: {
      en: '<p>Ari promised to take me to my heart. It was to have been hers.</p>',
      de: '<p>Ari versprach, mich zu meinem Herzen zu bringen. Es hätte ihres werden sollen.</p>',
      ru: '<p>Ари обещала отвести меня к моему сердцу. Оно должно было достаться ей.</p>',
      pt: '<p>Ari prometeu levar-me ao meu coração. Era para ter sido dela.</p>',
      it: '<p>Ari promise di portarmi dal mio cuore. Doveva essere suo.</p>',
    } },
    { text: {
      en: '<p>She had two conditions. Rivera must live, and nobody must ever know that Ari had helped.</p>',
      de: '<p>Sie hatte zwei Bedingungen. Rivera musste am Leben bleiben, und niemand durfte je erfahren, dass Ari geholfen hatte.</p>',
      ru: '<p>У неё было два условия: Ривера останется жива, и никто никогда не узнает, что Ари помогла.</p>',
      pt: '<p>Pôs duas condições. Rivera tinha de viver, e nunca ninguém podia saber que Ari nos ajudou.</p>',
      it: '<p>Aveva due condizioni. Rivera doveva vivere, e nessuno doveva mai sapere che Ari ci aveva aiutati.</p>',
    } },
    { text: {
      en: "<p>At eighteen Ari ran away from El'shei, on the first ship. On the quay in Ravage Rivera asked her if she had eaten. After that there was nobody else whom Ari was allowed to talk to.</p>",
      de: "<p>Mit achtzehn lief Ari aus El'shei fort, mit dem erstbesten Schiff. Am Kai von Ravage fragte Rivera sie, ob sie gegessen habe. Danach durfte Ari mit niemand anderem mehr reden.</p>",
      ru: '<p>В восемнадцать лет Ари сбежала из Эль’шея на первом же корабле. На пристани в Разоре Ривера спросила, ела ли она. С тех пор Ари больше ни с кем нельзя было разговаривать.</p>',
      pt: "<p>Aos dezoito anos, Ari fugiu de El'shei no primeiro navio. No cais de Ravage, Rivera perguntou-lhe se já tinha comido. Depois disso, Ari não podia falar com mais ninguém.</p>",
      it: "<p>A diciott'anni Ari scappò da El'shei con la prima nave. Sul molo di Ravage Rivera le chiese se aveva mangiato. Da allora non le fu più permesso di parlare con nessun altro.</p>",
    } },
  ],
};

/**
 * One note covers both how a gate is opened and what a mistake would cost. The signs on the wheels
 * are set first and the stone is broken after that, and the translations should keep this order,
 * since it is the procedure Ari shows. The last sentence is a might-have-been: the travellers did
 * not arrive in pieces, so its verbs have to stay hypothetical, like the German 'wären' or the
 * Italian 'saremmo'. A further note can follow this one without changing its place.
 */
export const PORTALS: EntryRecord = {
  ID: 408,
  heading: { en: 'Portals', de: 'Portale', ru: 'Порталы', pt: 'Portais', it: 'Portali' },
  nodes: [
    { text: {
      en: "<p>Ari showed us how one opens a gate. She set the signs on its little wheels, and broke a stone that she had brewed herself. With one sign wrong we'd have arrived in pieces.</p>",
      de: '<p>Ari zeigte uns, wie man ein Tor öffnet. Sie stellte die Zeichen auf seinen kleinen Rädern ein und zerbrach einen Stein, den sie selbst gebraut hatte. Ein falsches Zeichen, und wir wären in Stücken angekommen.</p>',
      ru: '<p>Ари показала нам, как открывают портал. Она выставила знаки на колёсиках и разбила камень, который сама сварила. Один неверный знак, и мы дошли бы по частям.</p>',
      pt: '<p>Ari mostrou-nos como se abre um portal. Acertou os sinais nas rodinhas, e partiu uma pedra que ela própria tinha preparado. Com um só sinal errado, tínhamos chegado aos bocados.</p>',
      it: '<p>Ari ci mostrò come si apre un portale. Mise i segni sulle piccole ruote, e ruppe una pietra che aveva preparato lei. Con un segno sbagliato saremmo arrivati a pezzi.</p>',
    } },
  ],
};

/**
 * Seven notes sum up the chapter, but a consistent reading takes five: 0, then 1 or 2, then 3,
 * then 4 or 5, then 6. Notes 1 and 2 differ on who struck Jasper, and 4 and 5 on how Ari was won
 * over. If Sir Brash killed Jasper and the heroine persuaded Ari alone, it reads 0, 2, 3, 4, 6.
 * The choice must agree with the JASPER entry, whose numbers don't line up: its note 2, the
 * stabbing, goes with note 1 here, and its notes 1 and 3 with note 2.
 */
export const C4_END: EntryRecord = {
  ID: 409,
  heading: { en: 'Inferno', de: 'Inferno', ru: 'Преисподняя', pt: 'Inferno', it: 'Inferno' },
  nodes: [
    { text: {
      en: "<p>Sir Brash took us through the haunted swamp to Rivera's ruin. Tunes went home on the way.</p>",
      de: '<p>Sir Brash führte uns durch den Sumpf, in dem es spukte, zu Riveras Ruine. Tunes ging unterwegs nach Hause.</p>',
      ru: '<p>Сэр Браш провёл нас через проклятое болото к развалинам Риверы. Лад по дороге ушёл домой.</p>',
      pt: '<p>Sir Brash levou-nos pelo pântano assombrado até à ruína de Rivera. Pelo caminho, Tunes foi para casa.</p>',
      it: '<p>Sir Brash ci portò attraverso la palude dei fantasmi, fino alla rovina di Rivera. Per strada Tunes se ne andò a casa.</p>',
    } },
    { text: {
      en: '<p>In the ruin I stabbed Jasper. I was wearing his glove.</p>',
      de: '<p>In der Ruine stach ich Jasper nieder. Ich hatte seinen Handschuh an.</p>',
      ru: '<p>В развалинах я ударила Ясписа ножом. На мне была его перчатка.</p>',
      pt: '<p>Na ruína, esfaqueei Jasper. Eu trazia a luva dele.</p>',
      it: '<p>Nella rovina accoltellai Jasper. Portavo il suo guanto.</p>',
    } },
    { text: {
      en: '<p>In the ruin Sir Brash killed Jasper. I was wearing his glove.</p>',
      de: '<p>In der Ruine tötete Sir Brash Jasper. Ich hatte seinen Handschuh an.</p>',
      ru: '<p>В развалинах Ясписа убил сэр Браш. Перчатка Ясписа была на мне.</p>',
      pt: '<p>Na ruína, Sir Brash matou Jasper. Eu trazia a luva dele.</p>',
      it: '<p>Nella rovina Sir Brash uccise Jasper. Io portavo il suo guanto.</p>',
    } },
    { text: {
      en: "<p>Then I hung on a cross in Rivera's cellar, and Ari washed the blood off me. When Raze came at last and took me down, Rivera had cut out my heart.</p>",
      de: '<p>Dann hing ich in Riveras Keller an einem Kreuz, und Ari wusch mir das Blut ab. Als Raze endlich kam und mich herunterholte, hatte Rivera mir das Herz herausgeschnitten.</p>',
      ru: '<p>Потом я висела на кресте в подвале у Риверы, и Ари смывала с меня кровь. Когда Рейз наконец пришёл и снял меня, моё сердце уже было вырезано.</p>',
      pt: '<p>Depois estive pendurada numa cruz, na cave de Rivera, e Ari lavou-me o sangue. Quando Raze veio enfim e me tirou de lá, Rivera já me tinha tirado o coração.</p>',
      it: '<p>Poi rimasi appesa a una croce nella cantina di Rivera, e Ari mi lavò via il sangue. Quando finalmente Raze venne a tirarmi giù, Rivera mi aveva tolto il cuore.</p>',
    } },
    { text: {
      en: '<p>I talked Ari round all by myself.</p>',
      de: '<p>Ari habe ich ganz allein überredet.</p>',
      ru: '<p>Ари я уговорила сама.</p>',
      pt: '<p>Fui eu sozinha que convenci Ari.</p>',
      it: '<p>Convinsi Ari da sola.</p>',
    } },
    { text: {
      en: '<p>Ari helped us, once Raze stood in front of her.</p>',
      de: '<p>Ari half uns, sobald Raze vor ihr stand.</p>',
      ru: '<p>Ари помогла нам, когда перед ней встал Рейз.</p>',
      pt: '<p>Ari ajudou-nos, assim que teve Raze à frente.</p>',
      it: '<p>Ari ci aiutò, una volta che si trovò davanti Raze.</p>',
    } },
    { text: {
      en: '<p>In Inferno I heard my heart knocking behind a door. Then it stopped. Raze had taken it, and he said that I was his.</p><p>My letter to Mother still said only "Don\'t be frightened."</p>',
      de: '<p>Im Inferno hörte ich mein Herz hinter einer Tür klopfen. Dann hörte es auf. Raze hatte es genommen, und er sagte, dass ich ihm gehörte.</p><p>In meinem Brief an Mutter stand immer noch nur: „Erschrick nicht.“</p>',
      ru: '<p>В Преисподней я слышала, как за дверью стучит моё сердце. Потом стук смолк. Сердце забрал Рейз и сказал, что я принадлежу ему.</p><p>В письме маме так и стояло одно: «Не пугайся».</p>',
      pt: '<p>No Inferno ouvi o meu coração bater atrás de uma porta. Depois parou. Raze tinha-o levado, e disse que eu era dele.</p><p>A carta à mãe continuava a dizer só: «Não se assuste.»</p>',
      it: "<p>All'Inferno sentii il mio cuore bussare dietro una porta. Poi smise. L'aveva preso Raze, e disse che ero sua.</p><p>Nella lettera per la mamma c'era ancora solo «Non spaventarti».</p>",
    } },
  ],
};

// Appends to the array that chapter 1 exported, so the same object other modules hold gains this
// note, and the earlier notes keep their places. If ARI had two notes, at 0 and 1, this one would
// become 2. push doesn't look for duplicates; the note goes in once because a module's body runs
// once. The import has to stay one way: if chapter 1's journal came to import this module, ARI
// might not be set yet when this line runs, and it would throw.
ARI.nodes.push(
    { text: {
      en: "<p>Ari had been serving Rivera all that time. When they caught me, it was Ari's magic that held me.</p>",
      de: '<p>Ari hatte die ganze Zeit Rivera gedient. Als sie mich fingen, war es Aris Zauber, der mich festhielt.</p>',
      ru: '<p>Всё это время Ари служила Ривере. Когда меня поймали, держала меня магия Ари.</p>',
      pt: '<p>Ari tinha servido Rivera aquele tempo todo. Quando me apanharam, era a magia de Ari que me segurava.</p>',
      it: '<p>Ari era sempre stata al servizio di Rivera. Quando mi presero, la magia che mi teneva ferma era la sua.</p>',
    } },
);

// Works like the addition to ARI, and neither push depends on the other. If another chapter also
// appends to ALONDA, the load order decides which note comes first, so a place counted from the
// start holds only while that order does. The note leaves the ungrateful man unnamed in all five
// languages, and a translation that named him would tell more than the English. Portuguese and
// Italian write 'Sem-Coração' and 'Senza Cuore' with capitals, as a name for what he became, so
// the word means more than a cruel temper.
ALONDA.nodes.push(
    { text: {
      en: "<p>I read in Rivera's journal that Alonda had helped an ungrateful man to become heartless, and had paid for it with her life. Since then nobody alive knew where his heart was.</p>",
      de: '<p>In Riveras Forschungsbuch las ich, dass Alonda einem undankbaren Mann geholfen hatte, herzlos zu werden, und dafür mit dem Leben bezahlte. Seitdem weiß kein Lebender, wo sein Herz ist.</p>',
      ru: '<p>В журнале Риверы я прочла, что Алонда помогла одному неблагодарному человеку стать бессердечным и заплатила за это жизнью. С тех пор никто из живых не знает, где его сердце.</p>',
      pt: '<p>Li no diário de Rivera que Alonda tinha ajudado um homem ingrato a tornar-se um Sem-Coração, e o pagou com a vida. Desde então, ninguém vivo sabia onde estava o coração dele.</p>',
      it: "<p>Lessi nel diario di Rivera che Alonda aveva aiutato un uomo ingrato a diventare un Senza Cuore, e l'aveva pagato con la vita. Da allora nessuno al mondo sapeva dove fosse quel cuore.</p>",
    } },
);
