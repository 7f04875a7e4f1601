import { ConfigManager } from '@/core/config/urls';
import { joinUrl } from '@/core/requests/http';

/** Where a traveller changes or refunds a trip on the web. */
export const tripPage = (): string => joinUrl(ConfigManager.getURL('WEB'), 'myb/es-mx/administra-tu-viaje');
