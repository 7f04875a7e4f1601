/*
 * Shows one flight in full: a scrolling page with the route map, the flight card, gates, aircraft
 * and links, and below it a fixed watch-list button where the flight can be watched. Data comes in
 * through the props and presses go out through their callbacks; the view itself changes nothing.
 * The raw record is wrapped in a model for reading, and the status is worked out from it and the
 * current minute. That status then decides the map's look, the icon of the delay reason and
 * whether the gates are shown. The small components at the end lay out the facts and links.
 */
import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Image, ScrollView } from 'react-native';
import styled from 'styled-components/native';
import type { Copy } from '@/core/copy/translate';
import { asIs, useTranslate } from '@/core/copy/translate';
import { formatRefreshDate } from '@/core/dates/bookingLabels';
import { timeFormatReravoZoz } from '@/core/dates/tripLabels';
import { useMinute } from '@/core/dates/useMinute';
import { FLIGHT_STATUS, REMOTES_GATES } from '@/core/reservation/flightStatus';
import { UNKNOWN } from '@/core/text/signs';
import { Alert } from '@/design-system/components/alerts/Alert';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { FailsAlone } from '@/design-system/components/errors/boundaries';
import { FlowFooter } from '@/design-system/components/flow/FlowScreen';
import { TextBase } from '@/design-system/components/text/TextBase';
import { cardGround } from '@/design-system/theme/cardGround';
import CustomIcon from '@/icons/CustomIcon';
import { Globe, ShareIcon } from '@/icons/standalone/IconComponents';
import { useFrame } from '@/platform/frame';
import { FlightTrackerUIModel } from '@/reservation/data/status/FlightTrackerUIModel';
import { knownPlace } from '@/reservation/model/legFacts';
import { FlightInfo } from '../card/FlightInfo';
import { flownShare, statusAt } from '../model/flightProgress';
import { BODY, TrackerFrame } from '../TrackerFrame';
import { RouteMap } from './RouteMap';
import type { MapController } from './useFlightTrackerMapController';

interface MapViewProps {
  assets: MapController['imageObjects'];
  /**
   * Only 'dark' is told apart; any other value gives the light map.
   */
  currentTheme: MapController['currentThemeString'];
  flightDetails: MapController['flyInfo'];
  /** Texts by copy id. */
  resource: MapController['mapNativeCopies'];
  /**
   * Not shown here, only handed back to `onShareButtonPress`.
   */
  shareFlightInfo: MapController['shareFlightInfo'];
  /**
   * Applies to the scrolling part, not to the frame with its header and footer.
   */
  style?: StyleProp<ViewStyle>;
  onBackButtonPress: () => void;
  onLinkPress: () => void;
  onNotificationsButtonPress: () => void;
  onShareButtonPress: (shared: MapController['shareFlightInfo']) => void;
  onTrackButtonPress: () => void;
  /**
   * Serves both labels of the footer's button, adding and removing, and gets no argument, so the
   * owner has to know from `isWatched` which of the two is meant.
   */
  onWatchlistButtonPress: () => void;
}

