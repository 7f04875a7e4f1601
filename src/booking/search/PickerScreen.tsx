import type { PropsWithChildren } from 'react';
import type { Copy } from '@/core/copy/translate';
import { Screen } from '@/design-system/components/containers/Screen';
import { CustomHeader } from '@/design-system/components/header/CustomHeader';
import { HeaderTitle } from '@/design-system/components/header/HeaderTitle';

/** The frame of a modal in which one field of the search is filled in. Its cross changes nothing. */
export const PickerScreen = ({ children, title }: PropsWithChildren<{ title: Copy }>) => (
  <Screen>
    <CustomHeader
      isModal
      showBackButton={false}
      showCross
      customHeaderTitle={{ component: <HeaderTitle title={title} /> }}
    />
    {children}
  </Screen>
);
