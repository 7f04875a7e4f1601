import { useNavigation } from '@react-navigation/native';
import styled from 'styled-components/native';
import { asIs } from '@/core/copy/translate';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import { CORNER_RADIUS } from '@/design-system/theme/looks';
import CustomIcon from '@/icons/CustomIcon';
import { useFlightDetail } from '../../data/useFlightDetail';
import { openContactForm } from '../../passenger-detail/contact/openContactForm';
import { contactOf } from '../../passenger-detail/information/travelDetails';

/** Where the airline reaches the travellers when something changes, and the way to correct it. */
export function ContactDetails() {
  const navigation = useNavigation<{ navigate: (name: string, params: object) => void }>();
  const { passengers, reservationCode } = useFlightDetail().currentFlight;
  const [contact] = passengers;
  const known = contact ? Object.values(contactOf(contact.passengerInfo)).filter(Boolean) : [];
  return (
    <Card onPress={() => openContactForm(navigation, reservationCode)} testID="tripDetail_btn_contact">
      <Words>
        <TextBase copyID="TH_CONTACT_TITLE" textType="body2" />
        {known.length > 0 ? (
          known.map((way) => <TextBase key={way} copyID={asIs(way)} fontColor="TextSeconday" isMasked />)
        ) : (
          <TextBase copyID="TH_CONTACT_DESC" fontColor="TextSeconday" />
        )}
      </Words>
      <CustomIcon name="SystemControlsEdit24" width={20} height={20} />
    </Card>
  );
}

const Card = styled(Touchable)`
  flex-direction: row;
  align-items: center;
  gap: ${2 * GAP_SIZE}px;
  padding: ${2 * GAP_SIZE}px;
  border-radius: ${CORNER_RADIUS}px;
  background-color: ${({ theme }) => theme.colors.Background.Background1};
`;

const Words = styled.View`
  flex: 1;
`;
