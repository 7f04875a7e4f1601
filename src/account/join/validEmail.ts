import { useQuery } from '@tanstack/react-query';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { validateEmail } from '../sign-up/services';

/** Whether an address can join the loyalty programme. Without `enabled` only an earlier answer counts. */
export const useValidEmail = (email: string, { enabled = false } = {}) =>
  useQuery({
    queryKey: ['validEmail', email],
    meta: { of: 'flow' },
    queryFn: () => validateEmail({ email }),
    enabled: enabled && email !== '',
    retry: false,
    gcTime: LIFETIMES.aDay,
  });
