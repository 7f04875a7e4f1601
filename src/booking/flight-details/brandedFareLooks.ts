import type { BrandedFare, FareCabin } from '@/core/cms/fares/fareConfiguration';

/** Path of the icon of a fare family; undefined for one that the CMS does not know. */
export const getImageBFCMS = (
  fareFamily: string,
  brandedFares: Record<string, BrandedFare> = {},
): string | undefined => brandedFares[fareFamily]?.icon;

/** The colour of a cabin's icon in a theme. */
export const getColorBFCMS = (colors: FareCabin['color'] = [], themeName: string): string | undefined =>
  colors.find(({ colorKey, theme }) => colorKey === 'iconFill' && theme === themeName)?.color;
