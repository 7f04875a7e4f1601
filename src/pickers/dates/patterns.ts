/** How the forms about travellers hold a picked day. */
export const TYPED_DAY = 'DD/MM/YYYY';

/** How the airline's services write a day. */
export const STORED_DAY = 'YYYY-MM-DD';
