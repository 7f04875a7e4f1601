/*
 * Fills the place of an empty list with an icon, two texts and, when known, the time of the last
 * update. It also sends a metric once per mount, so each tab that shows it sends its own.
 */
import { useEffect, useEffectEvent } from 'react';
import styled from 'styled-components/native';
import { formatRefreshDate } from '@/core/dates/bookingLabels';
import SpacerStyled from '@/design-system/components/buttons/SpacerStyled';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import { useNotificationCenterMetrics } from './useNotificationCenterMetrics';
import { useNotificationsViewModel } from './useNotificationsViewModel';

/** Stands in a tab that lists nothing; each tab mounts its own. */
export function EmptyNotification() {
  // An empty result drops the line below altogether, instead of leaving a label without a date.
  const lastUpdated = formatRefreshDate(useNotificationsViewModel().lastUpdated);
  // Wrapped as an effect event, the sender needs no place in the dependencies, and the effect
  // still calls its latest version.
  const record = useEffectEvent(useNotificationCenterMetrics().sendEmptyMetric);
  useEffect(() => void record(), []);

  return (
    <Middle>
      <CustomIcon name="SystemNotificationLineArtFullScreen" />
      <SpacerStyled spacing={4} />
      <TextBase copyID="IROPS_CENTRAL_NOTIFICATIONS" textType="title4" align="center" />
      <TextBase copyID="IROPS_CENTRAL_EMPTY" align="center" />
      <SpacerStyled spacing={1} />
      {lastUpdated !== '' && (
        <TextBase
          copyID="TH_REFRESH_LAST_UPDATED"
          copyIDOptions={{ lastUpdated }}
          textType="callout1"
          fontColor="TextSeconday"
          align="center"
        />
      )}
    </Middle>
  );
}

const Middle = styled.View`
  flex: 1;
  align-items: center;
  justify-content: center;
  gap: 4px;
`;
