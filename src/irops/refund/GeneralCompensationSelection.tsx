import styled, { useTheme } from 'styled-components/native';
import type { CopyId } from '@/core/copy/dictionary';
import type { Copy } from '@/core/copy/translate';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { Texts } from '@/design-system/components/flow/cards';
import { useBreakpoint } from '@/design-system/components/layout/useBreakpoint';
import { cardFrame } from '@/design-system/components/selection/chosen';
import { RadioButton } from '@/design-system/components/selection/RadioButton';
import { TextBase } from '@/design-system/components/text/TextBase';
import { cardGround } from '@/design-system/theme/cardGround';
import CustomIcon from '@/icons/CustomIcon';
import type { RefundOption } from './refundOption';

interface SelectionProps {
  value: RefundOption;
  label: CopyId;
  /** Shows while this way is chosen. */
  description: CopyId;
  iconName: string;
  /** "$2,500.00"; empty where nobody knows it. */
  amount: string;
  /** Below the amount where a line has no room for both. */
  unit: Copy;
  isRecommended?: boolean;
  checked: boolean;
  onSelect: (option: RefundOption) => void;
}

/** One way to be refunded, as one of a radio group. */
export function GeneralCompensationSelection(props: SelectionProps) {
  const { amount, checked, description, iconName, isRecommended, label, onSelect, unit, value } = props;
  const { colors } = useTheme();
  const letters = useBreakpoint();
  return (
    <Frame
      role="radio"
      aria-checked={checked}
      testID={`refundOption_${value}`}
      onPress={() => onSelect(value)}
      $isChosen={checked}
    >
      <Line>
        <RadioButton isSelected={checked} />
        <Texts>
          {isRecommended && (
            <TextBase copyID="IROPS_REFUNDS_RECOMMENDED" textType="caption2" fontColor="TextSuccess" />
          )}
          <TextBase copyID={label} textType="callout1" />
          {amount !== '' && (
            <Amount>
              <TextBase textType={letters === 'high' ? 'headline' : 'title3'} hasEqualFigures>
                {amount}
              </TextBase>
              <TextBase copyID={unit} textType="callout1" />
            </Amount>
          )}
        </Texts>
        {letters === 'default' && <CustomIcon name={iconName} color={colors.Text.TextSeconday} />}
      </Line>
      {checked && <TextBase copyID={description} fontColor="TextSeconday" />}
    </Frame>
  );
}

const Frame = styled(Touchable)<{ $isChosen: boolean }>`
  gap: 12px;
  padding: 14px;
  border-width: 2px;
  ${cardGround}
  border-color: ${({ theme, $isChosen }) => cardFrame(theme, $isChosen)};
`;

const Line = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 12px;
`;

const Amount = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  align-items: baseline;
  column-gap: 4px;
`;
