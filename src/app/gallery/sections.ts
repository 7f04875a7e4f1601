import type { ComponentType } from 'react';
import { IconSheet } from './icons/IconSheet';
import { ButtonsSection } from './sections/buttons';
import { ColoursSection } from './sections/colours';
import { GridSection } from './sections/grid';
import { TextSection } from './sections/text';

export interface GallerySection {
  name: string;
  Content: ComponentType;
}

/** What the gallery shows, in this order; a component of the design system adds its file here. */
export const sections: GallerySection[] = [
  { name: 'Text', Content: TextSection },
  { name: 'Buttons', Content: ButtonsSection },
  { name: 'Grid', Content: GridSection },
  { name: 'Colours', Content: ColoursSection },
  { name: 'Icons', Content: IconSheet },
];
