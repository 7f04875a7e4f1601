import styled from 'styled-components/native';
import { TOUCH_SIZE } from '@/design-system/theme/looks';

/** What a menu is opened from, large enough for a thumb. */
export const MenuTrigger = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: center;
  gap: 4px;
  min-width: ${TOUCH_SIZE}px;
  min-height: ${TOUCH_SIZE}px;
`;
