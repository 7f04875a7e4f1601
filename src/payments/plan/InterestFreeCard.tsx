/*
 * Shows a single pressable row about installments, worded by whether the plans cost interest. It
 * appears only when a member is logged in and a status has been given; otherwise nothing is
 * rendered, so a parent can mount it unconditionally.
 */
import { CardList } from '@/design-system/components/flow/cards';
import { FlowRow } from '@/design-system/components/flow/rows';
import CustomIcon from '@/icons/CustomIcon';
import { useSessionToken } from '@/member/session/useSessionToken';

interface InstallmentStatus {
  hasInterestFree: boolean;
}

interface InterestFreeCardProps {
  installmentStatus?: InstallmentStatus | null;
  onPressInstallment: () => void;
  testID?: string;
}

/** What the card says where the bank charges no interest. */
const INTEREST_FREE = {
  title: 'BKN_INSTALLMENTS_PAYMENT_METHODS_IF_TITLE',
  detail: 'BKN_INSTALLMENTS_PAYMENT_METHODS_IF_DESC',
} as const;

/** What the card says where installments cost interest. */
const AVAILABLE = {
  title: 'BKN_INSTALLMENTS_PAYMENT_METHODS_IA_TITLE',
  detail: 'BKN_INSTALLMENTS_PAYMENT_METHODS_IA_DESC',
} as const;

/** Tells a member that a saved card can pay in installments. */
export function InterestFreeCard({ installmentStatus, onPressInstallment, testID }: InterestFreeCardProps) {
  const { isLoggedIn } = useSessionToken();
  // This check must stay below the session hook, because React needs the same hooks to run on each
  // render. A null or undefined status hides the row, whereas a status whose `hasInterestFree` is
  // false still shows it, with the AVAILABLE texts.
  if (!installmentStatus || !isLoggedIn) return null;
  return (
    <CardList>
      <FlowRow
        {...(installmentStatus.hasInterestFree ? INTEREST_FREE : AVAILABLE)}
        icon={<CustomIcon name="SystemAmenitiesCreditCard24" testID="bknInterestFreeCard_Icn_CreditCard" />}
        onPress={onPressInstallment}
        testID={testID}
        titleTestID="bknInterestFreeCard_Lbl_Title"
        detailTestID="bknInterestFreeCard_Lbl_Description"
        chevronTestID="bknInterestFreeCard_Icn_ChevronRight"
      />
    </CardList>
  );
}
