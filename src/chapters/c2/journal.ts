/*
 * Defines the notebook entries that come with this chapter and lengthens three entries that belong
 * to chapter 1. The new ones are plain constants with their own ID, a heading and a list of nodes,
 * each text given in five languages. The additions work differently: they run as side effects when
 * the module is first evaluated and push nodes into arrays that chapter 1 created. For that reason
 * the second import must stay a real import and not become type-only. Until this module has been
 * loaded, the three older entries lack these nodes, even for code that imports them straight from
 * chapter 1.
 */
import type { EntryRecord } from '../../data/records';
import { DSPAWN, ORC_DEATH, POISON } from '../c1/journal';

// The notes that this chapter adds to the heroine's notebook; chapter 1's journal.ts explains their form.

export const PATRON: EntryRecord = {
  ID: 201,
  heading: {
    en: 'Infernal Patron',
    de: 'Infernalischer Patron',
    ru: 'Покровитель из Преисподней',
    pt: 'Patrono Infernal',
    it: 'Custode Infernale',
  },
  nodes: [
    { text: {
      en: "<p>The voice in Orchid's amulet declared itself my Infernal patron. I hadn't asked for one. It meant, the voice said, that it did the worrying.</p>",
      de: '<p>Die Stimme in Orchids Amulett ernannte sich zu meinem Infernalischen Patron. Das hieß, sagte sie, dass sie auf mich aufpasste.</p>',
      ru: '<p>Голос в амулете Орхидеи объявил себя моим Покровителем из Преисподней. Я об этом не просила. Это значило, сказал голос, что волноваться будет он.</p>',
      pt: '<p>A voz no amuleto de Orchid nomeou-se meu Patrono Infernal. Eu não tinha pedido nenhum. Queria dizer, explicou ela, que quem se ralava era ela.</p>',
      it: "<p>La voce nell'amuleto di Orchid si nominò mio Custode Infernale. Io non ne avevo chiesto uno. Voleva dire, spiegò, che a preoccuparsi pensava lei.</p>",
    } },
  ],
};

/**
 * The term has to agree with the heading and text of PATRON: Russian uses the same noun in both,
 * "Преисподняя" here and "из Преисподней" there, while the other languages form an adjective from
 * Inferno. Changing the word in one entry means changing it in the other. The closing sentence
 * keeps the whole note as hearsay, since the heroine has heard of this world only from the voice.
 * A translation that drops it would turn a claim into a fact. The pronoun follows each language's
 * word for voice, so German has "ihr Wort" and Portuguese "a palavra dela", with no hint about who
 * is speaking.
 */
export const INFERNO: EntryRecord = {
  ID: 202,
  heading: { en: 'Inferno', de: 'Inferno', ru: 'Преисподняя', pt: 'Inferno', it: 'Inferno' },
  nodes: [
    { text: {
      en: '<p>The voice told me of a second world right beside ours. It was called Inferno, and the demons came from there. I had only its word for it.</p>',
      de: '<p>Die Stimme erzählte mir von einer zweiten Welt, gleich neben unserer. Sie hieß Inferno, und von dort kamen die Dämonen. Ich hatte nur ihr Wort dafür.</p>',
      ru: '<p>Голос рассказал мне о втором мире, совсем рядом с нашим. Он назывался Преисподней, и демоны приходили оттуда. Проверить это я не могла.</p>',
      pt: '<p>A voz falou-me de um segundo mundo, mesmo ao lado do nosso. Chamava-se Inferno, e era de lá que vinham os demónios. Só tinha a palavra dela.</p>',
      it: "<p>La voce mi parlò di un secondo mondo, proprio accanto al nostro. Si chiamava Inferno, e i demoni venivano da lì. Avevo solo la sua parola.</p>",
    } },
  ],
};

/**
 * Two nodes that the text itself never connects. The first, index 0, says that Alonda was long
 * dead and had taught Rivera; the second, index 1, reports an execution and stresses that no name
 * was given. Only their place in one entry suggests that the executed witch was Alonda, so no
 * language may put her name into the second node, or its last sentence becomes false. The first
 * node must also stay in step with RIVERA, the pupil it mentions. The Russian text has its own
 * name for the town, Шрамостен, where the other four keep Scarcewall.
 */
