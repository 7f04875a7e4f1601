import type { CopyId } from '@/core/copy/dictionary';
import { CustomHeader } from '@/design-system/components/header/CustomHeader';
import { HeaderTitle } from '@/design-system/components/header/HeaderTitle';

/** The way back and the title, above each screen that the menu opens. */
export function MoreHeader({ customGoBack, title }: { customGoBack?: () => void; title: CopyId }) {
  const component = <HeaderTitle title={title} />;
  return <CustomHeader customHeaderTitle={{ component }} customGoBack={customGoBack} />;
}
