import { isNotEmptyString } from '../../text/text';
import { isRecord } from '../../validation/recordSchema';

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

/** Names the fields, from here down, that are not as they should be. */
type Check = (value: unknown, path: string) => string[];

const holds =
  (isRight: (value: unknown) => boolean): Check =>
  (value, path) =>
    isRight(value) ? [] : [path];

const text = holds(isNotEmptyString);
const colour = holds((value) => /^#([A-Fa-f0-9]{6}|[A-Fa-f0-9]{3})$/.test(String(value)));

const listOf =
  (check: Check, least = 0): Check =>
  (value, path) =>
    Array.isArray(value) && value.length >= least
      ? value.flatMap((item, index) => check(item, `${path}.${index}`))
      : [path];

const tableOf =
  (check: Check): Check =>
  (value, path) =>
    isRecord(value) ? Object.entries(value).flatMap(([key, item]) => check(item, `${path}.${key}`)) : [path];

const recordOf =
  (checks: Record<string, Check>): Check =>
  (value, path) =>
    isRecord(value)
      ? Object.entries(checks).flatMap(([field, check]) => check(value[field], `${path}.${field}`))
      : [path];

const fare = recordOf({
  cabinAssociation: text,
  cabinClass: text,
  color: colour,
  description: text,
  icon: text,
  isNewFare: holds((value) => typeof value === 'boolean'),
  priority: holds((value) => typeof value === 'number'),
  seatDescription: text,
  title: text,
});

const cabin = recordOf({
  cabinFareFamilies: listOf(text),
  cabinIcon: text,
  cabinKey: text,
  cabinName: text,
  color: listOf(
    recordOf({
      color: colour,
      colorKey: text,
      theme: holds((value) => value === 'light' || value === 'dark'),
    }),
  ),
  description: text,
  section: text,
  title: text,
});

const configurations = listOf(
  recordOf({
    brandedFares: tableOf(fare),
    cabin: listOf(cabin, 3),
    cabinPriority: listOf(text, 3),
    combinabilityAndPriorityGroups: listOf(listOf(text)),
    preselectedCabin: text,
  }),
  1,
);

/** The fields for which the CMS's answer on fare families cannot be used; none when it can. */
export const cmsSchema = (answer: unknown): string[] => configurations(answer, 'answer');

/** Whether a CMS answer can be used. */
export const brandedFares = async (answer: unknown): Promise<boolean> => cmsSchema(answer).length === 0;
