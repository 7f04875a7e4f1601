/** None: a browser has no address book. */
export const pickContact = null;
