/*
 * Collects a visa, a residence card, or whichever of the two the passenger picks. Each form hands
 * its kind, its validation and its conversion to the draft to `useDocumentForm`, and adds the
 * country that asks for the document, which the passenger never types. The combined form renders
 * one of the two, passes the tabs in as children, and wraps `savePaxInfoData` so that the other
 * document's draft fields go before the walk continues.
 */
import type { PropsWithChildren } from 'react';
import { useState } from 'react';
import { useTranslate } from '@/core/copy/translate';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { useMinute } from '@/core/dates/useMinute';
import { useNavigation } from '@/core/navigation/navigation';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { SegmentPillToggles } from '@/design-system/components/selection/SegmentPillToggles';
import { openScanner } from '@/pickers/scan/openScanner';
import { formatFromPassport } from '@/pickers/scan/scannedDates';
import type { CapturedDocument } from '@/platform/scan';
import { Events, SubFunnels } from '@/telemetry/analytics/vocabulary';
import { countryName } from '../../../passengers/travelDetails';
import { FORM_FIELDS, hasEntries } from '../../logic/draft';
import { countryThatAsks } from '../../logic/onFile';
import { havanaVisaExpiry, residentCardValidationSchema, visaValidation } from '../../logic/schemas';
import { useDrafts, useHandlerStorageDocs } from '../../logic/useHandlerStorageDocs';
import { useLegDocuments } from '../../logic/useLegDocuments';
import { DocumentForm } from '../DocumentForm';
import type { DocumentFormProps } from '../formProps';
import { useDocumentForm } from '../useDocumentForm';
import { DayField, NumberField, ScanButton } from './fields';

/**
 * The children are rendered above the fields; `VisaOrResidenceForm` uses that place for its tabs.
 */
type Props = PropsWithChildren<DocumentFormProps>;

export function VisaInformationForm({ children, ...props }: Props) {
  const navigation = useNavigation();
  const leg = useLegDocuments();
  const now = useMinute();
  const countryDestination = countryThatAsks(leg, props.passengerNameNumber, true);
  const country = countryName(countryDestination, useLanguageCode());
  // For Cuba the passenger enters the day of issue and the expiry is worked out from it; for other
  // countries the expiry itself is asked. The resolver, `toDraft` and the visible date field all
  // have to follow this same flag.
  const isHavanaVisa = countryDestination === 'CUB';
  const form = useDocumentForm(props, {
    kind: 'VISA',
    resolver: visaValidation(leg.currentFlight, isHavanaVisa),
    // In the draft `expirationDate` is the passport's.
    fromDraft: ({ visaExpirationDate, ...draft }) => ({ ...draft, expirationDate: visaExpirationDate }),
    // Reverses `fromDraft`. Taking `expirationDate` out of the rest keeps a visa's date from
    // overwriting the passport's: a typed '01/02/2030' reaches the draft as `visaExpirationDate`
    // alone. For a Havana visa without an issue date the expiry stays as empty as that date, and
    // nothing is calculated.
    toDraft: ({ expirationDate, ...values }) => ({
      ...values,
      countryDestination,
      visaExpirationDate: isHavanaVisa
        ? values.emissionDate && havanaVisaExpiry(values.emissionDate).format('DD/MM/YYYY')
        : expirationDate,
    }),
  });
  const showWhere = (): void =>
    navigation.navigate('FullModal', { type: 'WHERE_IS_MY_TRAVEL_DOC_INFORMATION', documentType: 'VISA' });

  // Without a country name the detail falls back to a text that does not mention one.
  return (
    <DocumentForm
      form={form}
      heading="CKI_DOCUMENTS_VISA_HEADING"
      detail={country ? 'CKI_DOCUMENTS_VISA_OF_COUNTRY' : 'CKI_DOCUMENTS_VISA_DETAIL'}
      detailOptions={{ country }}
    >
      {children}
      <NumberField name="visaNumber" copyID="CKI_DOCUMENTS_VISA_NUMBER" />
      {isHavanaVisa ? (
        <DayField name="emissionDate" copyID="CKI_DOCUMENTS_ISSUED" maximumDate={now} />
      ) : (
        <DayField name="expirationDate" copyID="CKI_DOCUMENTS_EXPIRY" minimumDate={now} />
      )}
      <AppButton appearance="text" copyID="CKI_WHERE_IS_MY_VISA_ACTIONABLE" onPress={showWhere} />
    </DocumentForm>
  );
}

