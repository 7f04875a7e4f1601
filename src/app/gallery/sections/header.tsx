import { asIs } from '@/core/copy/translate';
import { CustomHeader } from '@/design-system/components/header/CustomHeader';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import { Sample } from '../Sample';

const title = (text: string) => ({
  component: <TextBase copyID={asIs(text)} textType="body2" align="center" numberOfLines={2} />,
});

const menu = { component: <CustomIcon name="SystemControlsMenumore32" />, onPress: () => undefined };

export function HeaderSection() {
  return (
    <Sample name="Back and menu, disabled with a long title, modal">
      <CustomHeader customHeaderTitle={title('Round trip')} customRight={menu} />
      <CustomHeader
        customHeaderTitle={title('Mexico City to San Francisco, 12 to 19 March')}
        isDisabledBackButton
        setHeaderColorWithTheme
      />
      <CustomHeader
        customHeaderTitle={title('Boarding pass')}
        showBackButton={false}
        showCross
        showBorderBottom={false}
        isModal
      />
    </Sample>
  );
}
