/*
 * Draws the fields of one passenger and keeps their state in react-hook-form, while the parent
 * holds a copy. The parent's `values` are read as defaults at the start; from then on data flow
 * outwards, each change reaching `onChange` through a subscription. The inner parts find their
 * fields through FormProvider, so they work only beneath it. Whether the passenger is the contact
 * decides both the layout and the rules: contact fields are then in plain view and required,
 * otherwise they are optional in a closed section. A `stored` record turns on editing, which marks
 * missing data at once.
 */
import type { PropsWithChildren } from 'react';
import { useEffect, useEffectEvent, useState } from 'react';
import { FormProvider, useForm, useFormContext, useFormState, useWatch } from 'react-hook-form';
import styled from 'styled-components/native';
import type { CopyId } from '@/core/copy/dictionary';
import { inLanguage } from '@/core/copy/languages';
import type { Copy } from '@/core/copy/translate';
import { useTranslate } from '@/core/copy/translate';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { FlightFormat } from '@/core/dates/bookingLabels';
import { useMinute } from '@/core/dates/useMinute';
import { ModalCatalog } from '@/core/navigation/modals';
import { useNavigation } from '@/core/navigation/navigation';
import { BookingFlowScreens } from '@/core/navigation/routes';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { Card, Column, Divider, Row, Texts } from '@/design-system/components/flow/cards';
import { Input } from '@/design-system/components/forms/Input';
import { useIsStacked } from '@/design-system/components/layout/useBreakpoint';
import { AppToggle } from '@/design-system/components/selection/AppToggle';
import { Dropdown } from '@/design-system/components/selection/Dropdown';
import { fsClassValues, replayProps } from '@/design-system/components/testing/sessionReplay';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import { carrierName } from '@/pickers/carriers/operatingCarriersList';
import { useOperatingCarrierViewModel } from '@/pickers/carriers/useOperatingCarrierViewModel';
import { CountryField } from '@/pickers/countries/CountryField';
import { DocumentPhoneComponent } from '@/pickers/countries/DocumentPhoneComponent';
import { DateInput } from '@/pickers/dates/DateInput';
import { STORED_DAY, TYPED_DAY } from '@/pickers/dates/patterns';
import type { BookingFlowParams } from '../../routes';
import { useBookingForm } from '../../store/bookingForm';
import { genderItems, isContactPassenger, isFilled } from '../passengerDraft';
import { datesOf } from '../tripDates';
import type { News } from '../useContactNews';
import type { PassengerFormValues } from './passengerForm';
import { passengerInformationValidationSchema, REWARDS_PROGRAM_KEYBOARD_TYPES } from './passengerForm';

type Field = keyof PassengerFormValues;

interface NewPassengerFormProps {
  /**
   * Decides whether this is the contact passenger, and with that whether email and phone are
   * required.
   */
  passengerIndex: number;
  /** What it starts from. Give it a new `key` for another passenger, so that nothing carries over. */
  values: PassengerFormValues;
  /**
   * Gets the whole set of values at each change, not just the field that changed. Passing them
   * back in as `values` is harmless, as the form does not start over from them.
   */
  onChange: (values: PassengerFormValues) => void;
  /** Of a traveller of the profile. What is missing there is marked at once. */
  stored?: PassengerFormValues;
  /** What only the airline can change. */
  lockedFields?: readonly Field[];
  /**
   * Shows the switch for `isSave`. Leave it out when editing a traveller of the profile, since
   * updateNewPassenger then drops that value.
   */
  offersToSave?: boolean;
  /** What the airline offers to write about. */
  offeredNews?: readonly News[];
  /** Each time it rises, every field tells its error, touched or not. */
  checks?: number;
  testID?: string;
}

/**
 * The fields marked at once when a stored traveller lacks them. Those of CONTACT join them only
 * for the contact passenger.
 */
const BASIC: readonly Field[] = ['name', 'lastName', 'gender', 'dateOfBirth', 'countryResidence'];
const CONTACT: readonly Field[] = ['email', 'phone'];
/**
 * An error in one of these opens the traveller section. A field added to TravelerInfo but not
 * listed here could hold an error that stays hidden while the section is closed.
 */
const TRAVEL: readonly Field[] = [
  'passportNumber',
  'passportExpiration',
  'countryOfIssue',
  'nationality',
  'ktn',
  'redress',
];

/**
 * Being a Record over News, this fails to compile when a new kind of news has no label.
 */
