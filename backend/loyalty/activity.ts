import type { Endpoint } from '../service';
import { cobrandPromotionEndpoints } from './cobrandPromotions';

export const activityEndpoints: Endpoint[] = [...cobrandPromotionEndpoints];
