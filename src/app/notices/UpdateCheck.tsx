import type { NavigationProp } from '@react-navigation/native';
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { RootStackScreens } from '@/core/navigation/routes';
import type { VersionCheck } from './storeVersionCheck';
import { checkStoreVersion } from './storeVersionCheck';

/** Looks into the phone's store once, and offers what is newer there. */
export default function UpdateCheck() {
  const navigation = useNavigation<NavigationProp<Record<string, object>>>();
  const [check, setCheck] = useState<VersionCheck>();
  // The airline can hold back an update that its travellers don't need yet.
  const { modalUpdate } = useStorefront();

  useEffect(() => {
    checkStoreVersion().then(setCheck);
  }, []);

  const isOffered = check?.isRequired || (check?.showModal && modalUpdate && !check.previouslyShownModal);
  useEffect(() => {
    if (!isOffered || !check) return;
    const { isRequired, versionStore } = check;
    navigation.navigate(RootStackScreens.MODAL_UPDATE, { isRequired, versionStore });
  }, [isOffered, check, navigation]);

  return null;
}
