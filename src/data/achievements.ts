/** The goals of the game in the order of their screen, with their texts by language code. */
export const achievements = {
  ACH_LG: {
    picture: 'lg',
    name: ['Saint', 'Heiliger', 'Святая', 'Santa', 'Santa'],
    description: [
      'Max out both Good and Tactful points.',
      'Erreiche die höchste Punktzahl in Gut und Taktvoll.',
      'Наберите максимум очков в шкалах Добрая и Тактичная.',
      'Ambos os pontos Boa e Prudente maximizados.',
      'Massimizza il punteggio sia come Buona sia come Diplomatica.',
    ],
  },
  ACH_LE: {
    picture: 'le',
    name: ['Snake', 'Schlange', 'Змея', 'Serpente', 'Serpe'],
    description: [
      'Max out both Evil and Tactful points.',
      'Erreiche die höchste Punktzahl in Böse und Taktvoll.',
      'Наберите максимум очков в шкалах Злая и Тактичная.',
      'Ambos os pontos Cruel e Prudente maximizados.',
      'Massimizza il punteggio sia come Malvagia sia come Diplomatica.',
    ],
  },
  ACH_CG: {
    picture: 'cg',
    name: ['Rebel', 'Rebell', 'Бунтарка', 'Rebelde', 'Ribelle'],
    description: [
      'Max out both Good and Defiant points.',
      'Erreiche die höchste Punktzahl in Gut und Trotzig.',
      'Наберите максимум очков в шкалах Добрая и Дерзкая.',
      'Ambos os pontos Boa e Desafiadora maximizados.',
      'Massimizza il punteggio sia come Buona sia come Insolente.',
    ],
  },
  ACH_CE: {
    picture: 'ce',
    name: ['Destroyer', 'Zerstörer', 'Разрушительница', 'Destruidora', 'Distruttrice'],
    description: [
      'Max out both Evil and Defiant points.',
      'Erreiche die höchste Punktzahl in Böse und Trotzig.',
      'Наберите максимум очков в шкалах Злая и Дерзкая.',
      'Ambos os pontos Cruel e Desafiadora maximizados.',
      'Massimizza il punteggio sia come Malvagia sia come Insolente.',
    ],
  },
  ACH_C1: {
    picture: 'c1',
    name: ['Descension', 'Abstieg', 'Падение', 'Descensão', 'Discesa'],
    description: [
      'Finish Chapter 1.',
      'Beende Kapitel 1.',
      'Пройдите Главу 1.',
      'Capítulo 1 terminado.',
      'Finisci il Capitolo 1.',
    ],
  },
  ACH_DS1: {
    picture: 'd-speech-1',
    name: ['Demon Speech 1', 'Dämonensprache 1', 'Демоническая речь 1', 'Discurso Demoníaco 1', 'Lingua Demoniaca 1'],
    description: [
      'Decipher all the messages in Chapter 1.',
      'Löse alle Nachrichten in Kapitel 1.',
      'Расшифруйте все анаграммы в Главе 1.',
      'Todas as mensagens do Capítulo 1 foram decifradas.',
      'Decifra tutti i messaggi nel Capitolo 1.',
    ],
  },
  ACH_DSLORE1: {
    picture: 'ds-lore',
    name: [
      'Demonspawn Lore',
      'Demonspawnkunde',
      'Знания о демонических порождениях',
      'Conhecimento de Demonspawn',
      'Storia del Demonspawn',
    ],
    description: [
      'Read the book about demonspawn in Chapter 1.',
      'Lese das Buch über Demonspawn in Kapitel 1.',
      'Прочтите в Главе 1 книгу о демонических порождениях.',
      'Livro do Capítulo 1 sobre demonspawn lido.',
      'Leggi il libro sul demonspawn nel Capitolo 1.',
    ],
  },
  ACH_EDGARDO1: {
    picture: 'd-cat',
    name: ['Demoncat', 'Dämonenkatze', 'Демонокот', 'Gato-Demónio', 'Demoncat'],
    description: [
      'Examine Mr. Edgardo after the dinner with Orchid.',
      'Untersuche Mr. Edgardo nach dem Abendessen mit Orchid.',
      'Осмотрите Мистера Эдгардо после ужина с Орхидеей.',
      'Sr. Edgardo foi examinado depois do jantar com Orchid.',
      'Esamina il Signor Edgardo dopo aver cenato con Orchid.',
    ],
  },
  ACH_MAINMENU: {
    picture: 'amulet',
    name: ['Touchy Fingers', 'Grabbelnde Finger', 'Шаловливые ручки', 'Dedos Tocantes', 'Mani Lunghe'],
    description: [
      'Annoy the demonspawn.',
      'Ärgere den Demonspawn.',
      'Подразните демоническое порождение.',
      'Demonspawn foi arreliado.',
      'Stuzzica il demonspawn.',
    ],
  },
  ACH_DS2: {
    picture: 'd-speech-2',
    name: ['Demon Speech 2', 'Dämonensprache 2', 'Демоническая речь 2', 'Discurso Demoníaco 2', 'Lingua Demoniaca 2'],
    description: [
      'Decipher the message in Chapter 2.',
      'Löse die dämonische Nachricht in Kapitel 2.',
      'Расшифруйте анаграмму в Главе 2.',
      'Todas as mensagens do Capítulo 2 foram decifradas.',
      'Decifra il messaggio nel Capitolo 2.',
    ],
  },
  ACH_MURDERER: {
    picture: 'murderer',
    name: ['Murderer', 'Mörder', 'Убийца', 'Assassina', 'Assassina'],
    description: ['Kill Mark.', 'Töte Mark.', 'Убейте Марка.', 'Mark foi morto.', 'Uccidi Mark.'],
  },
  ACH_C2: {
    picture: 'c2',
    name: ['Reverie', 'Träumerei', 'Осмысление', 'Reverie', 'Reverie'],
    description: [
      'Finish Chapter 2.',
      'Beende Kapitel 2.',
      'Пройдите Главу 2.',
      'Capítulo 2 terminado.',
      'Finisci il Capitolo 2.',
    ],
  },
  ACH_DS3: {
    picture: 'd-speech-3',
    name: ['Demon Speech 3', 'Dämonensprache 3', 'Демоническая речь 3', 'Discurso Demoníaco 3', 'Lingua Demoniaca 3'],
    description: [
      'Decipher all the messages in Chapter 3.',
      'Löse die dämonischen Nachrichten in Kapitel 3.',
      'Расшифруйте все анаграммы в Главе 3.',
      'Todas as mensagens do Capítulo 3 foram decifradas.',
      'Decifra tutti i messaggi nel Capitolo 3.',
    ],
  },
  ACH_PATRON: {
    picture: 'patron',
    name: [
      'Infernal Patron',
      'Infernalischer Patron',
      'Покровитель из Преисподней',
      'Patrono Infernal',
      'Custode Infernale',
    ],
    description: [
      'Ask the demonspawn as many questions as you can.',
      'Stell dem Demonspawn so viele Fragen, wie du kannst.',
      'Расспросите демоническое порождение обо всём, что только можно.',
      'Perguntaram-se todas as perguntas possíveis ao demonspawn.',
      'Rivolgi al demonspawn tutte le domande possibili.',
    ],
  },
  ACH_BRA_KISS: {
    picture: 'dangerous-love',
    name: ['Dangerous Love', 'Gefährliche Liebe', 'Опасная любовь', 'Amor Perigoso', 'Amore Pericoloso'],
    description: [
      'Kiss Sir Brash.',
      'Küss Sir Brash.',
      'Поцелуйте сэра Браша.',
      'Beijou Sir Brash.',
      'Bacia Sir Brash.',
    ],
  },
  ACH_C3: {
    picture: 'c3',
    name: ['Deception', 'Täuschung', 'Обман', 'Decepção', 'Inganno'],
    description: [
      'Finish Chapter 3.',
      'Beende Kapitel 3.',
      'Пройдите Главу 3.',
      'Capítulo 3 terminado.',
      'Finisci il Capitolo 3.',
    ],
  },
  ACH_DS4: {
    picture: 'd-speech-4',
    name: ['Demon Speech 4', 'Dämonensprache 4', 'Демоническая речь 4', 'Discurso Demoníaco 4', 'Lingua Demoniaca 4'],
    description: [
      'Decipher the message in Chapter 4.',
      'Löse die dämonische Nachricht in Kapitel 4.',
      'Расшифруйте анаграмму в Главе 4.',
      'Todas as mensagens do Capítulo 4 foram decifradas.',
      'Decifra il messaggio nel Capitolo 4.',
    ],
  },
  ACH_SCIENCE: {
    picture: 'science',
    name: ['Science Macabre', 'Grausige Forschung', 'Жуткие исследования', 'Ciência Macabra', 'Scienza Macabra'],
    description: [
      "Read all the entries of Rivera's journal.",
      'Lies alle Einträge von Riveras Forschungsbuch.',
      'Прочтите все записи в журнале Риверы.',
      'Todas as entradas do diário de Rivera foram lidas.',
      'Leggi tutte le annotazioni nel diario di Rivera.',
    ],
  },
  ACH_RESOURCEFUL: {
    picture: 'resourceful',
    name: ['Resourceful', 'Einfallsreich', 'Находчивая', 'Inventiva', 'Intraprendente'],
    description: [
      'Convince Ari to help you on your own.',
      'Überzeuge Ari ohne Hilfe dazu, dir zu helfen.',
      'Сумейте своими силами убедить Ари помочь вам.',
      'Convenceu a Ari a ajudá-la sozinha.',
      'Convinci con le tue sole forze Ari ad aiutarti.',
    ],
  },
  ACH_SOFTHEARTED: {
    picture: 'softheart',
    name: ['Soft Hearted', 'Weichherzig', 'Мягкосердечная', 'Coração Mole', 'Cuore Tenero'],
    description: [
      'Help Sir Brash in the poison room.',
      'Hilf Sir Brash im Giftraum.',
      'Помогите сэру Брашу в газовой камере.',
      'Sir Brash ajudado no quarto do gás venenoso.',
      'Aiuta Sir Brash nella stanza del veleno.',
    ],
  },
  ACH_RETRIBUTION: {
    picture: 'retri',
    name: ['Retribution', 'Vergeltung', 'Возмездие', 'Retribuição', 'Vendetta'],
    description: [
      'Take revenge on Sir Brash in the poison room.',
      'Nimm im Giftraum Rache an Sir Brash.',
      'Отомстите сэру Брашу в газовой камере.',
      'Vingança servida a Sir Brash no quarto do gás venenoso.',
      'Vendicati su Sir Brash nella stanza del veleno.',
    ],
  },
  ACH_C4: {
    picture: 'c4',
    name: ['Inferno', 'Inferno', 'Преисподняя', 'Inferno', 'Inferno'],
    description: [
      'Finish Chapter 4.',
      'Beende Kapitel 4.',
      'Пройдите Главу 4.',
      'Capítulo 4 terminado.',
      'Finisci il Capitolo 4.',
    ],
  },
  ACH_ALT_UNIVERSE: {
    picture: 'alternate',
    name: [
      'Alternate Universe',
      'Wechselndes Universum',
      'Параллельная вселенная',
      'Universo Alternativo',
      'Universo Alternativo',
    ],
    description: [
      'Finish the game as Good Bright and as Evil Bright.',
      'Beende das Spiel als Gute und Böse Bright.',
      'Пройдите игру доброй и злой Брайт.',
      'Terminou-se o jogo como Bright Boa e como Bright Cruel.',
      'Finisci il gioco sia come Buona sia come Malvagia.',
    ],
  },
  ACH_NO_MERCY: {
    picture: 'no-mercy',
    name: ['No Mercy', 'Kein Erbarmen', 'Не жди пощады', 'Sem Misericórdia', 'Nessuna Pietà'],
    description: ['Kill Rivera.', 'Töte Rivera.', 'Убейте Риверу.', 'Rivera foi morta.', 'Uccidi Rivera.'],
  },
  ACH_LAWFUL_JUSTICE: {
    picture: 'l-justice',
    name: ['Lawful Justice', 'Gerechtes Urteil', 'Законный суд', 'Justiça Legal', 'Giustizia Legale'],
    description: [
      'Let Rivera live.',
      'Lass Rivera leben.',
      'Оставьте Риверу в живых.',
      'Deixou a Rivera viver.',
      'Lascia in vita Rivera.',
    ],
  },
  ACH_C5: {
    picture: 'c5',
    name: ['Devotion', 'Ergebenheit', 'Верность', 'Devoção', 'Devozione'],
    description: [
      'Finish Chapter 5.',
      'Beende Kapitel 5.',
      'Пройдите Главу 5.',
      'Capítulo 5 terminado.',
      'Finisci il Capitolo 5.',
    ],
  },
  ACH_DS5: {
    picture: 'd-speech-5',
    name: ['Demon Speech 5', 'Dämonensprache 5', 'Демоническая речь 5', 'Discurso Demoníaco 5', 'Lingua Demoniaca 5'],
    description: [
      'Decipher the whole message in Chapter 5.',
      'Löse die ganze dämonische Nachricht in Kapitel 5.',
      'Расшифруйте анаграмму в Главе 5.',
      'A mensagem do Capítulo 5 foi toda decifrada.',
      "Decifra l'intero messaggio nel Capitolo 5.",
    ],
  },
  ACH_WITCH_COMPANION: {
    picture: 'witch-comp',
    name: ['Witch Companion', 'Hexengefährte', 'Ведьма в попутчиках', 'Bruxa Companheira', 'Compagna Strega'],
    description: [
      'Travel with Ari.',
      'Reise mit Ari.',
      'Отправьтесь путешествовать вместе с Ари.',
      'Viajou com Ari.',
      'Viaggia con Ari.',
    ],
  },
  ACH_OATH_KEEPER: {
    picture: 'oath-keep',
    name: ['Oath Keeper', 'Eid Bewahrer', 'Нерушимое слово', 'Detentora de Juramentos', 'Giuramento Mantenuto'],
    description: [
      'Make a promise to Orchid and keep it.',
      'Gib Orchid ein Versprechen und halte es.',
      'Дайте обещание Орхидее и исполните его.',
      'Fez uma promessa a Orchid e manteve-a.',
      'Fai una promessa a Orchid e mantienila.',
    ],
  },
  ACH_OATH_BREAKER: {
    picture: 'oath-break',
    name: ['Oath Breaker', 'Eidbrecher', 'Клятвопреступница', 'Quebra-Juramentos', 'Giuramento Infranto'],
    description: [
      'Make a promise to Orchid and break it.',
      'Gib Orchid ein Versprechen und brich es.',
      'Дайте обещание Орхидее и нарушьте его.',
      'Fez uma promessa a Orchid e quebrou-a.',
      'Fai una promessa a Orchid e infrangila.',
    ],
  },
  ACH_TRUE_ALLY: {
    picture: 'tru-ally',
    name: ['True Ally', 'Wahrer Verbündeter', 'Настоящая союзница', 'Verdadeiro Aliado', 'Veri Alleati'],
    description: [
      'Remain allies with Raze.',
      'Bleib Razes Verbündete.',
      'Останьтесь союзницей Рейза.',
      'Manteve-se a aliança com Raze.',
      'Resta alleata con Raze.',
    ],
  },
  ACH_GENTLE_LOVE: {
    picture: 'gentle-love',
    name: ['Gentle Love', 'Sanfte Liebe', 'Нежная любовь', 'Amor Gentil', 'Amor Gentile'],
    description: ['Kiss Ari.', 'Küss Ari.', 'Поцелуйте Ари.', 'Beijou Ari.', 'Bacia Ari.'],
  },
  ACH_DEMONS_BRIDE: {
    picture: 'demons-bride',
    name: ["Demon's Bride", 'Dämonenbraut', 'Невеста демона', 'Noiva de Demónio', 'Sposa Demoniaca'],
    description: [
      'Stay in Inferno.',
      'Bleib in Inferno.',
      'Останьтесь в Преисподней.',
      'Ficou no Inferno.',
      "Rimani all'Inferno.",
    ],
  },
  ACH_RENDEZVOUS: {
    picture: 'rendez',
    name: ['Rendezvous', 'Rendezvous', 'Свидание', 'Encontro', 'Rendezvous'],
    description: [
      'Make plans with Sir Brash.',
      'Mach Pläne mit Sir Brash.',
      'Договоритесь с сэром Брашем о свидании.',
      'Fez planos com Sir Brash.',
      'Fai progetti con Sir Brash.',
    ],
  },
} satisfies Record<string, Achievement>;

