import { useRef } from 'react';
import { showGenericAlert } from '@/core/alerts/alerts';
import { useTranslate } from '@/core/copy/translate';

type Question = Omit<Parameters<typeof showGenericAlert>[0], 'cancelAction' | 'cancelText' | 'hasSessionId'>;

/** Asks before something is paid. A second press leaves no second question behind, which would pay once more. */
export function useAskOnce(): (question: Question) => void {
  const translate = useTranslate();
  const isAsking = useRef(false);
  return ({ confirmAction, ...question }) => {
    if (isAsking.current) return;
    isAsking.current = true;
    const end = (): void => {
      isAsking.current = false;
    };
    showGenericAlert({
      cancelText: translate('GENERAL_CANCEL'),
      cancelStyle: 'cancel',
      cancelAction: end,
      confirmAction: () => {
        end();
        confirmAction?.();
      },
      hasSessionId: false,
      ...question,
    });
  };
}