/**
 * The card's expiry has a field name of its own in the draft, so unlike the visa form this one
 * needs no `fromDraft`.
 */
export function ResidenceForm({ children, ...props }: Props) {
  const navigation = useNavigation();
  const leg = useLegDocuments();
  const now = useMinute();
  const form = useDocumentForm(props, {
    kind: 'RESIDENCE',
    resolver: residentCardValidationSchema,
    toDraft: (values) => ({
      ...values,
      residenceCountryDestination: countryThatAsks(leg, props.passengerNameNumber, false),
    }),
  });

  // `fill` writes empty strings too, so a capture without a number or a date clears what stood in
  // that field. It neither touches nor validates a field that it empties, so no complaint appears
  // at once.
  const handleOnCapture = ({ documentNumber, expirationDate }: CapturedDocument): void => {
    const residenceExpirationDate = formatFromPassport(expirationDate);
    form.fill({ residenceNumber: documentNumber ?? '', residenceExpirationDate });
    // Only an unread date counts as a scanning error here; a missing number alone is not reported.
    if (residenceExpirationDate) return;
    // Monitoring hears that it happened, and nothing of what the card says.
    leg.checkinEvent()({
      event: Events.CHECKIN_RESIDENCE_SCANNING_ERROR_NR,
      platform: 'newRelic',
      subFunnelName: SubFunnels.CHEKIN_UPDATE_DOCUMENTS,
    });
  };
  const handleOnCameraIconPress = () =>
    openScanner(navigation, { documentType: 'RESIDENCE', onCapture: handleOnCapture });

  return (
    <DocumentForm
      form={form}
      heading="CKI_DOCUMENTS_RESIDENCE_HEADING"
      detail="CKI_DOCUMENTS_RESIDENCE_DETAIL"
    >
      {children}
      <NumberField name="residenceNumber" copyID="CKI_DOCUMENTS_RESIDENCE_NUMBER" />
      <DayField name="residenceExpirationDate" copyID="CKI_DOCUMENTS_EXPIRY" minimumDate={now} />
      <ScanButton copyID="CKI_SCANNER_SCAN_RESIDENCE" onPress={handleOnCameraIconPress} />
    </DocumentForm>
  );
}

/** Whichever of the two the passenger holds; going on drops what was typed for the other. */
export function VisaOrResidenceForm(props: DocumentFormProps) {
  const { passengerNameNumber } = props;
  const translateNow = useTranslate();
  const { currentPnrCode } = useLegDocuments();
  const { removeDraftDocByPax } = useHandlerStorageDocs({ currentPnrCode });
  const draft = useDrafts(currentPnrCode)[passengerNameNumber];
  // Opens on the residence card if the draft has entries for it, also when there are visa entries
  // as well; otherwise on the visa.
  const [kind, setKind] = useState<'VISA' | 'RESIDENCE'>(
    hasEntries(draft, 'RESIDENCE') ? 'RESIDENCE' : 'VISA',
  );

  // Runs when the open form is finished, after `useDocumentForm` has kept that form's values. The
  // removal must come before `props.savePaxInfoData`, which may send straight away from the stored
  // drafts. With the visa tab open, the fields listed under RESIDENCE are dropped.
  const savePaxInfoData: DocumentFormProps['savePaxInfoData'] = (step) => {
    const other = [...FORM_FIELDS[kind === 'VISA' ? 'RESIDENCE' : 'VISA']];
    removeDraftDocByPax({ currentPnrCode, passengersData: { [passengerNameNumber]: other } });
    props.savePaxInfoData(step);
  };
  const tabs = (['VISA', 'RESIDENCE'] as const).map((each) => ({
    pillText: translateNow(`CKI_TITLE_${each}`),
    isActive: each === kind,
    handlePress: () => setKind(each),
  }));

  // The two forms are different component types, so changing the tab unmounts one and mounts the
  // other. The new form builds its default values afresh instead of taking over the state of the
  // last.
  const Form = kind === 'VISA' ? VisaInformationForm : ResidenceForm;
  return (
    <Form {...props} savePaxInfoData={savePaxInfoData}>
      <SegmentPillToggles tabs={tabs} />
    </Form>
  );
}
