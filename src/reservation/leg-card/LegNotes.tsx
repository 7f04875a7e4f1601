import styled, { useTheme } from 'styled-components/native';
import { timeDuration } from '@/core/dates/tripLabels';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import { getTextColor } from '@/design-system/components/text/textColor';
import CustomIcon from '@/icons/CustomIcon';
import type { LegStop } from '../model/legFacts';
import { URGENT } from './badges/statusLooks';
import { LayoverCancellation } from './flight/LayoverCancellation';
import { SegmentLayover } from './flight/SegmentLayover';
import type { LegNotice } from './legNotices';

interface LegNotesProps {
  stops: LegStop[];
  notices: LegNotice[];
}

/** What happens between the flights, and what else there is to know. */
export function LegNotes({ notices, stops }: LegNotesProps) {
  const theme = useTheme();
  if (stops.length + notices.length === 0) return null;
  return (
    <Notes>
      {stops.map((stop, index) => (
        <Stop key={index} stop={stop} />
      ))}
      {notices.map(({ icon, isUrgent, text }, index) => (
        <Notice key={index}>
          <CustomIcon name={icon} color={isUrgent ? getTextColor(theme, URGENT) : undefined} />
          <Words copyID={text} fontColor={isUrgent ? URGENT : 'TextPrimary'} />
        </Notice>
      ))}
    </Notes>
  );
}

/** A stop on the way: another plane, another airport, or the same seat. */
function Stop({ stop }: { stop: LegStop }) {
  const { arrivalAirport, departureAirport, isRetimed, isSwitchPlane, minutes } = stop;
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

const Notice = styled.View`
  flex-direction: row;
  align-items: center;
  gap: ${GAP_SIZE}px;
`;

const Words = styled(TextBase)`
  flex: 1;
`;
