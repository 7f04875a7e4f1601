/*
 * Shows one passenger's check-in details in a modal, with the next step as its button. The
 * controller hook joins the leg's documents, the flow's choice of passengers and the navigation
 * into plain values, and the component just lays them out. While documents are owed, the button
 * leads to the next form; otherwise it can take the passenger on, together with those already
 * chosen.
 */
import { closeScreen } from '@/core/navigation/leaveScreen';
import type { ModalProps } from '@/core/navigation/registry';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Screen } from '@/design-system/components/containers/Screen';
import { ErrorHandlerRetry } from '@/design-system/components/errors/ErrorHandlerRetry';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { CustomHeader } from '@/design-system/components/header/CustomHeader';
import { HeaderTitle } from '@/design-system/components/header/HeaderTitle';
import { CenteredIndicator } from '@/design-system/components/loaders/CenteredIndicator';
import { useReservationFlow } from '@/reservation/data/useReservationFlow';
import { useLegDocuments } from '../documents/logic/useLegDocuments';
import { nextFormOf } from '../documents/logic/walk';
import { useCheckinChoice } from '../store/useCheckinChoice';
import { openFormFromModal } from './openFormFromModal';
import { PassengerSelectionInfo } from './PassengerSelectionInfo';

type Props = ModalProps<'PASSENGER_INFO'>;

/** All that check-in has and wants of a passenger, and of the infant on their lap. */
export function PassengerInfoModal(props: Props) {
  const modal = usePassengerInfoModalController(props);
  const { addMissing, numPassengersReadyForCheckin: count, passengerInfantNameNumber } = modal;
  // An owed form comes before going on. If nothing is owed and the passenger cannot be selected,
  // the footer has no button.
  const button = addMissing ? (
    <AppButton copyID="CKI_DOCUMENTS_COMPLETE_NOW" onPress={addMissing} />
  ) : (
    modal.showCKIButton && (
      <AppButton
        copyID="CKI_CHECK_IN_INT_READY_TO_CONTINUE"
        copyIDOptions={{ count, numOfPassengers: count }}
        onPress={modal.onCheckinPress}
      />
    )
  );
  return (
    <Screen>
      <CustomHeader
        isModal
        showCross
        showBackButton={false}
        customGoBack={modal.closeModal}
        customHeaderTitle={{ component: <HeaderTitle title="CKI_CHECKINHUB_TITLE" /> }}
      />
      {modal.isLoading && <CenteredIndicator />}
      {modal.showError && (
        <FlowScreen>
          <ErrorHandlerRetry onRefresh={modal.retrieveMissingDocuments} />
        </FlowScreen>
      )}
      {modal.showPassengerSelectionInfo && (
        <FlowScreen
          heading={addMissing ? 'CKI_DOCUMENTS_OWED_HEADING' : 'CKI_DOCUMENTS_COMPLETE_HEADING'}
          detail={addMissing ? 'CKI_DOCUMENTS_OWED_DETAIL' : 'CKI_DOCUMENTS_COMPLETE_DETAIL'}
          detailOptions={{ name: modal.firstName }}
          footer={button}
        >
          <PassengerSelectionInfo passengerNameNumber={props.passengerNameNumber} />
          {passengerInfantNameNumber !== '' && (
            <PassengerSelectionInfo passengerNameNumber={passengerInfantNameNumber} isInfant />
          )}
        </FlowScreen>
      )}
    </Screen>
  );
}

/**
 * Loader, error and details exclude one another: the first two need isKnown to be false and differ
 * in whether loading still runs.
 */
function usePassengerInfoModalController({ navigation, passengerNameNumber }: Props) {
  const leg = useLegDocuments();
  const { currentFlight, isLoadingMissingDocs, retrieveMissingDocuments } = leg;
  const { setSelectedPassengers } = useReservationFlow();
  const { chosen, isPaxSelectable } = useCheckinChoice();
  // Data once loaded keeps the details in view, even while it is fetched again or after that fetch
  // fails.
  const isKnown = leg.documentsUIModel.existData();
  const owed = nextFormOf(leg, passengerNameNumber);
  // Nobody else is checked in whom the traveller has not ticked.
  const goingOn = [...new Set([...chosen, passengerNameNumber])];

  // Stays falsy when no form is owed; the button and the heading both read that as complete.
  return {
    addMissing: owed && (() => openFormFromModal(navigation, owed)),
    closeModal: (): void => closeScreen(navigation),
    firstName: currentFlight.getPassengerBasicInfoByNameNumber(passengerNameNumber).firstName,
    isLoading: !isKnown && isLoadingMissingDocs,
    numPassengersReadyForCheckin: goingOn.length,
    // The set counts a passenger who is already ticked once: with A and B chosen, opening B gives
    // two, opening C gives three. The button's text shows this same number.
    onCheckinPress: (): void => {
      // Stored before the move, so that the next screen finds the full choice. Closing the modal
      // instead leaves the choice as it was.
      setSelectedPassengers(goingOn);
      // Goes back to the check-in stack below and drops the modal on the way, rather than opening
      // a second stack on top.
      navigation.popTo('CHECKIN_STACK', { screen: 'HazmatPolicy' });
    },
    passengerInfantNameNumber: currentFlight.getInfantByNameNumber(passengerNameNumber),
    retrieveMissingDocuments,
    showCKIButton: isPaxSelectable(passengerNameNumber),
    showError: !isKnown && !isLoadingMissingDocs,
    showPassengerSelectionInfo: isKnown,
  };
}