/** A flight's route over its times, gates and aircraft. */
export function FlightTrackerMapView(props: MapViewProps) {
  const { assets, flightDetails, resource } = props;
  // `delayReason` may be absent, and without a title its card is left out even if it has a
  // description.
  const { aircraftName, canBeWatched, carrierName, delayReason, destination, isWatched, origin, record } =
    flightDetails;
  const translateNow = useTranslate();
  // One reading of the clock serves both the status and the flown share, so the map and the texts
  // here describe the same minute.
  const now = useMinute();
  const flight = new FlightTrackerUIModel(record);
  // Uses the estimated arrival and the clock besides the recorded status, so the result may differ
  // from `flight.status`. Use this value below, not the recorded one.
  const status = statusAt(now, flight.estimatedArrivalTime, flight.status);
  // Leaves out the whole card of terminals, gates and boarding time, which have no meaning for a
  // flight that does not leave.
  const isCancelled = status === FLIGHT_STATUS.CANCELLED;
  // Kept in a variable because it is used twice: as the value shown and to look up
  // `REMOTES_GATES`, where a match puts words about the bus in place of the gate. The arrival gate
  // has no such case.
  const gate = knownPlace(flight.boardingGate);
  const arrivalGate = knownPlace(flight.arrivalGate);

  return (
    <TrackerFrame
      title="CKI_FLIGHTSTATUS_FLIGHT_DETAILS"
      customGoBack={props.onBackButtonPress}
      showBorderBottom={false}
      customRight={{
        component: <ShareIcon width={24} height={24} viewBox="0 0 30 30" />,
        accessibilityLabel: translateNow('CKI_FLIGHTSTATUS_SHARE'),
        // The arrow function passes the share data; handing over the callback itself would give it
        // the press event instead.
        onPress: () => props.onShareButtonPress(props.shareFlightInfo),
      }}
    >
      <ScrollView style={props.style}>
        <FailsAlone name="RouteMap">
          <RouteMap
            origin={origin}
            destination={destination}
            isDark={props.currentTheme === 'dark'}
            flown={flownShare(now, flight.estimatedDepartureTime, flight.estimatedArrivalTime, status)}
            isCancelled={isCancelled}
          />
        </FailsAlone>
        <Body style={BODY}>
          <FlightInfo {...record} />
          {flightDetails.isStale && (
            <Alert alertType="warning" copyID="CKI_FLIGHTSTATUS_FLIGHT_NOT_UPDATED" textType="body3" />
          )}
          {delayReason?.title ? (
            <Reason>
              <CustomIcon name={isCancelled ? 'SystemControlsError24' : 'SystemControlsWarning24'} />
              <Grown>
                <TextBase textType="body2">{delayReason.title}</TextBase>
                {delayReason.description !== '' && (
                  <TextBase fontColor="TextSeconday">{delayReason.description}</TextBase>
                )}
              </Grown>
            </Reason>
          ) : null}
          {!isCancelled && (
            <Card>
              <TextBase copyID="CKI_FLIGHTSTATUS_DEPARTURE" textType="footnote" role="heading">
                {asIs(`· ${origin.city}`)}
              </TextBase>
              <Facts>
                <Fact
                  label={resource.CKI_FLIGHTSTATUS_TERMINAL}
                  value={knownPlace(flight.boardingTerminal)}
                />
                <Fact
                  label={resource.CKI_FLIGHTSTATUS_GATE}
                  value={gate}
                  words={REMOTES_GATES.includes(gate) ? 'TH_LEG_BUS_TO_PLANE' : undefined}
                />
                <Fact
                  label={translateNow('CKI_FLIGHTSTATUS_BOARDING')}
                  value={timeFormatReravoZoz(flight.boardingTime)}
                />
              </Facts>
              <Line />
              <TextBase copyID="CKI_FLIGHTSTATUS_ARRIVAL" textType="footnote" role="heading">
                {asIs(`· ${destination.city}`)}
              </TextBase>
              <Facts>
                <Fact label={resource.CKI_FLIGHTSTATUS_TERMINAL} value={knownPlace(flight.arrivalTerminal)} />
                <Fact label={resource.CKI_FLIGHTSTATUS_GATE} value={arrivalGate} />
                <Rest />
              </Facts>
            </Card>
          )}
          <Card>
            <Grown>
              <TextBase copyID="CKI_FLIGHTSTATUS_AIRCRAFT" textType="footnote" role="heading" />
              <TextBase textType="title4">{aircraftName}</TextBase>
              <TextBase fontColor="TextSeconday">
                {[
                  `${resource.CKI_FLIGHTSTATUS_OPERATED_BY} ${carrierName}`,
                  flight.tailNumber && `${resource.CKI_FLIGHTSTATUS_TAIL_NO} ${flight.tailNumber}`,
                ]
                  .filter(Boolean)
                  .join(' · ')}
              </TextBase>
            </Grown>
            <Aircraft source={assets.aircraft} aria-hidden />
            <AppButton
              appearance="outline"
              copyID="CKI_FLIGHTSTATUS_TRACK_PREVIOUS"
              onPress={props.onTrackButtonPress}
            />
          </Card>
          <Ways>
            <Way
              icon={<CustomIcon name="SystemControlsNotification24" />}
              text="CKI_FLIGHTSTATUS_NOTIFICATIONS"
              onPress={props.onNotificationsButtonPress}
            />
            <Way icon={<Globe />} text="CKI_FLIGHTSTATUS_ON_WEBSITE" isOutside onPress={props.onLinkPress} />
          </Ways>
          {flight.lastUpdated && (
            <TextBase
              copyID="TH_REFRESH_LAST_UPDATED"
              copyIDOptions={{ lastUpdated: formatRefreshDate(flight.lastUpdated) }}
              textType="caption1"
              fontColor="TextSeconday"
              align="center"
            />
          )}
        </Body>
      </ScrollView>
      {canBeWatched && (
        <FlowFooter>
          <AppButton
            appearance={isWatched ? 'outline' : 'filled'}
            copyID={isWatched ? 'CKI_FLIGHTSTATUS_REMOVE_FROM_LIST' : 'CKI_FLIGHTSTATUS_ADD_WATCHLIST'}
            onPress={props.onWatchlistButtonPress}
          />
        </FlowFooter>
      )}
    </TrackerFrame>
  );
}

