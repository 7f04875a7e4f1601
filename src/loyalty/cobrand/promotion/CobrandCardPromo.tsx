import { FailsAlone } from '@/design-system/components/errors/boundaries';
import { useDigitalCardViewModel } from '@/member/card/useDigitalCardViewModel';
import { useSessionToken } from '@/member/session/useSessionToken';
import type { Placement } from './acquisitionSlides';
import { CobrandCardPromoAcquisition } from './CobrandCardPromoAcquisition';
import { CobrandCardPromoInfo } from './CobrandCardPromoInfo';

/** Promotes the co-brand cards to a member without one, and to the others what theirs can do. */
export const CobrandCardPromo = (placement: Placement) => (
  <FailsAlone name="CobrandCardPromo">
    <Promotion {...placement} />
  </FailsAlone>
);

function Promotion(placement: Placement) {
  const { showCobrandCardPromoAcquisition, showCobrandCardPromoInfo } = useCobrandCardPromoController();
  if (showCobrandCardPromoAcquisition) return <CobrandCardPromoAcquisition {...placement} />;
  return showCobrandCardPromoInfo ? <CobrandCardPromoInfo /> : null;
}

/** Until the member's card has arrived they count as having none. */
function useCobrandCardPromoController() {
  const { isLoggedIn } = useSessionToken();
  const hasCobrand = useDigitalCardViewModel().firstCobrand !== '';
  return {
    showCobrandCardPromoAcquisition: isLoggedIn && !hasCobrand,
    showCobrandCardPromoInfo: isLoggedIn && hasCobrand,
  };
}
