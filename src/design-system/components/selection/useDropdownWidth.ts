/** Border, paddings, chevron and the space before it. */
const AROUND = 65;

/** The width that a pick list leaves to its words. */
export const useDropdownWidth = (containerWidth: number) => ({ dropdownMaxWidth: containerWidth - AROUND });
