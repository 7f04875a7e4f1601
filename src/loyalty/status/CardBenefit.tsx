import styled from 'styled-components/native';
import { asIs } from '@/core/copy/translate';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { Card } from '@/design-system/components/flow/cards';
import { useBreakpoint } from '@/design-system/components/layout/useBreakpoint';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useTheme } from '@/design-system/theme/GlobalThemeContext';
import CustomIcon from '@/icons/CustomIcon';
import type { IconName } from '@/icons/iconNames';

interface CardBenefitProps {
  icon: IconName;
  color?: string;
  title: string;
  description: string;
  /** Without it the card only tells. */
  textButton: string;
  onPress: () => void;
}

/** A benefit that the member has, with the way to use it. */
export function CardBenefit({ color, description, icon, onPress, textButton, title }: CardBenefitProps) {
  const { TextLinks } = useTheme().theme.colors.Text;
  const isLargeText = useBreakpoint() === 'high';
  return (
    <Container $hasLink={textButton !== ''} $isLargeText={isLargeText}>
      <Texts style={isLargeText ? { flexGrow: 1 } : { flex: 1 }}>
        <TextBase copyID={asIs(title)} textType="body2" />
        <TextBase copyID={asIs(description)} fontColor="TextSeconday" />
        {textButton !== '' && (
          <Link onPress={onPress}>
            <TextBase copyID={asIs(textButton)} textType="footnote" fontColor="TextLinks" />
            <CustomIcon name="SystemControlsChevronright16" color={TextLinks} />
          </Link>
        )}
      </Texts>
      <CustomIcon name={icon} color={color} />
    </Container>
  );
}

/** As high as its neighbours. Large letters need the width that the picture has beside others. */
const Container = styled(Card)<{ $hasLink: boolean; $isLargeText: boolean }>`
  flex-direction: ${({ $isLargeText }) => ($isLargeText ? 'column-reverse' : 'row')};
  flex-grow: 1;
  gap: 16px;
  padding-bottom: ${({ $hasLink }) => ($hasLink ? 4 : 16)}px;
`;

const Texts = styled.View`
  gap: 2px;
`;

const Link = styled(Touchable)`
  flex-direction: row;
  align-items: center;
  align-self: flex-start;
  gap: 2px;
  margin-top: auto;
`;
