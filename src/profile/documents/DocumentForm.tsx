/*
 * Draws the screens on which one passport, visa or residence card is entered, edited or looked
 * over after a scan. Three thin route components turn their own id parameter into a common one and
 * pick the kind; DocumentScreen then gets the traveller from ProfileScreen and mounts one form for
 * all three. State and handlers come from useDocumentFormController, and whether it holds captured
 * values decides between an input form and a review. The fields read and write the form through
 * react-hook-form's context, so they have to stay below the FormPage that is given the form.
 */
import { useFormContext, useWatch } from 'react-hook-form';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { useMinute } from '@/core/dates/useMinute';
import { wallClock } from '@/core/dates/wallClock';
import type { ScreenProps } from '@/core/navigation/navigation';
import { Alert } from '@/design-system/components/alerts/Alert';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Input } from '@/design-system/components/forms/Input';
import { AppToggle } from '@/design-system/components/selection/AppToggle';
import { CountryField } from '@/pickers/countries/CountryField';
import { DateInput } from '@/pickers/dates/DateInput';
import { STORED_DAY } from '@/pickers/dates/patterns';
import { canScan } from '@/pickers/scan/openScanner';
import { Fields } from '../frame/blocks';
import { countryNameOf } from '../frame/countries';
import { Detail } from '../frame/Detail';
import { dayLabel, dayPattern, passportDayPattern } from '../frame/dates';
import { FormPage } from '../frame/FormPage';
import { OptionsMenu } from '../frame/OptionsMenu';
import { ProfileScreen } from '../frame/ProfileScreen';
import type { ProfileDataParams } from '../routes';
import type { DocumentKind } from './kinds';
import { DOCUMENT_KINDS } from './kinds';
import { ScanningDetails } from './ScanningDetails';
import type { DocumentValues } from './schemas';
import { PERMANENT } from './schemas';
import type { DocumentFormProps } from './useDocumentFormController';
import { useDocumentFormController } from './useDocumentFormController';

/**
 * The route may be opened without params: the id is then undefined and the screen treats the
 * passport as a new one. The kind and the id come after the spread, so params cannot override
 * them.
 */
export const Passport = ({ route: { params } }: ScreenProps<ProfileDataParams, 'Passport'>) => (
  <DocumentScreen {...params} kind={DOCUMENT_KINDS.Passport} id={params?.passportId} />
);

export const Visa = ({ route: { params } }: ScreenProps<ProfileDataParams, 'Visa'>) => (
  <DocumentScreen {...params} kind={DOCUMENT_KINDS.Visa} id={params?.visaId} />
);

export const Residence = ({ route: { params } }: ScreenProps<ProfileDataParams, 'Residence'>) => (
  <DocumentScreen {...params} kind={DOCUMENT_KINDS.Residence} id={params?.residenceId} />
);

/**
 * The traveller is left out of the props because the route does not know it; ProfileScreen hands
 * it to the render function below.
 */
function DocumentScreen(props: Omit<DocumentFormProps, 'traveler'>) {
  const { id, kind, pageTitle, travelerId } = props;
  // A page title from the route counts only while there is no id: with the id 'p1' the kind's own
  // title is shown even if a page title was passed. The key joins the traveller's id and the
  // document's, so a change of either mounts a new form instead of keeping what was typed for the
  // previous one.
  return (
    <ProfileScreen
      screen={kind.route}
      title={(!id && pageTitle) || kind.texts.title}
      travelerId={travelerId}
      showsName
    >
      {(traveler) => <DocumentForm key={`${traveler.id} ${id}`} {...props} traveler={traveler} />}
    </ProfileScreen>
  );
}

/** The one form of passports, visas and residence cards: typed, or scanned and then looked over. */
function DocumentForm(props: DocumentFormProps) {
  const { kind } = props;
  const controller = useDocumentFormController(props);
  const { canBeDefault, captured, form, onPressSave, stored } = controller;

  // The options menu needs a stored document, since making it the default and deleting it act on
  // something saved. The note that editing unverifies appears only for a scanned document outside
  // the review. Of the two outlined buttons at most one is drawn: correcting by hand belongs to
  // the review, scanning to the plain form and only where canScan holds.
  return (
    <FormPage
      form={form}
      heading={captured ? 'ZQR_DOCUMENTS_REVIEW' : kind.texts.formHeading}
      detail={captured ? 'ZQR_DOCUMENTS_REVIEW_INTRO' : 'ZQR_DOCUMENTS_FORM_INTRO'}
      onPressSave={onPressSave}
    >
      {stored && (
        <OptionsMenu
          headerActions={controller.headerActions}
          titles={{
            CREATE: kind.texts.add,
            SET_DEFAULT: canBeDefault && 'ZQR_PROFILE_MAKE_DEFAULT',
            DELETE: kind.deleting.confirmButton,
          }}
        />
      )}
      {captured && <Review kind={kind} captured={captured} />}
      <DocumentFields kind={kind} captured={captured} />
      {stored?.isScanned && !captured && (
        <Alert alertType="info" copyID="ZQR_DOCUMENTS_EDIT_UNVERIFIES" fontColor="TextSeconday" />
      )}
      {captured && (
        <AppButton
          appearance="outline"
          copyID="ZQR_DOCUMENTS_CORRECT"
          onPress={controller.handleEnterManually}
        />
      )}
      {canScan && !captured && (
        <AppButton appearance="outline" copyID={kind.texts.scan} onPress={controller.handleCameraScan} />
      )}
    </FormPage>
  );
}

