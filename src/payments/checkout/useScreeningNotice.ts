import { useStayingToast } from '@/design-system/components/toasts/useStayingToast';

/** Tells that the screening stopped a payment. It stays until the next press, or until the screen goes. */
export function useScreeningNotice() {
  const { hide, show } = useStayingToast();
  return { hide, show: () => show({ text2: 'PAY_SCREENING_NOTICE' }) };
}
