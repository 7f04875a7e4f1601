/*
 * Shows the contact data of the open trip's first passenger on a card, and a press opens the
 * contact form for that reservation. It takes no props: the trip comes from useFlightDetail, so
 * the card follows whichever trip is open.
 */
import styled from 'styled-components/native';
import { contactOf } from '@/checkin/passengers/travelDetails';
import { asIs } from '@/core/copy/translate';
import { useNavigation } from '@/core/navigation/navigation';
import { PressedCard } from '@/design-system/components/sections/RowCard';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import { openContactForm } from '@/reservation/contact/openContactForm';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';

/** Where the airline reaches the travellers when something changes, and the way to correct it. */
export function ContactDetails() {
  const navigation = useNavigation();
  const { passengers, reservationCode } = useFlightDetail().currentFlight;
  const [contact] = passengers;
  // Empty values are dropped, so a contact with one filled and one empty value gets a single line.
  // Without passengers, or with nothing filled in, the list is empty and a general text takes its
  // place.
  const known = contact ? Object.values(contactOf(contact.passengerInfo)).filter(Boolean) : [];
  return (
    <PressedCard onPress={() => openContactForm(navigation, reservationCode)} testID="tripDetail_btn_contact">
      <Words>
        <TextBase copyID="TH_CONTACT_TITLE" textType="body2" />
        {known.length > 0 ? (
          known.map((way) => <TextBase key={way} copyID={asIs(way)} fontColor="TextSeconday" isMasked />)
        ) : (
          <TextBase copyID="TH_CONTACT_DESC" fontColor="TextSeconday" />
        )}
      </Words>
      <CustomIcon name="SystemControlsEdit24" />
    </PressedCard>
  );
}

const Words = styled.View`
  flex: 1;
`;
