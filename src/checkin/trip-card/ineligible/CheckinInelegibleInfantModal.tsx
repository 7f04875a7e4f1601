/*
 * Asks for agreement to the conditions for travelling with an infant. The form holds a single
 * value, agreeTerms, which the checkbox sets by name through the form provider. The controller
 * watches that value to enable the button, and pressing the button only dismisses the sheet.
 */
import type { RefObject } from 'react';
import { FormProvider, useForm, useWatch } from 'react-hook-form';
import styled from 'styled-components/native';
import { asIs } from '@/core/copy/translate';
import { checkBoxValidation } from '@/core/validation/accountRules';
import { formResolver } from '@/core/validation/fieldRule';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Checkbox } from '@/design-system/components/selection/Checkbox';
import type { SheetModalControls } from '@/design-system/components/sheets/sheet';
import { TextBase } from '@/design-system/components/text/TextBase';
import { ModalBody } from './Advice';

interface InfantModalProps {
  bottomSheetRef?: RefObject<SheetModalControls | null>;
}

/**
 * Each id is both the text of a bullet and its React key, so they have to differ from one another.
 */
const CONDITIONS = ['CKI_INFANT_AGREEMENT_ID', 'CKI_INFANT_AGREEMENT_ADULT'] as const;

/** What whoever takes a child on a domestic flight has to agree to. Nothing of it is stored or sent. */
export function CheckinInelegibleInfantModal(props: InfantModalProps) {
  const { formMethods, handleOnPress, isButtonDisabled } = useCheckinInelegibleInfantModalController(props);
  return (
    <FormProvider {...formMethods}>
      <ModalBody>
        <TextBase copyID="CKI_INFANT_AGREEMENT_TITLE" textType="title3" role="heading" />
        <TextBase copyID="CKI_INFANT_AGREEMENT_INTRO" textType="body1" fontColor="TextSeconday" />
        {CONDITIONS.map((condition) => (
          <Condition key={condition}>
            <TextBase copyID={asIs('•')} textType="body1" aria-hidden />
            <Words copyID={condition} textType="body1" />
          </Condition>
        ))}
        <Checkbox name="agreeTerms" copyID="CKI_INFANT_AGREEMENT_CHECK" />
        <AppButton
          copyID="CKI_INFANT_AGREEMENT_BUTTON"
          isDisabled={isButtonDisabled}
          onPress={handleOnPress}
        />
      </ModalBody>
    </FormProvider>
  );
}

/**
 * The key has to match the checkbox's name and the form's default value.
 */
export const infantModalValidation = () =>
  formResolver<{ agreeTerms: boolean }>({ agreeTerms: checkBoxValidation });

function useCheckinInelegibleInfantModalController({ bottomSheetRef }: InfantModalProps) {
  const formMethods = useForm({
    defaultValues: { agreeTerms: false },
    mode: 'all',
    resolver: infantModalValidation(),
  });
  // Watching re-renders the sheet when the box changes: it starts false with the button disabled,
  // ticking enables it, and unticking disables it again.
  const isAgreed = useWatch({ control: formMethods.control, name: 'agreeTerms' });
  return {
    formMethods,
    isButtonDisabled: !isAgreed,
    // Without a ref the press has no effect; the caller learns nothing of the agreement from here.
    handleOnPress: (): void => bottomSheetRef?.current?.dismiss(),
  };
}

const Condition = styled.View`
  flex-direction: row;
  gap: 8px;
  padding-left: 8px;
`;

/**
 * Takes the width left beside the bullet, so that a long condition wraps within its own column.
 */
const Words = styled(TextBase)`
  flex: 1;
`;
