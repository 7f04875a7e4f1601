/*
 * Draws the card form, while the controller hook holds its values, its switches and the submit.
 * The flow decides which fields there are, and a saved number or email decides whether a masked
 * row or an input stands in its place. Inputs are tied to the form by `name` alone, through the
 * context of `FormProvider`; the phone and address sections sit inside it too. A press on the
 * button in the footer runs the controller's `submit`, and `isBusy` shows there as loading.
 */
import { FormProvider } from 'react-hook-form';
import styled from 'styled-components/native';
import type { Copy } from '@/core/copy/translate';
import { asIs } from '@/core/copy/translate';
import { BookingFlowScreens } from '@/core/navigation/routes';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Card, CardList, Column } from '@/design-system/components/flow/cards';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { FlowRow } from '@/design-system/components/flow/rows';
import { Input } from '@/design-system/components/forms/Input';
import { useBreakpoint, useIsNarrow } from '@/design-system/components/layout/useBreakpoint';
import { AppToggle } from '@/design-system/components/selection/AppToggle';
import { fsClassValues, replayProps } from '@/design-system/components/testing/sessionReplay';
import { TextBase } from '@/design-system/components/text/TextBase';
import { ToastsNotificationsProvider } from '@/design-system/components/toasts/ToastsNotificationsProvider';
import { AutocompleteSectionForm } from '@/pickers/address/AutocompleteSectionForm';
import { DocumentPhoneComponent } from '@/pickers/countries/DocumentPhoneComponent';
import { cardName } from '../../model/cardTypes';
import { CardIcon, hasCardIcon } from '../list/cardLooks';
import { FormFlow, showCardNumber, showExpiry } from './paymentCardSchema';
import type { PaymentMethodProps } from './usePaymentMethodFormController';
import { usePaymentMethodFormController } from './usePaymentMethodFormController';

/** The card form with a toast layer of its own, so that its toasts show above a modal too. */
export const PaymentMethodContainer = (props: PaymentMethodProps) => (
  <ToastsNotificationsProvider>
    <PaymentMethod {...props} />
  </ToastsNotificationsProvider>
);

/**
 * Marks card data for session replay. It is set on the column around all the fields and again on
 * each `Input`; the phone and address sections are not given it themselves, so a move out of that
 * column would leave them without it.
 */
const fsClass = fsClassValues.fsExclude;

