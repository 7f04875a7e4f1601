import { useEffect, useState } from 'react';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { useNavigation } from '@/core/navigation/navigation';
import { RootStackScreens } from '@/core/navigation/routes';
import type { VersionCheck } from './storeVersionCheck';
import { checkStoreVersion } from './storeVersionCheck';

/** What the phone's store offers against the installed version; looked up once. */
export function useHomeVersions(): VersionCheck | undefined {
  const [check, setCheck] = useState<VersionCheck>();
  useEffect(() => {
    checkStoreVersion().then(setCheck);
  }, []);
  return check;
}

/** Offers the version of the phone's store where it is newer. */
export default function UpdateCheck() {
  const navigation = useNavigation();
  const check = useHomeVersions();
  // The airline can hold back an update that its travellers don't need yet.
  const { modalUpdate } = useStorefront();

  const isOffered = check?.isRequired || (check?.showModal && modalUpdate && !check.previouslyShownModal);
  useEffect(() => {
    if (!isOffered || !check?.versionStore) return;
    const { isRequired, versionStore } = check;
    navigation.navigate(RootStackScreens.MODAL_UPDATE, { isRequired, versionStore });
  }, [isOffered, check, navigation]);

  return null;
}
