import { useNavigation } from '@/core/navigation/navigation';
import { openTripList } from '../../list/openTripList';

/** One screen back, or to the list of trips where that would lead nowhere or into a finished flow. */
export function useReravoZozHeaderBackBtn(isPrevUpgrade: boolean) {
  const navigation = useNavigation();
  return {
    goBack: (): void => {
      if (navigation.canGoBack() && !isPrevUpgrade) navigation.goBack();
      else openTripList(navigation);
    },
  };
}