/** The one card form: of the profile, and of every payment. */
export function PaymentMethod(props: PaymentMethodProps) {
  // The two props say where the switches stand: `showSaveCard` puts them below the card's fields,
  // `showSaveCardBottom` at the end of the form. With both set, the end wins and they show once.
  // The profile has them at the end with neither prop.
  const { flow, showSaveCard = false, showSaveCardBottom = false, testID } = props;
  const form = usePaymentMethodFormController(props);
  // `isProfile` takes away the security code and the switch for saving. `cardType` picks the icon
  // and the length of the code, 4 digits for AMEX and 3 for other cards. A kept value counts only
  // while it isn't empty: once it is, the input takes the row's place.
  const { cardType, formMethods, isProfile, keptEmail, keptNumber, submit } = form;
  // Called on a line of its own because it is a hook: to the right of the `||` below it would be
  // skipped on some renders, and React needs the same hooks in the same order each time.
  const isNarrow = useIsNarrow();
  // Two fields side by side need the default breakpoint and a screen that isn't narrow; otherwise
  // they go below each other.
  const isStacked = useBreakpoint() !== 'default' || isNarrow;

  // Built once and placed in one of two spots below. In a payment, the first switch stands alone
  // while it is off; turned on, it brings the switch for the default card and the hint. The
  // profile never shows the first switch or the hint, so there `saveInProfile` alone decides
  // whether the card is empty.
  const saving = (
    <Switches>
      {!isProfile && (
        <AppToggle
          title="ZQR_WALLET_SAVE_CARD"
          textType="body2"
          value={form.saveInProfile}
          handleChange={form.setSaveInProfile}
        />
      )}
      {form.saveInProfile && (
        <AppToggle
          title="ZQR_WALLET_MAKE_DEFAULT"
          textType="body2"
          value={form.makeDefaultPayment}
          handleChange={form.setMakeDefault}
        />
      )}
      {form.saveInProfile && !isProfile && (
        <TextBase copyID="ZQR_WALLET_SAVE_CARD_HINT" fontColor="TextSeconday" />
      )}
    </Switches>
  );

  // The provider has to enclose the whole screen, since the fields look up the form's methods from
  // it. The number's limit of 19 characters counts spaces: sixteen digits in four groups take 16 +
  // 3. The phone section gets the booking flow's own modal screen by name; in other flows the name
  // is left undefined.
  return (
    <FormProvider {...formMethods}>
      <FlowScreen
        testID={testID}
        avoidsKeyboard
        heading="ZQR_WALLET_FORM_HEADING"
        detail="ZQR_WALLET_FORM_INTRO"
        footer={
          <AppButton
            copyID={isProfile ? 'ZQR_WALLET_SAVE' : 'ZQR_WALLET_USE_CARD'}
            isLoading={form.isBusy}
            onPress={submit}
          />
        }
      >
        <Column $gap={24} {...replayProps({ fsClass })}>
          <Column $gap={16}>
            {keptNumber ? (
              <Kept
                label="ZQR_WALLET_CARD_NUMBER"
                value={cardName(cardType, keptNumber) ?? keptNumber}
                onOpen={form.openNumber}
              />
            ) : (
              <Input
                name="cardNumber"
                copyID="ZQR_WALLET_CARD_NUMBER"
                type="number"
                autoComplete="cc-number"
                maxLength={19}
                transformData={showCardNumber}
                icon={hasCardIcon(cardType) ? <CardIcon cardType={cardType} /> : undefined}
                showRemoveButton={false}
                fsClass={fsClass}
              />
            )}
            <Input
              name="cardHolderName"
              copyID="ZQR_WALLET_NAME_ON_CARD"
              autoComplete="cc-name"
              autoCapitalize="characters"
              autoCorrect={false}
              fsClass={fsClass}
            />
            <Pair $isStacked={isStacked}>
              <Half $isStacked={isStacked}>
                <Input
                  name="expiryDate"
                  copyID="ZQR_WALLET_EXPIRY"
                  type="number"
                  autoComplete="cc-exp"
                  transformData={showExpiry}
                  showRemoveButton={false}
                  hideCircledAlertIcon
                  fsClass={fsClass}
                />
              </Half>
              {!isProfile && (
                <Half $isStacked={isStacked}>
                  <Input
                    name="cardSecurityCode"
                    copyID="ZQR_WALLET_SECURITY_CODE"
                    type="number"
                    autoComplete="cc-csc"
                    maxLength={cardType === 'AMEX' ? 4 : 3}
                    isHidden
                    canBeShownIfHidden={false}
                    showRemoveButton={false}
                    hideCircledAlertIcon
                    fsClass={fsClass}
                  />
                </Half>
              )}
            </Pair>
            {showSaveCard && !showSaveCardBottom && saving}
          </Column>
          <Column $gap={16}>
            <TextBase copyID="ZQR_WALLET_CONTACT" textType="title4" role="heading" />
            {keptEmail ? (
              <Kept label="ZQR_PROFILE_EMAIL" value={keptEmail} onOpen={form.openEmail} />
            ) : (
              <Input name="email" copyID="ZQR_PROFILE_EMAIL" type="email" fsClass={fsClass} />
            )}
            <DocumentPhoneComponent
              countryCodeName="phoneCode"
              numberName="phone"
              nameScreenModal={flow === FormFlow.BOOKING ? BookingFlowScreens.MODAL_FORM : undefined}
            />
          </Column>
          <Column $gap={16}>
            <TextBase copyID="ZQR_AUTOCOMPLETE_BILLING_ADDRESS" textType="title4" role="heading" />
            <AutocompleteSectionForm onBehaviourChange={form.onBehaviourChange} />
          </Column>
          {(isProfile || showSaveCardBottom) && saving}
        </Column>
      </FlowScreen>
    </FormProvider>
  );
}

/** What a saved card holds, masked; a press puts an empty field in its place. */
const Kept = ({ label, onOpen, value }: { label: Copy; value: string; onOpen: () => void }) => (
  <CardList>
    <FlowRow title={asIs(value)} detail={label} isMasked onPress={onOpen}>
      <TextBase copyID="ZQR_WALLET_CHANGE" textType="footnote" />
    </FlowRow>
  </CardList>
);

/**
 * The `$` keeps the prop within styled-components, which doesn't pass it on to the native view.
 */
interface Stacked {
  $isStacked: boolean;
}

/**
 * Stacked, the gap of 16 equals that of the column around it, so the two fields look like any
 * others in the list.
 */
const Pair = styled.View<Stacked>`
  flex-direction: ${({ $isStacked }) => ($isStacked ? 'column' : 'row')};
  gap: ${({ $isStacked }) => ($isStacked ? 16 : 8)}px;
`;

/**
 * In a row the halves share the width equally, and the expiry date takes all of it when the
 * profile has no security code beside it. In a column the height must come from the content: `1`
 * would start from a height of zero and could squash the field.
 */
const Half = styled.View<Stacked>`
  flex: ${({ $isStacked }) => ($isStacked ? '0 0 auto' : '1')};
`;

/**
 * Extends the shared `Card`; where both set the same property, the values here win.
 */
const Switches = styled(Card)`
  gap: 8px;
  padding: 8px 16px;
`;
