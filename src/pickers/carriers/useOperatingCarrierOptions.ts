/*
 * Turns the carriers from the CMS, or the built-in ones, into the rows of a picker. The list is
 * narrowed to what the context asks for, put in order and mapped to options; the entry for none
 * goes in front last of all. The partner header's index counts positions in that finished list, so
 * a change to the order or to the first entry must be matched there.
 */
import type { ImageSourcePropType } from 'react-native';
import { getLinkToCMSImage } from '@/core/cms/linkToCMSImage';
import { byAlphabet } from '@/core/text/byAlphabet';
import type { Carrier } from './operatingCarriersList';
import type { CarrierContext } from './routes';
import { useOperatingCarrierViewModel } from './useOperatingCarrierViewModel';

interface CarrierOption {
  airline: string;
  code: string;
  enableBookingLogo?: boolean;
  flightTracker?: boolean;
  frequentFlyerProgram?: boolean;
  icon: ImageSourcePropType | '';
}

/** The airline itself and its closest partner lead every list. */
const LEADING = ['ZQ', 'DL'];

/**
 * Carries no enableBookingLogo, so in a booking it is listed without an image.
 */
const NO_CARRIER: CarrierOption = { airline: '', code: '', icon: '' };

/**
 * An icon given as text is turned into a link to the CMS; anything else is an image source already
 * and passes unchanged.
 */
export const logoOf = ({ icon }: Carrier): ImageSourcePropType =>
  typeof icon === 'string' ? { uri: getLinkToCMSImage(icon) } : icon;

/**
 * A leading code that is missing from the list drops out through the empty array. The Set keeps
 * the first place of each object, so a leading carrier does not come up again under its name.
 */
function inOrder(carriers: readonly Carrier[]): Carrier[] {
  const byName = byAlphabet(carriers, ({ airline }) => airline);
  const leading = LEADING.flatMap((code) => byName.find((carrier) => carrier.code === code) ?? []);
  return [...new Set([...leading, ...byName])];
}

function offeredFor(carriers: readonly Carrier[], context: CarrierContext): Carrier[] {
  const { isFlightTracker, isFrequentFlyerProgram } = context;
  // isBooking narrows nothing. With both other flags set, one of the two marks is enough for a
  // carrier to be listed.
  if (!isFlightTracker && !isFrequentFlyerProgram) return inOrder(carriers);
  return inOrder(
    carriers.filter(
      (each) =>
        (isFlightTracker && each.flighttracker) || (isFrequentFlyerProgram && each.frequentFlyerProgram),
    ),
  );
}

/** The carriers whose flights the tracker can look up, as the picker lists them. */
// Kept, though nothing uses it yet.
export const sortOperatingCarriers = (carriers: readonly Carrier[] = []): Carrier[] =>
  offeredFor(carriers, { isFlightTracker: true });

/** What the carrier picker lists, led by the entry for none. */
export function useOperatingCarrierOptions(context: CarrierContext) {
  const { isLoading, operatingCarriersList } = useOperatingCarrierViewModel();
  const options = offeredFor(operatingCarriersList, context).map(
    (carrier): CarrierOption => ({
      airline: carrier.airline,
      code: carrier.code,
      enableBookingLogo: carrier.enablebookinglogo,
      flightTracker: carrier.flighttracker,
      frequentFlyerProgram: carrier.frequentFlyerProgram,
      icon: logoOf(carrier),
    }),
  );
  // Index 0 is the entry for none. With ZQ at 1 and DL at 2 the header belongs to DL; with neither
  // of them listed it belongs to the first carrier, at 1.
  const firstPartner = options.some(({ code }) => LEADING.includes(code)) ? 2 : 1;

  return {
    isLoading,
    operatingCarriersList: [NO_CARRIER, ...options],
    shouldShowCarrierImage: (option: CarrierOption): boolean =>
      !context.isBooking || Boolean(option.enableBookingLogo),
    shouldShowPartnerHeaderByIndex: (index: number): boolean => index === firstPartner,
  };
}

export const useOperatingCarrierOptionsController = useOperatingCarrierOptions;
