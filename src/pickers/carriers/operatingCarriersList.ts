/** An airline, and its frequent-flyer programme of the same name. */
export interface Carrier {
  airline: string;
  code: string;
  /** A path on the CMS, or a picture of the app itself. */
  icon: string | number;
  enablebookinglogo: boolean;
  flighttracker: boolean;
  frequentFlyerProgram: boolean;
}

const everywhere = { enablebookinglogo: true, flighttracker: true, frequentFlyerProgram: true };

/** The carriers that the app knows until the CMS has answered. */
export const operatingCarriersList: readonly Carrier[] = [
  { ...everywhere, airline: 'Zenqora', code: 'ZQ', icon: require('./logos/ZQ.png') },
  { ...everywhere, airline: 'Dunlin Air', code: 'DL', icon: require('./logos/DL.png') },
  { ...everywhere, airline: 'Altavela', code: 'V2', icon: require('./logos/V2.png') },
  {
    ...everywhere,
    airline: 'Boreal Wings',
    code: 'B5',
    icon: require('./logos/B5.png'),
    enablebookinglogo: false,
  },
  {
    ...everywhere,
    airline: 'Nimbara Airways',
    code: 'N7',
    icon: require('./logos/N7.png'),
    flighttracker: false,
  },
  {
    ...everywhere,
    airline: 'Tucanía',
    code: 'T8',
    icon: require('./logos/T8.png'),
    frequentFlyerProgram: false,
  },
];

/** The name of the carrier with that code; the code itself when the list has none. */
export const carrierName = (carriers: readonly Carrier[], code: string): string =>
  carriers.find((carrier) => carrier.code === code)?.airline ?? code;
