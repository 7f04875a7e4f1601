import styled from 'styled-components/native';
import type { Copy } from '@/core/copy/translate';
import { asIs } from '@/core/copy/translate';
import { useAppSelector } from '@/core/store/hooks';
import { UNKNOWN } from '@/core/text/signs';
import { SeatNumberItem } from '@/design-system/components/lists/SeatNumberItem';
import { RowCard } from '@/design-system/components/sections/RowCard';
import { TextBase } from '@/design-system/components/text/TextBase';
import { CORNER_RADIUS } from '@/design-system/theme/looks';
import { useReservationFlow } from '@/reservation/data/useReservationFlow';
import { capitalize } from '@/reservation/model/vocabulary';
import { useFlightDetails } from '../store/useFlightDetails';
import { useStandbyList } from '../store/useStandbyList';
import { useUpgradeList } from './useUpgradeList';

/** The leg on show, the chosen flight of it, and what check-in knows of its cabins. */
function useChosenFlight() {
  const { currentLegCode: legCode } = useReservationFlow();
  const segmentCode = useAppSelector((state) => state.standbyUpgradeSlice.selectedSegment);
  return { legCode, segmentCode, details: useFlightDetails({ legCode }).flightDetailsModel };
}

export function useUpgradeListController() {
  const { details, legCode, segmentCode } = useChosenFlight();
  const { lastUpdated, passengersUpgrade } = useUpgradeList({ legCode });
  const { assignedSeats, availableSeats } = details.getDataBySegmentUpgradeList(segmentCode);
  return {
    passengersOnTheList: passengersUpgrade.getPassengersUpgrade(),
    seatsAssigned: assignedSeats,
    seatsAvailable: availableSeats,
    lastUpdated,
  };
}

export function useStandbyListController() {
  const { details, legCode, segmentCode } = useChosenFlight();
  const { lastUpdated, passengersStandby } = useStandbyList({ legCode });
  const { assignedSeats, availableSeats } = details.getDataBySegmentStandBy(segmentCode);
  const passengersStandbyAssigned = passengersStandby.getPassengersStandbyAssigned();
  return {
    passengersStandbyAssigned,
    passengersStandbyNotAssigned: passengersStandby.getPassengersStandbyNotAssigned(),
    totalPassengersStandbyAssigned: passengersStandbyAssigned.length,
    seatsAssigned: assignedSeats,
    seatsAvailable: availableSeats,
    lastUpdated,
  };
}

export function UpgradeListComponent() {
  const { lastUpdated, passengersOnTheList, ...seats } = useUpgradeListController();
  return (
    <>
      <Seats title="TH_PRIORITYLIST_FRONT_CABIN" {...seats} />
      <Passengers title="TH_PRIORITYLIST_ON_THE_LIST" rows={passengersOnTheList} />
      <Updated lastUpdated={lastUpdated} />
    </>
  );
}

export function StandbyListComponent() {
  const list = useStandbyListController();
  return (
    <>
      <Seats title="TH_PRIORITYLIST_MAIN_CABIN" {...list} />
      <Passengers title="TH_PRIORITYLIST_WITH_SEAT" rows={list.passengersStandbyAssigned} />
      <Passengers
        title="TH_PRIORITYLIST_WAITING"
        rows={list.passengersStandbyNotAssigned}
        after={list.totalPassengersStandbyAssigned}
      />
      <Updated lastUpdated={list.lastUpdated} />
    </>
  );
}

function Seats({
  title,
  seatsAssigned,
  seatsAvailable,
}: {
  title: Copy;
  seatsAssigned?: number;
  seatsAvailable?: number | null;
}) {
  const count = (label: Copy, seats?: number | null) => (
    <Count accessible>
      <TextBase textType="largeTitle4" hasEqualFigures>
        {seats ?? UNKNOWN}
      </TextBase>
      <TextBase copyID={label} fontColor="TextSeconday" />
    </Count>
  );
  return (
    <Section>
      <TextBase copyID={title} textType="title4" role="heading" />
      <RowCard>
        {count('TH_PRIORITYLIST_SEATS_AVAILABLE', seatsAvailable)}
        {count('TH_PRIORITYLIST_SEATS_ASSIGNED', seatsAssigned)}
      </RowCard>
    </Section>
  );
}

type Row = Omit<PassengerItemProps, 'index'>;

/** The rows are numbered on from `after`. */
function Passengers({ title, rows, after = 0 }: { title: Copy; rows: readonly Row[]; after?: number }) {
  if (rows.length === 0) return null;
  return (
    <Section>
      <Head>
        <TextBase copyID={title} textType="title4" role="heading" />
        <TextBase copyID="TH_PRIORITYLIST_SEAT" textType="caption1" fontColor="TextSeconday" />
      </Head>
      <List role="list">
        {rows.map((row, place) => (
          <PassengerUpgradeItem key={place} {...row} index={after + place + 1} />
        ))}
      </List>
    </Section>
  );
}

interface PassengerItemProps {
  index: number;
  firstName: string;
  lastName: string;
  seatNumber: string;
  isUpgradeComplete?: boolean;
  isStandbyComplete?: boolean;
}

/** Somebody who waits. The traveller's own passengers stand out by name; others are shown as on the gate's screen. */
export function PassengerUpgradeItem(props: PassengerItemProps) {
  const { firstName, index, lastName, seatNumber } = props;
  const isOwn = Boolean(props.isUpgradeComplete || props.isStandbyComplete);
  return (
    <Item role="listitem" $isOwn={isOwn}>
      <Place
        textType={isOwn ? 'body2' : 'body1'}
        fontColor={isOwn ? 'TextPrimary' : 'TextSeconday'}
        hasEqualFigures
      >
        {index}
      </Place>
      <Name
        copyID={asIs(isOwn ? `${capitalize(firstName)} ${capitalize(lastName)}` : `${lastName}/${firstName}`)}
        textType={isOwn ? 'body2' : 'body1'}
        isMasked
      />
      <SeatNumberItem seatNumber={seatNumber} />
    </Item>
  );
}

const Updated = ({ lastUpdated }: { lastUpdated: string }) => (
  <TextBase
    copyID="TH_REFRESH_LAST_UPDATED"
    copyIDOptions={{ lastUpdated }}
    textType="caption1"
    fontColor="TextSeconday"
    align="center"
  />
);

const Section = styled.View`
  gap: 8px;
  margin-bottom: 8px;
`;

const Count = styled.View`
  flex: 1;
`;

const Head = styled.View`
  flex-direction: row;
  align-items: baseline;
  justify-content: space-between;
  padding-right: 16px;
`;

const List = styled.View``;

const Item = styled.View<{ $isOwn: boolean }>`
  flex-direction: row;
  align-items: center;
  gap: 8px;
  padding: 10px 16px;
  border-radius: ${CORNER_RADIUS}px;
  background-color: ${({ theme, $isOwn }) => ($isOwn ? theme.colors.Background.Background1 : 'transparent')};
`;

const Place = styled(TextBase)`
  min-width: 24px;
`;

const Name = styled(TextBase)`
  flex: 1;
`;
