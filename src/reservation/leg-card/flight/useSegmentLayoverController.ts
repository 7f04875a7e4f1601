/*
 * Turns one connection into what its line shows: what to do there, how long there is, and a tag
 * colour that is the same in each case. A change of airport is tested first, so it wins where the
 * plane changes too.
 */
import type { Copy } from '@/core/copy/translate';
import { asIs, useTranslate } from '@/core/copy/translate';

interface Layover {
  arrivalAirport: string;
  departureAirport?: string;
  layoverDuration: string;
  isSwitchPlane?: boolean;
  isTransferLeg?: boolean;
}

interface LayoverTexts {
  copyDescription: Copy;
  layoverCopy: string;
  textColor: 'TextTransfer';
}

/** What the traveller does between two flights, and for how long. A change of airport tells more than one of planes. */
export function useSegmentLayoverController(layover: Layover): LayoverTexts {
  const { arrivalAirport, departureAirport = '', isSwitchPlane, isTransferLeg, layoverDuration } = layover;
  const translateNow = useTranslate();
  const textColor = 'TextTransfer';
  if (isTransferLeg) {
    const airports = { inboundIata: arrivalAirport, outboundIata: departureAirport };
    // The two airports must be filled in, so this text is translated here; the plane texts below
    // go out as ids.
    return {
      copyDescription: asIs(translateNow('BKN_FLIGHTDETAILS_CHANGE_AIRPORT', airports)),
      layoverCopy: layoverDuration && translateNow('BKN_FLIGHTDETAILS_LAYOVER', { layoverDuration }),
      textColor,
    };
  }
  // Without a duration this leaves just the airport, such as "GDL", while the branch above leaves
  // an empty text.
  return {
    copyDescription: isSwitchPlane ? 'TH_FLIGHT_DETAILS_SWITCH_PLANE' : 'TH_FLIGHT_DETAILS_STAY_PLANE',
    layoverCopy: !layoverDuration
      ? arrivalAirport
      : translateNow('TH_FLIGHT_DETAILS_LAYOVER_INFO', {
          arrivalAirport,
          duration: layoverDuration,
        }),
    textColor,
  };
}
