import { FormProvider, useForm } from 'react-hook-form';
import { useTranslate } from '@/core/copy/translate';
import { useAppSelector } from '@/core/store/hooks';
import { Column } from '@/design-system/components/flow/cards';
import { AppCheckBox } from '@/design-system/components/selection/AppCheckBox';
import { Dropdown } from '@/design-system/components/selection/Dropdown';
import { TextBase } from '@/design-system/components/text/TextBase';
import type { CubaForm } from '../../model/searchForm';
import { HAVANA, routeOf } from '../../model/searchForm';

const REASONS = [
  'FAMILY_VISIT',
  'GOVERNMENTAL_BUSINESS',
  'JOURNALISTIC_ACTIVITY',
  'PROFESSIONAL_MEETING_AND_INVESTIGATIONS',
  'EDUCATIONAL_ACTIVITIES',
  'RELIGIOUS_ACTIVITIES',
  'PUBLIC_SHOWS',
  'SUPPORT_TO_CUBAN',
  'HUMANITARIAN_PROJECTS',
  'FOUNDATION_AND_INSTITUTION',
  'INFORMATIVE_MATERIALS',
  'AUTHORIZED_EXPORT',
] as const;

/** The reasons for which travel to Cuba is licensed. */
export const cubaTravelLicenses = REASONS.map((value) => ({
  label: `CKI_REASONS_HAV_${value}` as const,
  value,
}));

interface CubaLicenseFormProps {
  paxIndex: number;
  /** Tells a saved traveller from a new one in the same place; the index unless it is given. */
  paxId?: string;
  /** The records of all passengers, which the owner keeps. */
  paxCubaForm: readonly CubaForm[];
  /** Replaces the passenger's record among them. */
  handleUpdateCurrentCubaForm: (record: CubaForm) => void;
}

/** The part of a passenger's form that only a trip to Havana has; on any other it draws nothing. */
export function CubaLicenseForm(props: CubaLicenseFormProps) {
  const translateNow = useTranslate();
  const { formMethods, handleCheckbox, handleSetTravelLicense, isChecked, showForm } =
    useCubaFormController(props);
  if (!showForm) return null;
  return (
    <Column $gap={8}>
      <TextBase copyID="BKN_CUBA_FORM_TITLE" textType="title4" role="heading" />
      <AppCheckBox
        initialChecked={isChecked}
        isRightLabel
        label={translateNow('BKN_CUBA_FORM_STATEMENT')}
        onCheckedChange={handleCheckbox}
      />
      {isChecked && (
        <FormProvider {...formMethods}>
          <Dropdown
            name="license"
            copyID="BKN_CUBA_FORM_REASON"
            items={cubaTravelLicenses.map(({ label, value }) => ({ label: translateNow(label), value }))}
            onPick={handleSetTravelLicense}
          />
        </FormProvider>
      )}
    </Column>
  );
}

export function useCubaFormController(props: CubaLicenseFormProps) {
  const { handleUpdateCurrentCubaForm, paxCubaForm, paxIndex } = props;
  const paxId = props.paxId ?? String(paxIndex);
  const showForm = useAppSelector(({ bookingForm }) => routeOf(bookingForm).arrival === HAVANA);
  const { checked = false, license = '' } =
    paxCubaForm.find((each) => each.paxIndex === paxIndex && each.paxId === paxId) ?? {};
  return {
    formMethods: useForm({ values: { license } }),
    handleCheckbox: (): void =>
      handleUpdateCurrentCubaForm({ checked: !checked, license: checked ? '' : license, paxId, paxIndex }),
    handleSetTravelLicense: (value: string): void => {
      if (checked) handleUpdateCurrentCubaForm({ checked, license: value, paxId, paxIndex });
    },
    isChecked: checked,
    showForm,
    travelLicense: license,
  };
}
