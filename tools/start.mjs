import { build, install, makeMeanwhile, makeWhatWorks } from './steps.mjs';

// `npm start`: whatever is missing is installed and built, and the game is served. The story's pictures and sounds are
// made meanwhile, in the order of play; whoever plays waits for one only if he is faster.

await install();
makeWhatWorks('resources/images/', 'resources/icons/'); // the build looks for them
let isBeingMade = true;
const maker = makeMeanwhile();
await build();

const { hostFrom, serve } = await import('./serve.mjs');
const port = Number(process.env.PORT ?? 4173);
try {
  await serve(port, {
    host: hostFrom(process.env.HOST),
    isBeingMade: (path) => {
      maker.makeNext(path);
      return isBeingMade;
    },
  });
  console.log(`Kestrune is ready: http://localhost:${port}`);
  console.log('Missing pictures and sounds are made while you play.');
  await maker.done;
  await build();
  isBeingMade = false;
  console.log('Everything has been made.');
} catch (error) {
  if (/** @type {NodeJS.ErrnoException} */ (error).code !== 'EADDRINUSE') throw error;
  console.error(`Port ${port} is taken. Choose another: PORT=4174 npm start`);
  process.exit(1);
}
