import { loadDocuments } from '@/checkin/documents/screens/loadDocuments';
import { DocumentsHeader } from '@/checkin/navigation/CheckinHeader';
import { Screen } from '@/design-system/components/containers/Screen';
import { LazyScreen } from '@/design-system/components/screens/LazyScreen';

/** The forms of check-in, opened from a trip: they lead back to where they were opened. */
export const TripDocuments = () => (
  <Screen>
    <DocumentsHeader />
    <LazyScreen load={loadDocuments} />
  </Screen>
);
