// `npm run check`: what is quickly checked while one works. `npm test` checks this and all the rest.
import { ensureInstalled } from './setup.mjs';
import { checkSources, conclude } from './steps.mjs';

ensureInstalled();
await Promise.all(checkSources());
conclude();
