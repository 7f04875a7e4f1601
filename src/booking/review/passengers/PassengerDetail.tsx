/*
 * Draws the passenger part of the booking review: a title and a login button, then one collapsible
 * row for each place of the party. What it shows comes from the `section` prop, which the
 * controller hook builds and which carries the party, the form methods and the handlers. One
 * `FormProvider` surrounds all rows, so inputs find their field by name, and a row reads typed
 * names back with `useWatch`. No state is kept here: a press calls the section, and the change
 * returns as new props.
 */
import { FormProvider, useWatch } from 'react-hook-form';
import { View } from 'react-native';
import styled from 'styled-components/native';
import { LoginButton } from '@/account/home-card/LoginButton';
import { webPage } from '@/core/config/webPages';
import { asIs, useTranslate } from '@/core/copy/translate';
import { formatDate } from '@/core/dates/bookingLabels';
import { BookingFlowScreens } from '@/core/navigation/routes';
import { initialsOf } from '@/core/text/text';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { ChoiceRow } from '@/design-system/components/flow/ChoiceRow';
import { CardList, Column } from '@/design-system/components/flow/cards';
import { PassengerRow } from '@/design-system/components/flow/rows';
import { Input } from '@/design-system/components/forms/Input';
import { CenteredIndicator } from '@/design-system/components/loaders/CenteredIndicator';
import { fsClassValues } from '@/design-system/components/testing/sessionReplay';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import type { ProfileUser } from '@/member/profile/model/Travelers';
import { DocumentPhoneComponent } from '@/pickers/countries/DocumentPhoneComponent';
import { openAddress } from '@/platform/links';
import { capitalize } from '@/reservation/model/vocabulary';
import { SubFunnels } from '@/telemetry/analytics/vocabulary';
import { isContactPassenger, passengerLabel, TYPE_CODES } from '../../passengers/passengerDraft';
import { onePassengerTypeCopyID } from '../../passengers/passengerEntries';
import type { Place } from './party';
import { namesOf } from './partyForm';
import type { PassengerSection } from './usePassengerDetailController';

const NOT_RECORDED = fsClassValues.fsExclude;

/**
 * Leaves out undefined and empty parts, so no double spaces arise. With no part at all
 * `capitalize` gets an empty text, and the row relies on a falsy result to fall back to the
 * passenger's label.
 */
const fullName = (...names: (string | undefined)[]): string => capitalize(names.filter(Boolean).join(' '));

/**
 * The middle name goes last: name Ana, last name Soto and middle name Cruz are joined as Ana Soto
 * Cruz.
 */
const nameOf = ({ lastName, middleName, name }: ProfileUser): string => fullName(name, lastName, middleName);

interface ItemProps {
  place: Place;
  section: PassengerSection;
}

/** The travellers of the profile who could take the place, and somebody new. */
function AppRadioGroups({ place, section }: ItemProps) {
  const translate = useTranslate();
  // The list ends with `undefined`, which stands for somebody new. Comparing ids then needs no
  // special case: with no traveller in the place both sides are undefined, and that last row is
  // the chosen one.
  return (
    <View role="radiogroup" aria-label={passengerLabel(place.passengerIndex, translate)}>
      {[...place.options, undefined].map((option) => (
        <ChoiceRow
          key={option?.id ?? 'newPax'}
          isChosen={option?.id === place.traveler?.id}
          testID="bknReviewItinerary_rdo_passenger"
          title={option ? asIs(nameOf(option)) : 'BKN_REVIEW_ITINERARY_SOMEBODY_ELSE'}
          detail={option?.birthdate ? asIs(formatDate(option.birthdate)) : undefined}
          isMasked
          onPress={() => section.handleOptionChange(place, option)}
        />
      ))}
    </View>
  );
}

/**
 * The fields for a place that nobody of the profile holds. All places share one form, so the name
 * fields carry the passenger's number, such as `firstName2`. The e-mail and phone fields have no
 * number and may be drawn for the contact passenger alone.
 */