export const ALONDA: EntryRecord = {
  ID: 203,
  heading: { en: 'Alonda', de: 'Alonda', ru: 'Алонда', pt: 'Alonda', it: 'Alonda' },
  nodes: [
    { text: {
      en: '<p>Alonda was the old witch of Scarcewall, and she had been dead for years. Rivera had learnt from her.</p>',
      de: '<p>Alonda war die alte Hexe von Scarcewall, und sie war seit Jahren tot. Bei ihr hatte Rivera gelernt.</p>',
      ru: '<p>Алонда была старой ведьмой Шрамостена и давно умерла. У неё училась Ривера.</p>',
      pt: '<p>Alonda era a velha bruxa de Scarcewall, e tinha morrido havia anos. Rivera aprendera com ela.</p>',
      it: '<p>Alonda era la vecchia strega di Scarcewall, ed era morta da anni. Rivera aveva imparato da lei.</p>',
    } },
    { text: {
      en: '<p>Sir Brash told us that Lord Mace had once had a witch executed who had served him well. He gave no name.</p>',
      de: '<p>Sir Brash erzählte, Lord Mace habe einmal eine Hexe hinrichten lassen, die ihm gute Dienste geleistet hatte. Einen Namen nannte er nicht.</p>',
      ru: '<p>Сэр Браш рассказал, что лорд Мейс однажды казнил ведьму, которая верно ему служила. Имени он не назвал.</p>',
      pt: '<p>Sir Brash contou que Lorde Mace mandara uma vez executar uma bruxa que o tinha servido bem. Não disse o nome dela.</p>',
      it: '<p>Sir Brash raccontò che Lord Mace una volta aveva fatto giustiziare una strega che lo aveva servito bene. Non ne disse il nome.</p>',
    } },
  ],
};

/**
 * One node carries the whole entry, so the reason for the journey, the place and the heroine's
 * part in it stand or fall together; splitting it would create an index 1 that has to be dealt
 * with wherever nodes are picked by position. The camp's decision is told in the past perfect
 * because it was made before she was brought in, and the short last sentence makes her part of the
 * plan rather than its author. German says it with "Ich gehörte zum Plan", which keeps that
 * passive sense. That Rivera had a teacher is told only in ALONDA.
 */
export const RIVERA: EntryRecord = {
  ID: 204,
  heading: { en: 'Rivera', de: 'Rivera', ru: 'Ривера', pt: 'Rivera', it: 'Rivera' },
  nodes: [
    { text: {
      en: '<p>Rivera was the witch who sent the worgs out of the forest. She lived there in a ruin, and the camp had decided that she had to die. I was part of the plan.</p>',
      de: '<p>Rivera war die Hexe, die die Worgs aus dem Wald schickte. Sie hauste dort in einer Ruine, und im Lager war ihr Tod beschlossen. Ich gehörte zum Plan.</p>',
      ru: '<p>Ривера была ведьмой, которая насылала на нас воргов. Жила она в лесу, в развалинах, и в лагере решили её убить. В этом плане была и я.</p>',
      pt: '<p>Rivera era a bruxa que mandava os worgs sair da floresta. Vivia lá, numa ruína, e o acampamento decidira que ela tinha de morrer. Eu fazia parte do plano.</p>',
      it: "<p>Rivera era la strega che mandava i worg fuori dalla foresta. Viveva là, in una rovina, e l'accampamento aveva deciso che doveva morire. Io facevo parte del piano.</p>",
    } },
  ],
};

/**
 * Node 0 sums up the day; the other six are rival endings and would contradict each other if shown
 * together, as node 1 trusts nobody and node 2 trusts the voice. Nodes 3 to 6 cover the four men
 * that node 0 counts: Brash, Jasper, Tunes, Fisher. The scene's choices 53 to 56 describe the same
 * four places in another order: Brash, Fisher, Jasper, Tunes. Subtracting 50 therefore works for
 * Brash, 53 giving 3, but turns Fisher's 54 into 4, which is Jasper's node. Match them by content.
 * Russian has its own names here, such as Яспис for Jasper and Лад for Tunes.
 */
