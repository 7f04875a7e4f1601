/*
 * Puts a header and the caller's children inside one `Screen`, with the header first. Header props
 * other than `title` pass straight through, but `customHeaderTitle` is set after the spread, so a
 * caller's own value for it is replaced. `BODY` is not applied here: a screen puts it on its own
 * scrolling content.
 */
import type { PropsWithChildren } from 'react';
import type { Copy } from '@/core/copy/translate';
import { Screen } from '@/design-system/components/containers/Screen';
import { CustomHeader } from '@/design-system/components/header/CustomHeader';
import type { CustomHeaderProps } from '@/design-system/components/header/CustomHeaderController';
import { HeaderTitle } from '@/design-system/components/header/HeaderTitle';
import { HORIZONTAL_PADDING, VERTICAL_PADDING } from '@/design-system/components/layout/grid';

/** The content of a screen's scrolling body. */
export const BODY = {
  flexGrow: 1,
  gap: 16,
  paddingTop: 24,
  paddingHorizontal: HORIZONTAL_PADDING,
  paddingBottom: VERTICAL_PADDING,
};

/** The ground and the header of each of the tracker's screens. */
export function TrackerFrame({
  title = 'ZQR_MENU_MORE_FLIGHTSTATUS',
  children,
  ...header
}: PropsWithChildren<CustomHeaderProps & { title?: Copy }>) {
  return (
    <Screen>
      <CustomHeader
        {...header}
        customHeaderTitle={{
          component: <HeaderTitle title={title} />,
        }}
      />
      {children}
    </Screen>
  );
}
