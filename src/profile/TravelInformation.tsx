/*
 * Shows a member's documents, or a skeleton while they load, or a retry message once loading ended
 * without a traveller. The group of links below stands outside these three cases, so the rest of
 * the profile stays within reach even when the documents fail to load.
 */
import styled from 'styled-components/native';
import { SectionNotLoaded } from '@/design-system/components/errors/SectionNotLoaded';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { RowsCard, TravelDocuments } from './documents/TravelDocuments';
import { Group } from './frame/blocks';
import { RowsSkeleton } from './frame/ProfileScreen';
import { useTraveler } from './frame/useTraveler';
import { COMPANIONS_ROW, MY_INFORMATION_ROW } from './information/rows';

/** The hub's travel section: the member's documents, and below them the ways to the rest of the profile. */
export function TravelInformation() {
  // A traveller at hand wins over `isLoading`, so loading again doesn't swap documents already
  // shown for the skeleton.
  const { isLoading, refetch, traveler } = useTraveler();
  return (
    <Section>
      {traveler && <TravelDocuments traveler={traveler} />}
      {!traveler && isLoading && <RowsSkeleton />}
      {!traveler && !isLoading && (
        <SectionNotLoaded text="ZQR_PROFILE_DOCUMENTS_NOT_LOADED" retry={refetch} />
      )}
      <Group title="ZQR_PROFILE_YOU_AND_YOURS">
        <RowsCard items={[MY_INFORMATION_ROW, COMPANIONS_ROW]} />
      </Group>
    </Section>
  );
}

const Section = styled.View`
  gap: ${3 * GAP_SIZE}px;
`;
