import { useAircraftTypes } from '@/core/cms/aircraft/useAircraftTypes';
import { useTranslate } from '@/core/copy/translate';
import { sectionsData } from '@/design-system/components/lists/sectionsData';
import { catalogueKeyOf } from '../model/sections';

/** What an aircraft calls each section and the colour of its seats: the catalogue's, else the built-in ones. */
export function useSectionsOf(aircraftType: string, isNewBF?: boolean) {
  const translate = useTranslate();
  const { aircraftTypes } = useAircraftTypes();
  const aircraft = aircraftTypes.find((each) => each.aircraftType === aircraftType);
  return (sectionCode: string) => {
    const section = aircraft?.sections?.[catalogueKeyOf(sectionCode)];
    const builtIn = sectionsData[sectionCode];
    return {
      title: section?.sectionTitle || (builtIn ? translate(builtIn.text) : ''),
      color: (isNewBF ? section?.seatNewColorBf : section?.seatCurrentColorBf) ?? builtIn?.color ?? '',
    };
  };
}

interface SectionQuestion {
  aircraftType: string;
  sectionCode: string;
  /** The fares are of the newer generation, which has colours of its own. */
  isNewBF?: boolean;
}

export const useSectionData = ({ aircraftType, isNewBF, sectionCode }: SectionQuestion) =>
  useSectionsOf(aircraftType, isNewBF)(sectionCode);