interface FieldsProps {
  kind: DocumentKind;
  /**
   * Absent outside the review. In it, an empty string stands for a field that the scanner could
   * not read.
   */
  captured?: DocumentValues;
}

/**
 * Lists what was read as label and value, leaving out rows with an empty value; DocumentFields
 * asks for those instead. The labels double as React keys, so no two rows may share one.
 */
function Review({ captured = {}, kind }: FieldsProps) {
  const languageCode = useLanguageCode();
  const now = useMinute();
  // Turns a missing value into an empty string, so that the checks below need to compare with ''
  // only.
  const read = (field: string): string => String(captured[field] ?? '');
  const expiry = read('expirationDate');
  const details = [
    [kind.texts.number, read(kind.fields.number)],
    ['ZQR_DOCUMENTS_ISSUING_COUNTRY', countryNameOf(read(kind.fields.country), languageCode)],
    ['ZQR_DOCUMENTS_NATIONALITY', countryNameOf(read('nationality'), languageCode)],
    ['ZQR_DOCUMENTS_EXPIRY', dayLabel(expiry, languageCode)],
  ] as const;
  // Compares whole days, and the day of expiry itself already counts as expired: on 1 May an
  // expiry of 1 May gives true, one of 2 May gives false. An unread expiry is not reported as
  // expired.
  const isExpired = expiry !== '' && !wallClock(now).isBefore(wallClock(expiry), 'day');

  // Verified means no more here than that a number was read; a scan without one gets the
  // unverified tag, unless it is expired, which ScanningDetails puts first.
  return (
    <ScanningDetails type={kind.type} isExpired={isExpired} isVerified={read(kind.fields.number) !== ''}>
      {details.map(([label, value]) => value !== '' && <Detail key={label} label={label} value={value} />)}
    </ScanningDetails>
  );
}

/** All fields; in the review only those that the scanner could not read. */
function DocumentFields({ captured, kind: { fields, texts, type } }: FieldsProps) {
  const { setValue } = useFormContext<DocumentValues>();
  // Passports and visas have no such value, so the strict comparison makes it false for them and
  // their date field stays visible.
  const isPermanent = useWatch<DocumentValues>({ name: 'permanentResident' }) === true;
  const patternOf = type === 'PASSPORT' ? passportDayPattern : dayPattern;
  const formatValue = patternOf(useLanguageCode());
  const now = useMinute();
  // Without a capture each field is asked for. With one, only a field holding exactly '' is; a
  // field that the capture lacks altogether is not. The test looks at the capture and not at the
  // live form value, so typing into a field does not by itself hide it.
  const asks = (field: string): boolean => !captured || captured[field] === '';

  // Keeps the switch and the expiry in step. Switching on stores 9999-01-01 and validates at once,
  // which can clear an earlier complaint about the date; switching off empties the date without
  // validating, so no error appears before the user has had a chance to pick one.
  const setPermanent = (isSet: boolean): void => {
    setValue('permanentResident', isSet);
    setValue('expirationDate', isSet ? PERMANENT : '', { shouldValidate: isSet });
  };

  // A complete capture leaves nothing to ask, and returning here avoids an empty Fields block
  // under the review.
  if (captured && !Object.keys(captured).some(asks)) return null;
  // The nationality belongs to passports and the permanent switch to residence cards. The date
  // field disappears while the switch is on, because its value is then the fixed permanent date.
  // The date is kept in the STORED_DAY format and only displayed in the pattern of the user's
  // language.
  return (
    <Fields>
      {asks(fields.number) && (
        <Input
          name={fields.number}
          copyID={texts.number}
          autoCapitalize="characters"
          autoComplete="off"
          autoCorrect={false}
          isRemoveDashes
          isRemoveSpaces
          isRemoveAccentsAndCapitalize
        />
      )}
      {asks(fields.country) && <CountryField name={fields.country} copyID="ZQR_DOCUMENTS_ISSUING_COUNTRY" />}
      {type === 'PASSPORT' && asks('nationality') && (
        <CountryField name="nationality" copyID="ZQR_DOCUMENTS_NATIONALITY" />
      )}
      {type === 'RESIDENCE' && asks('expirationDate') && (
        <AppToggle
          title="ZQR_DOCUMENTS_PERMANENT"
          textType="body1"
          value={isPermanent}
          handleChange={setPermanent}
        />
      )}
      {asks('expirationDate') && !isPermanent && (
        <DateInput
          name="expirationDate"
          copyID="ZQR_DOCUMENTS_EXPIRY"
          format={STORED_DAY}
          formatValue={formatValue}
          minimumDate={now}
        />
      )}
    </Fields>
  );
}
