import type { CopyId } from '@/core/copy/dictionary';
import type { TypesDocuments } from '@/reservation/passenger-header/typesDocuments';

/** What the screen hands to every form. */
export interface DocumentFormProps {
  doc: TypesDocuments;
  passengerNameNumber: string;
  /** Who may check in on the leg: "for everybody" means these. */
  elegiblesPaxIds: string[];
  /** This form's button sends. */
  isEndNavigation: boolean;
  nextFormText: CopyId;
  /** The form is done: go on to the next one, or send all drafts. */
  savePaxInfoData: (step: { updateInService: boolean }) => void;
  updateDocumentsIsLoading: boolean;
}
