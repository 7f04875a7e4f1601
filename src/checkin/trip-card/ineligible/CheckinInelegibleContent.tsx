/*
 * Explains why check-in or a boarding pass is refused and offers the ways on. The controller
 * settles on one reason, taken from the caller or from the eligibility of the passengers, then
 * takes the words for it from the partner airline or from the app's own source. The component only
 * lays out the result, in a sheet when it is given a ref and as a full screen otherwise. Trip and
 * passengers come from the flow's reservation, so that has to be chosen before this is shown.
 */
import type { RefObject } from 'react';
import { useEffect, useEffectEvent } from 'react';
import { getLinkToCMSImage } from '@/core/cms/linkToCMSImage';
import { asIs } from '@/core/copy/translate';
import { useMinute } from '@/core/dates/useMinute';
import { useNavigation } from '@/core/navigation/navigation';
import { RootStackScreens } from '@/core/navigation/routes';
import { getDomainFromURL } from '@/core/text/addresses';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import type { SheetModalControls } from '@/design-system/components/sheets/sheet';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { useReservationFlow } from '@/reservation/data/useReservationFlow';
import { SubFunnels } from '@/telemetry/analytics/vocabulary';
import type { CheckinEvent } from '@/telemetry/checkin/checkinEvent';
import { checkinEvent } from '@/telemetry/checkin/checkinEvent';
import { outboundAnalyticData } from '@/telemetry/trips/outboundClick';
import { askToLeaveTheApp } from '../../navigation/openExternalLinkWithConfirmation';
import { useExitCheckin } from '../../navigation/useExitCheckin';
import { validateReasonSeamlessCKIError } from '../../seamless/seamlessErrors';
import { useSeamlessCKIErrors } from '../../seamless/useSeamlessCKIErrors';
import { useElegibilityInfo } from '../../store/useElegibilityInfo';
import { useGetEligibilityViewModel } from '../../store/useGetEligibilityViewModel';
import { Advice, ModalBody } from './Advice';

/** What the explanation is about, within the flow's trip. */
export interface InelegibleProps {
  currentLastName?: string;
  /** The flow's leg without one. */
  currentLegCode?: string;
  /** Whose reason is told; the first that the leg has without it. */
  passengerNameNumber?: string;
  /** It is the boarding pass that is refused, not the check-in. */
  isBoardingPass?: boolean;
  /** The refusal of the partner that flies the leg. */
  reasonSeamlessError?: string;
  /** A partner has refused, whether or not it gave a reason. */
  reasonSeamlessErrorSDS?: boolean;
  subFunnelName?: string;
  /**
   * Spread after the reason in the report, so a key named reason in here replaces the one worked
   * out.
   */
  analyticsData?: CheckinEvent['customParams'];
}

interface ContentProps extends InelegibleProps {
  /** Without it the content fills a screen. */
  bottomSheetRef?: RefObject<SheetModalControls | null>;
}

/** Why check-in or the boarding pass is not to be had in the app, and what the traveller can do. */
export function CheckinInelegibleContent(props: ContentProps) {
  const { advice, close, handleIROPCTA, isDisrupted, link, showAlertMessage } =
    useCheckinInelegibleController(props);
  // The most useful way on gets the most weight. With a disruption and a link, the link is
  // outlined and the closing button is plain text; with a link alone, the link is filled; with
  // neither, the closing button is the filled one.
  const buttons = (
    <>
      {isDisrupted && <AppButton copyID="CKI_INELEGIBLE_SEE_OPTIONS" onPress={handleIROPCTA} />}
      {link !== '' && (
        <AppButton
          appearance={isDisrupted ? 'outline' : 'filled'}
          copyID="CKI_CHECK_IN_GO_TO_LINK"
          copyIDOptions={{ linkText: getDomainFromURL(link) }}
          onPress={showAlertMessage}
        />
      )}
      <AppButton
        appearance={isDisrupted || link ? 'text' : 'filled'}
        copyID="CKI_INELEGIBLE_GOT_IT"
        onPress={close}
      />
    </>
  );
  return props.bottomSheetRef ? (
    <ModalBody>
      <Advice {...advice} />
      {buttons}
    </ModalBody>
  ) : (
    <FlowScreen footer={buttons}>
      <Advice {...advice} isScreen />
    </FlowScreen>
  );
}