export const C2_END: EntryRecord = {
  ID: 205,
  heading: { en: 'Reverie', de: 'Träumerei', ru: 'Осмысление', pt: 'Reverie', it: 'Reverie' },
  nodes: [
    { text: {
      en: '<p>They let me out of prison to help kill a witch. By evening I had a knife, a bow, a voice in my head and four men round me, and we were in the forest.</p>',
      de: '<p>Man ließ mich aus dem Gefängnis, damit ich half, eine Hexe zu töten. Am Abend hatte ich ein Messer, einen Bogen, eine Stimme im Kopf und vier Männer um mich, und wir waren im Wald.</p>',
      ru: '<p>Меня выпустили из тюрьмы, чтобы я помогла убить ведьму. К вечеру у меня были нож, лук, голос в голове и четверо мужчин вокруг, а вокруг них был лес.</p>',
      pt: '<p>Soltaram-me para ajudar a matar uma bruxa. À noite já tinha uma faca, um arco, uma voz na cabeça e quatro homens à minha volta, e estávamos na floresta.</p>',
      it: "<p>Mi tirarono fuori di prigione perché aiutassi a uccidere una strega. La sera avevo un coltello, un arco, una voce in testa e quattro uomini intorno, ed eravamo nella foresta.</p>",
    } },
    { text: {
      en: '<p>I trusted none of them. I lay awake and wished myself back in my cell, where I had known every wall.</p>',
      de: '<p>Ich traute keinem von ihnen. Ich lag wach und wünschte mich in meine Zelle zurück, wo ich jede Wand gekannt hatte.</p>',
      ru: '<p>Я не верила никому из них. Лежала без сна и хотела обратно в камеру: там я знала каждую стену.</p>',
      pt: '<p>Não confiava em nenhum. Fiquei acordada, com saudades da minha cela, onde conhecia todas as paredes.</p>',
      it: '<p>Non mi fidavo di nessuno. Rimasi sveglia a desiderare la mia cella, dove conoscevo tutti i muri.</p>',
    } },
    { text: {
      en: '<p>The only one I trusted was the voice. I fell asleep with the amulet in my hand.</p>',
      de: '<p>Ich traute nur der Stimme. Mit dem Amulett in der Hand schlief ich ein.</p>',
      ru: '<p>Верила я только голосу. Так и уснула, с амулетом в кулаке.</p>',
      pt: '<p>Só confiava na voz. Adormeci com o amuleto na mão.</p>',
      it: "<p>Mi fidavo solo della voce. Mi addormentai con l'amuleto in mano.</p>",
    } },
    { text: {
      en: '<p>I slept near Sir Brash. Whatever came out of that forest would have to get past him first.</p>',
      de: '<p>Ich schlief neben Sir Brash. Was auch aus dem Wald kam, es musste zuerst an ihm vorbei.</p>',
      ru: '<p>Я спала рядом с сэром Брашем. Кто бы ни вышел из леса, сначала он наткнулся бы на него.</p>',
      pt: '<p>Dormi perto de Sir Brash. O que quer que saísse da floresta teria primeiro de passar por ele.</p>',
      it: '<p>Dormii vicino a Sir Brash. Qualunque cosa uscisse dal bosco, prima doveva passare su di lui.</p>',
    } },
    { text: {
      en: '<p>I lay down near Jasper. He moved over and made room for me.</p>',
      de: '<p>Ich legte mich in Jaspers Nähe. Er rückte zur Seite und machte mir Platz.</p>',
      ru: '<p>Я легла поближе к Яспису. Он подвинулся, чтобы мне хватило места.</p>',
      pt: '<p>Deitei-me perto de Jasper. Ele chegou-se para o lado e deu-me lugar.</p>',
      it: '<p>Mi sdraiai vicino a Jasper. Si spostò e mi fece posto.</p>',
    } },
    { text: {
      en: '<p>I slept with my back against Tunes. He thought that I was a demon, and he had said so to my face.</p>',
      de: '<p>Ich schlief mit dem Rücken an Tunes. Er hielt mich für einen Dämon, und er hatte es mir ins Gesicht gesagt.</p>',
      ru: '<p>Я спала, привалившись спиной к Ладу. Он считал меня демоном и говорил мне это в лицо.</p>',
      pt: '<p>Dormi encostada às costas de Tunes. Ele achava que eu era um demónio, e tinha-mo dito na cara.</p>',
      it: '<p>Dormii schiena contro schiena con Tunes. Mi credeva un demone, e me lo aveva detto in faccia.</p>',
    } },
    { text: {
      en: '<p>I turned my back to Fisher and went to sleep. It was good to have somebody there who worried.</p>',
      de: '<p>Ich drehte Fisher den Rücken zu und schlief ein. Es tat gut, dass da jemand war, der sich sorgte.</p>',
      ru: '<p>Я повернулась к Ильке спиной и уснула. Хорошо, когда рядом есть кому за тебя волноваться.</p>',
      pt: '<p>Virei as costas a Fisher e adormeci. Era bom ter ali alguém que se preocupasse.</p>',
      it: '<p>Girai la schiena a Fisher e mi addormentai. Era bello avere lì qualcuno che si preoccupava.</p>',
    } },
  ],
};