function PassengerForm({ place }: { place: Place }) {
  const { firstName, lastName } = namesOf(place);
  // Also steers autofill: `off` keeps the device from suggesting its owner's name for the other
  // passengers.
  const isPrincipal = isContactPassenger(place.passengerIndex);
  const name = {
    autoCapitalize: 'words',
    fsClass: NOT_RECORDED,
    hideCircledAlertIcon: true,
    isRemoveAccentsAndCapitalize: true,
    isRemoveNameSigns: true,
  } as const;
  return (
    <>
      <Input
        {...name}
        name={firstName}
        copyID="BKN_PASSENGER_INFO_PLACEHOLDER_NAME"
        autoComplete={isPrincipal ? 'given-name' : 'off'}
      />
      <Input
        {...name}
        name={lastName}
        copyID="BKN_PASSENGER_INFO_PLACEHOLDER_LAST_NAME"
        autoComplete={isPrincipal ? 'family-name' : 'off'}
      />
      {isPrincipal && (
        <>
          <Input
            name="email"
            type="email"
            copyID="CKI_PASSENGERINFO_EMAIL"
            placeholderCopyID="GENERAL_PASSENGERINFO_EMAIL"
            fsClass={NOT_RECORDED}
            hideCircledAlertIcon
            testID="bknReviewItinerary_in_email"
          />
          <DocumentPhoneComponent
            countryCodeName="phoneCode"
            numberName="phone"
            nameScreenModal={BookingFlowScreens.MODAL_FORM}
          />
        </>
      )}
    </>
  );
}

function PassengerDetailItem({ place, section }: ItemProps) {
  const translate = useTranslate();
  // Watched so that the row's heading follows the typing. `Object.values` keeps the order of
  // `namesOf`, first name and then last name, and the initials below rely on these positions.
  const names = useWatch({ name: Object.values(namesOf(place)) });
  const { passengerIndex, traveler, type } = place;
  const isOpen = section.isOpen(place);
  return (
    <View>
      <Touchable aria-expanded={isOpen} onPress={() => section.setOpen(place, !isOpen)}>
        <PassengerRow
          name={
            (traveler ? nameOf(traveler) : fullName(...names)) || passengerLabel(passengerIndex, translate)
          }
          initials={traveler ? initialsOf(traveler.name, traveler.lastName) : initialsOf(names[0], names[1])}
          detail={
            isContactPassenger(passengerIndex)
              ? 'BKN_REVIEW_ITINERARY_PRINCIPAL'
              : onePassengerTypeCopyID(TYPE_CODES[type])
          }
        >
          <CustomIcon name={isOpen ? 'SystemControlsChevronup24' : 'SystemControlsChevrondown24'} />
        </PassengerRow>
      </Touchable>
      {isOpen && (
        <Details>
          {place.options.length > 0 && <AppRadioGroups place={place} section={section} />}
          {!traveler && <PassengerForm place={place} />}
        </Details>
      )}
    </View>
  );
}

/** Who travels, and how the airline reaches the first of them. */
export function PassengerDetail({ section }: { section: PassengerSection }) {
  // While the profile loads, the indicator replaces the rows and their provider; the texts and the
  // login button stay. The count falls back to 1 for an empty party, so the description does not
  // speak of zero people.
  return (
    <Column $gap={8}>
      <TextBase copyID="BKN_REVIEW_ITINERARY_PASSENGERS_TITLE" textType="title4" role="heading" />
      <TextBase
        copyID="BKN_REVIEW_ITINERARY_PASSENGERS_DESC"
        copyIDOptions={{ count: section.party.length || 1 }}
        fontColor="TextSeconday"
      />
      <LoginButton
        buttonType="text"
        copyId="BKN_REVIEW_ITINERARY_LOG_IN"
        origin={SubFunnels.WHO_IS_TRAVELING}
      />
      {section.isLoading ? (
        <CenteredIndicator />
      ) : (
        <FormProvider {...section.formMethods}>
          <CardList>
            {section.party.map((place) => (
              <PassengerDetailItem key={place.passengerIndex} place={place} section={section} />
            ))}
          </CardList>
        </FormProvider>
      )}
      <TextBase
        copyID="BKN_REVIEW_ITINERARY_PRIVACY"
        textType="caption1"
        fontColor="TextSeconday"
        onPressLinkTag={() => openAddress(webPage('privacy'))}
      />
    </Column>
  );
}

const Details = styled.View`
  gap: 16px;
  padding-bottom: 16px;
`;
