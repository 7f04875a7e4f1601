/*
 * Draws a round menu button over the corner of a card, and nothing where the pulling helpers say
 * that no button is needed. It keeps no state: the owner says whether the card stands open and
 * what a press does, and the open state is passed on to assistive technology.
 */
import styled, { useTheme } from 'styled-components/native';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { useNeedsButton } from '@/design-system/components/swipe/pulling';
import { TOUCH_SIZE } from '@/design-system/theme/looks';
import CustomIcon from '@/icons/CustomIcon';

interface OptionsButtonProps {
  accessibilityLabel: string;
  isOpen: boolean;
  onPress: () => void;
}

/** Shows the button that lies beside a card, for those who can't pull the card aside. */
export function OptionsButton({ isOpen, ...button }: OptionsButtonProps) {
  const { colors } = useTheme();
  if (!useNeedsButton()) return null;
  return (
    <Corner {...button} aria-expanded={isOpen}>
      <Disc>
        <Small>
          <CustomIcon name="SystemControlsMenumore32" color={colors.IconsNew.IconInverse} />
        </Small>
      </Disc>
    </Corner>
  );
}

/**
 * Placed against the nearest parent, which spans the full row; adding the row's side padding puts
 * the button 4px inside the card itself.
 */
const Corner = styled(Touchable)`
  position: absolute;
  top: 4px;
  right: ${HORIZONTAL_PADDING + 4}px;
  align-items: center;
  justify-content: center;
  width: ${TOUCH_SIZE}px;
  height: ${TOUCH_SIZE}px;
`;

const Disc = styled.View`
  align-items: center;
  justify-content: center;
  width: 32px;
  height: 32px;
  border-radius: 16px;
  background-color: ${({ theme }) => theme.colors.OVERLAY.MAIN};
`;

/** The icon comes in one size, which fills the disc. */
const Small = styled.View`
  transform: scale(0.7);
`;
