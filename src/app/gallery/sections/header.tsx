/*
 * Shows the app header in the combinations of title, back button, cross and menu that screens use,
 * followed by the loyalty header. The titles go through one helper, so they differ only in their
 * text.
 */
import type { Copy } from '@/core/copy/translate';
import { asIs, useTranslate } from '@/core/copy/translate';
import { CustomHeader } from '@/design-system/components/header/CustomHeader';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import { HeaderView } from '@/loyalty/common/HeaderView';
import { Sample } from '../Sample';

/**
 * Wraps a text in the object that the header expects as its title. A long title may take two lines
 * before it is cut off.
 */
const title = (text: Copy) => ({
  component: <TextBase copyID={text} textType="body2" align="center" numberOfLines={2} />,
});

export function HeaderSection() {
  // The label is translated here through a hook, so this object must be built on every render and
  // not behind a condition.
  const menu = {
    component: <CustomIcon name="SystemControlsMenumore32" />,
    accessibilityLabel: useTranslate()('GLOBAL_MENU_MORE_OPTIONS'),
    // The menu button can be pressed, but opens nothing.
    onPress: () => undefined,
  };
  return (
    <Sample name="Back and menu, disabled with a long title, modal, opened from the More tab">
      <CustomHeader customHeaderTitle={title('TH_RERAVOZOZ_ROUND_TRIP')} customRight={menu} />
      <CustomHeader
        customHeaderTitle={title(asIs('Mexico City to San Francisco, 12 to 19 March'))}
        isDisabledBackButton
        setHeaderColorWithTheme
      />
      <CustomHeader
        customHeaderTitle={title(asIs('Boarding pass'))}
        showBackButton={false}
        showCross
        showBorderBottom={false}
        isModal
      />
      <HeaderView copyID="ZQR_REDEMPTION_TITLE" isTransparentNavBar params={{}} />
    </Sample>
  );
}
