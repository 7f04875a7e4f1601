import { DesignGallery } from './DesignGallery';
import { IconSheet } from './icons/IconSheet';

/** The gallery is loaded in one piece: what two pieces had in common, every traveller would load with the shared code. */
export const pages = { DesignGallery, IconSheet };
