import styled from 'styled-components/native';
import type { CopyId } from '@/core/copy/dictionary';
import type { CopyOptions } from '@/core/copy/translate';
import { asIs, useTranslate } from '@/core/copy/translate';
import { News } from '@/design-system/components/alerts/News';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import { toastShape } from '@/design-system/components/toasts/toastShape';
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
  /** Without it the toast says all it has to say. */
  fold?: Fold;
}

interface Fold {
  isOpen: boolean;
  /** How many other alerts wait behind this one. */
  others: number;
  onPress: () => void;
}

/** One alert over the first screen. */
export default function ToasterHome(props: ToasterHomeProps) {
  const { copyIDOptions, description, fold, icon, onClosePress, onPress, showDetail, title } = props;
  const translateNow = useTranslate();
  const text = { copyIDOptions, maxFontScaling: LARGEST };
  return (
    <Shape>
      {fold && (
        <Ground
          aria-expanded={fold.isOpen}
          accessibilityLabel={translateNow(title, copyIDOptions)}
          onPress={fold.onPress}
        />
      )}
      <Told>
        <CustomIcon name={icon} />
      </Told>
      <Words role="alert">
        <Told>
          <TextBase {...text} copyID={title} textType="headline" hasEqualFigures />
          {fold?.isOpen && <TextBase {...text} copyID={description} />}
        </Told>
        <Line>
          {!fold && <TextBase {...text} copyID={description} />}
          {showDetail && (
            <Link role="link" onPress={onPress} $isUnderGround={fold !== undefined}>
              <TextBase {...text} copyID={showDetail} textType="footnote" fontColor="CTATextLinks" />
              <CustomIcon name="SystemControlsChevronright16" />
            </Link>
          )}
        </Line>
      </Words>
      {fold && (
        <More>
          {fold.others > 0 && <TextBase copyID={asIs(`+${fold.others}`)} textType="footnote" />}
          <CustomIcon name={fold.isOpen ? 'SystemControlsChevronup16' : 'SystemControlsChevrondown16'} />
        </More>
      )}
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

/** Larger letters would cover what Home says. */
const LARGEST = 1.3;

/** Takes the presses that meet neither link nor cross. */
const Ground = styled(Touchable)`
  position: absolute;
  top: 0;
  right: 0;
  bottom: 0;
  left: 0;
`;

const Told = styled.View`
  pointer-events: none;
`;

const Words = styled(News)`
  flex: 1;
  gap: 2px;
  pointer-events: box-none;
`;

const Line = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  align-items: center;
  min-height: 20px;
  column-gap: ${2 * GAP_SIZE}px;
  pointer-events: box-none;
`;

/** In the lower corner, under the cross. */
const More = styled.View`
  position: absolute;
  right: 20px;
  bottom: 12px;
  flex-direction: row;
  align-items: center;
  gap: 4px;
  height: 20px;
  pointer-events: none;
`;

// A thumb needs more height than the line of text: the touch area reaches into what is above and below, but not into
// a text that can be pressed itself.
const Link = styled(Touchable)<{ $isUnderGround: boolean }>`
  flex-direction: row;
  align-items: center;
  gap: 4px;
  margin: -12px 0;
  ${({ $isUnderGround }) => $isUnderGround && 'min-height: 32px; margin-top: 0; padding-bottom: 12px;'}
`;

const Close = styled(Touchable)`
  align-items: flex-end;
  margin: -${1.25 * GAP_SIZE}px 0 -${1.25 * GAP_SIZE}px -16px;
  padding-top: ${1.25 * GAP_SIZE}px;
`;
