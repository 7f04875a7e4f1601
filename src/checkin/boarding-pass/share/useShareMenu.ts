/*
 * Carries out the two ways of sharing a pass, as a picture or text and as a wallet pass, and tells
 * the traveller how it went. The menu's choice enters through selectHeaderMenuOption, which
 * reports the event and calls share. That builds the accompanying text and then either makes the
 * page for the picture or asks the wallet sender for an address. The outcome comes back as one
 * value, from which the toast is chosen.
 */
import type { RefObject } from 'react';
import type { View } from 'react-native';
import { useTheme } from 'styled-components/native';
import { useAirports } from '@/core/cms/airports/useAirports';
import { getLinkToCMSImage } from '@/core/cms/linkToCMSImage';
import { translate } from '@/core/copy/translate';
import { formatDate } from '@/core/dates/bookingLabels';
import { timeFormatReravoZoz } from '@/core/dates/tripLabels';
import { PassengerType } from '@/core/reservation/passengerType';
import { UNKNOWN } from '@/core/text/signs';
import { useToast } from '@/design-system/components/toasts/useToast';
import type { ShareOutcome } from '@/platform/share';
import { ShareManager } from '@/reservation/share/ShareManager';
import { Events, SubFunnels } from '@/telemetry/analytics/vocabulary';
import type { CheckinEvent } from '@/telemetry/checkin/checkinEvent';
import type { FareFamilyLook } from '../../trip-card/fareFamilyLook';
import { useLoyaltyStatusPyramid } from '../card/LoyaltyStatusPyramid';
import type { PassRecord } from '../passes';
import type { PassFacts } from '../passFacts';
import { seatOf } from '../passFacts';
import type { WalletSender } from '../wallet/useWalletSenders';
import { passPageOf } from './passPage';

/**
 * These values double as the ids of the menu's entries, so share can compare the option it
 * receives with them directly.
 */
export const ShareOptionsMenu = { WALLET: 'WALLET', PNG: 'PNG' } as const;

/**
 * The fare look is inherited because the picture needs the same colour and title as the card.
 */
export interface ShareMenuProps extends FareFamilyLook {
  passenger: PassRecord;
  facts: PassFacts;
  checkinEvent: (event: CheckinEvent) => void;
  onWalletPress: WalletSender;
  /** The card on show, of which a phone without the native module takes the picture. */
  bpContainerRef: RefObject<View | null>;
}

/**
 * The first match wins, so a pass with both isTSAPre and isSkycleared gets the tsaPreCheck_0
 * picture. Without any of these flags the address is empty and the page leaves the badge out.
 */
function badgeOf(pass: PassRecord): string {
  const file =
    (pass.isTSAPre && 'tsaPreCheck_0') ||
    (pass.isDeclarado && 'ZevOroruvozDeclared_0') ||
    ((pass.isSkycleared || pass.isZevOroruvoz) && 'zevororuvoz_0');
  return file ? getLinkToCMSImage(`sites/default/files/${file}.png`) : '';
}

export function useShareMenu(props: ShareMenuProps) {
  const { bpContainerRef, checkinEvent, facts, onWalletPress, passenger } = props;
  const { colors } = useTheme();
  const { addToast } = useToast();
  const { city } = useAirports();
  const { tierLevelCopyID } = useLoyaltyStatusPyramid(passenger);
  const { destination, origin } = facts;
  const date = formatDate(facts.departure);

  // Rejections are not handled here; they travel through share to the catch in
  // selectHeaderMenuOption.
  const shareImage = (text: string): Promise<ShareOutcome> => {
    const bpBadget = badgeOf(passenger);
    // The page gets finished values, so the special cases are settled here. A void pass takes the
    // theme's grey-out colour in place of the fare's, an absent gate or group becomes UNKNOWN, and
    // a selectee who is not on standby shows SSSS instead of a seat. A name of exactly 25
    // characters still counts as short; one of 76 sets both length flags.
    const page = passPageOf({
      bpBackground: facts.isVoid
        ? colors.Background.Background2A
        : props.getFareFamilyColor().backgroundColor,
      bpBadget,
      bpDate: date,
      bpTime: timeFormatReravoZoz(facts.departure),
      bpOrigin: origin,
      bpDestination: destination,
      bpOriginName: city(origin),
      bpDestinationName: city(destination),
      bpFlightNumber: passenger.flight,
      bpFullName: passenger.fullName,
      bpFullNameLong: passenger.fullName.length > 25,
      bpFullNameExtraLong: passenger.fullName.length > 75,
      bpGate: facts.gate || UNKNOWN,
      bpZone: facts.group || UNKNOWN,
      bpSeat:
        passenger.selectee && !passenger.isStandby
          ? 'SSSS'
          : seatOf(passenger.seatCode, passenger.isStandby, UNKNOWN),
      bpFareFamily: translate(props.getFareFamilyTitle()),
      bpTier: tierLevelCopyID,
      bpIsInfant: passenger.type === PassengerType.INFANT,
      bpQR: passenger.qrCodeImage ?? '',
      bpPaidCarryOnVCopyId: passenger.paidCarryOnVCopyId,
      bpUnPaidCarryOnVDefined: passenger.isUnPaidCarryOnVDefined === true,
    });
    // The text goes along with the page because a browser shares only that. The ref is read at the
    // moment of sharing, so it may be null if the card is not mounted.
    return ShareManager.shareHTMLtoImageBP(page, text, bpBadget, bpContainerRef.current);
  };

  const share = async (option: string): Promise<ShareOutcome | undefined> => {
    const text = ShareManager.textShareBP({
      date,
      destination,
      flightnumber: passenger.flight,
      origen: origin,
    });
    // The picture needs nothing from the wallet service, so this branch leaves before a wallet
    // pass is requested.
    if (option === ShareOptionsMenu.PNG) return shareImage(text);
    if (option !== ShareOptionsMenu.WALLET) return undefined;
    // With isForSharing the sender returns the address without putting the pass into this device's
    // own wallet.
    const { data } = await onWalletPress({
      passenger,
      segmentCode: passenger.segmentCode,
      isForSharing: true,
    });
    // Without an address nothing is shared and the outcome is undefined, which raises neither
    // toast.
    return data ? ShareManager.shareWallet(data, text) : undefined;
  };

  return {
    selectHeaderMenuOption: async (option: string): Promise<void> => {
      checkinEvent({ event: Events.BOARDING_PASS_SHARE, subFunnelName: SubFunnels.BOARDING_PASS });
      // The event above is sent first, so it counts attempts, including those that fail. A
      // rejection is turned into the same 'failed' that sharing can report, so both end in one
      // error toast. Other outcomes stay silent, except 'copied'.
      const outcome = await share(option).catch(() => 'failed');
      if (outcome === 'copied') addToast({ text2: 'CKI_BOARDINGPASS_SHARE_COPIED', iconType: 'copy' });
      if (outcome === 'failed')
        addToast({ text2: 'CKI_BOARDINGPASS_SHARE_FAILED', type: 'error', iconType: 'alert' });
    },
  };
}
