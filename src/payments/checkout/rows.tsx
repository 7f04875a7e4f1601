/*
 * Draws the parts that review and confirmation screens share: the card row, the footer with total
 * and button, the notices and the list of what was charged. The components keep no state of their
 * own: what they show comes in as props, and presses mostly go back out through callbacks. The
 * footer and `LockNotice` are meant to be given the same `PaymentState`. Where that state turns
 * the button off for good or for doubt, the notice gives the reason.
 */
import styled, { useTheme } from 'styled-components/native';
import type { Copy, CopyOptions } from '@/core/copy/translate';
import { asIs } from '@/core/copy/translate';
import { formatPriceCurrency, pointsLabel } from '@/core/money/money';
import { useNavigation } from '@/core/navigation/navigation';
import { openContact } from '@/core/navigation/openContact';
import { News } from '@/design-system/components/alerts/News';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Card, CardList, Texts } from '@/design-system/components/flow/cards';
import { FlowRow, PriceRow } from '@/design-system/components/flow/rows';
import { TotalFooter } from '@/design-system/components/flow/TotalFooter';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import { CardIcon } from '../cards/list/cardLooks';
import type { CardRecord } from '../model/cardRecord';
import { cardName, convertCardCodeToType } from '../model/cardTypes';
import type { Price } from '../model/prices';
import { totalLabels } from '../model/prices';
import type { PaymentState } from './paymentState';
import { isBusy } from './paymentState';

// What every review screen is made of.

export const CardCodeIcon = ({ cardCode }: { cardCode?: string }) => (
  <CardIcon cardType={convertCardCodeToType(cardCode)} />
);

interface PaymentRowProps {
  card?: CardRecord;
  /** Names the card, or asks for one. */
  label: string;
  isDisabled?: boolean;
  onPress: () => void;
}

/** The card that will be charged; a press leads to the others. */
export function PaymentInformationOption({ card, isDisabled, label, onPress }: PaymentRowProps) {
  const { colors } = useTheme();
  // A label that ends in "+" hides the chevron, so the caller's wording also changes the look of
  // the row.
  return (
    <FlowRow
      icon={
        card ? (
          <CardCodeIcon cardCode={card.cardCode} />
        ) : (
          <CustomIcon name="SystemAmenitiesCreditCard24" color={colors.Text.TextPrimary} />
        )
      }
      title={asIs(label)}
      detail={card ? asIs(card.cardHolderName) : 'PAY_CARD_HINT'}
      isDisabled={isDisabled}
      hidesChevron={label.endsWith('+')}
      isMasked
      onPress={onPress}
      testID="paymentMethodRow"
    />
  );
}

interface FooterProps {
  /** Leave it out while it is not known. */
  price?: Price;
  state: PaymentState;
  /**
   * Counts only outside "paying" and "checking"; in those two the button is shown as loading
   * instead of disabled.
   */
  isDisabled?: boolean;
  /** Where the button does something else than pay. */
  label?: Copy;
  /**
   * Takes the press under a custom `label` too, so a screen that sets one must pass the matching
   * action here.
   */
  onPay: () => void;
}

/**
 * The busy states come first, so their texts show even while the price is missing.
 */
function buttonText(state: PaymentState, price?: Price): Copy {
  if (state === 'paying') return 'PAY_BUTTON_BUSY';
  if (state === 'checking') return 'PAY_BUTTON_CHECKING';
  if (!price) return 'PAY_BUTTON_PLAIN';
  // Points count as a price: a total of 0 with 5000 points gives "PAY_BUTTON", while 0 with no
  // points gives "PAY_BUTTON_FREE".
  return price.total > 0 || price.totalPoints ? 'PAY_BUTTON' : 'PAY_BUTTON_FREE';
}

/** The one total and the one button, which follows the driver's lock. */
export function FooterReviewAndPay({ isDisabled = false, label, onPay, price, state }: FooterProps) {
  // One set of labels feeds both the footer's total and the amount in the button's text, so the
  // two can't differ.
  const amount = price && totalLabels(price);
  // While this is true a custom `label` gives way to the busy text. Otherwise the label shows, but
  // the button still needs a price and the state "open".
  const isPaying = isBusy(state);
  return (
    <TotalFooter label="TH_PAYCONFIRMATION_TOTAL" amount={amount} testID="payTotal">
      <AppButton
        copyID={(!isPaying && label) || buttonText(state, price)}
        copyIDOptions={{ amount: amount?.join(' ') }}
        isDisabled={!isPaying && (isDisabled || !price || state !== 'open')}
        isLoading={isPaying}
        onPress={onPay}
        idTest="payButton"
      />
    </TotalFooter>
  );
}

