import { CustomHeader } from '@/design-system/components/header/CustomHeader';
import { HeaderTitle } from '@/design-system/components/header/HeaderTitle';
import { useIsPaying } from './paymentState';

/** Above a review screen; its arrow rests while a payment runs. */
export function ReviewAndPayHeader() {
  const isPaying = useIsPaying();
  return (
    <CustomHeader
      customHeaderTitle={{ component: <HeaderTitle title="TH_CART_REVIEW_AND_PAY" /> }}
      isDisabledBackButton={isPaying}
      setHeaderColorWithTheme
    />
  );
}

/** Above a confirmation, which has no way back. */
export function PaymentConfirmationHeader({ onClose }: { onClose: () => void }) {
  return (
    <CustomHeader
      customHeaderTitle={{ component: <HeaderTitle title="TH_CONFIRMATION_TITLE" /> }}
      showBackButton={false}
      showCross
      customGoBack={onClose}
      setHeaderColorWithTheme
    />
  );
}
