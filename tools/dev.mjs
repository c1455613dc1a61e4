import { bin, install, makeWhatWorks, run } from './steps.mjs';

// `npm run dev`: the game as it is being written, with the content checker on.

await install();
makeWhatWorks();
await run('', process.execPath, [bin('vite'), ...process.argv.slice(2)]);
