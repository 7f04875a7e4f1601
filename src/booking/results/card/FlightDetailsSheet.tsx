/*
 * Shows a flight's details in a sheet and, once the cabin is pressed, what its fare includes in
 * the same place. `isOpen` from the branded fare controller decides which of the two is drawn, and
 * the header follows it: a back button returns from the fare to the details, and a cross closes
 * the whole sheet.
 */
import { useEffect, useEffectEvent } from 'react';
import styled from 'styled-components/native';
import { asIs } from '@/core/copy/translate';
import { useModal } from '@/core/navigation/ModalProvider';
import { Card } from '@/design-system/components/flow/cards';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { CustomHeader } from '@/design-system/components/header/CustomHeader';
import { HeaderTitle } from '@/design-system/components/header/HeaderTitle';
import { FareBenefits } from '../../fares/FareCard';
import { useFareConfiguration } from '../../fares/useFareConfiguration';
import { CustomMdodalFlightDetails } from '../../flight-details/CustomMdodalFlightDetails';
import { useBrandedFareModalController } from '../../flight-details/useBrandedFareModalController';
import type { ModalFlightDetailsProps } from '../../flight-details/useModalFlightDetailsController';

/** The details of a flight on offer, for the app-wide sheet; its cabin leads to what the fare includes. */
export function FlightDetailsSheet(props: ModalFlightDetailsProps) {
  const { closeModal } = useModal();
  const {
    brandedFare,
    closeModal: closeFare,
    isOpen,
    openModalbrandedFare,
  } = useBrandedFareModalController();
  const { fareTitle } = useFareConfiguration();
  // The effect event calls the latest `closeFare` without being a dependency. As a dependency, a
  // new `closeFare` would run the cleanup early and shut the fare while it is being read.
  const forgetFare = useEffectEvent(closeFare);
  // Runs only on unmount, so a sheet closed with the fare showing does not leave that fare open.
  useEffect(() => () => forgetFare(), []);

  // The fare's title is ready text and needs `asIs`; the other value is a copy key.
  const title = isOpen ? asIs(fareTitle(brandedFare)) : 'BKN_FLIGHTRESULTS_FLIGHT_DETAILS';
  return (
    <Sheet>
      <CustomHeader
        showBackButton={isOpen}
        showCross={!isOpen}
        isModal
        customGoBack={isOpen ? closeFare : closeModal}
        customHeaderTitle={{ component: <HeaderTitle title={title} /> }}
      />
      {isOpen ? (
        <FlowScreen>
          <Card>
            <FareBenefits fareFamily={brandedFare} automaticFetch />
          </Card>
        </FlowScreen>
      ) : (
        <CustomMdodalFlightDetails {...props} onPress={() => openModalbrandedFare(props.fareFamily)} />
      )}
    </Sheet>
  );
}

/**
 * The clipping cuts the content to the rounded top corners.
 */
const Sheet = styled.View`
  flex: 1;
  overflow: hidden;
  margin-top: 64px;
  border-top-left-radius: 16px;
  border-top-right-radius: 16px;
  background-color: ${({ theme }) => theme.colors.Background.Background0};
`;
