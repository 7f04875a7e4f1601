import type { CopyId } from '@/core/copy/dictionary';
import type { ProfilePage } from '../rows/sectionItemData';
import { routeOf, useOpenPage } from '../rows/useOpenPage';

interface ListItem {
  /** When it is set, it is all that a press does. */
  onPress?: () => void;
  page?: ProfilePage | '';
  travelerId?: string;
}

/** What a screen is called while it has nothing stored to show. */
const titleWithOutDocument: Record<string, CopyId | undefined> = {
  EmergencyContact: 'ZQR_REVAMP_TRAVEL_DOCS_ADD_EMERGENCY_C',
  Passport: 'ZQR_REVAMP_TRAVEL_DOCS_ADD_PASSPORT',
  Residence: 'ZQR_REVAMP_TRAVEL_DOCS_ADD_RESIDENCE',
  SecureFlightInformation: 'ZQR_REVAMP_TRAVEL_DOCS_ADD_INFO_SECURITY',
  Visa: 'ZQR_REVAMP_TRAVEL_DOCS_ADD_VISA',
};

/** What a press on a row of "My information" does. */
export function useGeneralListGroupController() {
  const open = useOpenPage();

  const handlePress = ({ onPress, page, travelerId }: ListItem): void => {
    if (onPress) {
      onPress();
    } else if (page) {
      const pageTitle = titleWithOutDocument[routeOf(page)];
      open(page, { travelerId, ...(pageTitle && { pageTitle }) });
    }
  };

  return { handlePress, titleWithOutDocument };
}
