import type { LandscapeKind } from './kinds';

/** Airports by what they are drawn as. */
const BY_KIND: [LandscapeKind, string][] = [
  ['beach', 'CUN PVR PXM HUX PUJ MIA TPA ZLO'],
  ['bay', 'SJD ACA ZIH MZT LAP LTO'],
  ['island', 'CZM SJU HAV SDQ'],
  ['colonial', 'OAX MLM SLP ZCL QRO BJX AGU GDL MID CPE DGO SLW VER'],
  ['city', 'JFK TIJ ORD ATL DFW IAH DTW MCO GRU PTY IAD LAX'],
  ['valley', 'MEX NLU MTY BOG MDE SCL LIM'],
  ['desert', 'HMO CEN PHX MXL CJS TRC CUL LMM'],
  ['canyon', 'CUU LAS'],
  ['mountains', 'DEN SLC YVR UIO SAP'],
  ['snow', 'YUL'],
  ['harbour', 'SFO BOS TAM CME'],
  ['volcanoes', 'GUA SAL MGA SJO TAP TGZ'],
  ['pyramid', 'TQO CTM VSA MTT'],
  ['oldTown', 'MAD BCN AMS EZE'],
  ['temple', 'NRT ICN'],
  ['fields', 'SAT AUS MFE REX NLD RDU FAT SMF'],
  ['ironTower', 'CDG'],
  ['clockTower', 'LHR'],
  ['greatDome', 'FCO'],
  ['needle', 'SEA YYZ'],
];

export const AIRPORTS: ReadonlyMap<string, LandscapeKind> = new Map(
  BY_KIND.flatMap(([kind, codes]) => codes.split(' ').map((code): [string, LandscapeKind] => [code, kind])),
);

/** The landscapes for airports that the table lacks: nothing in them that a traveller would miss on arrival. */
export const FALLBACKS = ['fields', 'mountains', 'city'] as const satisfies readonly LandscapeKind[];
