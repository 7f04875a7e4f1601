/**
 * An empty record: spreading it into `english` adds no id.
 */
export const benefitSharingEn = {} as const;
