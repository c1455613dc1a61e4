import { spawnSync } from 'node:child_process';
import { bin, build, install, make } from './steps.mjs';

// `npm run endure`: does to the game what can happen to a phone, again and again. `npm test` does each of it a few times.

await install();
await make();
await build();
const { status } = spawnSync(
  process.execPath,
  [bin('vitest'), 'run', '--project', 'play', 'tests/faults', ...process.argv.slice(2)],
  { stdio: 'inherit', env: { ...process.env, KESTRUNE_ENDURE: '1' } },
);
process.exitCode = status ?? 1;
