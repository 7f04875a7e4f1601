/*
 * Lets a promo code be typed, checked and handed to the owner. One predicate, isAcceptable, feeds
 * both the form's error message and the state of the button, so the two follow the same rule. The
 * code reaches the owner only through handleApply; cancelling just closes.
 */
import { FormProvider, useForm, useWatch } from 'react-hook-form';
import { formResolver, text } from '@/core/validation/fieldRule';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Column } from '@/design-system/components/flow/cards';
import { SheetBody } from '@/design-system/components/flow/SheetBody';
import { Input } from '@/design-system/components/forms/Input';
import { TextBase } from '@/design-system/components/text/TextBase';

/** Nothing at all is fine too: it takes the code away. */
const isAcceptable = (code: string): boolean => code.trim() === '' || /^[A-Z0-9-]{5,13}$/.test(code);

/**
 * The pattern takes 5 to 13 capitals, digits or hyphens: "AB-12" passes, "AB12" is one short.
 */
const promoCodeSchema = formResolver<{ promoCode: string }>({
  promoCode: text(isAcceptable, 'BKN_COUPON_CODE_BS_ERROR_COUPON'),
});

/** Every code is too short while it is being typed. */
const ERROR_AFTER_MS = 600;

interface PromoCodeProps {
  promoCode: string;
  onApply: (promoCode: string) => void;
  onClose: () => void;
}

/** The content of the sheet in which a promo code is typed. Whether it gives anything, only the search can tell. */
export function PromoCode({ onApply, onClose, promoCode }: PromoCodeProps) {
  const methods = useForm({
    defaultValues: { promoCode },
    delayError: ERROR_AFTER_MS,
    mode: 'all',
    resolver: promoCodeSchema,
  });
  // Read directly rather than from the form's errors, which are delayed: the button reacts to each
  // keystroke, the message only after the pause.
  const typed = useWatch({ control: methods.control, name: 'promoCode' });
  const isDisabled = !isAcceptable(typed);
  // The keyboard's done key comes here too, past the disabled button, so the check is needed
  // again.
  const handleApply = (): void => {
    if (isDisabled) return;
    onApply(typed);
    onClose();
  };
  return (
    <SheetBody>
      <Column $gap={4}>
        <TextBase copyID="BKN_COUPON_CODE_BS_TITLE" textType="title3" role="heading" />
        <TextBase copyID="BKN_COUPON_CODE_BS_DESC" fontColor="TextSeconday" />
      </Column>
      <FormProvider {...methods}>
        <Input
          name="promoCode"
          copyID="BKN_BOOKER_COUPON_TEXT"
          autoFocus
          isRemoveAccentsAndCapitalize
          isRemoveSpaces
          enterKeyHint="done"
          showRemoveButton
          onSubmitEditing={handleApply}
        />
      </FormProvider>
      <Column $gap={8}>
        <AppButton copyID="BKN_COUPON_CODE_BS_APPLY" isDisabled={isDisabled} onPress={handleApply} />
        <AppButton appearance="text" copyID="GENERAL_CANCEL" onPress={onClose} />
      </Column>
    </SheetBody>
  );
}
