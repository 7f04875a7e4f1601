import { asIs, useTranslate } from '@/core/copy/translate';
import { FLIGHT_STATUS, isEarlyOrDelayed } from '@/core/reservation/flightStatus';
import { routeLabel } from '@/core/text/signs';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Column } from '@/design-system/components/flow/cards';
import { NoticeCard } from '@/design-system/components/flow/NoticeCard';
import { TextBase } from '@/design-system/components/text/TextBase';
import { URGENT } from '@/reservation/leg-card/badges/statusLooks';
import { Screens } from '@/telemetry/screens/customEvents';
import { PaxOffLoadModalProvider } from '../shell/check-in/PaxOffLoadModal';
import { movedFlight } from './movedFlight';
import type { DisclaimerTrip } from './useIropsDisclaimerController';
import { useIropsDisclaimerController } from './useIropsDisclaimerController';

/**
 * Tells the traveller of a disrupted trip what has happened, with one button that leads to what can be done about it.
 * Nothing for a trip that goes as booked.
 */
export const IropsDisclaimer = (props: DisclaimerTrip) => (
  <PaxOffLoadModalProvider>
    <Disclaimer {...props} />
  </PaxOffLoadModalProvider>
);

export default IropsDisclaimer;

function Disclaimer(props: DisclaimerTrip) {
  const {
    cta,
    ctaOnPress,
    description,
    ends,
    hasNewTime,
    iropsSegment,
    isBusy,
    isOnlyMoved,
    isShown,
    isSmall,
    title,
    typeDisclaimer,
  } = useIropsDisclaimerController(props);
  const translateNow = useTranslate();
  if (!isShown) return null;
  const button = (
    <AppButton
      // Who has only to wait a little longer may have something else to do first.
      appearance={isOnlyMoved && !isSmall ? 'outline' : 'filled'}
      copyID={cta}
      isLoading={isBusy}
      onPress={ctaOnPress}
    />
  );
  // The header of Home has the title and the new times of its flight already.
  if (props.screen === Screens.HOME && !props.isElsewhere)
    return (
      <Column $gap={16}>
        {description !== '' && <TextBase copyID={description} />}
        {button}
      </Column>
    );
  const newsOfElsewhere = (): string => {
    if (isOnlyMoved && hasNewTime)
      return translateNow('IROPS_RECOGNITION_DISCLAIMER_TWO', movedFlight(iropsSegment));
    return ends && isEarlyOrDelayed(typeDisclaimer) ? `${routeLabel(ends.origin, ends.destination)}.` : '';
  };
  const news = props.isElsewhere ? newsOfElsewhere() : '';
  const offer = isSmall ? 'IROPS_BEST_MATCH_MODAL_MESSAGE_APOLOGIZE' : description;
  return (
    <NoticeCard
      testID="iropsDisclaimer"
      icon={isOnlyMoved ? 'SystemStepTime24' : 'SystemControlsWarning24'}
      title={title}
      detail={asIs(`${news} ${offer && translateNow(offer)}`.trim())}
      tone={isOnlyMoved && typeDisclaimer === FLIGHT_STATUS.DELAYED ? 'WARNING' : URGENT}
    >
      {button}
    </NoticeCard>
  );
}
