import type { CopyId } from '@/core/copy/dictionary';
import { CustomHeader } from '@/design-system/components/header/CustomHeader';
import { TextBase } from '@/design-system/components/text/TextBase';

/** The way back and the title, above each screen that the menu opens. */
export function MoreHeader({ customGoBack, title }: { customGoBack?: () => void; title: CopyId }) {
  const component = (
    <TextBase copyID={title} textType="body2" align="center" role="heading" maxFontScaling={1.5} />
  );
  return <CustomHeader customHeaderTitle={{ component }} customGoBack={customGoBack} />;
}
