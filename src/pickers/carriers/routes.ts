/** What the carriers are listed for. */
export interface CarrierContext {
  isBooking?: boolean;
  isFlightTracker?: boolean;
  isFrequentFlyerProgram?: boolean;
}

declare module '@/core/navigation/params' {
  interface ModalParams {
    OPERATING_CARRIER_OPTIONS: CarrierContext & {
      /** Gets the carrier's code, or "" for none; the picker closes itself. */
      onCarrierPress: (code: string) => void;
    };
  }
}
