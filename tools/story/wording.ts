/*
 * Finds what is wrong with the wording of lines, answers and journal notes, and returns it as
 * sentences, or an empty list if nothing is. `wordFaults` and `noteFaults` are the two ways in.
 * Both gather the faults of the patterns in `rules`, of quotation marks, of endings and of markup;
 * only lines and answers are also measured for length. Most checks look at the text without its
 * tags, so a tag can neither break a rule nor hide a breach.
 */
import { Eyo, safeDictionary } from 'eyo-kernel';
import { labels } from '../../src/data/labels';
import type { Language, Words } from './tellings';

// What the words of every language keep to. To add a rule, add a row: the languages, what is wrong, and what to say.

/** Matches these words and no longer ones that hold them, whatever their case. */
const words = (list: string) => new RegExp(`(?<!\\p{L})(?:${list})(?!\\p{L})`, 'iu');

/**
 * The spellings to refuse, not those to use: "ótimo" is caught and "óptimo" passes. A word that is
 * not covered here goes unnoticed.
 */
const since1990 = words(
  '(?:re|transa)?ação|(?:re|transa)?ações|dire[çt]\\p{L}+|atua(?:l|is|lmente)|ator(?:es)?|atriz|ativ\\p{L}+|exat\\p{L}+|' +
    'exce(?:to|ção|ções)|ótim\\p{L}+|(?:ob|pro)jetos?|prote(?:ção|tor|tora)|tetos?|(?:sele|cole|corre|infe|inje|atra)ção|' +
    'corret\\p{L}+|afet\\p{L}+|aspetos?|respetiv\\p{L}+|perspetivas?|el[eé]tr\\p{L}+|noturn\\p{L}+|insetos?|adot\\p{L}+|' +
    'bati[sz]\\p{L}+|(?:v|l|cr|d)eem',
);

const all = 'en de ru pt it';
/**
 * Languages are found by searching the first string for the code, so the codes stay apart by
 * spaces. The patterns must not have the g flag: they are tested and then executed, and a
 * remembered position would make the second search miss. The first pause rule spares "?.." because
 * Russian wants it; the next two rows then settle it for each side.
 */
