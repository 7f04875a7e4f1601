import type { PropsWithChildren, ReactNode } from 'react';
import styled from 'styled-components/native';
import { BottomSheet } from './BottomSheet';
import { SheetScrollView } from './SheetScrollView';
import { useBottomSheetController } from './useBottomSheetController';

interface CustomBottomSheetProps {
  isOpen?: boolean;
  /** Runs whenever the sheet has closed, whatever closed it. */
  onClose: () => void;
  /** In points; 0 makes the sheet as high as its content. */
  height?: number;
  /** Around the content, in points. */
  padding?: number;
  /** Stands above the content and takes the place of the grab handle. */
  customHeader?: ReactNode;
  enableScrollView?: boolean;
}

/** A sheet within a screen, open while `isOpen` is true. It covers the view that it stands in. */
export function CustomBottomSheet({
  isOpen,
  onClose,
  height,
  padding = 16,
  customHeader,
  enableScrollView = false,
  children,
}: PropsWithChildren<CustomBottomSheetProps>) {
  const { bottomSheetRef, colors, snapPoints, index, handleSheetChanges } = useBottomSheetController({
    height,
    isOpen,
    onClose,
  });

  const content = (
    <BottomSheetContainer testID="booker_pnl_bottomSheetContainer">
      {customHeader && <HeaderContainer>{customHeader}</HeaderContainer>}
      <ContentContainer $padding={padding}>{children}</ContentContainer>
    </BottomSheetContainer>
  );

  return (
    <BottomSheet
      ref={bottomSheetRef}
      index={index}
      height={snapPoints?.[0]}
      handle={
        customHeader ? undefined : <Handle style={{ backgroundColor: colors.BORDER_COLORS.TOAST_PRIMARY }} />
      }
      backgroundColor={colors.Background.Background0}
      onChange={handleSheetChanges}
    >
      {/* A sheet that follows its content scrolls by itself. */}
      {enableScrollView && snapPoints ? <SheetScrollView>{content}</SheetScrollView> : content}
    </BottomSheet>
  );
}

const Handle = styled.View`
  align-self: center;
  width: 40px;
  height: 4px;
  margin: 10px 0;
  border-radius: 10px;
`;

const BottomSheetContainer = styled.View`
  flex-grow: 1;
`;

const HeaderContainer = styled.View`
  margin-top: 16px;
`;

const ContentContainer = styled.View<{ $padding: number }>`
  flex-grow: 1;
  padding: ${({ $padding }) => $padding}px;
`;
