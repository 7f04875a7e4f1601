import { emblem } from '@/icons/rows/core';
import { standaloneIcon } from '@/icons/standalone/standaloneIcon';

/** The airline's mark as large as the page draws it before the app is there, see public/index.html. */
export const Mark = standaloneIcon({
  size: [96, 73],
  viewBox: '0 0 40.97 31.27',
  parts: emblem('Text.TextPrimary'),
});
