/*
 * Shows one notice as an icon with its text, both in the urgent colour when the notice calls for
 * it.
 */
import styled, { useTheme } from 'styled-components/native';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import { getTextColor } from '@/design-system/components/text/textColor';
import CustomIcon from '@/icons/CustomIcon';
import { URGENT } from './badges/statusLooks';
import type { LegNotice } from './legNotices';

/** One line of what there is to know of a trip. */
export function Notice({ icon, isUrgent, text }: LegNotice) {
  // The icon takes a finished colour while the text takes a colour's name, so `URGENT` is resolved
  // through the theme for the icon. Both start from the same constant and stay alike.
  const theme = useTheme();
  return (
    <Line>
      <CustomIcon name={icon} color={isUrgent ? getTextColor(theme, URGENT) : undefined} />
      <Words copyID={text} fontColor={isUrgent ? URGENT : 'TextPrimary'} />
    </Line>
  );
}

const Line = styled.View`
  flex-direction: row;
  align-items: center;
  gap: ${GAP_SIZE}px;
`;

/**
 * Fills the rest of the row, so long text wraps beside the icon.
 */
const Words = styled(TextBase)`
  flex: 1;
`;
