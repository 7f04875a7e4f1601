/*
 * Provides the building blocks of the quick sign-up: the inputs of a section, an editor for one
 * section and a summary card. The inputs attach to whichever form encloses them, so the same
 * component serves the first step and the editor. The editor runs a form of its own and hands its
 * values back through onSave once they are valid. The summary card holds no state and merely
 * reports that an edit is wanted.
 */
import { FormProvider, useForm } from 'react-hook-form';
import styled from 'styled-components/native';
import { asIs } from '@/core/copy/translate';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { Input } from '@/design-system/components/forms/Input';
import { GAP_SIZE, HORIZONTAL_PADDING, VERTICAL_PADDING } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useTheme } from '@/design-system/theme/GlobalThemeContext';
import CustomIcon from '@/icons/CustomIcon';
import { CountryField } from '@/pickers/countries/CountryField';
import { DocumentPhoneComponent } from '@/pickers/countries/DocumentPhoneComponent';
import { BirthDateField } from '../steps/BirthDateField';
import { Card, Fields } from '../steps/Step';
import { GenderField, NameInput } from './fields';
import type { QuickValues, Section } from './quickForm';
import { enrollmentValidationSchema, SECTION_FIELDS, useFormChanges } from './quickForm';

/** The fields of one section of the enclosing quick form. */
export function SectionFields({ section }: { section: Section }) {
  // The fields shown here have to agree with SECTION_FIELDS: a field missing there would not be
  // checked when its section is saved.
  if (section === 'personal')
    return (
      <Fields>
        <NameInput name="firstName" copyID="ZQR_ACCOUNT_FIRST_NAME" autoComplete="given-name" />
        <NameInput name="lastName" copyID="ZQR_ACCOUNT_LAST_NAME" autoComplete="family-name" />
        <BirthDateField name="dateOfBirth" />
      </Fields>
    );
  // Reached for the contact section, the other one having returned above.
  return (
    <Fields>
      <Input name="email" copyID="ZQR_ACCOUNT_EMAIL" />
      <DocumentPhoneComponent countryCodeName="phoneCode" numberName="phone" />
      <GenderField />
      <CountryField name="nationality" copyID="GENERAL_PICKER_NATIONALITY" />
    </Fields>
  );
}

interface SectionEditorProps {
  section: Section;
  values: QuickValues;
  /**
   * Receives the values of the whole form, not just of the edited section; the receiver picks out
   * what belongs to it.
   */
  onSave: (values: QuickValues) => void;
}

/** What the sheet of a section holds. It edits a copy: closing the sheet changes nothing. */
export function SectionEditor({ onSave, section, values }: SectionEditorProps) {
  // The default values are read when the editor mounts. Later changes to the values prop don't
  // reach the fields, so each opening needs a fresh mount.
  const form = useForm<QuickValues>({
    defaultValues: values,
    mode: 'onTouched',
    resolver: enrollmentValidationSchema,
  });
  const hasChanges = useFormChanges(form);
  const onSaveModal = async (): Promise<void> => {
    // Checks the fields of this section alone. The schema covers the whole form, so a full check
    // could fail on a field that the sheet doesn't show. On an error the sheet stays open and the
    // focus moves to the field.
    if (await form.trigger(SECTION_FIELDS[section], { shouldFocus: true })) onSave(form.getValues());
  };
  return (
    <Sheet>
      <TextBase
        copyID={section === 'personal' ? 'ZQR_ACCOUNT_ABOUT_YOU' : 'ZQR_2_STEPS_CONTACT'}
        textType="title3"
        role="heading"
      />
      <FormProvider {...form}>
        <SectionFields section={section} />
      </FormProvider>
      <AppButton copyID="ZQR_2_STEPS_SAVE" isDisabled={!hasChanges} onPress={onSaveModal} />
    </Sheet>
  );
}

/**
 * One line of the summary. The label is its React key as well, so labels must differ within a
 * card.
 */
export interface SummaryItem {
  label: string;
  value: string;
}

/** What was typed in one section, and the way to change it. */
export function VerifyYourInformation({
  items,
  onEditClick,
  testID,
}: {
  items: SummaryItem[];
  onEditClick: () => void;
  testID?: string;
}) {
  // The icon takes a colour value, while the text beside it takes the colour's name; both resolve
  // to the same link colour.
  const { CTATextLinks } = useTheme().theme.colors.CTAs;
  return (
    <Card testID={testID}>
      <Head>
        <Title copyID="ZQR_2_STEPS_CHECK_DATA" textType="body2" />
        <Edit onPress={onEditClick}>
          <TextBase copyID="ZQR_2_STEPS_REVIEW_EDIT" textType="footnote" fontColor="CTATextLinks" />
          <CustomIcon name="SystemControlsChevronright16" color={CTATextLinks} />
        </Edit>
      </Head>
      {items.map(({ label, value }) => (
        <TextBase key={label} textType="callout1" isMasked>
          {asIs(`${label} : `)}
          <TextBase fontColor="TextSeconday" isMasked>
            {value}
          </TextBase>
        </TextBase>
      ))}
    </Card>
  );
}

const Sheet = styled.View`
  gap: ${3 * GAP_SIZE}px;
  padding: ${GAP_SIZE}px ${HORIZONTAL_PADDING}px ${VERTICAL_PADDING}px;
`;

/* The link's room for a thumb reaches into the card's padding. */
const Head = styled.View`
  flex-direction: row;
  align-items: center;
  gap: ${GAP_SIZE}px;
  margin: -10px 0px -6px;
`;

/**
 * Takes the free width, which keeps the edit link at the right edge.
 */
const Title = styled(TextBase)`
  flex: 1;
`;

const Edit = styled(Touchable)`
  flex-direction: row;
  align-items: center;
  gap: ${GAP_SIZE / 2}px;
`;
