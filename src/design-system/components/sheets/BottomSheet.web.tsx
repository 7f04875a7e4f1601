import { useImperativeHandle } from 'react';
import { Animated, ScrollView } from 'react-native';
import styled, { css } from 'styled-components/native';
import { useTranslate } from '@/core/copy/translate';
import type { BottomSheetProps, SheetHeight } from './sheet';
import { SHEET_BACKDROP_OPACITY, SHEET_RADIUS } from './sheetLooks';
import { useSheetDrag } from './useSheetDrag';
import { useSheetMotion } from './useSheetMotion';

/** A sheet within a screen, opened and closed by its ref; it covers the view that it stands in. */
export function BottomSheet({
  ref,
  index = 0,
  children,
  height,
  handle,
  backgroundColor,
  topInset = 0,
  pressBehavior = 'close',
  enablePanDownToClose = true,
  enableContentPanningGesture = true,
  onChange,
  accessibilityLabel,
  testID,
}: BottomSheetProps) {
  const { layer, isShown, slide, drag, expand, close, closeOnceRisen } = useSheetMotion(index >= 0, onChange);
  const { ofHandle, ofContent } = useSheetDrag(drag, close);
  const translateNow = useTranslate();
  useImperativeHandle(ref, () => ({ expand, close }));

  const backdrop = slide.interpolate({ inputRange: [0, 1], outputRange: [0, SHEET_BACKDROP_OPACITY] });
  const offset = slide.interpolate({ inputRange: [0, 1], outputRange: ['100%', '0%'] });

  return (
    <Layer
      ref={layer}
      role="dialog"
      aria-modal
      aria-label={accessibilityLabel}
      testID={testID}
      $isShown={isShown}
      $topInset={topInset}
    >
      <Backdrop style={{ opacity: backdrop }} />
      {pressBehavior === 'close' && (
        <CloseArea
          role="button"
          aria-label={translateNow('GENERAL_CLOSE')}
          tabIndex={-1}
          onPress={closeOnceRisen}
        />
      )}
      <Panel
        {...(enablePanDownToClose && enableContentPanningGesture && ofContent)}
        style={{ transform: [{ translateY: offset }, { translateY: drag }] }}
        $color={backgroundColor}
        $height={height}
      >
        {handle && <HandleArea {...(enablePanDownToClose && ofHandle)}>{handle}</HandleArea>}
        {height === undefined ? (
          <ScrollView keyboardShouldPersistTaps="handled">{children}</ScrollView>
        ) : (
          <Body>{children}</Body>
        )}
      </Panel>
    </Layer>
  );
}

const fill = css`
  position: absolute;
  inset: 0;
`;

// Clipped, not hidden: what takes the focus while the sheet rises would scroll the layer, and the sheet off its place.
const Layer = styled.View<{ $isShown: boolean; $topInset: number }>`
  ${fill}
  display: ${({ $isShown }) => ($isShown ? 'flex' : 'none')};
  justify-content: flex-end;
  padding-top: ${({ $topInset }) => $topInset}px;
  overflow: clip;
`;

const Backdrop = styled(Animated.View)`
  ${fill}
  background-color: ${({ theme }) => theme.colors.System.SystemBlack};
`;

const CloseArea = styled.Pressable`
  ${fill}
  cursor: auto;
`;

const Panel = styled(Animated.View)<{ $color: string; $height?: SheetHeight }>`
  max-height: 100%;
  border-top-left-radius: ${SHEET_RADIUS}px;
  border-top-right-radius: ${SHEET_RADIUS}px;
  overflow: hidden;
  background-color: ${({ $color }) => $color};
  ${({ $height }) =>
    $height !== undefined && css`height: ${typeof $height === 'number' ? `${$height}px` : $height};`}
`;

const HandleArea = styled.View`
  touch-action: none;
`;

const Body = styled.View`
  flex: 1;
  min-height: 0;
`;
