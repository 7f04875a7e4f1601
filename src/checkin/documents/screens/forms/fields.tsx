/*
 * Supplies the input pieces that the document forms are put together from. The field components
 * take a draft field's name and a copy key, pass both on to a design-system or picker control, and
 * add the formatting or translation which that kind of field needs. The scan button and the card
 * carry no form value.
 */
import styled from 'styled-components/native';
import type { CopyId } from '@/core/copy/dictionary';
import { inLanguage } from '@/core/copy/languages';
import { useTranslate } from '@/core/copy/translate';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { FlightFormat } from '@/core/dates/bookingLabels';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Input } from '@/design-system/components/forms/Input';
import { Dropdown } from '@/design-system/components/selection/Dropdown';
import { cardGround } from '@/design-system/theme/cardGround';
import CustomIcon from '@/icons/CustomIcon';
import type { DateInputProps } from '@/pickers/dates/DateInput';
import { DateInput } from '@/pickers/dates/DateInput';
import { canScan } from '@/pickers/scan/openScanner';
import type { DraftField } from '../../logic/draft';

/**
 * `name` is typed as a draft field, so a name that the draft does not know fails to compile.
 */
interface Field {
  name: DraftField;
  copyID: CopyId;
}

/** The number of a document: capitals and digits, without blanks and dashes. */
export const NumberField = (field: Field) => (
  <Input {...field} isRemoveAccentsAndCapitalize isRemoveDashes isRemoveSpaces />
);

/** A day with its month in letters, so that nobody reads it as the day. */
export function DayField(props: Field & Pick<DateInputProps, 'minimumDate' | 'maximumDate' | 'inputProps'>) {
  const formatValue = inLanguage(useLanguageCode(), FlightFormat);
  return <DateInput {...props} formatValue={formatValue} enableValidationAfterTouch />;
}

/**
 * Labels are translated on render while `value` passes through unchanged, so the stored choice
 * does not depend on the language.
 */
export function ChoiceField({
  choices,
  ...field
}: Field & { choices: readonly { label: CopyId; value: string }[] }) {
  const translateNow = useTranslate();
  return (
    <Dropdown {...field} items={choices.map(({ label, value }) => ({ label: translateNow(label), value }))} />
  );
}

/** Opens the scanner; nothing in a build that can't scan. */
export const ScanButton = ({ copyID, onPress }: { copyID: CopyId; onPress: () => void }) =>
  canScan && (
    <AppButton
      appearance="text"
      copyID={copyID}
      iconLeft={<CustomIcon name="SystemControlsCamera24" />}
      spaceBetweenElements={8}
      onPress={onPress}
    />
  );

/**
 * `cardGround` comes last and so wins over the gap or padding if it sets either.
 */
export const Card = styled.View`
  gap: 12px;
  padding: 16px;
  ${cardGround}
`;