/** The largest scale of a value; then the room of a time beside its neighbours, and what they all leave at the sides. */
const LARGEST_VALUE = 1.3;
/**
 * The width at a font scale of 1; it is multiplied by the scale, while `BESIDE_FACTS` stays fixed
 * because paddings and gaps do not grow with the letters. Change that one together with the
 * padding of `Card` or the gap of `Facts`.
 */
const TIME = 64;
const BESIDE_FACTS = 96;

/** In large letters a narrow phone has room for two facts in a row. */
function useRoomForThree(): boolean {
  const { fontScale, width } = useFrame();
  // At scale 1 the limit is 96 + 3 × 64 = 288, so a width of 320 holds three facts. At 1.3 it is
  // 345.6, and the same phone gets two in a row. A scale of 2 gives 345.6 as well, since the
  // values themselves stop growing at `LARGEST_VALUE`; the two caps have to stay equal.
  return width > BESIDE_FACTS + 3 * TIME * Math.min(fontScale, LARGEST_VALUE);
}

/** Keeps two facts in line with the three above them. */
const Rest = () => useRoomForThree() && <Third />;

/** What is looked for at arm's length; `words` stand in its place where it is none. */
function Fact({ label = '', value, words }: { label?: string; value: string; words?: Copy }) {
  return (
    <Third accessible style={!useRoomForThree() && { minWidth: '40%' }}>
      <TextBase copyID={asIs(label)} textType="caption1" fontColor="TextSeconday" maxFontScaling={1.5} />
      {words ? (
        <Words copyID={words} textType="caption1" maxFontScaling={1.5} />
      ) : (
        <TextBase
          copyID={asIs(value || UNKNOWN)}
          textType="title1Semibold"
          maxFontScaling={LARGEST_VALUE}
          hasEqualFigures
        />
      )}
    </Third>
  );
}

/**
 * One row of the links card; the whole row is the press target.
 */
interface WayProps {
  icon: ReactElement;
  text: Copy;
  /** It leaves the app. */
  isOutside?: boolean;
  onPress: () => void;
}

/**
 * `isOutside` changes only the icon at the end. Where a press leads is up to `onPress`.
 */
function Way({ icon, text, isOutside = false, onPress }: WayProps) {
  return (
    <WayRow role="link" onPress={onPress}>
      {icon}
      <Grown>
        <TextBase copyID={text} textType="body1" />
      </Grown>
      <CustomIcon name={isOutside ? 'SystemControlsLinkout16' : 'SystemControlsChevronright16'} />
    </WayRow>
  );
}

/** Its first card lies over the foot of the map. */
const Body = styled.View`
  margin-top: -56px;
`;

/**
 * Has the card's ground but no padding, because each row brings its own and its press area should
 * reach the card's edges.
 */
const Ways = styled.View`
  ${cardGround}
`;

/**
 * Builds on `Ways` for the ground and adds the inner room that plain content needs.
 */
const Card = styled(Ways)`
  gap: 12px;
  padding: 16px;
`;

/**
 * Sets the icon beside the text instead of above it; the gap and padding come from `Card`.
 */
const Reason = styled(Card)`
  flex-direction: row;
`;

/**
 * Grows to fill the row, which pushes a closing icon to the far side, and shrinks so that long
 * text wraps instead of pushing that icon out.
 */
const Grown = styled.View`
  flex-grow: 1;
  flex-shrink: 1;
  gap: 2px;
`;

/**
 * An equal share of the row. When `Fact` adds a minimum width of 40%, three of them would need
 * 120%, so the third wraps to a new line. Two still fit, which is why `Rest` adds its empty share
 * only where there is room for three.
 */
const Third = styled.View`
  flex: 1;
`;

/**
 * The wrapping is what lets the third fact move down in large letters; without it the minimum
 * widths would overflow the card.
 */
const Facts = styled.View`
  flex-flow: row wrap;
  gap: 8px;
`;

/**
 * The words are set in smaller type than a value, and the padding above and below makes up for
 * some of the lost height beside the neighbouring facts.
 */
const Words = styled(TextBase)`
  padding: 7px 0px;
`;

const Line = styled.View`
  height: 1px;
  background-color: ${({ theme }) => theme.colors.Elements.DivideInPage};
`;

/**
 * The picture is fitted whole into a strip of fixed height, so images of different proportions
 * leave the card's height unchanged.
 */
const Aircraft = styled(Image).attrs({ resizeMode: 'contain' })`
  width: 100%;
  height: 96px;
`;

/**
 * A minimum rather than a fixed height, so the row can grow when large letters wrap.
 */
const WayRow = styled(Touchable)`
  flex-direction: row;
  align-items: center;
  gap: 16px;
  min-height: 56px;
  padding: 8px 16px;
`;
