import { showGenericAlert } from '@/core/alerts/alerts';
import { translate } from '@/core/copy/translate';
import { useNavigation } from '@/core/navigation/navigation';
import { RootStackScreens } from '@/core/navigation/routes';
import type { EligibilityPassenger } from '@/extras/benefits/eligibilityFF';
import type { FriendsAndFamilyParams } from '../routes';
import { useUpdatePNR } from './data/useUpdatePNR';

const showFailure = (): void =>
  showGenericAlert({
    title: 'GENERAL_ERROR_TITLE',
    description: 'GENERAL_ERROR_GENERAL_MESSAGE',
    confirmText: translate('GENERAL_CLOSE'),
    hasSessionId: false,
  });

/** The steps of sharing, from the trip's card and from the choice of companions. */
export function useShareBenefits(farefamily?: string) {
  const navigation = useNavigation();
  const { addSelectedPassengers, isLoading, isUnderWay } = useUpdatePNR();

  const open = (screen: keyof FriendsAndFamilyParams): void =>
    navigation.navigate(RootStackScreens.FRIENDS_AND_FAMILY_STACK, { screen, params: { farefamily } });

  return {
    isLoading,
    open,
    /** Shares at once, and shows what the companions have now. */
    shareWith: (companions: readonly EligibilityPassenger[]): void => {
      // What is written can't be taken back: one press, one request.
      if (isUnderWay()) return;
      addSelectedPassengers(companions).then(() => {
        // Whoever has gone on elsewhere is left there.
        if (navigation.isFocused()) open('BENEFITS_SHARED');
      }, showFailure);
    },
  };
}
