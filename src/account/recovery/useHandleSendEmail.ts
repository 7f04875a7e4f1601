import type { Copy } from '@/core/copy/translate';
import { useTranslate } from '@/core/copy/translate';
import { openAddress } from '@/platform/links';

/** Splits a text around the e-mail address that stands in its link, and opens a mail to it. */
export function useHandleSendEmail(copyID: Copy) {
  const text = useTranslate()(copyID);
  const [, before = '', address = '', after = ''] = /(.*?)<linkTag>(.*?)<\/linkTag>(.*)/.exec(text) ?? [];
  const email = address.trim();
  return {
    beforeText: before.trim(),
    email,
    afterText: after.trim(),
    handleSendEmail: (): void => {
      if (email) openAddress(`mailto:${email}`);
    },
  };
}
