import Scanner from './ScanDocumentModal';
import Tips from './tips/ScanTipsModal';
import WhereIsMyInformation from './tips/WhereIsMyInformationModal';

/** The scanner's modals, which are one download. */
export const scanFlow = { Scanner, Tips, WhereIsMyInformation };
