/*
 * Shows the result of a finished change of flights and leads on to the trip. The controller turns
 * the route's parameters into the outcome, the new legs, the warnings and the points, and the rest
 * is chosen from these. Without an outcome there is only a short notice; with one, the success
 * stands even if the legs could not be loaded, and the parts that need legs are left out. The same
 * button to the trip closes both versions.
 */
import type { ReactNode } from 'react';
import { CheckinReviewPromos } from '@/checkin/promotions/CheckinReviewPromos';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAppSelector } from '@/core/store/hooks';
import { capitalizeFirstLetters } from '@/core/text/text';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { CardList, Column } from '@/design-system/components/flow/cards';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { Outcome } from '@/design-system/components/flow/Outcome';
import { FlowRow } from '@/design-system/components/flow/rows';
import { LazyPart } from '@/design-system/components/screens/LazyScreen';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import { ChargedList, PaymentNotice } from '@/payments/checkout/rows';
import { FareFamilyIconText } from '@/reservation/leg-card/fare-family/FareFamilyIconText';
import { ReravoZozComponent } from '@/reservation/leg-card/ReravoZozComponent';
import { IROPS } from '@/telemetry/screens/boundaries';
import type { IropsParams, ModifyTripParams } from '../routes';
import { HeaderIrops } from '../shell/HeaderIrops';
import { IropsBoundary } from '../shell/IropsBoundary';
import { FlightDetailsConfirmation } from './FlightDetailsConfirmation';
import { RewardsCard } from './RewardsCard';
import { useConfirmationController } from './useConfirmationController';
import { VoucherDisclaimer } from './VoucherDisclaimer';

/** A download of its own: who looks for another flight does not wait for check-in. */
const loadCheckinButtons = async () => ({
  default: (await import('@/checkin/trip-card/CheckinButtons')).CheckinButtons,
});

interface Manage {
  /** The ways into managing the trip, which belong to a higher feature. */
  manage?: ReactNode;
}

/**
 * One screen serves two navigators, so the route is a union and the controller has to cope with
 * the parameters of either.
 */
type Props = Manage &
  (ScreenProps<IropsParams, 'Confirmation'> | ScreenProps<ModifyTripParams, 'CONFIRMATION_MODIFY_TRIP'>);

/** The new flights are booked: there is no way back into the flow. */
export const Confirmation = (props: Props) => (
  <IropsBoundary boundaryType={IROPS.CONFIRMATION}>
    <ConfirmationComponent {...props} />
  </IropsBoundary>
);

/**
 * A component of its own, so that the controller's hooks run below the boundary: a boundary does
 * not catch what is thrown in the component that renders it.
 */
function ConfirmationComponent({ manage, navigation, route }: Props) {
  const controller = useConfirmationController(navigation, route.params);
  const { currentFlight, goToTrip, legCode, legs, outcome, points, warnings } = controller;
  const { lastName, reservationCode } = currentFlight;
  // Made once for both returns below. An undefined appearance leaves the button its default look,
  // so it steps back only when there is an outcome and the check-in window is open.
  const toTrip = (
    <AppButton
      copyID="IROPS_CONFIRMATION_GO_TRIP"
      // Where check-in is open, that is what comes next, and its button the one that stands out.
      appearance={outcome && controller.isCheckinWindow ? 'outline' : undefined}
      onPress={goToTrip}
    />
  );
  // This follows canCheckIn, while the look of the button follows isCheckinWindow: they are two
  // separate answers from the controller. The text is used only when there are legs, since it is
  // filled with their cities and their count.
  const booked = controller.canCheckIn ? 'IROPS_CONFIRMATION_SUCCESS_MESSAGE' : 'IROPS_CONFIRMATION_MESSAGE';
  // With the back button hidden, the cross remains, and goToTrip takes the place of the usual way
  // back. Without legs there is no route to name, so the subtitle is empty.
  const header = (
    <HeaderIrops
      title="IROPS_CONFIRMATION_HEADER"
      subTitle={legs.length > 0 ? controller.route : ''}
      hiddeContact
      showBackButton={false}
      showCross
      customGoBack={goToTrip}
    />
  );
  // Past this return the outcome is known to exist, which the code below relies on when it reads
  // the charges. Hooks have to stay above it, or their number would differ between renders.
  if (!outcome)
    return (
      <>
        {header}
        <FlowScreen footer={toTrip}>
          <Outcome
            kind="empty"
            icon="SystemPlane24"
            title="IROPS_CONFIRMATION_OVER_TITLE"
            detail="IROPS_CONFIRMATION_OVER"
          />
        </FlowScreen>
      </>
    );

  // Two cases meet here. With legs there are flight cards, check-in buttons, seats and extras;
  // without them a notice takes their place, while warnings, charges and points still show. The
  // index of a card is its place in the whole trip, not in this list: if only the second leg was
  // changed, it gets 1 and not 0. That lookup compares by identity, so the legs must be the very
  // objects of legCollection. Each warning's type is its key and must be unique among them.
  return (
    <>
      {header}
      <FlowScreen testID="iropsConfirmation" footer={toTrip}>
        <Outcome
          kind="done"
          title="IROPS_CONFIRMATION_SUCCESS_HEADER"
          titleOptions={{ firstName: controller.firstName }}
          detail={legs.length > 0 ? booked : undefined}
          detailOptions={{ ...controller.cities, count: legs.length }}
        />
        {legs.length === 0 && (
          <PaymentNotice title="IROPS_CONFIRMATION_NOT_LOADED_TITLE" text="IROPS_CONFIRMATION_NOT_LOADED" />
        )}
        {legs.length > 0 && (
          <Column $gap={12}>
            {legs.map((leg) => (
              <ReravoZozComponent
                key={leg.legCode}
                legInfo={{ leg }}
                indexOfLeg={currentFlight.legCollection.indexOf(leg)}
              >
                <FareFamilyIconText
                  fareFamily={leg.fareFamily}
                  segments={leg.segments}
                  isNewBF={currentFlight.isNewBF}
                />
              </ReravoZozComponent>
            ))}
            <LazyPart
              name="CheckinButtons"
              load={loadCheckinButtons}
              props={{
                lastName,
                reservationCode,
                legCode,
                screen: IROPS.CONFIRMATION,
                isCommercial: controller.isCommercial,
              }}
            />
          </Column>
        )}
        <CardList>
          {warnings.map(({ body, icon, title, type }) => (
            <FlowRow
              key={type}
              icon={<CustomIcon name={icon} />}
              title={title}
              detail={body}
              testID={`notMoved_${type}`}
              onPress={controller.contact}
            />
          ))}
        </CardList>
        {legs.length > 0 && <FlightDetailsConfirmation legCodes={legs.map((leg) => leg.legCode)} />}
        {outcome.charged && <ChargedList {...outcome.charged} />}
        {points > 0 && <Bonus points={points} />}
        {controller.showVoucher && <VoucherDisclaimer />}
        <Column>{manage}</Column>
        <CheckinReviewPromos />
      </FlowScreen>
    </>
  );
}

/** Who books for others reads that the points are their own, and what for. */
function Bonus({ points }: { points: number }) {
  // The name comes from the signed-in profile and not from the booking, since the points go to the
  // member, who need not be the one travelling.
  const firstNames = useAppSelector((state) => state.profileSlice.firstNames);
  return (
    <Column $gap={12}>
      <TextBase
        copyID="IROPS_BONUS_THANKS"
        copyIDOptions={{ name: capitalizeFirstLetters(firstNames) }}
        textType="title4"
        role="heading"
        isMasked
      />
      <RewardsCard points={points} />
    </Column>
  );
}
