/*
 * Lays out the screen of one passenger, found by the name number in the route. The screen passes
 * that number to each section, and the sections look up their own data, so nothing else is shared
 * between them. The header takes no props and reads the same route itself. A refund changes the
 * layout: an apology comes first, the passenger's information stays, and seats, baggage, special
 * requests and extras are left out.
 */
import styled from 'styled-components/native';
import { useRoute } from '@/core/navigation/navigation';
import SafeAreaLayout from '@/design-system/components/containers/SafeAreaLayout';
import { CustomHeader } from '@/design-system/components/header/CustomHeader';
import { VERTICAL_PADDING } from '@/design-system/components/layout/grid';
import { fsClassValues, replayProps } from '@/design-system/components/testing/sessionReplay';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import type { TripParams } from '../../routes';
import { PassengerDetailBaggage } from '../baggage/PassengerDetailBaggage';
import { PassengerDetailExtras } from '../extras/PassengerDetailExtras';
import { PassengerInformation } from '../information/PassengerInformation';
import { PassengerDatailsSeatComponent } from '../seats/PassengerDatailsSeatComponent';
import { PassengerDetailSpecialRequest } from '../special-requests/PassengerDetailSpecialRequest';
import { PassengerDetailsHeader } from './PassengerDetailsHeader';
import { PassengerSection } from './PassengerSection';

/** What a trip holds for one of its travellers, and the ways to change it. */
export function PassengerDetails() {
  const { nameNumber } = useRoute<TripParams, 'PASSENGER_DETAILS'>().params;
  // Undefined when the trip has no passenger with this number. That counts as not refunded, so the
  // ordinary sections are rendered and each has to cope with an unknown passenger.
  const isRefunded = useFlightDetail().currentFlight.getPaxByNameNumber2(nameNumber)?.isRefunded();
  return (
    <>
      <CustomHeader setHeaderColorWithTheme customHeaderTitle={{ component: <PassengerDetailsHeader /> }} />
      <SafeAreaLayout>
        <Sections {...replayProps({ fsClass: fsClassValues.fsUnmask })}>
          {isRefunded && (
            <PassengerSection title="TH_PASSENGER_REFUNDED">
              <TextBase copyID="IROPS_REFUNDS_APOLOGIZE" />
            </PassengerSection>
          )}
          <PassengerInformation nameNumber={nameNumber} />
          {!isRefunded && (
            <>
              <PassengerDatailsSeatComponent nameNumber={nameNumber} />
              <PassengerDetailBaggage nameNumber={nameNumber} />
              <PassengerDetailSpecialRequest nameNumber={nameNumber} />
              <PassengerDetailExtras nameNumber={nameNumber} />
            </>
          )}
        </Sections>
      </SafeAreaLayout>
    </>
  );
}

/**
 * The space lies between the sections, so one that is left out leaves no hole, and sections need
 * no outer margin of their own.
 */
const Sections = styled.View`
  gap: ${VERTICAL_PADDING}px;
`;