/**
 * Without props the leg is the flow's, the reason is the first found among its passengers, and
 * closing leaves the check-in flow.
 */
export const CheckinInelegibleScreen = () => <CheckinInelegibleContent />;

function useCheckinInelegibleController(props: ContentProps) {
  const { bottomSheetRef, isBoardingPass = false, passengerNameNumber } = props;
  const navigation = useNavigation();
  const flow = useReservationFlow();
  const now = useMinute();
  const { exitCheckinFlow } = useExitCheckin();
  const { currentFlight } = useFlightDetail();
  const { lastName, transactionId } = currentFlight;
  const { currentPnrCode } = flow;
  // An empty code falls back to the flow's leg as well, not just a missing one.
  const currentLegCode = props.currentLegCode || flow.currentLegCode;
  const names = { currentLegCode, currentPnrCode };

  const { elegibilityUIModel } = useGetEligibilityViewModel(names);
  // One entry per passenger left by the filter, undefined where there is no information for the
  // leg. If the first of three has none and the second has a reason, the search below returns the
  // second's.
  const given = elegibilityUIModel.passengers
    .filter(({ nameNumber }) => !passengerNameNumber || nameNumber === passengerNameNumber)
    .map((passenger) => passenger.getInfoByLeg(currentLegCode))
    .map((info) => (isBoardingPass ? info?.getFirstReasonBP() : info?.getFirstReason()));
  const reason = props.reasonSeamlessError || given.find(Boolean) || '';
  // The flag matters when a partner refused without saying why: no reason could then be recognised
  // as a partner's, yet its wording is still wanted.
  const isByPartner =
    props.reasonSeamlessErrorSDS || validateReasonSeamlessCKIError(reason).hasSeamlessAirline;
  // Hooks may not be called conditionally, so both sources are set up on every render and
  // isByPartner picks which one is read. The loading state further down has to follow the same
  // choice, or the spinner would belong to the wrong request.
  const own = useElegibilityInfo({ ...names, automaticFetch: true });
  const seamless = useSeamlessCKIErrors({ ...names, automaticFetch: true, reason });
  const partner = isByPartner ? seamless.getSeamlessCKIErrorInfo() : undefined;
  const { description, image, link } = partner
    ? { ...partner, image: partner.hasLocalImage ? '' : partner.icon }
    : own.elegibilityInfo(reason, isBoardingPass);

  // An effect event reads the current props and reason without being a dependency, so the effect
  // below can report once per mount instead of again at each change.
  const report = useEffectEvent(() =>
    checkinEvent(
      currentFlight,
      currentLegCode,
    )({
      event: 'checkin_ineligible',
      subFunnelName: props.subFunnelName ?? SubFunnels.TRIP_MANAGER,
      customParams: { reason, ...props.analyticsData },
    }),
  );
  useEffect(() => void report(), []);

  // Does nothing without a sheet, so the handlers below can call it on the full screen too.
  const closeSheet = (): void => bottomSheetRef?.current?.dismiss();
  const ownTitle = isBoardingPass ? 'CKI_BOARDINGPASS_MODAL_TITLE' : 'CKI_INELEGIBLE_TITLE';
  return {
    advice: {
      title: partner?.title ? asIs(partner.title) : ownTitle,
      description: asIs(description),
      imageURL: getLinkToCMSImage(image),
      isLoading: isByPartner ? seamless.isLoadingSeamlessCKIErrors : own.isLoadingElegibilityInfo,
    } as const,
    link,
    isDisrupted: currentFlight.getIropLeg(now)?.legCode === currentLegCode,
    close: bottomSheetRef ? closeSheet : exitCheckinFlow,
    // The sheet is dismissed first so that it does not stay over the next screen, and the trip is
    // put into the flow before navigating there.
    handleIROPCTA: (): void => {
      closeSheet();
      flow.setReservationKey({ lastName, pnr: currentPnrCode });
      flow.setSelectedIropsPnr({ lastName, reservationCode: currentPnrCode, transactionId });
      navigation.navigate(RootStackScreens.IROPS_VIEW, { screen: 'BestMatch' });
    },
    showAlertMessage: (): void =>
      askToLeaveTheApp(link, {
        onCancel: closeSheet,
        // Counted only once the traveller agrees to leave; cancelling closes the sheet and counts
        // nothing.
        onConfirm: () => outboundAnalyticData(currentFlight, link, 'TRIP_MANAGER'),
      }),
  };
}