/**
 * The shape that each entry above is checked against. It is applied with `satisfies` and not as a
 * type annotation: a missing text or a misspelt key is still refused, yet the table keeps its own
 * exact keys, from which `AchievementId` is made. With an annotation of `Record<string,
 * Achievement>` those keys would widen to any string. A field added here as required must be
 * filled in for every achievement before the table compiles again.
 */
interface Achievement {
  /** Stem of its two pictures, in colour and in grey. */
  picture: string;
  /**
   * The title, once per language. Equal titles are still written out for each: `ACH_C4` has
   * "Inferno" four times and "Преисподняя" only in the third place. Leaving out a repeated one
   * would shift those behind it, and the entry would no longer compile.
   */
  name: InFiveLanguages;
  /**
   * Says what the player has to do, in the same order of languages as `name`, so one index picks a
   * matching pair. For `ACH_C1`, index 1 gives "Abstieg" and "Beende Kapitel 1." The text is for
   * display only and decides nothing: a goal whose condition changes needs all five texts changed
   * by hand.
   */
  description: InFiveLanguages;
}

/**
 * A tuple, not a plain list, so the compiler refuses an entry with four texts or six. The names
 * before the colons only document the places and are not checked: all five are strings, so two
 * languages that are swapped still compile. A sixth language means one more place here, and then
 * every `name` and `description` in the table has to grow by one text at the same position.
 * `readonly` keeps code that receives a value of this type from changing its places.
 */
type InFiveLanguages = readonly [en: string, de: string, ru: string, pt: string, it: string];

/**
 * The union of the keys of the table, so a new entry extends it without further work. The
 * `achieve` helper for scripts takes this type, and a misspelt id there fails to compile; renaming
 * a key likewise shows every typed use that has to follow. `achieve('ACH_C1')` yields an action of
 * type "S" with that id, which `register` passes on unchanged. The scripts import only the type,
 * which is erased on compilation, so the check does not pull the texts in at run time.
 */
export type AchievementId = keyof typeof achievements;
