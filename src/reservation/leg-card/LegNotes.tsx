/*
 * Lists what lies between a leg's flights, followed by its notices. Stops come first in the order
 * given, and each is drawn in one of two ways, depending on whether its time has changed. Both
 * ways get the wait as text from `timeDuration`.
 */
import styled from 'styled-components/native';
import { timeDuration } from '@/core/dates/tripLabels';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import CustomIcon from '@/icons/CustomIcon';
import type { LegStop } from '../model/legFacts';
import { LayoverCancellation } from './flight/LayoverCancellation';
import { SegmentLayover } from './flight/SegmentLayover';
import type { LegNotice } from './legNotices';
import { Notice } from './Notice';

interface LegNotesProps {
  stops: LegStop[];
  notices: LegNotice[];
}

/** What happens between the flights, and what else there is to know. */
export function LegNotes({ notices, stops }: LegNotesProps) {
  // Returning null rather than an empty view keeps the card's body from adding a second gap around
  // nothing.
  if (stops.length + notices.length === 0) return null;
  return (
    <Notes>
      {stops.map((stop, index) => (
        <Stop key={index} stop={stop} />
      ))}
      {notices.map((notice, index) => (
        <Notice key={index} {...notice} />
      ))}
    </Notes>
  );
}

/** A stop on the way: another plane, another airport, or the same seat. */
function Stop({ stop }: { stop: LegStop }) {
  const { arrivalAirport, departureAirport, isRetimed, isSwitchPlane, minutes } = stop;
  // A retimed stop takes precedence over the other kinds: it tells the airport of arrival and the
  // new wait, but not a change of plane or airport.
  if (isRetimed) {
    return (
      <LayoverCancellation
        description="TH_LEG_STOP_MOVED"
        icon={<CustomIcon name="SystemControlsSchedule16" />}
        arrivalAirport={arrivalAirport}
        layoverDuration={timeDuration(minutes)}
      />
    );
  }
  // A transfer is derived here by comparing the airports: arriving at one and leaving from another
  // makes it true.
  return (
    <SegmentLayover
      arrivalAirport={arrivalAirport}
      departureAirport={departureAirport}
      layoverDuration={timeDuration(minutes)}
      isSwitchPlane={isSwitchPlane}
      isTransferLeg={arrivalAirport !== departureAirport}
    />
  );
}

const Notes = styled.View`
  gap: ${GAP_SIZE}px;
`;
