import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import type { Copy } from '@/core/copy/translate';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { Texts } from '@/design-system/components/flow/cards';
import { chipFill, chipInk } from '@/design-system/components/selection/chosen';
import { toggleState } from '@/design-system/components/selection/toggleState';
import { TextBase } from '@/design-system/components/text/TextBase';
import { cardGround } from '@/design-system/theme/cardGround';
import { PaymentType } from '../../model/searchForm';

interface FieldProps {
  label: Copy;
  value: Copy;
  /** The value only says what belongs here. */
  isEmpty?: boolean;
  icon?: ReactNode;
  onPress: () => void;
  testID: string;
  labelTestID: string;
  valueTestID: string;
}

/** The most that the letters of a value grow. */
export const LARGEST_VALUE = 1.2;

/** A field of the search form that a picker fills in. */
export const Field = ({ icon, isEmpty, label, onPress, value, ...ids }: FieldProps) => (
  <Box testID={ids.testID} onPress={onPress}>
    <Texts>
      <TextBase
        idTest={ids.labelTestID}
        copyID={label}
        textType="caption1"
        fontColor="TextSeconday"
        numberOfLines={1}
      />
      <TextBase
        idTest={ids.valueTestID}
        copyID={value}
        textType={isEmpty ? 'body1' : 'headline'}
        fontColor={isEmpty ? 'TextSeconday' : 'TextPrimary'}
        maxFontScaling={LARGEST_VALUE}
      />
    </Texts>
    {icon}
  </Box>
);

const PAYMENT_TYPES = [
  [PaymentType.MONEY, 'BKN_SEARCHFLIGHTS_PAYMENT_METHODMONEY', 'bknHome_btn_switchMoney'],
  [PaymentType.POINTS, 'BKN_SEARCHFLIGHTS_PAYMENT_METHODPOINTS', 'bknHome_btn_switchPoints'],
] as const;

interface MoneySelectorProps {
  paymentType: PaymentType;
  onChange: (paymentType: PaymentType) => void;
}

export const MoneySelector = ({ onChange, paymentType }: MoneySelectorProps) => (
  <Pills role="group" testID="booker_pnl_moneyContainer">
    {PAYMENT_TYPES.map(([type, label, testID]) => (
      <Pill
        key={type}
        {...toggleState(type === paymentType)}
        testID={testID}
        onPress={() => onChange(type)}
        $isActive={type === paymentType}
      >
        <PillText copyID={label} textType="footnote" $isActive={type === paymentType} />
      </Pill>
    ))}
  </Pills>
);

const Box = styled(Touchable)`
  flex-grow: 1;
  flex-direction: row;
  align-items: center;
  gap: 8px;
  padding: 12px 16px;
  ${cardGround}
`;

const Pills = styled.View`
  flex-direction: row;
  gap: 8px;
`;

const Pill = styled(Touchable)<{ $isActive: boolean }>`
  justify-content: center;
  padding: 0px 20px;
  border-radius: 22px;
  background-color: ${({ theme, $isActive }) => chipFill(theme, $isActive)};
`;

const PillText = styled(TextBase)<{ $isActive: boolean }>`
  color: ${({ theme, $isActive }) => chipInk(theme, $isActive)};
`;
