import type { PropsWithChildren } from 'react';
import { Animated } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { useTranslate } from '@/core/copy/translate';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { GAP_SIZE, HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { pullStyle, useNeedsButton } from '@/design-system/components/swipe/pulling';
import { fsClassValues, replayProps } from '@/design-system/components/testing/sessionReplay';
import { TextBase } from '@/design-system/components/text/TextBase';
import { cardGround } from '@/design-system/theme/cardGround';
import CustomIcon from '@/icons/CustomIcon';
import { RemoveCircledTrashIcon } from '@/icons/standalone/IconComponents';
import type { SwipeOptions } from './useSwipeToDelete';
import { useSwipeToDelete } from './useSwipeToDelete';

interface SwipeToDeleteProps extends PropsWithChildren, SwipeOptions {
  /** No row can be deleted meanwhile. */
  isLoading?: boolean;
  /** Tells this row's button from those of the others. */
  name?: string;
  testID?: string;
}

/** Makes a card of a row that is deleted by a pull to the left, or by a button where nobody pulls. */
export function SwipeToDelete({
  children,
  isLoading = false,
  name = '',
  testID,
  ...options
}: SwipeToDeleteProps) {
  const row = useSwipeToDelete(options);
  const { ask, copies, heightCard, isDeleted, isRevealed, onLayout, panHandlers, translateX } = row;
  const needsButton = useNeedsButton();
  const translateNow = useTranslate();
  const { colors } = useTheme();

  return (
    <Frame style={{ maxHeight: heightCard }} onLayout={onLayout} aria-hidden={isDeleted}>
      <Animated.View
        testID={testID}
        {...(!isLoading && !isDeleted && panHandlers)}
        style={[pullStyle, { transform: [{ translateX }] }]}
      >
        <Card {...replayProps({ fsClass: fsClassValues.fsMask })}>
          <Content>{children}</Content>
          {needsButton && (
            <DeleteButton
              accessibilityLabel={`${translateNow(copies.deleteLabel)} ${name}`.trim()}
              disabled={isLoading || isDeleted}
              onPress={ask}
            >
              <RemoveCircledTrashIcon circledColor="transparent" rectColor={colors.IconsNew.IconSecondary} />
            </DeleteButton>
          )}
        </Card>
        {isRevealed && <Cover aria-hidden focusable={false} onPress={() => row.settle(false)} />}
        {isRevealed && !isDeleted && (
          // Who cannot pull has the button on the card.
          <DeleteBox aria-hidden={needsButton} focusable={!needsButton} disabled={isLoading} onPress={ask}>
            <CustomIcon name="SystemControlsRemovefilled32" />
            <TextBase copyID={copies.deleteLabel} textType="callout1" align="center" maxFontScaling={1.2} />
          </DeleteBox>
        )}
      </Animated.View>
    </Frame>
  );
}

/** Reaches the edges of the screen, so that the card is not cut off at the page's margin. */
const Frame = styled(Animated.View)`
  overflow: hidden;
  margin: 0 -${HORIZONTAL_PADDING}px;
`;

const Card = styled.View`
  flex-direction: row;
  align-items: center;
  margin: ${GAP_SIZE / 2}px ${HORIZONTAL_PADDING}px;
  padding: 0 ${GAP_SIZE}px;
  ${cardGround}
`;

const Content = styled.View`
  flex: 1;
`;

const DeleteButton = styled(Touchable)`
  align-items: center;
  justify-content: center;
`;

/** A press on a row that stands aside only brings it back; a browser takes the end of a pull for one, too. */
const Cover = styled.Pressable`
  position: absolute;
  inset: 0;
`;

const DeleteBox = styled(Touchable)`
  position: absolute;
  top: 0;
  bottom: 0;
  right: ${HORIZONTAL_PADDING - 111}px;
  align-items: center;
  justify-content: center;
  gap: 4px;
  width: 71px;
`;
