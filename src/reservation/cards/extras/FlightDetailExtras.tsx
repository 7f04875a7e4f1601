/*
 * Shows a heading and a card with one line for each extra of a leg, or a sentence that there is
 * none. `useFlightDetailExtrasController` prepares label, icon and info, so its fields can be
 * spread straight into the line.
 */
import styled from 'styled-components/native';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import { CardIcon } from '../CardIcon';
import { ChevronRightCard } from '../ChevronRightCard';
import { IconLabelWithExtraInfo } from '../IconLabelWithExtraInfo';
import { useFlightDetailExtrasController } from './useFlightDetailExtrasController';

/** What is bought on a leg beyond seats and baggage; stands in the modal with the leg's details. */
export function FlightDetailExtras({ legCode }: { legCode: string }) {
  const { extrasData, hasExtrasByLeg, redirectManageExtras } = useFlightDetailExtrasController({ legCode });
  // Extras arrive grouped by code, which makes `code` a unique key. `total` is taken out because
  // the line has no such prop.
  return (
    <Section>
      <TextBase copyID="TH_FLIGHTDETAILS_EXTRAS_TITLE" textType="title4" role="heading" />
      <ChevronRightCard onPress={redirectManageExtras} testID={`extras_${legCode}`}>
        {extrasData.map(({ code, iconName, total: _inTheInfo, ...extra }) => (
          <IconLabelWithExtraInfo key={code} icon={<CardIcon name={iconName} />} {...extra} />
        ))}
        {!hasExtrasByLeg && <TextBase copyID="TH_MANAGE_EXTRAS_NO_EXTRAS_ADDED" textType="callout1" />}
      </ChevronRightCard>
    </Section>
  );
}

const Section = styled.View`
  gap: ${2 * GAP_SIZE}px;
`;
