import { DesignGallery } from './DesignGallery';
import { IconSheet } from './icons/IconSheet';

/** The pages of the gallery, in one download: what two had in common, every traveller would load with the shared code. */
export const pages = { DesignGallery, IconSheet };
