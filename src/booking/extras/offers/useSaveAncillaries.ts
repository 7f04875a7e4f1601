/*
 * Sends added and removed bags to the service and decides from the cart whether they were really
 * saved. A save passes through `save`, which lets one run at a time, and `send`, which makes the
 * request, writes the expected result into the cached cart and then loads the cart again. The
 * reloaded cart has the last word if it arrives; otherwise the answer to the request counts.
 */
import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useRef, useState } from 'react';
import { showGenericAlert } from '@/core/alerts/alerts';
import { translate } from '@/core/copy/translate';
import { isRefusal } from '@/core/requests/failure';
import { Products } from '../../cart/Products';
import { useProducts } from '../../cart/useProducts';
import { useBookingSession } from '../../search/searchSession';
import type { AncillaryChange, AncillaryUpdateBody } from './ancillaryBodies';
import { ADD_BAG, groupAncillariesToPerLeg, hasChanges, travelerIdOf } from './ancillaryBodies';
import { addAncillaryOfferBaggage } from './ancillaryOffers';

const changesOf = ({ travelerInfo }: AncillaryUpdateBody, passengerIndex: number): AncillaryChange[] =>
  travelerInfo
    .filter(({ id }) => id === travelerIdOf(passengerIndex))
    .flatMap(({ ancillaries }) => ancillaries);

/** Whether the cart is as the request wanted it. */
const holds = ({ passengers }: Products, body: AncillaryUpdateBody): boolean =>
  passengers.length > 0 &&
  passengers.every((passenger) =>
    changesOf(body, passenger.passengerIndex).every(({ ancillaryCode, ancillaryCurrency, quantity }) => {
      // An added bag must be found on its leg and a removed one must be gone; a single mismatch
      // makes the whole request count as not held.
      const held = passenger.getCarryOnCurrencyByLegCode(ancillaryCurrency.legCode ?? '', ancillaryCode);
      return (held !== undefined) === (quantity === ADD_BAG);
    }),
  );

/** The cart as a request has left it. Its totals stay the old ones: only the service knows the new. */
function withChanges(cart: unknown, body: AncillaryUpdateBody) {
  const passengers = new Products(cart).passengers.map((passenger) => {
    const changes = changesOf(body, passenger.passengerIndex);
    const added = groupAncillariesToPerLeg(changes.filter(({ quantity }) => quantity === ADD_BAG));
    // Only codes that the passenger does not hold yet are appended; for a held code the added legs
    // are merged into its entry below, so no code appears twice.
    const fresh = added.filter(({ ancillaryCode }) => !passenger.getCarryOnByCode(ancillaryCode));
    const kept = passenger.ancillaries.flatMap((held) => {
      const isThis = ({ ancillaryCode }: { ancillaryCode: string }) => ancillaryCode === held.ancillaryCode;
      // The legs this request touches for the held code. Their old prices are dropped first and
      // the added ones put back, so adding a bag again replaces its price. With legs A and B held,
      // removing A leaves B and quantity 1; removing both drops the entry.
      const legs = changes.filter(isThis).map(({ ancillaryCurrency }) => ancillaryCurrency.legCode);
      if (legs.length === 0) return [held];
      const currencyPerLeg = [
        ...held.currencyPerLeg.filter(({ legCode }) => !legs.includes(legCode)),
        ...(added.find(isThis)?.currencyPerLeg ?? []),
      ];
      return currencyPerLeg.length > 0 ? [{ ...held, currencyPerLeg, quantity: currencyPerLeg.length }] : [];
    });
    return { ...passenger, ancillaries: [...kept, ...fresh] };
  });
  return { ...(cart as object), passengers };
}

const FAILURES = {
  refused: { title: 'BKN_MANAGE_BAGGAGE_NOT_SAVED_TITLE', description: 'BKN_MANAGE_BAGGAGE_NOT_SAVED_DESC' },
  unknown: { title: 'BKN_MANAGE_BAGGAGE_UNKNOWN_TITLE', description: 'BKN_MANAGE_BAGGAGE_UNKNOWN_DESC' },
} as const;

/** Saves changes of bags, one save at a time. It has succeeded when the cart shows them; anything else is told. */
export function useSaveAncillaries() {
  const session = useBookingSession();
  const queryClient = useQueryClient();
  const { queryKey, refetch } = useProducts();
  const { mutateAsync } = useMutation({ mutationFn: addAncillaryOfferBaggage });
  const isAtWork = useRef(false);
  const [isSaving, setIsSaving] = useState(false);

  async function send(body: AncillaryUpdateBody): Promise<'saved' | keyof typeof FAILURES> {
    const answer = await mutateAsync({ ...session, body }).then(
      () => 'saved' as const,
      (error: unknown) => (isRefusal(error) ? ('refused' as const) : ('unknown' as const)),
    );
    // A refusal is final, so the cart is neither patched nor loaded again.
    if (answer === 'refused') return answer;
    // Before the refetch, not after: written into a cart that failed to load, it would make the old total count.
    if (answer === 'saved') queryClient.setQueryData(queryKey, (old: unknown) => withChanges(old, body));
    // This also settles an unknown outcome: if the connection broke but the bags are in the cart,
    // the save counts as done.
    const cart = await refetch();
    if (cart.isSuccess) return holds(new Products(cart.data), body) ? 'saved' : 'refused';
    return answer;
  }

  async function save(body: AncillaryUpdateBody): Promise<boolean> {
    // A ref changes at once, whereas `isSaving` changes only with the next render, so a second tap
    // in between is stopped here, without an alert.
    if (isAtWork.current) return false;
    // Nothing to send counts as success, so the caller can go on as after a save.
    if (!hasChanges(body)) return true;
    isAtWork.current = true;
    setIsSaving(true);
    const outcome = await send(body);
    isAtWork.current = false;
    setIsSaving(false);
    if (outcome !== 'saved')
      showGenericAlert({ ...FAILURES[outcome], confirmText: translate('GENERAL_CLOSE') });
    return outcome === 'saved';
  }

  return { isSaving, save };
}
