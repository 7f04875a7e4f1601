/*
 * Shows two titled groups of summary rows for one traveller, the essential documents and the other
 * travel details. What the rows say and where they lead is decided in travelRows; here they are
 * only laid out, each group in a RowsCard that gives it the shared look.
 */
import { useMinute } from '@/core/dates/useMinute';
import { CORNER_RADIUS } from '@/design-system/theme/looks';
import { Group } from '../frame/blocks';
import type { OfTraveler } from '../frame/ProfileScreen';
import { SectionItems, SectionItemType } from '../rows/SectionItems';
import type { SectionItemData } from '../rows/sectionItemData';
import { travelRows } from './travelRows';

/** Rows that share one card, each leading somewhere. */
export const RowsCard = (props: { items: SectionItemData[]; testID?: string }) => (
  <SectionItems {...props} itemType={SectionItemType.TRAVEL} customCard borderRadius={CORNER_RADIUS} />
);

/** The documents and travel details of the member or of a companion. */
export function TravelDocuments({ traveler }: OfTraveler) {
  // The minute is read once and passed down, so the document rows of both groups judge validity
  // against the same time and are worked out again when it changes.
  const { essentialDocumentslist, travelDetailslist } = travelRows(useMinute(), traveler);
  return (
    <>
      <Group
        title="ZQR_TRAVEL_INFORMATION_ESSENTIAL"
        testID="doc_elm_sectionview_traveldocumentsview_testid"
        titleTestID="doc_elm_textbase_traveldocumentsview_testid"
      >
        <RowsCard items={essentialDocumentslist} testID="doc_elm_sectionitems_traveldocumentsview_testid" />
      </Group>
      <Group
        title="ZQR_PROFILE_BASIC_DETAILS_TRAVEL_DETAILS"
        testID="doc_elm_sectionview_traveldocumentsview_1_testid"
        titleTestID="doc_elm_textbase_traveldocumentsview_1_testid"
      >
        <RowsCard items={travelDetailslist} testID="doc_elm_sectionitems_traveldocumentsview_1_testid" />
      </Group>
    </>
  );
}
