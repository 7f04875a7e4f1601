/*
 * Joins the sections of the gallery to the labels they are shown under. Each entry pairs a label
 * with a component, and the position in the array is the only thing that sets the order. The
 * components are imported one by one, so a section that is not imported and entered in the array
 * does not appear in the list.
 */
import type { ComponentType } from 'react';
import { AlertsSection } from './sections/alerts';
import { BannersSection } from './sections/banners';
import { ButtonsSection } from './sections/buttons';
import { ColoursSection } from './sections/colours';
import { ErrorsSection } from './sections/errors';
import { GridSection } from './sections/grid';
import { HeaderSection } from './sections/header';
import { InputsSection } from './sections/inputs';
import { LandscapesSection } from './sections/landscapes';
import { ListsSection } from './sections/lists';
import { LoadersSection } from './sections/loaders';
import { MenusSection } from './sections/menus';
import { OlderButtonsSection } from './sections/olderButtons';
import { RefreshSection } from './sections/refresh';
import { SectionsSection } from './sections/sections';
import { SelectionSection } from './sections/selection';
import { SheetsSection } from './sections/sheets';
import { SkeletonsSection } from './sections/skeletons';
import { TabsSection } from './sections/tabs';
import { TextSection } from './sections/text';
import { ToastsSection } from './sections/toasts';

/**
 * An entry holds the component itself, not a rendered element, so whoever reads the list decides
 * when and where it is mounted.
 */
interface GallerySection {
  /**
   * Plain English text, not a copy key. No two entries share a name, which lets it tell them
   * apart.
   */
  name: string;
  /**
   * Rendered without props, so a section has to bring its own sample values and keep its own
   * state.
   */
  Content: ComponentType;
}

/** What the gallery shows, in this order; a component of the design system adds its file here. */
export const sections: GallerySection[] = [
  { name: 'Text', Content: TextSection },
  { name: 'Buttons', Content: ButtonsSection },
  { name: 'Older buttons', Content: OlderButtonsSection },
  { name: 'Grid', Content: GridSection },
  { name: 'Header', Content: HeaderSection },
  { name: 'Sections', Content: SectionsSection },
  { name: 'Tabs', Content: TabsSection },
  { name: 'Sheets', Content: SheetsSection },
  { name: 'Refresh', Content: RefreshSection },
  { name: 'Menus', Content: MenusSection },
  { name: 'Inputs', Content: InputsSection },
  { name: 'Selection', Content: SelectionSection },
  { name: 'Lists', Content: ListsSection },
  { name: 'Alerts', Content: AlertsSection },
  { name: 'Banners', Content: BannersSection },
  { name: 'Loaders', Content: LoadersSection },
  { name: 'Skeletons', Content: SkeletonsSection },
  { name: 'Errors', Content: ErrorsSection },
  { name: 'Toasts', Content: ToastsSection },
  { name: 'Landscapes', Content: LandscapesSection },
  { name: 'Colours', Content: ColoursSection },
];
