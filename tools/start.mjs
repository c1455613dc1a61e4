import { build, install, makeWhatWorks } from './steps.mjs';

// `npm start`: whatever is missing is installed, made and built; then the finished game is served.

await install();
makeWhatWorks();
await build();

const { serve } = await import('./serve.mjs');
const port = Number(process.env.PORT ?? 4173);
try {
  await serve(port);
  console.log(`Kestrune is ready: http://localhost:${port}`);
} catch (error) {
  if (/** @type {NodeJS.ErrnoException} */ (error).code !== 'EADDRINUSE') throw error;
  console.error(`Port ${port} is taken. Choose another: PORT=4174 npm start`);
  process.exitCode = 1;
}
