import styled from 'styled-components/native';
import type { CopyId } from '@/core/copy/dictionary';
import type { CopyOptions } from '@/core/copy/translate';
import { useTranslate } from '@/core/copy/translate';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import { toastShape } from '@/design-system/components/toasts/toastShape';
import { useAnnouncement } from '@/design-system/components/toasts/useAnnouncement';
import CustomIcon from '@/icons/CustomIcon';
import type { IconName } from '@/icons/iconNames';

interface ToasterHomeProps {
  icon: IconName;
  title: CopyId;
  description: CopyId;
  showDetail?: CopyId;
  copyIDOptions: CopyOptions;
  onPress?: () => void;
  /** Without it the toast can't be closed. */
  onClosePress?: () => void;
}

/** One alert over the first screen. */
export default function ToasterHome(props: ToasterHomeProps) {
  const { copyIDOptions, description, icon, onClosePress, onPress, showDetail, title } = props;
  const translateNow = useTranslate();
  useAnnouncement([title, description], copyIDOptions);
  return (
    <Shape role="alert">
      <CustomIcon name={icon} />
      <Words>
        <TextBase copyID={title} copyIDOptions={copyIDOptions} textType="headline" hasEqualFigures />
        <Line>
          <TextBase copyID={description} copyIDOptions={copyIDOptions} />
          {showDetail && (
            <Link role="link" onPress={onPress}>
              <TextBase
                copyID={showDetail}
                copyIDOptions={copyIDOptions}
                textType="footnote"
                fontColor="CTATextLinks"
              />
              <CustomIcon name="SystemControlsChevronright16" />
            </Link>
          )}
        </Line>
      </Words>
      {onClosePress && (
        <Close accessibilityLabel={translateNow('GENERAL_CLOSE')} onPress={onClosePress}>
          <CustomIcon name="SystemControlsClose24" />
        </Close>
      )}
    </Shape>
  );
}

const Shape = styled.View<{ $type?: string }>`
  ${toastShape}
  background-color: ${({ theme }) => theme.colors.Background.Background1};
`;

const Words = styled.View`
  flex: 1;
  gap: 2px;
`;

const Line = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  align-items: center;
  column-gap: ${2 * GAP_SIZE}px;
`;

// A thumb needs more height than the line of text: the touch area reaches into what is above and below.
const Link = styled(Touchable)`
  flex-direction: row;
  align-items: center;
  gap: 4px;
  margin: -12px 0;
`;

const Close = styled(Touchable)`
  align-items: flex-end;
  margin: -${1.25 * GAP_SIZE}px 0;
  padding-top: ${1.25 * GAP_SIZE}px;
`;
