import { showGenericAlert } from '@/core/alerts/alerts';
import { translate } from '@/core/copy/translate';
import { shared } from '@/core/store/shared';
import type { CardRecord } from '@/payments/model/cardRecord';
import { numberToCharge } from '@/payments/model/converters';
import type { PlanRow } from '@/payments/plan/planRows';
import { SubFunnels } from '@/telemetry/analytics/vocabulary';
import { Products } from '../cart/Products';
import { useProducts } from '../cart/useProducts';
import type { AncillaryUpdateBody } from '../extras/offers/ancillaryBodies';
import { addAncillaryOfferBaggage } from '../extras/offers/ancillaryOffers';
import { useBookingSession } from '../search/searchSession';
import type { OtherAncillary } from './installments';
import { feeInCart, getOtherAncOfferBagsBody, getOtherAncToRemoveOfferBagsBody } from './installments';

/** A way to pay in more than one payment. */
export type Plan = PlanRow & { bankName?: string };

interface Choice {
  card?: CardRecord;
  plan?: Plan;
  /** The cart's fee is being changed: its total does not count yet. */
  isChanging?: boolean;
}

/** Shared by the review step, which empties it when it closes, and the two screens above it: no route carries a card. */
export const paymentChoice = shared<Choice>({});

const usePaymentChoiceValue = paymentChoice.useValue;

const change = (fields: Choice): void => paymentChoice.replace({ ...paymentChoice.read(), ...fields });

const tell = (description: 'BKN_PAY_FEE_STAYS' | 'BKN_PAY_PLAN_FAILED'): void =>
  showGenericAlert({
    title: 'GENERAL_ALERT_ERROROCCURRED',
    description,
    confirmText: translate('GENERAL_CLOSE'),
  });

/** The card and the plan of the booking, and the fee in its cart, which follows them. */
export function usePaymentChoice() {
  const choice = usePaymentChoiceValue();
  const session = useBookingSession();
  const { products, refetch } = useProducts({ subFunnel: SubFunnels.REVIEW_PAY });

  const fetchCart = async (): Promise<Products> => new Products((await refetch({ throwOnError: true })).data);

  /** Sends one change of the fee. Whatever is answered, the cart tells what came of it. */
  const send = async (body: AncillaryUpdateBody): Promise<Products> => {
    await addAncillaryOfferBaggage({ ...session, body }).catch(() => undefined);
    return fetchCart();
  };

  /** Takes the fee out and gives the cart as it is then; rejects when that cannot be fetched. */
  const removeFee = async (cart: Products): Promise<Products> => {
    const body = getOtherAncToRemoveOfferBagsBody(cart);
    return body ? send(body) : cart;
  };

  /** Whether the cart holds this fee after the work, during which no other change begins. */
  async function leadsTo(fee: number, work: () => Promise<Products>): Promise<boolean> {
    change({ isChanging: true });
    const cart = await work().catch(() => undefined);
    change({ isChanging: false });
    return cart !== undefined && feeInCart(cart) === fee;
  }

  /** Back to one payment. */
  async function dropPlan(cart = products): Promise<boolean> {
    const isDone = feeInCart(cart) === 0 || (await leadsTo(0, () => removeFee(cart)));
    if (isDone) change({ plan: undefined });
    return isDone;
  }

  /** A plan belongs to its card. While its fee cannot be taken out, the old card stays. */
  async function chooseCard(card: CardRecord): Promise<boolean> {
    const { card: old, isChanging, plan } = paymentChoice.read();
    if (old && isChanging) return false;
    if (old && plan && numberToCharge(old) !== numberToCharge(card) && !(await dropPlan())) {
      tell('BKN_PAY_FEE_STAYS');
      return false;
    }
    // A step that has closed meanwhile has forgotten its card, and keeps no new one.
    if (!old || paymentChoice.read().card) change({ card });
    return true;
  }

  /** The plan counts once the cart holds its fee, which `offered` carries. */
  async function choosePlan(plan?: Plan, offered?: OtherAncillary): Promise<void> {
    const fee = plan?.installmentFee.total ?? 0;
    if (plan && offered && fee > 0) {
      const isSet = await leadsTo(fee, () => send(getOtherAncOfferBagsBody(products, offered, plan)));
      change({ plan: isSet && paymentChoice.read().card ? plan : undefined });
      if (isSet) return;
      await leadsTo(0, async () => removeFee(await fetchCart()));
      tell('BKN_PAY_PLAN_FAILED');
    } else if (await dropPlan()) change({ plan });
    else tell('BKN_PAY_FEE_STAYS');
  }

  return {
    ...choice,
    chooseCard,
    choosePlan,
    /** Forgets the card and its plan; a fee stays in the cart. */
    dropCard: (): void => change({ card: undefined, plan: undefined }),
    /** For a moment: the step puts the card back without its code, and the plan belongs to it. */
    wipeCard: (): void => change({ card: undefined }),
    dropPlan,
    fetchCart,
    removeFee,
  };
}
