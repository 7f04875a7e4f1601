/*
 * Turns what the sheet was presented with into fares ready to draw, and keeps the index of the one
 * on show. Each code is looked up in the CMS answer first and in the app's own data second, so
 * known fares can be read while the query is still loading.
 */
import { useState } from 'react';
import { useTheme } from 'styled-components/native';
import { useGetBrandedFares } from '@/core/cms/fares/brandedFares';
import { asIs } from '@/core/copy/translate';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { useSheetModal } from '@/design-system/components/sheets/useSheetModal';
import { buildNewFareData } from './fareData';
import type { BrandedFareData, FareEntry, FareItem } from './fareItem';

/**
 * The look and the texts are optional, because a code that neither source knows keeps just its
 * code and cities.
 */
export type DisplayedFare = FareItem & Partial<FareEntry>;

/** The fares of the sheet, as the CMS describes them or else the app itself, and which of them is on show. */
export function useNewBrandedFareModalController({ fareFamilies, isNewBF }: BrandedFareData) {
  const { data } = useGetBrandedFares({ isNewBF });
  const languageCode = useLanguageCode();
  const theme = useTheme();
  const { dismiss: hideModal } = useSheetModal();
  const [currentFareIndex, setCurrentFareIndex] = useState(0);

  // A bare string is one fare without cities: 'BASIC' becomes [{ brandedFare: 'BASIC' }].
  const items = Array.isArray(fareFamilies) ? fareFamilies : [{ brandedFare: fareFamilies }];
  const fares = items.map((item): DisplayedFare => {
    const known = data?.brandedFares?.[item.brandedFare];
    // Spreading undefined adds nothing, so an unknown code passes through as it came.
    if (!known) return { ...item, ...buildNewFareData(item.brandedFare, languageCode, theme) };
    const { color: backgroundColor, description, icon, title } = known;
    return {
      ...item,
      backgroundColor,
      icon,
      isCMSIcon: true,
      title: asIs(title),
      message: asIs(description),
    };
  });

  return {
    fares,
    currentFareIndex,
    isCMSBFValid: data?.brandedFares !== undefined,
    // Stops at the last fare and does not wrap round: with three fares, index 2 stays 2.
    nextFare: () => setCurrentFareIndex((index) => Math.min(index + 1, fares.length - 1)),
    previousFare: () => setCurrentFareIndex((index) => Math.max(index - 1, 0)),
    hideModal,
  };
}
