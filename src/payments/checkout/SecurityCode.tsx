import { FormProvider, useForm } from 'react-hook-form';
import styled from 'styled-components/native';
import { asIs } from '@/core/copy/translate';
import type { FieldRule } from '@/core/validation/fieldRule';
import { atLeast, formResolver, pattern, required } from '@/core/validation/fieldRule';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { CardList, Column } from '@/design-system/components/flow/cards';
import { FlowRow } from '@/design-system/components/flow/rows';
import { Input } from '@/design-system/components/forms/Input';
import { useSubmit } from '@/design-system/components/forms/useSubmit';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { CustomBottomSheetModal } from '@/design-system/components/sheets/CustomBottomSheetModal';
import { TextBase } from '@/design-system/components/text/TextBase';
import { isWeb } from '@/platform/device';
import { CardsCodeTypes } from '../model/cardTypes';
import { CardCodeIcon } from './rows';

const lengthOf = (typeCard?: string): number => (typeCard === CardsCodeTypes.AMEX ? 4 : 3);

const securityCodeRule = (typeCard?: string): FieldRule =>
  required(
    'TH_RNP_CSC_VALIDATION_MANDATORY',
    atLeast(
      lengthOf(typeCard),
      lengthOf(typeCard) === 4 ? 'TH_RNP_CSC_VALIDATION_FD' : 'TH_RNP_CSC_VALIDATION_TD',
    ),
    pattern(/^[0-9]*$/, 'TH_RNP_CSC_VALIDATION_FORMAT'),
  );

interface CodeForm {
  /** The card's code: "AX" has four digits. */
  typeCard?: string;
  handlePay: (securityCode: string) => void;
}

/** The form of the one field. It is empty again before the code is handed on. */
export function useSecurityCodeFormController({ typeCard, handlePay }: CodeForm) {
  const formMethods = useForm({
    defaultValues: { securityCode: '' },
    mode: 'all',
    resolver: formResolver<{ securityCode: string }>({ securityCode: securityCodeRule(typeCard) }),
  });
  const handleSubmit = useSubmit(formMethods, async ({ securityCode }) => {
    formMethods.reset();
    handlePay(securityCode);
  });
  return { formMethods, handleSubmit };
}

interface FieldProps {
  typeCard?: string;
  autoFocus?: boolean;
  editable?: boolean;
  onSubmit: () => void;
}

/** Stands in the `FormProvider` of that form. */
export function SecurityCodeField({ autoFocus, editable, onSubmit, typeCard }: FieldProps) {
  return (
    <Column $gap={8}>
      <Input
        name="securityCode"
        copyID="PAY_CODE_LABEL"
        type="number"
        autoComplete="cc-csc"
        autoFocus={autoFocus}
        editable={editable}
        isHidden
        fsClass="fs-exclude"
        maxLength={lengthOf(typeCard)}
        // A phone's "Done" only closes the keyboard, which may cover the amount and the button that pays it.
        onSubmitEditing={isWeb ? onSubmit : undefined}
        testID="securityCode"
      />
      <TextBase
        copyID={lengthOf(typeCard) === 4 ? 'PAY_CODE_HINT_AMEX' : 'PAY_CODE_HINT'}
        fontColor="TextSeconday"
      />
    </Column>
  );
}

interface SecurityCodeProps extends CodeForm {
  visible: boolean;
  /** The label of the card. */
  getCardPayment: string;
  /** Written already; the button says it. */
  amount: string;
  isFetching?: boolean;
  closeSecurityCodeModal: () => void;
}

/** Asks for the code of a saved card. Its button is the press that pays. */
export function SecurityCode(props: SecurityCodeProps) {
  const { closeSecurityCodeModal, visible } = props;
  return (
    <CustomBottomSheetModal visible={visible} enableDynamicSizing onClose={closeSecurityCodeModal}>
      <Form {...props} />
    </CustomBottomSheetModal>
  );
}

/** It lives as long as the sheet is open, and what was typed with it. */
function Form(props: SecurityCodeProps) {
  const { amount, closeSecurityCodeModal, getCardPayment, isFetching, typeCard } = props;
  const { formMethods, handleSubmit } = useSecurityCodeFormController(props);
  return (
    <FormProvider {...formMethods}>
      <Content>
        <TextBase copyID="PAY_CODE_TITLE" textType="title3" role="heading" />
        <CardList>
          <FlowRow icon={<CardCodeIcon cardCode={typeCard} />} title={asIs(getCardPayment)} isMasked />
        </CardList>
        <SecurityCodeField autoFocus typeCard={typeCard} onSubmit={handleSubmit} />
        <Column $gap={8}>
          <AppButton
            copyID="PAY_BUTTON"
            copyIDOptions={{ amount }}
            isLoading={isFetching}
            onPress={handleSubmit}
            idTest="securityCodeSubmit"
          />
          <AppButton appearance="text" copyID="GENERAL_CANCEL" onPress={closeSecurityCodeModal} />
        </Column>
      </Content>
    </FormProvider>
  );
}

const Content = styled.View`
  gap: 16px;
  padding: 8px ${HORIZONTAL_PADDING}px 24px;
`;