interface NoticeProps {
  /**
   * Without a title the text takes the primary colour, as it then stands alone.
   */
  title?: Copy;
  text: Copy;
  textOptions?: CopyOptions;
  /** For a text that asks to contact the airline: the way there. */
  onContact?: () => void;
  testID?: string;
}

/** Something about the traveller's money that must stay in sight. */
export function PaymentNotice({ onContact, testID, text, textOptions, title }: NoticeProps) {
  return (
    <Notice as={News} role="alert" testID={testID}>
      <CustomIcon name="SystemControlsWarningfilled24" />
      <Texts>
        {title && <TextBase copyID={title} textType="body2" />}
        <TextBase
          copyID={text}
          copyIDOptions={textOptions}
          fontColor={title ? 'TextSeconday' : 'TextPrimary'}
        />
        {onContact && (
          <AppButton
            appearance="text"
            autoWidth
            customLeftTextAppearanceContainer
            isSmall
            copyID="TH_RERAVOZOZ_MULTIPLETICKETS_BUTTON"
            onPress={onContact}
          />
        )}
      </Texts>
    </Notice>
  );
}

/** Why Pay is off, for a purchase on a booked trip. */
export function LockNotice({ state }: { state: PaymentState }) {
  // The hook has to run before the early returns, since `state` can change between renders and
  // React needs the same hooks each time.
  const navigation = useNavigation();
  if (state === 'unknown') return <PaymentNotice title="PAY_UNKNOWN_TITLE" text="PAY_UNKNOWN_TEXT" />;
  // Covers "open", "paying", "checking" and "done", for which there is nothing to explain.
  if (state !== 'blocked') return null;
  return (
    <PaymentNotice
      title="PAY_BLOCKED_TITLE"
      text="PAY_BLOCKED_TEXT"
      onContact={() => openContact(navigation)}
    />
  );
}

/** What a payment has taken, and from which card. */
export interface Charged extends Price {
  /**
   * Part of `total`, not added to it: it shows as a detail of the money row, and only above 0.
   */
  totalTax: number;
  cardCode: string;
  lastDigits: string;
}

/** The end of a confirmation; nothing where nothing was taken. */
export function ChargedList({
  cardCode,
  currencyCode,
  lastDigits,
  total,
  totalPoints = 0,
  totalTax,
}: Charged) {
  // Where this comes out empty, the card row falls back to a general text with `lastDigits`.
  const label = cardName(cardCode, lastDigits);
  if (total <= 0 && totalPoints <= 0) return null;
  // Money and points are listed independently. With a total of 0 and 12000 points only the points
  // row appears: the card row depends on `total`, as no card paid anything then.
  return (
    <CardList heading="PAY_CHARGED">
      {total > 0 && (
        <PriceRow
          testID="chargedMoney"
          title="TH_PAYCONFIRMATION_TOTAL"
          detail={totalTax > 0 ? 'PAY_TAX_INCLUDED' : undefined}
          detailOptions={{ amount: formatPriceCurrency(totalTax, currencyCode) }}
          amount={formatPriceCurrency(total, currencyCode)}
        />
      )}
      {total > 0 && (
        <FlowRow
          icon={<CardCodeIcon cardCode={cardCode} />}
          title={label ? asIs(label) : 'PAY_CARD_ENDING'}
          titleOptions={{ lastDigits }}
          isMasked
        />
      )}
      {totalPoints > 0 && (
        <PriceRow testID="chargedPoints" title="PAY_WITH_POINTS" amount={pointsLabel(totalPoints)} />
      )}
    </CardList>
  );
}

export function SecureNote() {
  return (
    <Note>
      <CustomIcon name="SystemControlsLock24" />
      <Texts>
        <TextBase copyID="PAY_SECURE" fontColor="TextSeconday" />
      </Texts>
    </Note>
  );
}

/**
 * `PaymentNotice` renders this as `News` in place of `Card`; the row and the gap still apply and
 * set the icon beside the texts.
 */
const Notice = styled(Card)`
  flex-direction: row;
  gap: 12px;
`;

const Note = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 8px;
`;
