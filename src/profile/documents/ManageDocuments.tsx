/*
 * Shows a traveller's stored passports, visas or residence cards as a list from which they can be
 * opened, added to or deleted. The three route components differ only in the kind they pass on;
 * ProfileScreen supplies the traveller and useDocumentListController turns the documents into
 * rows. The rows are derived from the traveller on each render and no copy is held in state, so
 * the list changes when the traveller passed in does. The current minute feeds both the badge and
 * the expiry text, which keeps the two judged at the same moment.
 */
import { asIs, useTranslate } from '@/core/copy/translate';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { useMinute } from '@/core/dates/useMinute';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useNavigation } from '@/core/navigation/navigation';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { useDeleteProfileData } from '@/member/profile/save/useDeleteProfile';
import { countryNameOf } from '../frame/countries';
import { dayLabel } from '../frame/dates';
import type { OfTraveler } from '../frame/ProfileScreen';
import { ProfileScreen } from '../frame/ProfileScreen';
import type { ProfileDataParams } from '../routes';
import { Description, RowIcon } from '../rows/SectionItem';
import type { StoredRow } from '../rows/StoredList';
import { StoredList } from '../rows/StoredList';
import type { DocumentKind, StoredDocument } from './kinds';
import { DOCUMENT_KINDS, defaultOf } from './kinds';
import { PERMANENT } from './schemas';
import { badgeOf } from './validity';

/**
 * Only the traveller's id is taken from the route, and it may be missing along with the params.
 */
export const ManagePassports = ({ route }: ScreenProps<ProfileDataParams, 'ManagePassports'>) => (
  <ManageDocuments kind={DOCUMENT_KINDS.Passport} travelerId={route.params?.travelerId} />
);

export const ManageVisas = ({ route }: ScreenProps<ProfileDataParams, 'ManageVisas'>) => (
  <ManageDocuments kind={DOCUMENT_KINDS.Visa} travelerId={route.params?.travelerId} />
);

export const ManageResidences = ({ route }: ScreenProps<ProfileDataParams, 'ManageResidences'>) => (
  <ManageDocuments kind={DOCUMENT_KINDS.Residence} travelerId={route.params?.travelerId} />
);

/** A traveller's documents of one kind. */
function ManageDocuments({ kind, travelerId }: { kind: DocumentKind; travelerId?: string }) {
  return (
    <ProfileScreen screen={kind.listRoute} title={kind.texts.title} travelerId={travelerId} showsName>
      {(traveler) => <DocumentList kind={kind} traveler={traveler} />}
    </ProfileScreen>
  );
}

type ListProps = OfTraveler & { kind: DocumentKind };

function DocumentList(props: ListProps) {
  const { deleting, icon, listRoute, texts } = props.kind;
  const { handleAdd, handleDelete, isDeleting, rows } = useDocumentListController(props);
  return (
    <FlowScreen heading={texts.listHeading} footer={<AppButton copyID={texts.add} onPress={handleAdd} />}>
      <StoredList
        screen={listRoute}
        rows={rows}
        copies={deleting}
        onDelete={handleDelete}
        isDeleting={isDeleting}
        empty={{ icon, text: texts.none }}
      />
    </FlowScreen>
  );
}

/**
 * Joins the kind's rules, the traveller's documents and the clock into what the list needs, so
 * that DocumentList holds layout only.
 */
function useDocumentListController({ kind, traveler }: ListProps) {
  const navigation = useNavigation<ProfileDataParams>();
  const translateNow = useTranslate();
  const languageCode = useLanguageCode();
  const now = useMinute();
  const { deleteProfileData, isLoadingDeleteProfileData } = useDeleteProfileData();
  const travelerId = traveler.id;
  const documents = kind.documentsOf(traveler);
  // Worked out over the whole list, because a passport can be the default merely by being first
  // when none is marked.
  const defaultId = defaultOf(kind, documents);

  // The permanent case has to come first: storedResidence puts 9999-01-01 into the form values of
  // a permanent card, and without this check the row would try to give an expiry date. A date
  // whose label is empty yields no footer at all rather than a sentence with a gap.
  const getFooterCopy = ({ model, values }: StoredDocument) => {
    if (values.expirationDate === PERMANENT) return 'ZQR_DOCUMENTS_PERMANENT';
    const date = dayLabel(model.expirationDate, languageCode);
    const copy = model.isExpired(now) ? 'ZQR_DOCUMENTS_EXPIRED_ON' : 'ZQR_DOCUMENTS_EXPIRES_ON';
    return date ? asIs(translateNow(copy, { date })) : undefined;
  };

  // The badge is spread first, so the fields named below win should both set the same one. Only
  // visas may run over more than one line in the description. A residence card is not marked as
  // primary, since defaultOf finds no default for that kind.
  const rowOf = (document: StoredDocument): StoredRow => ({
    ...badgeOf(document.model.getValidityStatus(now)),
    id: document.model.id,
    name: document.number,
    title: asIs(countryNameOf(document.country, languageCode)),
    titleNumLines: 1,
    isTitleMasked: true,
    descriptionElement: (
      <Description numberOfLines={kind.type === 'VISA' ? undefined : 1}>{document.number}</Description>
    ),
    isVerified: document.isScanned,
    isPrimary: document.model.id === defaultId,
    footer: getFooterCopy(document),
    footerIcon: 'SystemControlsInfo16',
    leftIcon: <RowIcon name="SystemControlsDragVertical" />,
    page: kind.formOf({ travelerId }, document.model.id),
  });

  return {
    // Navigation takes the route name, such as 'Passport', while the deletion below takes the
    // type, such as 'PASSPORT'; the two are not interchangeable.
    handleAdd: (): void => navigation.navigate('AddDocument', { documentType: kind.route, travelerId }),
    // Returns the result of the deletion to StoredList instead of dropping it, and sends the
    // traveller's id along because the list may belong to a companion.
    handleDelete: (id: string) => deleteProfileData({ kind: kind.type, travelerId, id }),
    isDeleting: isLoadingDeleteProfileData,
    rows: documents.map(rowOf),
  };
}
