import type { NavigationProp } from '@react-navigation/native';
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { RootStackScreens } from '@/core/navigation/routes';
import type { VersionCheck } from './storeVersionCheck';
import { checkStoreVersion } from './storeVersionCheck';

/** Looks into the phone's store once and offers what is newer there. */
export default function UpdateCheck() {
  const navigation = useNavigation<NavigationProp<Record<string, object>>>();
  const { modalUpdate } = useStorefront();

  const offer = useEffectEvent((check: VersionCheck) => {
    const { isRequired, previouslyShownModal, showModal, versionStore } = check;
    // An airline can hold back an update that its travellers don't need yet.
    const isWanted = isRequired || (modalUpdate && !previouslyShownModal);
    if (showModal && isWanted)
      navigation.navigate(RootStackScreens.MODAL_UPDATE, { isRequired, versionStore });
  });
  useEffect(() => {
    checkStoreVersion().then((check) => offer(check));
  }, []);

  return null;
}
