import { appVersion, isIOS } from '@/platform/device';
import { storage } from '@/platform/storage';
import { readStoreVersion } from '@/platform/storeVersion';

export const SHOWN_VERSION_KEY = 'versionAppToShowUpdateModal';

export interface VersionCheck {
  /** The installed version is too old to go on with. */
  isRequired: boolean;
  showModal: boolean;
  versionStore?: string;
  /** The traveller has already been told of this update, and can do without it. */
  previouslyShownModal: boolean;
}

const STORE_ID = (isIOS ? process.env.EXPO_PUBLIC_APP_STORE_ID : process.env.EXPO_PUBLIC_PLAY_STORE_ID) ?? '';

/** Address of the app's page in the phone's store. */
export const storeAddress = isIOS
  ? `https://apps.apple.com/app/id${STORE_ID}`
  : `https://play.google.com/store/apps/details?id=${STORE_ID}`;

const PATCH = 2;

/**
 * Whether a version of the store is offered, and whether it must be taken: a new major or minor version must. A part
 * that is missing or no number settles nothing, except in the patch, where any difference is an offer.
 */
export function compareVersions(
  installed: string,
  store: string,
): { isRequired: boolean; showModal: boolean } {
  if (store === installed) return { isRequired: false, showModal: false };
  const toParts = (version: string): number[] => version.split('.').map(Number);
  const [ours, theirs] = [toParts(installed), toParts(store)];
  for (const part of [0, 1, PATCH]) {
    const [own = Number.NaN, offered = Number.NaN] = [ours[part], theirs[part]];
    if (offered === own) continue;
    if (offered < own) break;
    if (part === PATCH) return { isRequired: false, showModal: true };
    if (offered > own) return { isRequired: true, showModal: true };
  }
  return { isRequired: false, showModal: false };
}

async function wasShown(version: string): Promise<boolean> {
  try {
    return (await storage.getItem(SHOWN_VERSION_KEY)) === version;
  } catch (error) {
    console.log('Error getItem versionAppToShowUpdateModal:', error);
    return false;
  }
}

/** Compares the installed version with the one that the phone's store offers. */
export async function checkStoreVersion(installed = appVersion): Promise<VersionCheck> {
  const versionStore = await readStoreVersion(STORE_ID, isIOS ? 'appStore' : 'playStore').catch(
    () => undefined,
  );
  if (!versionStore)
    return { isRequired: false, showModal: false, versionStore, previouslyShownModal: false };
  const { isRequired, showModal } = compareVersions(installed, versionStore);
  const previouslyShownModal = showModal && !isRequired && (await wasShown(versionStore));
  return { isRequired, showModal, versionStore, previouslyShownModal };
}
