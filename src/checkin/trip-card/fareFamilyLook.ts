import { useGetBrandedFares } from '@/core/cms/fares/brandedFares';
import type { FareConfiguration } from '@/core/cms/fares/fareConfiguration';
import type { Copy } from '@/core/copy/translate';
import { asIs } from '@/core/copy/translate';
import { copyIdByFareFamily } from '@/core/reservation/fareFamilyNames';
import { fareFamilyBackgroundColors, NON_REVENUE } from '@/notifications/widget/fareFamilyColors';
import type { FlightDetail } from '@/reservation/model/FlightDetail';

/** The colour and name of a fare family: those of the CMS, else the app's own. The name of an unknown one is empty. */
export function fareFamilyLook(
  fareFamily: string,
  isEmployee: boolean,
  brandedFares?: FareConfiguration['brandedFares'],
): { backgroundColor: string; title: Copy } {
  const fare = brandedFares?.[fareFamily];
  const ownTitle = isEmployee ? 'CKI_CHECK_IN_NON_REVENUE' : copyIdByFareFamily(fareFamily) || asIs('');
  return {
    backgroundColor:
      fare?.color || fareFamilyBackgroundColors(isEmployee ? NON_REVENUE : fareFamily).backgroundColor,
    title: fare?.title ? asIs(fare.title) : ownTitle,
  };
}

/** How the fare of a flight shows on button, bar and pass. */
export function useFareFamilyLook({ isEmployee, isNewBF }: FlightDetail, fareFamily: string) {
  const brandedFares = useGetBrandedFares({ isNewBF }).data?.brandedFares;
  const { backgroundColor, title } = fareFamilyLook(fareFamily, isEmployee, brandedFares);
  return { brandedFares, getFareFamilyColor: () => ({ backgroundColor }), getFareFamilyTitle: () => title };
}

export type FareFamilyLook = Omit<ReturnType<typeof useFareFamilyLook>, 'brandedFares'>;
