import { appSettingsSlice, appSettingsStored } from '@/core/cms/location/appSettingsSlice';
import { storefrontSlice } from '@/core/cms/storefront/storefrontSlice';
import { languageBundles, languageStored } from '@/core/copy/languageSlice';
import type { StoredSlice } from '@/core/store/stored';
import { themeSchemaSlice } from '@/design-system/theme/themeSlice';
import { profileSlice, profileStored } from '@/profile/store/profileSlice';

/** Every slice under its root key. A feature adds its reducer here and, if the device may keep it, a line below. */
export const slices = {
  appSettingsSlice,
  storefrontSlice,
  languageBundles,
  profileSlice,
  themeSchemaSlice: themeSchemaSlice.reducer,
};

// biome-ignore lint/suspicious/noExplicitAny: each entry knows the state of its own slice
export const storedSlices: StoredSlice<any>[] = [appSettingsStored, languageStored, profileStored];
