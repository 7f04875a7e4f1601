import styled from 'styled-components/native';
import { useTranslate } from '@/core/copy/translate';
import { DISABLED_OPACITY } from '@/design-system/theme/looks';
import { News } from '../alerts/News';
import { Touchable } from '../buttons/Touchable';
import { TextBase } from '../text/TextBase';

interface CounterProps {
  /** What is counted, in words: a screen reader says it with each button. */
  name: string;
  value: number;
  canAdd?: boolean;
  /** Above 0 unless told otherwise. */
  canRemove?: boolean;
  onAdd: () => void;
  onRemove: () => void;
  /** Its buttons are this with "_add" and "_remove". */
  testID?: string;
}

/** A number between a minus and a plus. */
export function Counter({ name, value, canAdd = true, canRemove, onAdd, onRemove, testID }: CounterProps) {
  const translate = useTranslate();
  const button = (kind: 'add' | 'remove', isOn: boolean, onPress: () => void) => (
    <Button
      testID={testID && `${testID}_${kind}`}
      aria-label={translate(kind === 'add' ? 'GENERAL_COUNTER_ADD' : 'GENERAL_COUNTER_REMOVE', { name })}
      disabled={!isOn}
      onPress={onPress}
    >
      <Disc $isOn={isOn}>
        <Stroke />
        {kind === 'add' && <Upright />}
      </Disc>
    </Button>
  );
  return (
    <Line>
      {button('remove', canRemove ?? value > 0, onRemove)}
      <News aria-live="polite">
        <Value testID={testID} textType="title4" align="center" hasEqualFigures>
          {String(value)}
        </Value>
      </News>
      {button('add', canAdd, onAdd)}
    </Line>
  );
}

const Line = styled.View`
  flex-direction: row;
  align-items: center;
  margin-right: -4px;
`;

const Value = styled(TextBase)`
  min-width: 28px;
`;

const Button = styled(Touchable)`
  align-items: center;
  justify-content: center;
`;

const Disc = styled.View<{ $isOn: boolean }>`
  align-items: center;
  justify-content: center;
  width: 36px;
  height: 36px;
  border-radius: 18px;
  opacity: ${({ $isOn }) => ($isOn ? 1 : DISABLED_OPACITY / 1.5)};
  background-color: ${({ theme }) => theme.colors.Elements.DivideInPage};
`;

const Stroke = styled.View`
  position: absolute;
  width: 14px;
  height: 2px;
  border-radius: 1px;
  background-color: ${({ theme }) => theme.colors.Text.TextPrimary};
`;

const Upright = styled(Stroke)`
  width: 2px;
  height: 14px;
`;
