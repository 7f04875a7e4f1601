import type { PropsWithChildren } from 'react';
import styled from 'styled-components/native';
import type { Copy, CopyOptions } from '@/core/copy/translate';
import { News } from '@/design-system/components/alerts/News';
import CustomIcon from '@/icons/CustomIcon';
import { Touchable } from '../buttons/Touchable';
import { TextBase } from '../text/TextBase';
import { Amounts } from './rows';

interface TotalFooterProps {
  label?: Copy;
  labelOptions?: CopyOptions;
  /** Written already: "$1,500 MXN"; a list for money and points. Leave it out while it is not known. */
  amount?: string | string[];
  /** Opens what the total is made of. */
  onPressTotal?: () => void;
  testID?: string;
  labelTestID?: string;
  amountTestID?: string;
  chevronTestID?: string;
}

/** The `footer` of a `FlowScreen` that costs something: the running total above its children, the step's button. */
export function TotalFooter({
  amount,
  children,
  label = 'GENERAL_FLOW_TOTAL',
  labelOptions,
  onPressTotal,
  testID,
  labelTestID,
  amountTestID,
  chevronTestID,
}: PropsWithChildren<TotalFooterProps>) {
  const total = (
    <Total aria-live="polite" aria-busy={amount === undefined} testID={onPressTotal ? undefined : testID}>
      <Label>
        <TextBase copyID={label} copyIDOptions={labelOptions} testID={labelTestID} fontColor="TextSeconday" />
        {onPressTotal && <CustomIcon name="SystemControlsChevronup16" testID={chevronTestID} />}
      </Label>
      <Amounts amount={amount ?? '–'} amountTestID={amountTestID} isTotal />
    </Total>
  );
  return (
    <>
      {onPressTotal ? (
        <Opener testID={testID} onPress={onPressTotal}>
          {total}
        </Opener>
      ) : (
        total
      )}
      {children}
    </>
  );
}

const Total = styled(News)`
  flex-flow: row wrap;
  align-items: center;
  justify-content: flex-end;
  column-gap: 16px;
  padding-bottom: 4px;
`;

const Label = styled.View`
  flex: 1 0 auto;
  max-width: 100%;
  flex-direction: row;
  align-items: center;
  gap: 4px;
`;

/** Large enough for a thumb, and no higher on the screen than a total that opens nothing. */
const Opener = styled(Touchable)`
  justify-content: center;
  margin: -8px;
  padding: 8px;
`;
