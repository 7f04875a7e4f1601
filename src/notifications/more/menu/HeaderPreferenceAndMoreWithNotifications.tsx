import { TextBase } from '@/design-system/components/text/TextBase';

/** Heading of the More menu. */
export function HeaderPreferenceAndMoreWithNotifications() {
  return <TextBase copyID="ZQR_MENU_MORE_PREFERENCESANDMORE" textType="largeTitle3" role="heading" />;
}
