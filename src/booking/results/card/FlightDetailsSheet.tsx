import styled from 'styled-components/native';
import { useModal } from '@/core/navigation/ModalProvider';
import { CustomHeader } from '@/design-system/components/header/CustomHeader';
import { HeaderTitle } from '@/design-system/components/header/HeaderTitle';
import { CustomMdodalFlightDetails } from '../../flight-details/CustomMdodalFlightDetails';
import type { ModalFlightDetailsProps } from '../../flight-details/useModalFlightDetailsController';

/** The details of a flight on offer, as the app-wide sheet shows them. */
export function FlightDetailsSheet(props: ModalFlightDetailsProps) {
  const { closeModal } = useModal();
  return (
    <Sheet>
      <CustomHeader
        isModal
        showBackButton={false}
        showCross
        customGoBack={closeModal}
        customHeaderTitle={{ component: <HeaderTitle title="BKN_FLIGHTRESULTS_FLIGHT_DETAILS" /> }}
      />
      <CustomMdodalFlightDetails {...props} />
    </Sheet>
  );
}

const Sheet = styled.View`
  flex: 1;
  overflow: hidden;
  margin-top: 64px;
  border-top-left-radius: 16px;
  border-top-right-radius: 16px;
  background-color: ${({ theme }) => theme.colors.Background.Background0};
`;