const NEWS_LABELS: Record<News, CopyId> = {
  zqPromos: 'BKN_PASSENGER_INFO_PROMOS',
  whatsApp: 'BKN_PASSENGER_INFO_WHATSAPP',
};

const fsClass = fsClassValues.fsExclude;

/** One passenger's data, as the ticket and the borders need them. */
export function NewPassengerForm(props: NewPassengerFormProps) {
  const { lockedFields = [], offeredNews = [], offersToSave, testID } = props;
  const isContact = isContactPassenger(props.passengerIndex);
  const formMethods = useNewPassengerForm(props);
  const translate = useTranslate();
  const formatValue = useDayPattern();
  const now = useMinute();
  // Only the two names and the birth date ask this. Naming another field in `lockedFields` has no
  // effect until its input asks too.
  const isLocked = (field: Field): boolean => lockedFields.includes(field);

  // Autofill is offered for the contact passenger only; for the others it is turned off. A locked
  // name is both uneditable and shown as inactive.
  const nameField = (name: Field, copyID: Copy, autoComplete: 'given-name' | 'family-name') => (
    <Input
      name={name}
      copyID={copyID}
      autoComplete={isContact ? autoComplete : 'off'}
      editable={!isLocked(name)}
      isInactive={isLocked(name)}
      isRemoveAccentsAndCapitalize
      isRemoveNameSigns
      fsClass={fsClass}
    />
  );

  return (
    <FormProvider {...formMethods}>
      <Column $gap={24} testID={testID} {...replayProps({ fsClass })}>
        <Column $gap={16}>
          {nameField('name', 'BKN_PASSENGER_INFO_PLACEHOLDER_NAME', 'given-name')}
          {nameField('lastName', 'BKN_PASSENGER_INFO_PLACEHOLDER_LAST_NAME', 'family-name')}
          <DateInput
            name="dateOfBirth"
            copyID="ZQR_PROFILE_DATE_OF_BIRTH"
            format={TYPED_DAY}
            formatValue={formatValue}
            maximumDate={now}
            inputProps={{ disabled: isLocked('dateOfBirth') }}
          />
          <Dropdown
            name="gender"
            copyID="ZQR_PROFILE_GENDER"
            items={genderItems.map(({ label, value }) => ({ label: translate(label), value }))}
          />
          <CountryField name="countryResidence" copyID="ZQR_PROFILE_COUNTRY_OF_RESIDENCE" />
        </Column>
        {isContact && (
          <Column $gap={16}>
            <Column $gap={2}>
              <TextBase copyID="BKN_PASSENGER_INFO_CONTACT_INFO_SUBTITLE" textType="title4" role="heading" />
              <TextBase copyID="BKN_PASSENGER_INFO_CONTACT_HINT" fontColor="TextSeconday" />
            </Column>
            <NewPassengerFormContactInfo />
          </Column>
        )}
        <Column>
          {!isContact && (
            <Section title="BKN_PASSENGER_INFO_CONTACT_INFO_SUBTITLE" fields={CONTACT}>
              <NewPassengerFormContactInfo />
            </Section>
          )}
          <Section title="BKN_PASSENGER_INFO_LOYALTY_SUBTITLE" fields={['ffNumber']}>
            <NewPassengerFormLoyaltyInfo />
          </Section>
          <Section title="BKN_PASSENGER_INFO_TRAVELER_SUBTITLE" fields={TRAVEL}>
            <TravelerInfo />
          </Section>
          <Divider />
        </Column>
        <Switches>
          <Switch name="wheelchair" title="BKN_PASSENGER_INFO_WHEELCHAIR" />
          {offersToSave && <Switch name="isSave" title="BKN_PASSENGER_INFO_SAVE_IN_PROFILE" />}
          {offeredNews.map((news) => (
            <Switch key={news} name={news} title={NEWS_LABELS[news]} />
          ))}
        </Switches>
      </Column>
    </FormProvider>
  );
}

/**
 * How a day is displayed in the current language. The `format` given beside it to a DateInput is a
 * separate pattern: TYPED_DAY for the birth date, STORED_DAY for the passport's expiry.
 */
const useDayPattern = (): string => inLanguage(useLanguageCode(), FlightFormat);

/**
 * Sets up the form and its three effects: reporting changes, marking what a stored traveller
 * lacks, and checking everything on demand.
 */
