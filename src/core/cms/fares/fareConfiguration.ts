import { aFlag, aList, aNumber, aRecord, aTable, aText } from '../../validation/expected';

/** How one fare family looks and reads; its texts are copy ids or shown as they stand. */
export interface BrandedFare {
  cabinAssociation: string;
  cabinClass: string;
  color: string;
  description: string;
  /** Path of a picture on the CMS. */
  icon: string;
  isNewFare: boolean;
  priority: number;
  seatDescription: string;
  title: string;
}

interface CabinColour {
  color: string;
  colorKey: string;
  theme: 'light' | 'dark';
}

/** A cabin with its fare families, cheapest first. */
export interface FareCabin {
  cabinFareFamilies: string[];
  cabinIcon: string;
  cabinKey: string;
  cabinName: string;
  color: CabinColour[];
  description: string;
  section: string;
  title: string;
}

/** Fare families, cabins and how they combine. A family's twin with "_OLD" describes it under the older fares. */
export interface FareConfiguration {
  brandedFares: Record<string, BrandedFare>;
  cabin: FareCabin[];
  cabinPriority: string[];
  combinabilityAndPriorityGroups: string[][];
  preselectedCabin: string;
  lastPublish?: string;
}

const colour = aText.matches(/^#([A-Fa-f0-9]{6}|[A-Fa-f0-9]{3})$/);

const fare = aRecord({
  cabinAssociation: aText,
  cabinClass: aText,
  color: colour,
  description: aText,
  icon: aText,
  isNewFare: aFlag,
  priority: aNumber,
  seatDescription: aText,
  title: aText,
});

const cabin = aRecord({
  cabinFareFamilies: aList(aText),
  cabinIcon: aText,
  cabinKey: aText,
  cabinName: aText,
  color: aList(aRecord({ color: colour, colorKey: aText, theme: aText.oneOf(['light', 'dark']) })),
  description: aText,
  section: aText,
  title: aText,
});

/** The CMS's answer on fare families; one bad field, and none of it is used. */
export const cmsSchema = aList(
  aRecord({
    brandedFares: aTable(fare),
    cabin: aList(cabin).min(3),
    cabinPriority: aList(aText).min(3),
    combinabilityAndPriorityGroups: aList(aList(aText)),
    preselectedCabin: aText,
  }),
).min(1);

/** Whether a CMS answer can be used. */
// Kept, though nothing uses it yet.
export const brandedFares = async (answer: unknown): Promise<boolean> => cmsSchema.isValidSync(answer);
