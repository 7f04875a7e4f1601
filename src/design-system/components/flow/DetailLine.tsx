import styled from 'styled-components/native';
import type { Copy, CopyOptions } from '@/core/copy/translate';
import { asIs } from '@/core/copy/translate';
import { asWideAs, useLeastWidth } from '../layout/beside';
import { TextBase } from '../text/TextBase';

interface DetailLineProps {
  label: Copy;
  labelOptions?: CopyOptions;
  /** Follows the label, quietly. */
  note?: string;
  /** Written already: "$1,500 MXN". */
  amount: Copy;
  isQuiet?: boolean;
  /** One passenger's share of the line above. */
  isShare?: boolean;
  /** Keeps the amount out of the session replay. */
  isMasked?: boolean;
  testID?: string;
  labelTestID?: string;
  noteTestID?: string;
  amountTestID?: string;
}

/** One part of a sum: its name at the left, its amount at the right, or below it. */
export function DetailLine({
  amount,
  isMasked,
  isQuiet,
  isShare = false,
  label,
  labelOptions,
  note,
  testID,
  labelTestID,
  noteTestID,
  amountTestID,
}: DetailLineProps) {
  const least = useLeastWidth('callout1', label, labelOptions);
  return (
    <Line testID={testID} $isShare={isShare}>
      <TextBase
        copyID={label}
        copyIDOptions={labelOptions}
        testID={labelTestID}
        textType="callout1"
        fontColor={isQuiet || isShare ? 'TextSeconday' : 'TextPrimary'}
        isMasked={isShare}
        style={asWideAs(least)}
      >
        {note && (
          <TextBase copyID={asIs(note)} testID={noteTestID} textType="callout1" fontColor="TextSeconday" />
        )}
      </TextBase>
      <TextBase
        copyID={amount}
        testID={amountTestID}
        textType="callout1"
        fontColor="TextSeconday"
        align="right"
        hasEqualFigures
        isMasked={isMasked}
      />
    </Line>
  );
}

const Line = styled.View<{ $isShare: boolean }>`
  flex-flow: row wrap;
  align-items: flex-start;
  justify-content: flex-end;
  column-gap: 12px;
  padding-left: ${({ $isShare }) => ($isShare ? 12 : 0)}px;
`;
