/*
 * Describes the routes of the gallery pages, whose code is imported only when a route's loader
 * runs.
 */
import { isPreProduction } from '@/core/config/environment';
import type { RootParams } from '@/core/navigation/params';
import type { LoadComponent } from '@/core/navigation/registry';
import type { pages } from './pages';

/**
 * Wraps the chosen page as a default export, the shape of a lazily loaded module; keyof rejects
 * names that pages lacks.
 */
const page =
  (name: keyof typeof pages): LoadComponent =>
  async () => ({ default: (await import('./pages')).pages[name] });

/** Pages that show every component and every icon. Only test builds have them. */
const PAGES: { name: keyof RootParams; path: string; load: LoadComponent }[] = [
  {
    name: 'DesignGallery',
    path: 'gallery',
    load: page('DesignGallery'),
  },
  {
    name: 'IconSheet',
    path: 'gallery/icons',
    load: page('IconSheet'),
  },
];

export const galleryRoutes = isPreProduction() ? [] : PAGES;
