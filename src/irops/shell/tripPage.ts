import { webPage } from '@/core/config/webPages';

/** Where a traveller changes or refunds a trip on the web. */
export const tripPage = (): string => webPage('manageTrip');
