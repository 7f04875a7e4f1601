import type { PropsWithChildren, ReactNode } from 'react';
import { Children } from 'react';
import { StyleSheet } from 'react-native';
import styled from 'styled-components/native';
import type { Copy, CopyOptions } from '@/core/copy/translate';
import { asIs } from '@/core/copy/translate';
import { initialsOf } from '@/core/text/text';
import CustomIcon from '@/icons/CustomIcon';
import { Touchable } from '../buttons/Touchable';
import { asWideAs, useLeastWidth } from '../layout/beside';
import { TextBase } from '../text/TextBase';
import type { TextColor } from '../text/textColor';
import { Row, Texts } from './cards';

// The rows of a `CardList`.

interface FlowRowProps {
  /** Stands before the texts; above them where a word has no room beside it. */
  icon?: ReactNode;
  /** The icon is ticked to choose the row, and stays beside its texts. */
  isChoice?: boolean;
  title: Copy;
  titleOptions?: CopyOptions;
  titleColor?: TextColor;
  /** A quiet line under the title. */
  detail?: Copy;
  detailOptions?: CopyOptions;
  detailColor?: TextColor;
  /** What was chosen and not delivered. */
  isStruck?: boolean;
  /** Keeps the texts out of the session replay. */
  isMasked?: boolean;
  /** Makes a button of the whole row, with a chevron. Its children then hold nothing that can be pressed. */
  onPress?: () => void;
  isDisabled?: boolean;
  /** Its children are no wider than an icon, and stay beside the texts. */
  endsInIcon?: boolean;
  /** Of a title that ends with a sign of its own. */
  hidesChevron?: boolean;
  testID?: string;
  titleTestID?: string;
  detailTestID?: string;
  chevronTestID?: string;
}

/** A title, a line under it, and its children at the right end: below the texts where both have no room. */
export function FlowRow({
  children,
  icon,
  isChoice = false,
  title,
  titleOptions,
  titleColor,
  detail,
  detailOptions,
  detailColor = 'TextSeconday',
  isStruck = false,
  isMasked = false,
  onPress,
  isDisabled = false,
  hidesChevron = false,
  endsInIcon = false,
  testID,
  titleTestID,
  detailTestID,
  chevronTestID,
}: PropsWithChildren<FlowRowProps>) {
  const hasChildren = Children.toArray(children).length > 0;
  const wraps = hasChildren && !endsInIcon;
  const hasChevron = onPress && !isDisabled && !hidesChevron;
  const least = Math.max(
    useLeastWidth('body2', title, titleOptions),
    useLeastWidth('body3', detail, detailOptions),
  );
  const row = (
    <Row testID={onPress ? undefined : testID} style={wraps && styles.row}>
      <Lead
        style={[!isChoice && styles.lead, wraps ? asWideAs(icon ? least + ICON_ROOM : least) : styles.alone]}
      >
        {icon}
        <Texts style={!isChoice && asWideAs(least)}>
          <TextBase
            copyID={title}
            copyIDOptions={titleOptions}
            testID={titleTestID}
            textType="body2"
            fontColor={titleColor}
            textDecorationLine={isStruck ? 'line-through' : 'none'}
            isMasked={isMasked}
          />
          {!!detail && (
            <TextBase
              copyID={detail}
              copyIDOptions={detailOptions}
              testID={detailTestID}
              fontColor={detailColor}
              isMasked={isMasked}
            />
          )}
        </Texts>
      </Lead>
      {(hasChildren || hasChevron) && (
        <End>
          {children}
          {hasChevron && <CustomIcon name="SystemControlsChevronright24" testID={chevronTestID} />}
        </End>
      )}
    </Row>
  );
  if (!onPress) return row;
  return (
    <Touchable testID={testID} disabled={isDisabled} onPress={onPress}>
      {row}
    </Touchable>
  );
}

interface AmountsProps {
  /** Written already: "$1,500 MXN". A list for money and points, one under the other. */
  amount: string | string[];
  isStruck?: boolean;
  isTotal?: boolean;
  amountTestID?: string;
}

/** Amounts at the right end of a row. */
export function Amounts({ amount, amountTestID, isStruck = false, isTotal = false }: AmountsProps) {
  return (
    <Figures testID={amountTestID}>
      {[amount].flat().map((text) => (
        <TextBase
          key={text}
          textType={isTotal ? 'title4' : 'body2'}
          align="right"
          hasEqualFigures
          textDecorationLine={isStruck ? 'line-through' : 'none'}
        >
          {text}
        </TextBase>
      ))}
    </Figures>
  );
}

/** What something costs. */
export function PriceRow({
  amount,
  amountTestID,
  children,
  isTotal,
  ...row
}: PropsWithChildren<FlowRowProps & AmountsProps>) {
  return (
    <FlowRow {...row}>
      <Amounts amount={amount} amountTestID={amountTestID} isStruck={row.isStruck} isTotal={isTotal} />
      {children}
    </FlowRow>
  );
}

interface PassengerRowProps extends Omit<FlowRowProps, 'title' | 'titleOptions' | 'icon'> {
  name: string;
  /** A name does not tell where the last name begins: without these its first and its last word count. */
  initials?: string;
}

/** A traveller by name, behind their initials. */
export function PassengerRow({ initials, name, ...row }: PropsWithChildren<PassengerRowProps>) {
  const [first, ...others] = name.split(' ');
  const badge = (
    <Initials aria-hidden>
      <TextBase textType="footnote" maxFontScaling={1.2} isMasked>
        {initials || initialsOf(first, others.at(-1))}
      </TextBase>
    </Initials>
  );
  return <FlowRow isMasked endsInIcon {...row} title={asIs(name)} icon={badge} />;
}

/** An icon, and the gap behind it. */
const ICON_ROOM = 36;

const styles = StyleSheet.create({
  row: { flexWrap: 'wrap', justifyContent: 'flex-end', rowGap: 4 },
  lead: { flexWrap: 'wrap' },
  alone: { flex: 1 },
});

const Lead = styled.View`
  flex-direction: row;
  align-items: center;
  column-gap: 12px;
  row-gap: 4px;
`;

const End = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 12px;
  max-width: 100%;
`;

const Figures = styled.View`
  flex-shrink: 1;
`;

const Initials = styled.View`
  align-items: center;
  justify-content: center;
  width: 40px;
  height: 40px;
  border-radius: 20px;
  background-color: ${({ theme }) => theme.colors.Elements.DivideInPage};
`;
