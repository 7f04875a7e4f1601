/*
 * Puts the picker together from one controller, which holds the state and the actions, while the
 * components here only derive what to show. The header is drawn at once; the cards and the
 * passenger's own part wait for a current place. A press on a card or on the next button goes
 * through the same onSelected, which leads to another current place and so to a fresh passenger
 * part.
 */
import { useTranslate } from '@/core/copy/translate';
import type { ModalParams } from '@/core/navigation/params';
import { PassengerTabs } from '@/core/reservation/travelerForms';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Screen } from '@/design-system/components/containers/Screen';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { CustomHeader } from '@/design-system/components/header/CustomHeader';
import { HeaderTitle } from '@/design-system/components/header/HeaderTitle';
import { SegmentPillToggles } from '@/design-system/components/selection/SegmentPillToggles';
import { CubaLicenseForm } from '../../search/cuba/CubaLicenseForm';
import { NewPassengerForm } from '../form/NewPassengerForm';
import { isContactPassenger } from '../passengerDraft';
import { PassengerStatusList } from './PassengerStatusList';
import { LoginButtonComponent, SavedTravelers } from './SavedTravelers';
import type { Place } from './useParty';
import { useWhoIsTravelingController } from './useWhoIsTravelingController';

/**
 * Taken from the controller's result, so a change there is checked here by the compiler.
 */
type Picker = ReturnType<typeof useWhoIsTravelingController>;

/**
 * The order here is the order of the pills. "as const" keeps the pairs as exact tuples, so the tab
 * passed to showTab keeps its literal type.
 */
const TABS = [
  [PassengerTabs.SAVED, 'BKN_WHO_IS_TRAVELING_TAB_SAVED'],
  [PassengerTabs.NEW, 'BKN_WHO_IS_TRAVELING_TAB_NEW'],
] as const;

/** Says who each passenger of the booking is: somebody from the profile, or somebody typed. */
export function WhoIsTraveling({ passengerIndex }: ModalParams['BKN_WHO_IS_TRAVELING']) {
  const picker = useWhoIsTravelingController(passengerIndex);
  // Without a current place the header still stands, so the modal can be closed. The key below
  // remounts Passenger when the index changes, so state inside the form does not pass from one
  // traveller to the next.
  const { current, paxInfoModal } = picker;
  return (
    <Screen>
      <CustomHeader
        isModal
        showBackButton={false}
        showCross
        customGoBack={picker.close}
        customHeaderTitle={{ component: <HeaderTitle title="BKN_WHO_IS_TRAVELING_TITLE" /> }}
      />
      {current && (
        <>
          <PassengerStatusList
            paxInfoModal={paxInfoModal}
            selectedValue={current.passengerIndex}
            onSelected={picker.onSelected}
          />
          <Passenger key={current.passengerIndex} picker={picker} place={current} />
        </>
      )}
    </Screen>
  );
}

function Passenger({ picker, place }: { picker: Picker; place: Place }) {
  const translate = useTranslate();
  const { isLoading, isLoggedIn, next, checks } = picker;
  const { passengerIndex, savedPassengerID } = place;
  // A guest gets the form whatever shownTab says, so a login that ends while the saved tab is open
  // falls back to the typed values.
  const isForm = !isLoggedIn || place.shownTab === PassengerTabs.NEW;
  // Completeness alone is not enough on the saved tab: with isComplete true but savedPassengerID
  // '' the result is false, and Save stays disabled until somebody is chosen.
  const isValid = place.isComplete && (isForm || savedPassengerID !== '');

  // Three cases: an incomplete form offers to show what is lacking above a disabled Save; a valid
  // place with a next passenger gets a filled Next and an outlined Save; a valid place without one
  // gets a filled Save alone. An incomplete saved traveller sees just the disabled Save, since
  // Edit is on the row.
  const footer = (
    <>
      {!isValid && isForm && (
        <AppButton appearance="text" copyID="BKN_PASSENGER_INFO_SHOW_MISSING" onPress={picker.showErrors} />
      )}
      {isValid && next && (
        <AppButton
          copyID="BKN_WHO_IS_TRAVELING_NEXT"
          isDisabled={isLoading}
          onPress={() => picker.onSelected(next.passengerIndex)}
        />
      )}
      <AppButton
        appearance={isValid && next ? 'outline' : 'filled'}
        copyID="BKN_PASSENGER_INFO_SAVE_PASSENGER_INFO"
        isDisabled={!isValid}
        isLoading={isLoading}
        onPress={picker.handleSaveNewPassenger}
      />
    </>
  );

  // The Cuba form at the end waits for a choice on the saved tab, because its answers go with a
  // particular person. An empty ID is passed to it as undefined.
  return (
    <FlowScreen
      avoidsKeyboard
      heading={
        picker.paxInfoModal.length > 1 ? 'BKN_WHO_IS_TRAVELING_HEADING_OF' : 'BKN_WHO_IS_TRAVELING_HEADING'
      }
      headingOptions={{ number: passengerIndex }}
      detail="BKN_PASSENGER_INFO_HINT"
      footer={footer}
    >
      {isLoggedIn ? (
        <SegmentPillToggles
          tabs={TABS.map(([tab, label]) => ({
            pillText: translate(label),
            isActive: place.shownTab === tab,
            handlePress: () => picker.showTab(place, tab),
          }))}
        />
      ) : (
        <LoginButtonComponent />
      )}
      {isForm ? (
        <NewPassengerForm
          passengerIndex={passengerIndex}
          values={place.values}
          onChange={(values) => picker.setValues(place, values)}
          offersToSave={isLoggedIn}
          offeredNews={isContactPassenger(passengerIndex) ? picker.offeredNews : undefined}
          checks={checks}
        />
      ) : (
        <SavedTravelers
          place={place}
          isLoading={isLoading}
          onChange={(traveler) => picker.chooseTraveler(passengerIndex, traveler)}
          onEdit={picker.handleEditPassenger}
        />
      )}
      {(isForm || savedPassengerID !== '') && (
        <CubaLicenseForm
          paxIndex={passengerIndex}
          paxId={savedPassengerID || undefined}
          paxCubaForm={picker.paxCubaForm}
          handleUpdateCurrentCubaForm={picker.handleUpdateCurrentCubaForm}
        />
      )}
    </FlowScreen>
  );
}
