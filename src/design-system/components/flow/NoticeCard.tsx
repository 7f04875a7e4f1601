import type { PropsWithChildren } from 'react';
import styled, { useTheme } from 'styled-components/native';
import type { Copy } from '@/core/copy/translate';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import type { TextColor } from '@/design-system/components/text/textColor';
import { getTextColor } from '@/design-system/components/text/textColor';
import { CORNER_RADIUS } from '@/design-system/theme/looks';
import CustomIcon from '@/icons/CustomIcon';
import type { IconName } from '@/icons/iconNames';

interface NoticeCardProps {
  icon: IconName;
  title: Copy;
  detail?: Copy;
  /** The colour of what it is about; a quiet card has none. */
  tone?: TextColor;
  testID?: string;
}

/** What the traveller has to know or do now, with the buttons for it. */
export function NoticeCard({
  children,
  detail,
  icon,
  testID,
  title,
  tone,
}: PropsWithChildren<NoticeCardProps>) {
  const theme = useTheme();
  const mark = tone && getTextColor(theme, tone);
  const { IconInverse, IconReversed } = theme.colors.IconsNew;
  return (
    <Card testID={testID} $tint={mark}>
      <Row>
        <Disc $color={mark ?? theme.colors.Background.Background5}>
          <CustomIcon name={icon} color={mark && (tone === 'WARNING' ? IconReversed : IconInverse)} />
        </Disc>
        <Words>
          <TextBase copyID={title} textType="title4" hasEqualFigures />
          {!!detail && <TextBase copyID={detail} fontColor={mark ? 'TextPrimary' : 'TextSeconday'} />}
        </Words>
      </Row>
      {children}
    </Card>
  );
}

const Card = styled.View<{ $tint?: string }>`
  gap: ${2 * GAP_SIZE}px;
  padding: ${2 * GAP_SIZE}px;
  border-radius: ${CORNER_RADIUS}px;
  background-color: ${({ theme, $tint }) => ($tint ? `${$tint}26` : theme.colors.Background.Background1)};
`;

const Row = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 12px;
`;

const Disc = styled.View<{ $color?: string }>`
  align-items: center;
  justify-content: center;
  width: 44px;
  height: 44px;
  border-radius: 22px;
  background-color: ${({ $color }) => $color};
`;

const Words = styled.View`
  flex: 1;
`;
