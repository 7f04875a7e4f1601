import type { ReactElement } from 'react';
import styled from 'styled-components/native';
import type { Copy } from '@/core/copy/translate';
import { asIs } from '@/core/copy/translate';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { Card } from '@/design-system/components/flow/cards';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useTheme } from '@/design-system/theme/GlobalThemeContext';
import CustomIcon from '@/icons/CustomIcon';
import type { IconName } from '@/icons/iconNames';
import { useFrame } from '@/platform/frame';
import { scaleEarnsHeight } from './waysToEarn';

interface RedeemItemWaysEarnProps {
  icon: ReactElement;
  title: string;
  description: string;
  /** The last line: what can be done, or where. */
  textLink: Copy;
  /** Without it the last line only tells. */
  onPressTextLink?: () => void;
  /** Stands behind the words of the link. */
  linkIcon?: IconName;
  /** Makes a card in a carousel as high as the carousel. */
  minHeight?: number;
}

/** The heights of `waysToEarn` are for cards with a picture; those with an icon take half of them. */
export const CARD_SCALE = 0.5;

/** A way to earn or to spend points. */
export function RedeemItemWaysEarn(way: RedeemItemWaysEarnProps) {
  const { description, icon, linkIcon, onPressTextLink, textLink, title } = way;
  const { fontScale, width } = useFrame();
  const { TextLinks } = useTheme().theme.colors.Text;
  const minHeight = way.minHeight ?? scaleEarnsHeight(width, textLink === '', CARD_SCALE * fontScale);
  return (
    <Way style={{ minHeight }} $hasLink={onPressTextLink !== undefined}>
      {icon}
      <Texts>
        <TextBase copyID={asIs(title)} textType="body2" />
        <TextBase copyID={asIs(description)} fontColor="TextSeconday" />
      </Texts>
      {onPressTextLink ? (
        <Link onPress={onPressTextLink}>
          <LinkText copyID={textLink} textType="footnote" fontColor="TextLinks" />
          {linkIcon && <CustomIcon name={linkIcon} color={TextLinks} />}
        </Link>
      ) : (
        <TextBase copyID={textLink} textType="caption2" />
      )}
    </Way>
  );
}

/** As high as its neighbours. */
const Way = styled(Card)<{ $hasLink: boolean }>`
  flex-grow: 1;
  gap: ${({ $hasLink }) => ($hasLink ? 8 : 12)}px;
  padding-bottom: ${({ $hasLink }) => ($hasLink ? 4 : 16)}px;
`;

const Texts = styled.View`
  flex-grow: 1;
  gap: 2px;
`;

const Link = styled(Touchable)`
  flex-direction: row;
  align-items: center;
  align-self: flex-start;
  gap: 2px;
  padding: 8px 0;
`;

const LinkText = styled(TextBase)`
  flex-shrink: 1;
`;
