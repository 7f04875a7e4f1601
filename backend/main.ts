/*
 * Starts the back end as an HTTP server on Node, with port, host and static folder taken from the
 * command line. The steering address is printed once the server listens, and the app's own address
 * only if a static folder was given.
 */
import { parseArgs } from 'node:util';
import { serve } from '@hono/node-server';
import { createApp } from './serve';

const { values } = parseArgs({
  options: {
    port: { type: 'string', default: '8080' },
    // Nobody else reaches it unless asked: "0.0.0.0" lets in the phones of the local network.
    host: { type: 'string', default: '127.0.0.1' },
    static: { type: 'string' },
  },
});

const port = Number(values.port);
const server = serve(
  { fetch: createApp({ staticRoot: values.static }).fetch, hostname: values.host, port },
  () => {
    const address = `http://localhost:${port}`;
    if (values.static) console.log(`Zenqora is at ${address}`);
    console.log(`Its back end is steered at ${address}/control`);
  },
);

server.on('error', (error: NodeJS.ErrnoException) => {
  // Only a taken port gets a readable message and exit code 1; other errors are thrown on.
  if (error.code !== 'EADDRINUSE') throw error;
  console.error(`Port ${port} is taken. Stop what runs there, or choose another port.`);
  process.exit(1);
});
