import styled from 'styled-components/native';
import { asIs, useTranslate } from '@/core/copy/translate';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';

interface CitiesRouteProps {
  arrivalCity: string;
  departureCity: string;
}

/** The part of the trip that a fare covers, read from its end: the arrow points from the departure to the arrival. */
export function CitiesRoute({ arrivalCity, departureCity }: CitiesRouteProps) {
  const translateNow = useTranslate();
  const spoken = translateNow('TH_RERAVOZOZ_TRIP_TO', { origin: departureCity, destination: arrivalCity });
  return (
    <Route accessible role="img" accessibilityLabel={spoken}>
      <City copyID={asIs(`${arrivalCity} `)} />
      <Backwards>
        <CustomIcon name="SystemArrowTrip16" />
      </Backwards>
      <City copyID={asIs(` ${departureCity}`)} />
    </Route>
  );
}

const City = styled(TextBase).attrs({ fontColor: 'TextSeconday' })``;

const Route = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  align-items: center;
  justify-content: center;
`;

const Backwards = styled.View`
  transform: scaleX(-1);
`;
