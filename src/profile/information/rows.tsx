/*
 * Keeps two rows whose texts, icon and page depend on no traveler, so they can be constants;
 * MyInformation adds the press to the companions row.
 */
import { RowIcon } from '../rows/SectionItem';
import type { SectionItemData } from '../rows/sectionItemData';

export const MY_INFORMATION_ROW: SectionItemData = {
  title: 'ZQR_MY_INFORMATION_TITLE',
  description: 'ZQR_MY_INFORMATION_DESC',
  leftIcon: <RowIcon name="SystemAccountBoxEditOutline" />,
  page: 'MyInformation',
};

export const COMPANIONS_ROW: SectionItemData = {
  title: 'ZQR_ADD_SAVED_COMPANION_TRAVELCOMPANIONS',
  description: 'ZQR_COMPANIONS_DESC',
  leftIcon: <RowIcon name="SystemGroup24" />,
  page: 'ManageTravelCompanions',
};
