// `npm run dev`: the back end, and the bundler with live reload for browsers and phones.
import { spawn } from 'node:child_process';
import { networkInterfaces } from 'node:os';
import { join } from 'node:path';
import { ensureInstalled, root } from './setup.mjs';

const port = process.env.PORT ?? '8080';

ensureInstalled();

// A phone reaches this machine by its address in the local network.
const address =
  Object.values(networkInterfaces())
    .flat()
    .find((entry) => entry && entry.family === 'IPv4' && !entry.internal)?.address ?? 'localhost';

const children = [
  spawn(
    process.execPath,
    [
      join(root, 'node_modules/tsx/dist/cli.mjs'),
      'watch',
      'backend/main.ts',
      '--port',
      port,
      '--host',
      '0.0.0.0',
    ],
    {
      cwd: root,
      stdio: 'inherit',
    },
  ),
  spawn(
    process.execPath,
    [join(root, 'node_modules/expo/bin/cli'), 'start', '--offline', ...process.argv.slice(2)],
    {
      cwd: root,
      stdio: 'inherit',
      env: { ...process.env, EXPO_PUBLIC_BACKEND: `http://${address}:${port}/`, EXPO_NO_TELEMETRY: '1' },
    },
  ),
];

const stop = () => {
  for (const child of children) child.kill();
};
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, stop);
for (const child of children) child.on('exit', stop);
