import { useState } from 'react';
import { View } from 'react-native';
import styled from 'styled-components/native';
import { asIs } from '@/core/copy/translate';
import { dateWithin, timeFormatReravoZoz } from '@/core/dates/tripLabels';
import { useMinute } from '@/core/dates/useMinute';
import { TripType } from '@/core/reservation/tripType';
import { routeLabel } from '@/core/text/signs';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { useScrollEnd } from '@/design-system/components/containers/AboveBar';
import { Card, Row, Texts } from '@/design-system/components/flow/cards';
import { FlowFooter } from '@/design-system/components/flow/FlowScreen';
import { useIsCramped } from '@/design-system/components/layout/useBreakpoint';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { FareFamilyIconText } from '@/reservation/leg-card/fare-family/FareFamilyIconText';
import { ReravoZozComponent } from '@/reservation/leg-card/ReravoZozComponent';
import { AnimatedProvider } from '@/reservation/leg-card/round-trip/AnimatedProvider';
import { RoundTrip } from '@/reservation/leg-card/round-trip/RoundTrip';
import { LegUIModel } from '@/reservation/model/LegUIModel';
import { flightNumbersOf } from '@/reservation/model/legFacts';
import { openPartOf } from '../exchange/affectedLegs';
import { useIropsViewModel } from '../rules/useIropsViewModel';

interface OriginalFlightProps {
  /** The traveller wants the change; otherwise the disrupted leg is shown. */
  isVoluntary?: boolean;
  /** It is compared with the flight that the airline has assigned: of a connection the other flight stays as it is. */
  isAssigned?: boolean;
}

/** The flight as it is booked stays at the foot of a list of others: one line that unfolds. */
export function OriginalFlightModal(props: OriginalFlightProps) {
  const legs = useOriginalLegs(props);
  const end = useScrollEnd(0);
  if (legs.length === 0) return <View style={end} />;
  return (
    <FlowFooter>
      <FoldedFlight legs={legs} opensUpwards />
    </FlowFooter>
  );
}

/** The flight as it is booked, in one line that unfolds within a page. */
export function OriginalFlight(props: OriginalFlightProps) {
  const legs = useOriginalLegs(props);
  if (legs.length === 0) return null;
  return (
    <Card>
      <FoldedFlight legs={legs} />
    </Card>
  );
}

/** Without what a schedule change has made of the leg; for an assigned flight only those that it takes the place of. */
const asBooked = (leg: LegUIModel, isAssigned: boolean): LegUIModel =>
  new LegUIModel({
    ...leg,
    segments: leg.segments
      .filter(({ replacedBy }) => !isAssigned || replacedBy?.length)
      .map((segment) =>
        segment.replacedBy?.length
          ? { ...segment, flightStatus: null, replacedBy: null, segmentStatusCode: '', status: '' }
          : segment,
      ),
  });

function useOriginalLegs({ isAssigned = false, isVoluntary = false }: OriginalFlightProps): LegUIModel[] {
  const now = useMinute();
  const { currentFlight } = useFlightDetail();
  const { lastName, legCollection, reservationCode, tripType } = currentFlight;
  const { segmentCode } = useIropsViewModel({ currentPnrCode: reservationCode, lastName });
  if (!isVoluntary)
    return legCollection
      .filter((leg) => leg.getSegmentByCode(segmentCode))
      .map((leg) => asBooked(openPartOf(now, currentFlight, leg), isAssigned));
  return tripType === TripType.MULTI_CITY ? [] : legCollection.filter((leg) => !leg.alreadyFlew(now));
}

function FoldedFlight({ legs, opensUpwards = false }: { legs: LegUIModel[]; opensUpwards?: boolean }) {
  const [isOpen, setIsOpen] = useState(false);
  const [leg] = legs;
  const isTrip = legs.length > 1;
  // At the foot of a low screen it unfolds no further than to its lines.
  const isLow = useIsCramped() && opensUpwards;
  return (
    <>
      <Touchable aria-expanded={isOpen} onPress={() => setIsOpen(!isOpen)}>
        <Head>
          <Texts>
            <TextBase
              copyID={isTrip ? 'IROPS_FLIGHT_OPTIONS_TITLE_ORIGINAL_TRIP' : 'IROPS_ORIGINAL_FLIGHT_TITLE'}
              textType="caption1"
              fontColor="TextSeconday"
            />
            {(isOpen || !isLow) &&
              legs.map((each) => <FlightLine key={each.legCode} leg={each} isShort={isTrip} />)}
          </Texts>
          <CustomIcon
            name={isOpen === opensUpwards ? 'SystemControlsChevrondown24' : 'SystemControlsChevronup24'}
          />
        </Head>
      </Touchable>
      {isOpen &&
        !isLow &&
        (isTrip ? (
          <AnimatedProvider>
            <RoundTrip
              legInfo={legs.map((each) => ({ leg: each }))}
              isExpandTabsToFullWidth
              horizontalSpacing={0}
              showBasicInfo
              underlineDetails
              underlineFares
            />
          </AnimatedProvider>
        ) : (
          leg && (
            <ReravoZozComponent
              legInfo={{ leg }}
              disableIropsCurrenFlight
              horizontalSpacing={0}
              showBasicInfo
              underlineDetails
            >
              <FareFamilyIconText
                fareFamily={leg.fareFamily}
                segments={leg.segments}
                modalStackBehavior="push"
                underlineFares
              />
            </ReravoZozComponent>
          )
        ))}
    </>
  );
}

/** A flight in one line: the route, when it flies, and its number where there is room for it. */
function FlightLine({ isShort, leg }: { isShort: boolean; leg: LegUIModel }) {
  const { destination, origin } = leg.getEnds();
  const departure = leg.getFirstSegment()?.departureDateTime;
  const arrival = leg.getLastSegment()?.arrivalDateTime;
  const times = `${timeFormatReravoZoz(departure)} – ${timeFormatReravoZoz(arrival)}`;
  return (
    <Line>
      <TextBase copyID={asIs(routeLabel(origin, destination))} textType="footnote" />
      <TextBase copyID={asIs(`${dateWithin(departure)} · ${times}`)} hasEqualFigures />
      {!isShort && <TextBase copyID={asIs(flightNumbersOf(leg.segments))} fontColor="TextSeconday" />}
    </Line>
  );
}

const Line = styled.View`
  flex-flow: row wrap;
  column-gap: 8px;
`;

const Head = styled(Row)`
  padding: 0;
`;
