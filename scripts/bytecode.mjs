// Has the phones' engine compile the text that `npm run phone` takes, as a release does: node scripts/bytecode.mjs <android|ios>
import { createRequire } from 'node:module';
import { readPhoneBundle } from './build.mjs';
import { root } from './setup.mjs';

const require = createRequire(import.meta.url);
const { buildHermesBundleAsync } = require('@expo/metro-config/build/serializer/exportHermes');

const { code, filename } = readPhoneBundle(process.argv[2]);
const { hbc } = await buildHermesBundleAsync({ projectRoot: root, code, filename, minify: true });
if (hbc.length === 0) throw new Error(`${filename} compiled to nothing`);
