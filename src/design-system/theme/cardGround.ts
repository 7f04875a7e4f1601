import { css } from 'styled-components/native';
import { CORNER_RADIUS } from './looks';

/** The corners and the ground of a card, for the styles of whatever is one. */
export const cardGround = css`
  border-radius: ${CORNER_RADIUS}px;
  background-color: ${({ theme }) => theme.colors.Background.Background1};
`;
