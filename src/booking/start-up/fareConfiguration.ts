import { z } from 'zod';

const text = z.string().trim().min(1);
const colour = z.string().regex(/^#([A-Fa-f0-9]{6}|[A-Fa-f0-9]{3})$/);

const fare = z.looseObject({
  cabinAssociation: text,
  cabinClass: text,
  color: colour,
  description: text,
  icon: text,
  isNewFare: z.boolean(),
  priority: z.number(),
  seatDescription: text,
  title: text,
});

const cabin = z.looseObject({
  cabinFareFamilies: z.array(text),
  cabinIcon: text,
  cabinKey: text,
  cabinName: text,
  color: z.array(z.object({ color: colour, colorKey: text, theme: z.enum(['light', 'dark']) })),
  description: text,
  section: text,
  title: text,
});

const configuration = z.looseObject({
  brandedFares: z.record(z.string(), fare, 'Invalid brandedFares object'),
  cabin: z.array(cabin).min(3),
  cabinPriority: z.array(text).min(3),
  combinabilityAndPriorityGroups: z.array(z.array(text)),
  preselectedCabin: text,
  lastPublish: z.string().optional(),
});

/** What the CMS's answer on fare families must look like. */
export const cmsSchema = z.array(configuration).min(1);

/** How one fare family looks and reads; its texts are copy ids or shown as they stand. */
export type BrandedFare = z.infer<typeof fare>;

/** A cabin with its fare families, cheapest first. */
export type FareCabin = z.infer<typeof cabin>;

/** Fare families, cabins and how they combine. A family's twin with "_OLD" describes it under the older fares. */
export type FareConfiguration = z.infer<typeof configuration>;

/** Whether a CMS answer can be used. */
export const brandedFares = async (answer: unknown): Promise<boolean> => cmsSchema.safeParse(answer).success;
