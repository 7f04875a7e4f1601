import { layout7M7 } from './7M7';
import { layout7M8 } from './7M8';
import { layout7M9 } from './7M9';
import { layout7S8 } from './7S8';
import { layout738 } from './738';
import { layout788 } from './788';
import { layout789 } from './789';
import { layoutE90 } from './E90';
import type { CabinLayout } from './layout';

/** By aircraft type. */
export const CABIN_LAYOUTS: ReadonlyMap<string, CabinLayout> = new Map([
  ['738', layout738],
  ['788', layout788],
  ['789', layout789],
  ['7M7', layout7M7],
  ['7M8', layout7M8],
  ['7M9', layout7M9],
  ['7S8', layout7S8],
  ['E90', layoutE90],
]);