function useNewPassengerForm({ onChange, passengerIndex, checks, stored, values }: NewPassengerFormProps) {
  const isContact = isContactPassenger(passengerIndex);
  const isEditMode = stored !== undefined;
  const { departureDate } = datesOf(useBookingForm());
  // `stored` travels as the context, which react-hook-form hands to the resolver as its second
  // argument. With `onTouched` a field is first checked when it is left and then at each change,
  // so nobody sees an error while typing for the first time. Inputs that disappear keep their
  // values, because `shouldUnregister` is off by default; closing a section therefore loses
  // nothing.
  const formMethods = useForm<PassengerFormValues, PassengerFormValues | undefined>({
    context: stored,
    defaultValues: values,
    mode: 'onTouched',
    resolver: passengerInformationValidationSchema(isContact, departureDate),
  });
  const { getValues, handleSubmit, setError, setValue, subscribe } = formMethods;

  // An effect event sees the latest `onChange` without being a dependency, so a parent that passes
  // a new function at each render does not cause a new subscription. The spread gives the parent a
  // new object, which its state setter needs to notice the change.
  const report = useEffectEvent(() => onChange({ ...getValues() }));
  // `subscribe` returns its own unsubscribe function, which the effect passes on as its cleanup.
  useEffect(() => subscribe({ formState: { values: true }, callback: () => report() }), [subscribe]);

  // Marks gaps without waiting for a touch, but only in edit mode: a new passenger starts with
  // empty fields and no errors. For a contact passenger who has an email and no phone, the email
  // is skipped and the phone marked; for any other passenger neither is looked at.
  useEffect(() => {
    if (!isEditMode) return;
    for (const field of isContact ? [...BASIC, ...CONTACT] : BASIC) {
      if (getValues(field)) continue;
      // Touched, so that the mark goes as soon as the field is filled.
      setValue(field, '', { shouldTouch: true });
      setError(field, { type: 'custom', message: 'ZQR_ACCOUNT_MISSING_INFO_ALERT' });
    }
  }, [getValues, isContact, isEditMode, setError, setValue]);

  // The first render has 0 or undefined and checks nothing. The submit callback is empty on
  // purpose, as saving belongs to the parent; only the validation that comes before it matters
  // here.
  useEffect(() => {
    // Submitting marks every field that is wrong, and brings the first into view.
    if (checks) handleSubmit(() => undefined)();
  }, [handleSubmit, checks]);

  return formMethods;
}

/**
 * Used both in plain view and inside a section. It knows nothing of which fields are required:
 * that lies in the resolver, which gets `isContact`.
 */
export const NewPassengerFormContactInfo = () => (
  <>
    <Input
      name="email"
      copyID="ZQR_PROFILE_EMAIL"
      placeholderCopyID="GENERAL_PASSENGERINFO_EMAIL"
      type="email"
      hideCircledAlertIcon
      fsClass={fsClass}
    />
    <DocumentPhoneComponent
      countryCodeName="phoneCode"
      numberName="phone"
      nameScreenModal={BookingFlowScreens.MODAL_FORM}
    />
  </>
);

export function NewPassengerFormLoyaltyInfo() {
  const navigation = useNavigation<BookingFlowParams>();
  const { operatingCarriersList } = useOperatingCarrierViewModel();
  const { getValues, setValue, trigger } = useFormContext<PassengerFormValues>();
  // Watched, not read once, so that choosing a programme renders again and brings up the number's
  // field.
  const ffProgram = useWatch<PassengerFormValues, 'ffProgram'>({ name: 'ffProgram' });

  const openOperatingCarrierModal = (): void =>
    navigation.navigate(BookingFlowScreens.MODAL_FORM, {
      type: ModalCatalog.OPERATING_CARRIER_OPTIONS,
      isBooking: true,
      isFrequentFlyerProgram: true,
      // The rule for the number depends on the programme, so a number already typed must be
      // checked again under the new one. An empty number is left alone, or choosing a programme
      // would at once mark a field nobody has filled in yet.
      onCarrierPress: (code) => {
        setValue('ffProgram', code, { shouldDirty: true });
        if (getValues('ffNumber')) trigger('ffNumber');
      },
    });

  // The programme is picked in a modal, never typed, and its input shows the carrier's name while
  // the form holds the code. The keyboard follows the code: "SK" is in the table and gets the
  // default one, "ZQ" is not and gets the number pad, and any other code falls through to the
  // default.
  return (
    <>
      <Input
        name="ffProgram"
        copyID="BKN_PASSENGER_INFO_PLACEHOLDER_LOYALTY_PROGRAM"
        icon="dropdown"
        editable={false}
        handleOnBlur={false}
        showRemoveButton={false}
        transformData={(code) => carrierName(operatingCarriersList, code)}
        onPressIn={openOperatingCarrierModal}
      />
      {ffProgram !== '' && (
        <Input
          name="ffNumber"
          copyID="BKN_PASSENGER_INFO_PLACEHOLDER_LOYALTY_NUMBER"
          keyboardType={
            REWARDS_PROGRAM_KEYBOARD_TYPES[ffProgram] ?? (ffProgram === 'ZQ' ? 'number-pad' : 'default')
          }
          autoComplete="off"
          isRemoveSpaces
          fsClass={fsClass}
        />
      )}
    </>
  );
}

