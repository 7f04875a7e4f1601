/*
 * Stacks a placeholder in layers: a clipped box in the resting color, a gradient that moves across
 * it, and unseen content under a cover, which gives the box its size where none is set.
 */
import styled, { css } from 'styled-components/native';
import { Endless } from '@/design-system/components/motion/Endless';

/** Points, or a length with its unit. */
export type Size = number | `${number}px` | `${number}%`;

interface BaseLook {
  $width?: Size;
  $height?: Size;
  $borderRadius: number;
}

const length = (size: Size): string => (typeof size === 'number' ? `${size}px` : size);

export const Container = styled.View``;

/**
 * Without a width, flex-start keeps the box from stretching across its parent. Only undefined
 * leaves a rule out: 0 still becomes 0px.
 */
export const Base = styled.View<BaseLook>`
  align-self: flex-start;
  overflow: hidden;
  border-radius: ${({ $borderRadius }) => $borderRadius}px;
  background-color: ${({ theme }) => theme.colors.SKELETON.BASE};
  ${({ $width }) => $width !== undefined && css`width: ${length($width)};`}
  ${({ $height }) => $height !== undefined && css`height: ${length($height)};`}
`;

export const AnimatedGradient = styled(Endless)`
  position: absolute;
  width: 100%;
  height: 100%;
`;

export const Invisible = styled.View`
  opacity: 0;
`;

export const Blocker = styled.View`
  position: absolute;
  top: 0px;
  right: 0px;
  bottom: 0px;
  left: 0px;
`;
