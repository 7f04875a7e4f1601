import type * as Gallery from './galleryRoutes';

/** A release has no gallery, and so none of the fixtures that it shows. */
export const galleryRoutes: typeof Gallery.galleryRoutes = [];
