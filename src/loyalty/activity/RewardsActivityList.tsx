import type { ReactElement, Ref } from 'react';
import { memo, useCallback, useDeferredValue, useImperativeHandle, useRef, useState } from 'react';
import type { ViewToken } from 'react-native';
import { FlatList } from 'react-native';
import styled from 'styled-components/native';
import type { PatternTable } from '@/core/dates/wallClock';
import { DAY_AND_MONTH, localLabel } from '@/core/dates/wallClock';
import { formatNumberWithComma } from '@/core/money/money';
import { upperFirst } from '@/core/text/text';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { useBarHeight } from '@/design-system/components/containers/AboveBar';
import { Divider, Row, Texts } from '@/design-system/components/flow/cards';
import { GAP_SIZE, HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { useBreakpoint } from '@/design-system/components/layout/useBreakpoint';
import { TextBase } from '@/design-system/components/text/TextBase';
import { CORNER_RADIUS } from '@/design-system/theme/looks';
import { useReducedMotion } from '@/design-system/theme/useReducedMotion';
import CustomIcon from '@/icons/CustomIcon';
import type { Frame } from '@/platform/frame';
import { useFrame } from '@/platform/frame';
import type { ActivityRow, ActivityTransaction } from './movements';
import { RewardsWrapper } from './RewardsWrapper';

interface RewardsActivityListProps {
  rows: ActivityRow[];
  /** Stands above the months and scrolls with them. */
  header: ReactElement;
  /** Stands for the months while there are none. */
  nothing: ReactElement;
  openDetail: (movement: ActivityTransaction) => void;
}

const ROWS_ON_A_SCREEN = 10;
const LARGEST_SCALE = 2;
/** The longest month fits into one line. */
const LARGEST_TITLE_SCALE = 1.4;

/** The width of a row that is not text; then that of a letter, and how many letters follow the qualifying points. */
const BESIDE_TEXTS = 2 * HORIZONTAL_PADDING + 2 * 16 + 24 + 12;
const LETTER = 8;
const QUALIFYING = 13;

/** Where each row lies, by the padding and the lines of its kind: a fling runs through thousands of them at once. */
function layoutOf(rows: readonly ActivityRow[], { fontScale, width }: Frame, isLargeText: boolean) {
  const scale = Math.min(fontScale, LARGEST_SCALE);
  const lettersInLine = (width - BESIDE_TEXTS) / (LETTER * scale);
  let offset = 0;
  return rows.map((row, index) => {
    const length =
      row.month === undefined
        ? 35 + (isLargeText ? largeTextHeightOf(row.movement, lettersInLine) : 42) * scale
        : 24 + 24 * Math.min(scale, LARGEST_TITLE_SCALE);
    offset += length;
    return { index, length, offset: offset - length };
  });
}

/** Large texts have a line each, and the qualifying points two where they need them. */
function largeTextHeightOf({ qualificablePoints }: ActivityTransaction, lettersInLine: number): number {
  if (!qualificablePoints) return 64;
  return signed(qualificablePoints).length + QUALIFYING > lettersInLine ? 104 : 84;
}

function useRewardsActivityListController() {
  const list = useRef<FlatList<ActivityRow>>(null);
  const backToTop = useRef<BackToTopControls>(null);
  const isStill = useReducedMotion();
  return {
    backToTop,
    list,
    // The list refuses a new function later on.
    onVisibleIndicesChanged: useCallback(
      ({ viewableItems }: { viewableItems: ViewToken[] }) =>
        backToTop.current?.updateVisibility(viewableItems.map(({ index }) => index ?? -1)),
      [],
    ),
    scrollToTop: () => list.current?.scrollToOffset({ offset: 0, animated: !isStill }),
  };
}

/** The movements under the titles of their months, which stay at the top. */
export function RewardsActivityList({ header, nothing, openDetail, rows }: RewardsActivityListProps) {
  const { backToTop, list, onVisibleIndicesChanged, scrollToTop } = useRewardsActivityListController();
  const bottom = useBarHeight();
  const isLargeText = useBreakpoint() === 'high';
  const layout = layoutOf(rows, useFrame(), isLargeText);
  // The header counts as the first.
  const titles = rows.flatMap(({ month }, index) => (month === undefined ? [] : [index + 1]));
  return (
    <ContentView>
      <FlatList
        ref={list}
        data={rows}
        keyExtractor={({ key }) => key}
        renderItem={({ index, item }) =>
          item.month === undefined ? (
            <RewardsActivityItem
              row={item}
              height={layout[index]?.length}
              isAtOnce={index < ROWS_ON_A_SCREEN}
              isLargeText={isLargeText}
              openDetail={openDetail}
            />
          ) : (
            <MonthTitle month={item.month} />
          )
        }
        getItemLayout={(_rows, index) => layout[index] ?? { index, length: 0, offset: 0 }}
        stickyHeaderIndices={titles}
        onViewableItemsChanged={onVisibleIndicesChanged}
        initialNumToRender={ROWS_ON_A_SCREEN}
        // A few at a time keep the scrolling smooth on a slow phone.
        maxToRenderPerBatch={2}
        windowSize={4}
        ListHeaderComponent={header}
        ListEmptyComponent={nothing}
        ListFooterComponent={
          <End>
            <RewardsWrapper />
          </End>
        }
        contentContainerStyle={{
          flexGrow: 1,
          paddingHorizontal: HORIZONTAL_PADDING,
          // The button that floats above the end needs room.
          paddingBottom: 12 * GAP_SIZE + bottom,
        }}
      />
      <RewardsActivityButtonBackToTop ref={backToTop} handleOnPressBackToTop={scrollToTop} />
    </ContentView>
  );
}

interface BackToTopControls {
  updateVisibility: (visibleRows: readonly number[]) => void;
}

interface BackToTopProps {
  ref: Ref<BackToTopControls>;
  handleOnPressBackToTop: () => void;
}

/** Draws itself alone anew while the list scrolls. */
function RewardsActivityButtonBackToTop({ handleOnPressBackToTop, ref }: BackToTopProps) {
  const [isShown, setIsShown] = useState(false);
  useImperativeHandle(ref, () => ({
    updateVisibility: (visibleRows) => setIsShown(visibleRows.length > 0 && !visibleRows.includes(1)),
  }));
  if (!isShown) return null;
  return (
    <ContainerButtonTop pointerEvents="box-none">
      <WrapperButtonTop>
        <AppButton
          appearance="outline"
          isSmall
          autoWidth
          copyID="ZQR_MY_ACTIVITY_BACK_TO_TOP"
          iconRight={<CustomIcon name="SystemArrowUp" />}
          onPress={handleOnPressBackToTop}
        />
      </WrapperButtonTop>
    </ContainerButtonTop>
  );
}

const MONTH: PatternTable = { en: 'MMMM YYYY', es: 'MMMM [de] YYYY' };

const MonthTitle = ({ month }: { month: string }) => (
  <TitleView>
    <TextBase textType="title4" maxFontScaling={LARGEST_TITLE_SCALE} role="heading">
      {upperFirst(localLabel(`${month}-01`, MONTH))}
    </TextBase>
  </TitleView>
);

type MovementRow = Extract<ActivityRow, { month?: undefined }>;

interface RewardsActivityItemProps extends MovementProps {
  height?: number;
  /** Else the row is filled in between two frames, so that a fling stays smooth on a slow phone. */
  isAtOnce: boolean;
}

/** The list asks for all its rows again whenever it adds some. */
const RewardsActivityItem = memo(function RewardsActivityItem({
  height,
  isAtOnce,
  ...movement
}: RewardsActivityItemProps) {
  const isWritten = useDeferredValue(true, isAtOnce);
  const { isFirst, isLast } = movement.row;
  return (
    <Surface
      $isFirst={isFirst}
      $isLast={isLast}
      style={isWritten ? movement.isLargeText && { minHeight: height } : { height }}
    >
      {isWritten && <Movement {...movement} />}
    </Surface>
  );
});

interface MovementProps extends Pick<RewardsActivityListProps, 'openDetail'> {
  row: MovementRow;
  isLargeText: boolean;
}

function Movement({ isLargeText, openDetail, row: { isFirst, movement } }: MovementProps) {
  const { date, description, icon, isGift, qualificablePoints, zqPoints } = movement;
  return (
    <>
      {!isFirst && <Divider />}
      <Touchable onPress={() => openDetail(movement)}>
        <Row>
          <IconBox>
            <CustomIcon name={icon} />
          </IconBox>
          <Texts>
            <Line $isColumn={isLargeText}>
              <Wide textType="body2" numberOfLines={1}>
                {description}
              </Wide>
              {isGift ? (
                <TextBase copyID="ZQR_MY_ACTIVITY_GIFT" textType="body2" />
              ) : (
                <TextBase textType="body2" hasEqualFigures isMasked>
                  {signed(zqPoints)}
                </TextBase>
              )}
            </Line>
            <Line $isColumn={isLargeText}>
              <Wide fontColor="TextSeconday" numberOfLines={1}>
                {localLabel(date, DAY_AND_MONTH)}
              </Wide>
              {!!qualificablePoints && (
                <TextBase
                  copyID="ZQR_MY_ACTIVITY_QUALIFYING"
                  copyIDOptions={{ points: signed(qualificablePoints) }}
                  fontColor="TextSeconday"
                  numberOfLines={isLargeText ? 2 : 1}
                  isMasked
                />
              )}
            </Line>
          </Texts>
        </Row>
      </Touchable>
    </>
  );
}

const signed = (points = 0): string => `${points > 0 ? '+' : ''}${formatNumberWithComma(points)}`;

const ContentView = styled.View`
  flex: 1;
`;

const TitleView = styled.View`
  padding: ${2 * GAP_SIZE}px 0 ${GAP_SIZE}px;
  background-color: ${({ theme }) => theme.colors.Background.Background0};
`;

/** The movements of a month share one card. */
const Surface = styled.View<{ $isFirst: boolean; $isLast: boolean }>`
  padding: 0 16px;
  border-top-left-radius: ${({ $isFirst }) => ($isFirst ? CORNER_RADIUS : 0)}px;
  border-top-right-radius: ${({ $isFirst }) => ($isFirst ? CORNER_RADIUS : 0)}px;
  border-bottom-left-radius: ${({ $isLast }) => ($isLast ? CORNER_RADIUS : 0)}px;
  border-bottom-right-radius: ${({ $isLast }) => ($isLast ? CORNER_RADIUS : 0)}px;
  background-color: ${({ theme }) => theme.colors.Background.Background1};
`;

const IconBox = styled.View`
  align-items: center;
  width: 24px;
`;

const Line = styled.View<{ $isColumn: boolean }>`
  flex-direction: ${({ $isColumn }) => ($isColumn ? 'column' : 'row')};
  column-gap: ${GAP_SIZE}px;
`;

const Wide = styled(TextBase)`
  flex: 1 1 auto;
`;

const End = styled.View`
  padding-top: ${4 * GAP_SIZE}px;
`;

const ContainerButtonTop = styled.View`
  position: absolute;
  right: 0;
  bottom: 30px;
  left: 0;
  align-items: center;
`;

const WrapperButtonTop = styled.View`
  border-radius: ${CORNER_RADIUS}px;
  background-color: ${({ theme }) => theme.colors.Background.Background0};
`;
