/*
 * Gives either kind of fare icon the same margin on its right, so that what follows starts at the
 * same distance. An empty path counts as none and leads to the plain seat.
 */
import type { ReactElement } from 'react';
import styled, { useTheme } from 'styled-components/native';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import CustomIcon from '@/icons/CustomIcon';
import { SvgIconCached } from './SvgIconCached';

/** An icon of the CMS, or a plain seat for a fare without one. */
export const mapCMSIconToSystemIcon = (image?: string): ReactElement =>
  image ? <CMSIcon image={image} /> : <PlainSeat />;

const PlainSeat = () => (
  <ViewSvgContainer>
    <CustomIcon name="SystemSeatsPlain24" />
  </ViewSvgContainer>
);

/**
 * A component of its own, since the theme comes from a hook and the mapping above is a plain
 * function.
 */
function CMSIcon({ image }: { image: string }) {
  const { colors } = useTheme();
  return (
    <ViewSvgContainer>
      <SvgIconCached image={image} width={18} height={18} color={colors.Text.TextPrimary} />
    </ViewSvgContainer>
  );
}

const ViewSvgContainer = styled.View`
  margin-right: ${GAP_SIZE}px;
`;