const rules: [languages: string, wrong: RegExp, says: string][] = [
  [all, /\d/, 'numbers are written in words'],
  [all, /…|(?<![.?!])\.\.(?!\.)|\.{4}/, 'a pause is three full stops'],
  ['en de pt it', /[?!]\.\.(?!\.)/, 'a pause is three full stops'],
  ['ru', /[?!]\.{3}/, 'a question that trails off ends in ?..'],
  [all, /^\s|\s$|\s{2}|\s[,;:!?]/u, 'a space too many'],
  [
    all,
    /(?<!\p{L})\p{Lu}{2,}(?!\p{L})/u,
    'capitals are not for shouting; stress a word with <strong>, write a sign in <em>',
  ],
  [all, /--|\s-\s/, 'a hyphen stands for a dash'],
  ['en pt it', /–|\s—/, 'a dash is written word—'],
  ['de', /—|\S–/, 'a dash is written word –'],
  ['ru', /–|\S—/, 'a dash is written слово —'],
  ['en de pt it', /\p{L}*\p{Script=Cyrillic}\p{L}*/u, 'a Russian letter'],
  ['ru', /\p{L}*\p{Script=Latin}\p{L}*/u, 'a Latin letter'],
  ['en de pt it', /’/, "the apostrophe is '"],
  ['ru', /'/, 'the apostrophe is ’'],

  ['de ru pt it', words('the|you|your|and|with|that|this|what|they|she|of'), 'left in English'],
  ['en de pt it', words('ok|okay|stress|trauma'), 'a modern word'],
  ['ru', words('ок|окей|стресс'), 'a modern word'],
  ['en', words('thee|thou|thy|thine'), 'nobody says thee and thou'],
  [
    'en',
    words('colors?|gray|honor|favorite|favors?|neighbors?|armor|center|gotten|jewelry|travele[dr]'),
    'British spelling',
  ],
  ['de', words('macht\\w* (?:\\w+ )?sinn|sinn mach\\w*|nicht wirklich'), 'borrowed from English'],
  ['ru', words('имеет место быть|иметь место быть'), 'a worn phrase'],
  ['pt', words('você'), 'nobody says você; it is tu, o senhor or a senhora'],
  ['pt', words('eventualmente'), 'does not mean finally'],
  ['pt', words('est(?:ou|ás|á|amos|ão|ava[sm]?) \\p{L}+[aei]ndo'), 'estou a fazer, not estou fazendo'],
  ['pt', words('hei de|hás de|há de|hão de'), 'há-de has a hyphen'],
  ['pt', /(?<!\p{L})[NDnd]?(?:[Oo] (?:verão|outono|inverno)|[Aa] primavera)(?!\p{L})/u, 'seasons have a capital'],
  ['pt', since1990, 'the spelling is that of before 1990'],
  ['it', words('realizz\\p{L}+'), 'does not mean to notice'],
  ['it', words("\\p{L}*chè|sè|pò|qual'è"), 'a wrong accent'],
];

/**
 * These go unescaped into a pattern and its character class, so a mark with a meaning there, such
 * as "]", would break it.
 */
const quotes: Record<Language, [open: string, close: string]> = {
  en: ['"', '"'],
  de: ['„', '“'],
  ru: ['«', '»'],
  pt: ['«', '»'],
  it: ['«', '»'],
};

const yo = new Eyo();
yo.dictionary.set(safeDictionary);

/** What is wrong with a line or an answer as one language words it. */
export function wordFaults({ place, speaker, lines }: Words, language: Language): string[] {
  // A line may only act and say nothing. That differs from a list holding an empty text, which
  // `lengthFaults` reports.
  if (lines.length === 0) return [];
  const text = lines.join(' ');
  // Lettering on a sign may end without a full stop, so a speaker called "Sign" in any language is
  // spared that check.
  return [
    ...lengthFaults(place, lines, language),
    ...textFaults(text, language),
    ...(speaker && signs.includes(speaker) ? [] : endFaults(text)),
    ...markupFaults(text, ['em', 'strong']),
    ...(speaker && !known.has(speaker) ? [`has a speaker that no label names ("${speaker}")`] : []),
  ];
}

/** What is wrong with a note of the journal in one language. */
export function noteFaults(text: string, language: Language): string[] {
  // Joined again, the paragraphs must give the whole note; even a space between </p> and <p> is
  // lost in joining and so counts as a fault.
  const paragraphs = text.match(/<p>.*?<\/p>/gs) ?? [];
  return [
    ...(paragraphs.join('') === text ? [] : ['a note is made of paragraphs, <p>...</p>']),
    ...paragraphs.flatMap((paragraph) => [...textFaults(paragraph, language), ...endFaults(paragraph)]),
    ...markupFaults(text.replace(/<img [^<>]*>/g, ''), ['p', 'em', 'strong']),
  ];
}

const known = new Set([...Object.keys(labels), ...Object.values(labels).flatMap((names) => Object.values(names))]);
const signs = ['Sign', ...Object.values(labels.Sign)];

function endFaults(text: string): string[] {
  // Only a letter at the very end is a fault, so a dash or a closing quotation mark may end a
  // text. In "<em>Nod</em>" the tags go first and "Nod" is reported.
  const [word] = /\p{L}+$/u.exec(text.replace(/<[^<>]*>/g, '')) ?? [];
  return word ? [`ends without a full stop ("${word}")`] : [];
}

/** What is read off a sign or a wall may stand in capitals. */
const lettering = /<em>[\p{Lu} ]+<\/em>/gu;

function textFaults(text: string, language: Language): string[] {
  // Lettering is found by its <em>, so it must be lowered before the tags are removed: "<em>KEEP
  // OUT</em>" becomes "keep out" and passes the rule on capitals.
  const plain = text.replace(lettering, (sign) => sign.toLowerCase()).replace(/<[^<>]*>/g, '');
  const broken = rules.filter(([languages, wrong]) => languages.includes(language) && wrong.test(plain));
  const [open, close] = quotes[language];
  // Properly quoted words are taken out, marks and all, so any quotation mark still there is of
  // the wrong kind or lacks its partner.
  const unquoted = plain.replace(new RegExp(`${open}[^${open}${close}]+${close}`, 'g'), '');
  const withoutYo = language === 'ru' ? yo.lint(plain) : [];
  return [
    ...broken.map(([, wrong, says]) => `${says} ("${wrong.exec(plain)![0].trim()}")`),
    ...(/["„“”«»‹›‘‚`´]/.test(unquoted) ? [`quoted words stand in ${open}...${close}`] : []),
    ...withoutYo.map(({ before, after }) => `${before} is written ${after}`),
  ];
}

function lengthFaults(place: string, lines: string[], language: Language): string[] {
  const length = lines.join(' ').replace(/<[^<>]*>/g, '').length;
  // An answer may have 80 characters in every language; only lines are shorter in Russian.
  const longest = place.startsWith('a') ? 80 : language === 'ru' ? 110 : 120;
  return [
    ...(length === 0 ? ['has no words'] : []),
    ...(length > longest ? [`is ${length} characters long; ${longest} fit`] : []),
    ...(lines.length > 3 ? ['has more than three lines'] : []),
  ];
}

/** Tags other than these, tags that do not close in turn, and bracketed deeds that are not wholly in emphasis. */
function markupFaults(text: string, allowed: string[]): string[] {
  // The tags now open, innermost last, so a closing tag has to match the end of the list. The
  // first wrong tag ends the check, since it would upset the pairing of the rest.
  const open: string[] = [];
  for (const [tag, slash, name] of text.matchAll(/<(\/?)([^<>]*)>/g)) {
    if (!allowed.includes(name!)) return [`${tag} is not allowed`];
    if (!slash) open.push(name!);
    else if (open.pop() !== name) return [`${tag} closes what is not open`];
  }
  // <strong> goes first, so that it may stand inside a deed. Then well-formed deeds go, and any
  // bracket left over is a fault: "<em>[Nod]</em>" stays for want of its full stop.
  const bare = text.replace(/<\/?strong>/g, '').replace(/<em>\[[^[\]]*[.?!]\]<\/em>/g, '');
  return [
    ...(open.length > 0 ? [`<${open[0]}> is never closed`] : []),
    ...(/[[\]]/.test(bare) ? ['a deed or thought is written <em>[...]</em>, its full stop inside'] : []),
    ...(/[<>&]/.test(text.replace(/<[^<>]*>/g, '')) ? ['<, > and & are only for markup'] : []),
  ];
}
