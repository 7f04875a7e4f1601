import type { AuthenticationParams } from '@/core/navigation/params';
import type { LazyRoute } from '@/core/navigation/registry';

/** The Profile tab while nobody is logged in, which begins on the loyalty home. A feature adds its line here. */
export const authenticationRoutes: LazyRoute<AuthenticationParams>[] = [];
