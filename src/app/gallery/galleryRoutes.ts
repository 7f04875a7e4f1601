import { isPreProduction, isProduction } from '@/core/config/environment';
import type { RootParams } from '@/core/navigation/params';
import type { LoadComponent } from '@/core/navigation/registry';

/** Pages that show every component and every icon. Only test builds have them. */
const PAGES: { name: keyof RootParams; path: string; load: LoadComponent }[] = [
  {
    name: 'DesignGallery',
    path: 'gallery',
    load: async () => ({ default: (await import('./DesignGallery')).DesignGallery }),
  },
  {
    name: 'IconSheet',
    path: 'gallery/icons',
    load: async () => ({ default: (await import('./icons/IconSheet')).IconSheet }),
  },
  {
    name: 'TripSample',
    path: 'gallery/sample',
    load: async () => ({ default: (await import('./trip-samples/TripSampleScreen')).TripSampleScreen }),
  },
];

export const galleryRoutes = isProduction() || isPreProduction() ? [] : PAGES;
