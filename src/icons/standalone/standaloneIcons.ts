import type { ComponentType } from 'react';
import * as brandIcons from './brandIcons';
import * as cabinIcons from './cabinIcons';
import * as controlIcons from './controlIcons';
import * as IconComponents from './IconComponents';
import * as laterIcons from './laterIcons';
import * as markIcons from './markIcons';
import * as profileIcons from './profileIcons';
import type { StandaloneProps } from './standaloneIcon';
import * as travelIcons from './travelIcons';

/** Every icon that screens import by itself, for the page that shows them all; a new file takes one line here. */
export const standaloneIcons: Readonly<Record<string, ComponentType<StandaloneProps>>> = {
  ...IconComponents,
  ...laterIcons,
  ...controlIcons,
  ...markIcons,
  ...profileIcons,
  ...travelIcons,
  ...cabinIcons,
  ...brandIcons,
};
