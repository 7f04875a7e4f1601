/*
 * Shows which bags the fare includes and holds the traveller back until the box is ticked. The
 * component only lays out the screen; the hook below it owns the agreement, the navigation and the
 * decision whether a carry-on can still be added. Continuing leads to the choice of passengers.
 */
import { useState } from 'react';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { useTranslate } from '@/core/copy/translate';
import { useMinute } from '@/core/dates/useMinute';
import { navigateReravoZozToManageBaggage } from '@/core/navigation/navigateReravoZoz';
import { useNavigation } from '@/core/navigation/navigation';
import { CheckinScreens } from '@/core/navigation/routes';
import { Alert } from '@/design-system/components/alerts/Alert';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { CardList, Row, Texts } from '@/design-system/components/flow/cards';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { AppCheckBox } from '@/design-system/components/selection/AppCheckBox';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import { useWayTo } from '@/reservation/cards/useWayTo';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { useReservationFlow } from '@/reservation/data/useReservationFlow';
import { whyAllClosed } from '@/reservation/model/offers';
import type { CheckinParams } from '../../routes';

/** Before a fare without a carry-on is checked in, the traveller confirms what they take on board. */
export function ConfirmationCarryOn() {
  const translate = useTranslate();
  // `hasAgreed` feeds both the box and the disabled state of the continue button, while the
  // presence of `onPressCarryOn` decides whether the second button is drawn at all.
  const { handleCheckIAgree, hasAgreed, onPressButton, onPressCarryOn } = useConfirmationCarryOn();
  return (
    <FlowScreen
      heading="CKI_CARRY_ON_TITLE"
      detail="CKI_CARRY_ON_DETAIL"
      footer={
        <>
          <AppCheckBox
            label={translate('CKI_CARRY_ON_AGREE')}
            initialChecked={hasAgreed}
            onCheckedChange={handleCheckIAgree}
            isRightLabel
          />
          <AppButton copyID="CKI_CHECKIN_CONTINUE" isDisabled={!hasAgreed} onPress={onPressButton} />
          {onPressCarryOn && (
            <AppButton appearance="outline" copyID="CKI_CARRY_ON_ADD" onPress={onPressCarryOn} />
          )}
        </>
      }
    >
      <CardList>
        <Row>
          <CustomIcon name="SystemBookedPersonalItem24" />
          <Texts>
            <TextBase copyID="CKI_CARRY_ON_PERSONAL_ITEM" textType="body2" />
            <TextBase copyID="CKI_CARRY_ON_PERSONAL_ITEM_DETAIL" fontColor="TextSeconday" />
            <Alert
              alertType="completed"
              copyID="CKI_CARRY_ON_INCLUDED"
              textType="callout1"
              fontColor="TextSuccess"
            />
          </Texts>
        </Row>
        <Row>
          <CustomIcon name="SystemBookedCarryOn24" />
          <Texts>
            <TextBase copyID="CKI_CARRY_ON_BAG" textType="body2" />
            <TextBase copyID="CKI_CARRY_ON_BAG_DETAIL" fontColor="TextSeconday" />
            <Alert alertType="alert" copyID="CKI_CARRY_ON_NOT_INCLUDED" textType="callout1" />
          </Texts>
        </Row>
      </CardList>
      <TextBase copyID="CKI_CARRY_ON_AT_GATE" fontColor="TextSeconday" />
    </FlowScreen>
  );
}

/**
 * Keeps the rules of the screen apart from its layout. Nothing here writes the agreement to the
 * reservation flow or to storage.
 */
function useConfirmationCarryOn() {
  const navigation = useNavigation<CheckinParams>();
  // Passed to `whyAllClosed` as the current time, so the offer is judged against the clock and not
  // only against the booking.
  const now = useMinute();
  const rules = useStorefront();
  const { currentFlight } = useFlightDetail();
  const { currentLegCode } = useReservationFlow();
  // Created on every render, whether or not bags are sold, because hooks may not be called
  // conditionally; `isSold` decides afterwards whether it is handed out.
  const toBaggage = useWayTo(navigateReravoZozToManageBaggage);
  // Both storefront switches have to be on, and `whyAllClosed` must give no reason for bags on the
  // current leg. A single reason, or one switch that is off, removes the button.
  const isSold =
    rules.showManageBaggage &&
    rules.showCarryOn &&
    !whyAllClosed(now, currentFlight, 'bag', rules, currentLegCode);
  // Starts unticked on each mount, so a screen that is mounted anew asks again.
  const [hasAgreed, setHasAgreed] = useState(false);
  return {
    hasAgreed,
    // Flips the state and takes no value from the box, so it has to run once per change for the
    // two to stay in step.
    handleCheckIAgree: (): void => setHasAgreed(!hasAgreed),
    // Has no check of its own: the disabled button is what enforces the agreement.
    onPressButton: (): void => navigation.navigate(CheckinScreens.PASSENGERS_TO_CKI),
    onPressCarryOn: isSold ? toBaggage : undefined,
  };
}
