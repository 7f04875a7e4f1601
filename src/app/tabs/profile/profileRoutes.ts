import type { ProfileParams } from '@/core/navigation/params';
import type { LazyRoute } from '@/core/navigation/registry';
import { profileDataRoutes } from './profileDataRoutes';

/** The Profile tab of a member, which begins on `ProfileTabs`. A feature adds its line here. */
export const profileRoutes: LazyRoute<ProfileParams>[] = [...profileDataRoutes];
