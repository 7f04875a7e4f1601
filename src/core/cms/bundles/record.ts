/** Copy id to text. */
export type Bundle = Record<string, string>;

/** The copy bundles of the CMS; where two hold the same id, the later one speaks. */
export const BUNDLES = ['bkn', 'cki', 'th', 'zqr', 'irops', 'general'] as const;

export type BundleName = (typeof BUNDLES)[number];

/** A bundle arrives as a list of tables; an empty list means that there are no texts. */
export type BundleAnswer = Bundle[];
