import type { CopyId } from '@/core/copy/dictionary';
import { useStayingToast } from '@/design-system/components/toasts/useStayingToast';

/** Tells that a card was not accepted, and offers another. It stays until the next press, or until the screen goes. */
export function useScreeningNotice() {
  const { hide, show } = useStayingToast();
  return {
    hide,
    show: (onChooseCard: () => void, text2: CopyId = 'PAY_SCREENING_NOTICE'): void =>
      show({
        text2,
        label: 'PAY_OTHER_CARD',
        onPressLabel: () => {
          hide();
          onChooseCard();
        },
      }),
  };
}
