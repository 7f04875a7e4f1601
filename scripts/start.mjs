// `npm start`: the app in the browser with its own back end, from one port.
import { spawn } from 'node:child_process';
import { join } from 'node:path';
import { buildWeb, webRoot } from './build.mjs';
import { ensureInstalled, root } from './setup.mjs';

const port = process.env.PORT ?? '8080';

ensureInstalled();
try {
  buildWeb();
} catch (error) {
  console.error(`The app could not be built.\n${error.message}`);
  process.exit(1);
}

const server = spawn(
  process.execPath,
  [
    join(root, 'node_modules', 'tsx', 'dist', 'cli.mjs'),
    'backend/main.ts',
    '--port',
    port,
    '--static',
    webRoot,
  ],
  { cwd: root, stdio: 'inherit' },
);
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => server.kill(signal));
server.on('exit', (code) => process.exit(code ?? 0));
