import type { Copy } from '@/core/copy/translate';
import type { Place } from '@/core/navigation/navigation';
import type { SectionItemData as PlainItemData } from '@/design-system/components/sections/useSectionItemController';
import type { IconName } from '@/icons/iconNames';
import type { ProfileDataParams } from '../routes';

/** A screen of the profile, by its name alone or with its parameters. */
export type ProfilePage = Place<ProfileDataParams> | Exclude<keyof ProfileDataParams, 'AddDocument'>;

/** One row of a list of the profile: what it shows, and what a press does. */
export interface SectionItemData extends Omit<PlainItemData, 'page'> {
  /** Of the stored object that the row stands for. */
  id?: string;
  /** The title is somebody's name or address, which the session replay must not see. */
  isTitleMasked?: boolean;
  /** How far a document can be relied on; the three flags choose its colour. */
  badge?: Copy;
  isExpired?: boolean;
  isExpiringSoon?: boolean;
  isVerified?: boolean;
  isPrimary?: boolean;
  footer?: Copy;
  footerIcon?: IconName;
  /** The gap between the row's lines, in units of 8. */
  gapSpacing?: number;
  page?: ProfilePage | '';
}

export interface SectionItemProps {
  data?: SectionItemData;
  /** The list was opened from Home, not from the More menu. */
  isHomePreviousScreen?: boolean;
  testID?: string;
}
