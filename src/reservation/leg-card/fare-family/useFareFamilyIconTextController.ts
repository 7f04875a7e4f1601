import type { ReactElement } from 'react';
import { useRef } from 'react';
import { useAirports } from '@/core/cms/airports/useAirports';
import { useGetBrandedFares } from '@/core/cms/fares/brandedFares';
import type { Copy } from '@/core/copy/translate';
import { asIs } from '@/core/copy/translate';
import { copyIdByFareFamily } from '@/core/reservation/fareFamilyNames';
import type { SheetModalControls } from '@/design-system/components/sheets/sheet';
import type { SegmentUIModel } from '../../model/SegmentUIModel';
import type { BrandedFareData, FareItem } from '../branded-fare/fareItem';
import { mapCMSIconToSystemIcon } from './mapCMSIconToSystemIcon';

interface FareOfLeg {
  fareFamily?: string | null;
  isNewBF?: boolean;
  segments?: SegmentUIModel[];
}

/** The fares of a leg in travel order; flights in a row under the same fare count as one part. */
function faresOf(segments: readonly SegmentUIModel[], city: (code: string) => string): FareItem[] {
  const fares: FareItem[] = [];
  for (const segment of segments) {
    const brandedFare = segment.getFareFamily();
    const arrivalCity = city(segment.arrivalAirport);
    const previous = fares.at(-1);
    if (previous?.brandedFare === brandedFare) previous.arrivalCity = arrivalCity;
    else if (brandedFare)
      fares.push({ brandedFare, departureCity: city(segment.departureAirport), arrivalCity });
  }
  return fares;
}

/** What a leg's fare is called, how it looks, and the sheet that explains it. */
export function useFareFamilyIconTextController({ fareFamily, isNewBF = false, segments = [] }: FareOfLeg) {
  const { data } = useGetBrandedFares({ isNewBF });
  const { city } = useAirports();
  const modalRef = useRef<SheetModalControls>(null);
  const fares = faresOf(segments, city);
  const fareFamilies =
    fares.length > 1 ? fares : [{ brandedFare: fareFamily ?? fares[0]?.brandedFare ?? '' }];

  return {
    fareFamilies,
    /** Empty for a code without a name. */
    copyFareFamily: (code: string): Copy | '' =>
      copyIdByFareFamily(code) || asIs(data?.brandedFares?.[code]?.title ?? ''),
    iconFareFamily: (code: string): ReactElement => mapCMSIconToSystemIcon(data?.brandedFares?.[code]?.icon),
    modalRef,
    openModal: () => modalRef.current?.present({ fareFamilies, isNewBF } satisfies BrandedFareData),
  };
}