function TravelerInfo() {
  // The expiry and the two countries appear only once there is a passport number, the same
  // condition under which their rules apply. Keep the two together, or a hidden field could block
  // saving. The picker allows expiries from now on, but the rule wants one after departure:
  // leaving on 2030-05-10, that same day is refused and 2030-05-11 passes.
  const passportNumber = useWatch<PassengerFormValues, 'passportNumber'>({ name: 'passportNumber' });
  const formatValue = useDayPattern();
  const now = useMinute();
  return (
    <>
      <Input
        name="passportNumber"
        copyID="ZQR_DOCUMENTS_PASSPORT_NUMBER"
        autoComplete="off"
        isRemoveAccentsAndCapitalize
        isRemoveDashes
        isRemoveSpaces
        fsClass={fsClass}
      />
      {isFilled(passportNumber) && (
        <>
          <DateInput
            name="passportExpiration"
            copyID="ZQR_DOCUMENTS_EXPIRY"
            format={STORED_DAY}
            formatValue={formatValue}
            minimumDate={now}
          />
          <CountryField name="countryOfIssue" copyID="ZQR_DOCUMENTS_ISSUING_COUNTRY" />
          <CountryField name="nationality" copyID="ZQR_DOCUMENTS_NATIONALITY" />
        </>
      )}
      <Input name="ktn" copyID="ZQR_SECURE_INFO_KTN" type="number" autoComplete="off" fsClass={fsClass} />
      <Input
        name="redress"
        copyID="ZQR_SECURE_INFO_REDRESS"
        type="number"
        autoComplete="off"
        fsClass={fsClass}
      />
    </>
  );
}

/** Fields that may stay empty. It starts closed, and opens by itself over an error. */
function Section({ children, fields, title }: PropsWithChildren<{ title: Copy; fields: readonly Field[] }>) {
  // Subscribes to the errors, so the section renders again when one appears, even while its fields
  // are not on screen.
  const { errors } = useFormState<PassengerFormValues>();
  const [isOpen, setIsOpen] = useState(false);
  const isStacked = useIsStacked();
  const optional = (
    <TextBase copyID="BKN_PASSENGER_INFO_OPTIONAL" fontColor="TextSeconday" maxFontScaling={1.2} />
  );
  // Setting state during render makes React render again before anything is shown, and `!isOpen`
  // keeps that from repeating without end. While a listed field has an error, a press to close the
  // section opens it again straight away.
  if (!isOpen && fields.some((field) => errors[field])) setIsOpen(true);
  return (
    <>
      <Divider />
      <Touchable aria-expanded={isOpen} onPress={() => setIsOpen(!isOpen)}>
        <Row>
          <Texts>
            <TextBase copyID={title} textType="body2" />
            {isStacked && optional}
          </Texts>
          {!isStacked && optional}
          <CustomIcon name={isOpen ? 'SystemControlsChevronup24' : 'SystemControlsChevrondown24'} />
        </Row>
      </Touchable>
      {isOpen && <SectionBody $gap={16}>{children}</SectionBody>}
    </>
  );
}

/**
 * Writes through `setValue`, as no input is registered for a toggle; the change still reaches the
 * parent by the subscription. `wheelchair` and `isSave` end up in the passenger's record, whereas
 * updateNewPassenger leaves the news choices out, so the parent has to take those from the values
 * itself.
 */
function Switch({ name, title }: { name: 'isSave' | 'wheelchair' | News; title: Copy }) {
  const { setValue } = useFormContext<PassengerFormValues>();
  const value = useWatch<PassengerFormValues, typeof name>({ name });
  return (
    <AppToggle title={title} textType="body2" value={value} handleChange={(isOn) => setValue(name, isOn)} />
  );
}

const SectionBody = styled(Column)`
  padding-bottom: 24px;
`;

const Switches = styled(Card)`
  gap: 8px;
  padding: 8px 16px;
`;
