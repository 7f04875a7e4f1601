/*
 * Wraps a card in a row that can be pulled aside to uncover a remove button. The hook supplies the
 * gesture handlers, the offset and the row's height; card, cover and both buttons sit in the one
 * view that moves, so they shift together. The options button and the cover settle the row open or
 * closed without a gesture, and removing shrinks the row until it is gone.
 */
import type { PropsWithChildren } from 'react';
import { Animated } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { useTranslate } from '@/core/copy/translate';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { pullStyle } from '@/design-system/components/swipe/pulling';
import { TextBase } from '@/design-system/components/text/TextBase';
import { RemoveCircledTrashIcon } from '@/icons/standalone/IconComponents';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { OptionsButton } from './OptionsButton';
import { useSwipeToDelete } from './useSwipeToDelete';

interface SwipeToDeleteProps extends PropsWithChildren {
  reservation: FlightDetail;
  isLoading?: boolean;
  onSwipingChange?: (isSwiping: boolean) => void;
}

/** Lets a card be pulled to the left, where it can be removed from the list. */
export function SwipeToDelete({
  children,
  isLoading = false,
  onSwipingChange,
  reservation,
}: SwipeToDeleteProps) {
  const row = useSwipeToDelete({ onSwipingChange, reservation });
  const { heightCard, isDeleted, isRevealed, panHandlers, remove, settle, translateX } = row;
  const translateNow = useTranslate();
  const { colors } = useTheme();

  // Comes after all the hooks, so their order stays the same when loading ends. The plain card
  // keeps its margins and has neither gesture nor button.
  if (row.hideSwipeToDelete || isLoading) return <Margins>{children}</Margins>;

  const trip = reservation.reservationCode;
  return (
    <Frame style={{ maxHeight: heightCard }} onLayout={row.onLayout}>
      <Animated.View {...panHandlers} style={[pullStyle, { transform: [{ translateX }] }]}>
        <Margins>{children}</Margins>
        {isRevealed && <Cover aria-hidden focusable={false} onPress={() => settle(false)} />}
        <OptionsButton
          accessibilityLabel={translateNow('TH_MY_TRIPS_OPTIONS', { trip })}
          isOpen={isRevealed}
          onPress={() => settle(!isRevealed)}
        />
        {isRevealed && !isDeleted && (
          <RemoveBox accessibilityLabel={translateNow('TH_MY_TRIPS_REMOVE_TRIP', { trip })} onPress={remove}>
            <RemoveCircledTrashIcon rectColor={colors.BLACK_TO_WHITE_SHADES.LIGHTER_GRAY} />
            <TextBase copyID="TH_MY_TRIPS_REMOVE" textType="callout1" align="center" maxFontScaling={1.2} />
          </RemoveBox>
        )}
      </Animated.View>
    </Frame>
  );
}

/**
 * Clips the remove box while it lies beyond the right edge, and the card itself while the height
 * shrinks to 0.
 */
const Frame = styled(Animated.View)`
  overflow: hidden;
`;

const Margins = styled.View`
  padding: 0 ${HORIZONTAL_PADDING}px;
`;

/** A press on a card that stands aside only brings it back. */
const Cover = styled.Pressable`
  position: absolute;
  inset: 0;
`;

/**
 * The row ends one side padding after the card, so taking that padding off the gap leaves exactly
 * 40px between card and box. The top margin is 75 / 2 + 8 = 45.5px upwards, which puts the centre
 * of the box 8px above half the row's height.
 */
const BOX = { width: 71, height: 75, gap: 40 };

/** Waits beyond the edge of the screen, level with the middle of the card. */
const RemoveBox = styled(Touchable)`
  position: absolute;
  left: 100%;
  top: 50%;
  align-items: center;
  justify-content: center;
  gap: 11px;
  width: ${BOX.width}px;
  height: ${BOX.height}px;
  margin-top: -${BOX.height / 2 + 8}px;
  margin-left: ${BOX.gap - HORIZONTAL_PADDING}px;
`;
