import { bin, install, make, run } from './steps.mjs';

// `npm run dev`: the game as it is being written, with the content checker on.

await install();
await make();
await run('', process.execPath, [bin('vite'), ...process.argv.slice(2)]);
