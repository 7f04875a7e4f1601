import styled from 'styled-components/native';
import { Row } from '@/design-system/components/flow/cards';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import { CORNER_RADIUS } from '@/design-system/theme/looks';
import CustomIcon from '@/icons/CustomIcon';
import type { IconName } from '@/icons/iconNames';

interface GeneralBenefitPointsProps {
  icon: IconName;
  /** The text as it is shown, and no copy id. */
  title: string;
  colorTier: string;
}

/** One thing to know about the points, with its icon in the colour of the member's level. */
export const GeneralBenefitPoints = ({ colorTier, icon, title }: GeneralBenefitPointsProps) => (
  <Group>
    <CustomIcon name={icon} color={colorTier} />
    <Title textType="body3">{title}</Title>
  </Group>
);

const Group = styled(Row)`
  padding: ${GAP_SIZE}px 16px;
  border-radius: ${CORNER_RADIUS}px;
  background-color: ${({ theme }) => theme.colors.Background.Background0};
`;

const Title = styled(TextBase)`
  flex: 1;
`;
