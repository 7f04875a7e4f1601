/*
 * Builds the rows that sum up a traveller's documents, security details, emergency contact and
 * destination addresses. Each row joins a title, an icon and a target page with a description that
 * either shows what is stored or invites the user to add it. For documents, both the text and the
 * page follow from the number stored, so a tap leads to adding, to the single document or to the
 * list. travelRows puts the rows into their two groups and fixes their order.
 */
import type { CopyId } from '@/core/copy/dictionary';
import type { IconName } from '@/icons/iconNames';
import type { ProfileDataDocuments } from '@/member/profile/model/ProfileDataDocuments';
import { capitalize } from '@/reservation/model/vocabulary';
import { countryCodeOf } from '../frame/countries';
import { Description, RowIcon } from '../rows/SectionItem';
import type { ProfilePage, SectionItemData } from '../rows/sectionItemData';
import type { DocumentKind } from './kinds';
import { DOCUMENT_KINDS } from './kinds';
import { badgeOf } from './validity';

/**
 * Loose enough to serve destination addresses as well as documents: for an address the number is
 * its name.
 */
interface Summary {
  documentsCount?: number;
  documentNumber?: string;
  issueCountry?: string;
  texts: { several: CopyId; add: CopyId };
}

/** Under a kind of document: the one that is stored, how many there are, or an invitation to add the first. */
function renderItemDocumentDescription({ documentsCount = 0, documentNumber, issueCountry, texts }: Summary) {
  // The count is tested first, so with two or more the first document's number is not shown. A
  // single entry whose number is empty falls through to the invitation.
  if (documentsCount > 1)
    return <Description copyID={texts.several} copyIDOptions={{ number: documentsCount }} />;
  if (!documentNumber) return <Description copyID={texts.add} />;
  // Prefers the country code and falls back on the stored text if no code is found: a Mexican
  // passport reads 'A1234567 | MEX'. Without any country the number stands alone, with no dangling
  // separator.
  const country = countryCodeOf(issueCountry) || issueCountry;
  return <Description>{country ? `${documentNumber} | ${country}` : documentNumber}</Description>;
}

const row = (title: CopyId, icon: IconName, page: ProfilePage): SectionItemData => ({
  title,
  leftIcon: <RowIcon name={icon} />,
  page,
});

function documentRow(now: number, traveler: ProfileDataDocuments, kind: DocumentKind): SectionItemData {
  const documents = kind.documentsOf(traveler);
  // Undefined when nothing is stored, which is why the number and country below are read with
  // optional chaining.
  const [first] = documents;
  const params = { travelerId: traveler.id };
  // None stored leads to AddDocument, exactly one straight to its form, and two or more to the
  // list where one can be picked.
  const pageOf = (): ProfilePage => {
    if (!first) return { name: 'AddDocument', params: { ...params, documentType: kind.route } };
    return documents.length === 1 ? kind.formOf(params, first.model.id) : { name: kind.listRoute, params };
  };
  // The badge comes from the status of the kind as a whole, asked of the traveller, and not from
  // the first document alone.
  return {
    ...row(kind.texts.title, kind.icon, pageOf()),
    ...badgeOf(traveler.getPriorityDocumentsStatus(now, kind.type)),
    descriptionElement: renderItemDocumentDescription({
      documentsCount: documents.length,
      documentNumber: first?.number,
      issueCountry: first?.country,
      texts: kind.texts,
    }),
  };
}

/**
 * An empty string counts as nothing stored and brings up the invitation.
 */
const storedOr = (stored: string, invitation: CopyId) =>
  stored ? <Description>{stored}</Description> : <Description copyID={invitation} />;

export const secureFlightRow = ({ id, travelDetails }: ProfileDataDocuments): SectionItemData => ({
  ...row('ZQR_ACCOUNT_SECURE_INFO_TITLE', 'SystemAdminPanelSettings24', {
    name: 'SecureFlightInformation',
    params: { travelerId: id },
  }),
  descriptionElement: storedOr(
    travelDetails.getOptionalNumbers(),
    'ZQR_REVAMP_TRAVEL_DOCS_ADD_INFO_SECURITY',
  ),
});

/**
 * Trimming keeps a name made up of spaces from passing for a stored contact, which would leave the
 * row with a blank description.
 */
export const emergencyContactRow = ({ emergencyContact, id }: ProfileDataDocuments): SectionItemData => ({
  ...row('ZQR_ACCOUNT_TRAVEL_EMERGENCY_TITLE', 'SystemControlsEmergencyContact', {
    name: 'EmergencyContact',
    params: { travelerId: id },
  }),
  descriptionElement: storedOr(
    capitalize(emergencyContact.fullName.trim()),
    'ZQR_REVAMP_TRAVEL_DOCS_ADD_EMERGENCY_C',
  ),
});

/**
 * Unlike documents, a single address already leads to the list; only a traveller without one goes
 * directly to the form for a new address.
 */
const addressesRow = ({
  destinationAddress,
  destinationAddresses,
  id,
}: ProfileDataDocuments): SectionItemData => ({
  ...row('ZQR_TRAVEL_DOCUMENTS_TITLE_DEST_ADDRESSES', 'SystemAddLocation24', {
    name: destinationAddress ? 'ManageDestinationAddress' : 'DestinationAddressNew',
    params: { travelerId: id },
  }),
  descriptionElement: renderItemDocumentDescription({
    documentsCount: destinationAddresses.length,
    documentNumber: destinationAddress?.addressName,
    issueCountry: destinationAddress?.countryCode,
    texts: {
      several: 'ZQR_REVAMP_TRAVEL_DOCS_MULT_ADDRESSES',
      add: 'ZQR_REVAMP_TRAVEL_DOCS_ADD_DESTINATION',
    },
  }),
});

/** The two groups of rows that sum up what the profile holds for somebody's trips. */
export const travelRows = (now: number, traveler: ProfileDataDocuments) => ({
  essentialDocumentslist: [
    documentRow(now, traveler, DOCUMENT_KINDS.Passport),
    documentRow(now, traveler, DOCUMENT_KINDS.Visa),
    secureFlightRow(traveler),
  ],
  travelDetailslist: [
    emergencyContactRow(traveler),
    documentRow(now, traveler, DOCUMENT_KINDS.Residence),
    addressesRow(traveler),
  ],
});
