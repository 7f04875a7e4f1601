import styled from 'styled-components/native';
import { useRoute } from '@/core/navigation/navigation';
import SafeAreaLayout from '@/design-system/components/containers/SafeAreaLayout';
import { CustomHeader } from '@/design-system/components/header/CustomHeader';
import { VERTICAL_PADDING } from '@/design-system/components/layout/grid';
import { fsClassValues, replayProps } from '@/design-system/components/testing/sessionReplay';
import type { TripParams } from '../../routes';
import { PassengerDetailBaggage } from '../baggage/PassengerDetailBaggage';
import { PassengerDetailExtras } from '../extras/PassengerDetailExtras';
import { PassengerInformation } from '../information/PassengerInformation';
import { PassengerDatailsSeatComponent } from '../seats/PassengerDatailsSeatComponent';
import { PassengerDetailSpecialRequest } from '../special-requests/PassengerDetailSpecialRequest';
import { PassengerDetailsHeader } from './PassengerDetailsHeader';

/** What a trip holds for one of its travellers, and the ways to change it. */
export function PassengerDetails() {
  const { nameNumber } = useRoute<TripParams, 'PASSENGER_DETAILS'>().params;
  return (
    <>
      <CustomHeader setHeaderColorWithTheme customHeaderTitle={{ component: <PassengerDetailsHeader /> }} />
      <SafeAreaLayout>
        <Sections {...replayProps({ fsClass: fsClassValues.fsUnmask })}>
          <PassengerInformation nameNumber={nameNumber} />
          <PassengerDatailsSeatComponent nameNumber={nameNumber} />
          <PassengerDetailBaggage nameNumber={nameNumber} />
          <PassengerDetailSpecialRequest nameNumber={nameNumber} />
          <PassengerDetailExtras nameNumber={nameNumber} />
        </Sections>
      </SafeAreaLayout>
    </>
  );
}

const Sections = styled.View`
  gap: ${VERTICAL_PADDING}px;
`;
