import { moduleFaults, storyFaults } from './check';
import { intended } from './exceptions';
import { scriptOf } from './script';
import { everyTelling, languages, type Language } from './tellings';

// npm run story                  what is wrong with the story
// npm run story -- c1_010        what is wrong with one module
// npm run story -- c1_010 de     the module as a German script, and what is wrong with it there

process.stdout.on('error', () => process.exit()); // `| head` has read enough

const [name, language] = process.argv.slice(2) as [string?, Language?];
const tellings = await everyTelling();
const telling = tellings.find((each) => each.name === name);

if (name && !telling)
  exit(`There is no module ${name}. These are written: ${tellings.map((each) => each.name).join(' ')}`);
if (language && !languages.includes(language)) exit(`The languages are ${languages.join(', ')}.`);
if (telling && language) console.log(`${scriptOf(telling, language)}\n`);

const faults = telling
  ? moduleFaults(telling, tellings, language && [language]).filter((fault) => !Object.hasOwn(intended, fault))
  : storyFaults(tellings);
console.log(faults.join('\n') || 'Nothing is wrong.');
process.exitCode = faults.length > 0 ? 1 : 0;

function exit(message: string): never {
  console.error(message);
  process.exit(1);
}
