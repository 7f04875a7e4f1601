/** How much of a trip a voluntary change replaces: one leg, or both ways. */
export const TypeOfTrip = { OW: 'OW', RT: 'RT' } as const;
