import type { CopyId } from '@/core/copy/dictionary';
import { CustomHeader } from './CustomHeader';
import { HeaderTitle } from './HeaderTitle';

/** The way back and the title, for a screen that needs nothing else above it. */
export function TitleHeader({ customGoBack, title }: { customGoBack?: () => void; title: CopyId }) {
  const component = <HeaderTitle title={title} />;
  return <CustomHeader customHeaderTitle={{ component }} customGoBack={customGoBack} />;
}
