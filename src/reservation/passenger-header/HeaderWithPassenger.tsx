/*
 * Builds a screen header out of a title and a passenger's full name. The component passes the name
 * number and the kind of document to the hook, which looks the passenger up in the current flight
 * from useFlightDetail and takes the title's copy id from a table.
 */
import type { CopyId } from '@/core/copy/dictionary';
import { CustomHeader } from '@/design-system/components/header/CustomHeader';
import type { CustomHeaderProps } from '@/design-system/components/header/CustomHeaderController';
import { HeaderTitle } from '@/design-system/components/header/HeaderTitle';
import { useFlightDetail } from '../data/useFlightDetail';
import type { PassengerHeaderTitle, TypesDocuments } from './typesDocuments';

interface Subject {
  passengerNameNumber: string;
  doc?: TypesDocuments | PassengerHeaderTitle;
}

/**
 * Keyed by the values of TypesDocuments, so IMMIGRATION is found under 'e-Ticket'. Partial lets a
 * kind go without a title, as RESIDENCE_ADRESS does.
 */
const TITLES: Partial<Record<TypesDocuments | PassengerHeaderTitle, CopyId>> = {
  VISA_OR_RSDN: 'CKI_VISA_RESIDENCE_TIT_VISA_RESIDENCE',
  VISA: 'CKI_VISA_RESIDENCE_TIT_VISA_INFO',
  RESIDENCE: 'CKI_VISA_RESIDENCE_TIT_RESIDENCE',
  PASSPORT: 'CKI_PASSENGERINFO_PASSPORT',
  BASIC_DETAILS: 'CKI_PASSENGERINFO_PASSENGERS_INFO_PAGE',
  EMERGENCY_CONTACT: 'CKI_PASSENGERINFO_EMERGENCY_CONTACT',
  STAY_AND_RETURN: 'CKI_STAY_RETURN_DEST_STAY_AND_RETURN',
  DESTINATION: 'CKI_STAY_RETURN_DEST_DESTINATION',
  TYPE_OF_STAY_HAVANA: 'CKI_HAZMATS_AGREEMENT',
  'e-Ticket': 'CKI_TRAVEL_DOCS_FORM_DETAILS',
  EDIT_BAG: 'TH_BAGS_EDIT_BAG',
  CARRY_ON: 'TH_BAGS_EXTRA_5KG_CO_TITLE',
};

/**
 * Without a doc, or with one that has no entry, such as DESTINATION_ADRESS, the id after ?? is the
 * title.
 */
export const titleOf = (doc: Subject['doc']): CopyId =>
  (doc && TITLES[doc]) ?? 'TH_F&F_CONFIRMATION_BENEFITS_SHARED_REDEEM_BOTON_BAGS';

/** The header of a screen that asks one passenger of the flow's trip for one thing. */
export function HeaderWithPassenger({ passengerNameNumber, doc, ...header }: Subject & CustomHeaderProps) {
  const { fullName, title } = useHeaderWithPassenger({ passengerNameNumber, doc });
  // The caller's props are spread last, so a customHeaderTitle among them replaces the one built
  // here.
  return (
    <CustomHeader
      setHeaderColorWithTheme
      customHeaderTitle={{ component: <HeaderTitle title={title} detail={fullName} /> }}
      {...header}
    />
  );
}

export function useHeaderWithPassenger({ passengerNameNumber, doc }: Subject) {
  const { currentFlight } = useFlightDetail();
  return {
    fullName: currentFlight.getPassengerBasicInfoByNameNumber(passengerNameNumber).fullName,
    title: titleOf(doc),
  };
}