// Push adds the nodes behind those that chapter 1 defined, so existing indexes keep their meaning.
// The new indexes depend on the old length: with three nodes already there, these two would become
// 3 and 4, and one more node in chapter 1 would move them to 4 and 5. Their order matters too,
// since "such a son" in the second node points back to the birth described in the first. The
// opening words "According to the voice" must survive in every language, because the heroine is
// passing on what she was told and has not seen such a birth.
DSPAWN.nodes.push(
  { text: {
    en: '<p>According to the voice, a demonspawn tore his mother open when he was born. She died of it.</p>',
    de: '<p>Der Stimme zufolge riss ein Demonspawn bei der Geburt seine Mutter auf. Sie starb daran.</p>',
    ru: '<p>Если верить голосу, порождение, рождаясь, разрывало свою мать. Она умирала.</p>',
    pt: '<p>Segundo a voz, um demonspawn rasgava a mãe ao nascer. Ela morria disso.</p>',
    it: '<p>A sentire la voce, un demonspawn, nascendo, squarciava la madre. Lei ne moriva.</p>',
  } },
  { text: {
    en: '<p>A woman who wanted such a son knew what it would cost her.</p>',
    de: '<p>Eine Frau, die so einen Sohn wollte, wusste, was er sie kosten würde.</p>',
    ru: '<p>Женщина, которая хотела такого сына, знала, чем заплатит.</p>',
    pt: '<p>A mulher que queria um filho desses sabia o que ele lhe ia custar.</p>',
    it: '<p>Una donna che voleva un figlio così sapeva quanto le sarebbe costato.</p>',
  } },
);

// This applies the general claim added to DSPAWN to one case: the voice calls itself Raze and says
// that its own birth killed Orchid. Both passages have to agree that the mother dies. The first
// node must come before the second, whose "He" would otherwise have nobody to refer to. German
// writes "Orchids Sohn" instead of "ihr Sohn" because the voice is feminine there, and "ihr" could
// be read as the voice's own son. Phrases such as "That was what he told me" keep the story his
// version, so a translation should not state it as settled.
ORC_DEATH.nodes.push(
  { text: {
    en: '<p>The voice in the amulet said that it was Raze, her son, and that she had died bearing him. That was what he told me.</p>',
    de: '<p>Die Stimme im Amulett sagte, sie sei Raze, Orchids Sohn, und Orchid sei bei seiner Geburt gestorben. So erzählte er es mir.</p>',
    ru: '<p>Голос в амулете сказал, что он Рейз, её сын, и что она умерла, рожая его. Так он мне рассказал.</p>',
    pt: '<p>A voz no amuleto disse que era Raze, o filho dela, e que ela tinha morrido ao dá-lo à luz. Foi o que ele me contou.</p>',
    it: "<p>La voce nell'amuleto disse di essere Raze, suo figlio, e che lei era morta mettendolo al mondo. Così me la raccontò.</p>",
  } },
  { text: {
    en: '<p>He said that Orchid had known it and wanted him all the same, and that she had never meant me to be blamed.</p>',
    de: '<p>Er sagte, Orchid habe es gewusst und ihn trotzdem gewollt, und man hätte nie mir die Schuld geben sollen.</p>',
    ru: '<p>По его словам, Орхидея всё знала и всё равно хотела его. А чтобы обвинили меня, она не хотела.</p>',
    pt: '<p>Disse que Orchid sabia e o quis na mesma, e que nunca tinha querido que me culpassem a mim.</p>',
    it: '<p>Disse che Orchid lo sapeva e lo aveva voluto lo stesso, e che non aveva mai voluto che incolpassero me.</p>',
  } },
);

// Both nodes go in with a single call and keep the order in which they are written, the empty
// bottle before the meal. Neither says who emptied it or what was in the pot: the second node does
// not mention the bottle at all, and the link comes only from their standing in the same entry. A
// translation that spells it out would tell the reader more than the heroine admits. Mark coughs
// once and goes on eating, so the note leaves the outcome open. As with the other additions, the
// push must run only once, or the two nodes would appear twice.
POISON.nodes.push(
  { text: {
    en: '<p>The little bottle was empty now.</p>',
    de: '<p>Das Fläschchen war jetzt leer.</p>',
    ru: '<p>Теперь пузырёк был пуст.</p>',
    pt: '<p>O frasquinho estava agora vazio.</p>',
    it: '<p>Adesso la boccetta era vuota.</p>',
  } },
  { text: {
    en: '<p>Mark had eaten from the pot. He coughed once, and went on eating.</p>',
    de: '<p>Mark hatte aus dem Topf gegessen. Er hustete einmal und aß weiter.</p>',
    ru: '<p>Марк поел из котла. Кашлянул один раз и продолжал есть.</p>',
    pt: '<p>Mark tinha comido da panela. Tossiu uma vez, e continuou a comer.</p>',
    it: '<p>Mark aveva mangiato dalla pentola. Tossì una volta, e continuò a mangiare.</p>',
  } },
);
