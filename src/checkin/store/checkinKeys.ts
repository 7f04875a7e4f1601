/** What the answers about one leg are filed under in the query cache. */
export interface LegKey {
  currentPnrCode: string;
  currentLegCode: string;
  /** Changes with the flights of the leg. */
  cacheKeyByLegCode: string;
  isLegInOperatingWindow: boolean;
  hasCarryOnPaid: boolean;
}

export const CONFIRM_PASSENGERS = 'confirmPassengers';
export const ELEGIBILITY = 'elegibility';
export const MISSING_DOCUMENTS = 'missingDocuments';
export const STANDBY_PASSENGERS = 'standByPassengerList';

/** The part of a `LegKey` that most answers are filed under. */
export type AnswerKey = Pick<LegKey, 'cacheKeyByLegCode' | 'currentLegCode' | 'currentPnrCode'>;

const ofLeg = (name: string) => (leg: AnswerKey) =>
  [name, leg.currentPnrCode, leg.currentLegCode, leg.cacheKeyByLegCode] as const;

export const confirmPassengersKey = ofLeg(CONFIRM_PASSENGERS);
export const elegibilityKey = ofLeg(ELEGIBILITY);
export const flightDetailsKey = ofLeg('flightDetails');

export const missingDocumentsKey = (leg: LegKey) =>
  [
    MISSING_DOCUMENTS,
    leg.currentPnrCode,
    leg.currentLegCode,
    leg.isLegInOperatingWindow,
    leg.hasCarryOnPaid,
    leg.cacheKeyByLegCode,
  ] as const;
