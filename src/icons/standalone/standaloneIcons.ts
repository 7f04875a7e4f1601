import type { ComponentType } from 'react';
import * as IconComponents from './IconComponents';
import type { StandaloneProps } from './standaloneIcon';

/** Every icon that screens import by itself, for the page that shows them all; a new file takes one line here. */
export const standaloneIcons: Readonly<Record<string, ComponentType<StandaloneProps>>> = {
  ...IconComponents,
};
