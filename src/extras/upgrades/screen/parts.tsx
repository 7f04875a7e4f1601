/*
 * Holds the list of flights and the footer with the total, both driven wholly by props. A press on
 * a row goes out through toggle and comes back as a new isChosen and price, so neither component
 * keeps a choice of its own.
 */
import { asIs } from '@/core/copy/translate';
import { formatPriceCurrency } from '@/core/money/money';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { ChoiceRow } from '@/design-system/components/flow/ChoiceRow';
import { CardList } from '@/design-system/components/flow/cards';
import { Amounts } from '@/design-system/components/flow/rows';
import { TotalFooter } from '@/design-system/components/flow/TotalFooter';
import type { Price } from '@/payments/model/prices';
import type { CartUpgrade } from '../../store/cartUpgradesSlice';
import type { groupsOf } from '../flights';

// What the upgrade screen shares with the sheet above it.

export interface UpgradeListProps {
  /**
   * One entry per leg, each with its rows. The list takes title and detail off a row before
   * calling isChosen and toggle, so display text does not travel into the cart.
   */
  groups: ReturnType<typeof groupsOf<CartUpgrade>>;
  price?: Price;
  isChosen: (upgrade: CartUpgrade) => boolean;
  toggle: (upgrade: CartUpgrade) => void;
}

/** The flights on offer under their days; a press on one chooses it for the whole party. */
export const UpgradeList = ({ groups, isChosen, price, toggle }: UpgradeListProps) =>
  groups.map(({ legCode, rows, title }) => (
    <CardList key={legCode} heading={asIs(title)}>
      {rows.map(({ detail, title: route, ...upgrade }) => (
        <ChoiceRow
          key={upgrade.segmentCode}
          isMultiple
          isChosen={isChosen(upgrade)}
          title={asIs(route)}
          detail={asIs(detail)}
          onPress={() => toggle(upgrade)}
        >
          <Amounts amount={formatPriceCurrency(upgrade.total, price?.currencyCode ?? '')} />
        </ChoiceRow>
      ))}
    </CardList>
  ));

interface FooterProps {
  numberPassenger: number;
  /** What the chosen flights cost; missing while nothing is on offer. */
  price?: Price;
  /**
   * Out of reach while the price is missing or its total is 0. The two differ on screen: without a
   * price there is no amount, while a total of 0 is still formatted and shown.
   */
  onPress: () => void;
}

export const UpgradeFooter = ({ numberPassenger, onPress, price }: FooterProps) => (
  <TotalFooter
    label="TH_UPGRADE_SCREEN_UPGRADE_FINAL_MESSAGE"
    labelOptions={{ count: numberPassenger }}
    amount={price && formatPriceCurrency(price.total, price.currencyCode)}
    testID="upgradeTotal"
  >
    <AppButton copyID="TH_UPGRADE_SCREEN_UPGRADE_BUTTON" isDisabled={!price?.total} onPress={onPress} />
  </TotalFooter>
);
