import { useIsFocused } from '@react-navigation/native';
import type { Ref } from 'react';
import { useEffect, useRef } from 'react';
import styled from 'styled-components/native';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { CustomBottomSheetModal } from '@/design-system/components/sheets/CustomBottomSheetModal';
import type { SheetModalControls } from '@/design-system/components/sheets/sheet';
import { TextBase } from '@/design-system/components/text/TextBase';

/** Opens the notice that logins are down each time that its screen is drawn, also after it was closed. */
export function useLoginFormBottomSheet() {
  const sheetRef = useRef<SheetModalControls>(null);
  const { isLoginDown } = useStorefront();
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isLoginDown && isFocused) sheetRef.current?.present();
  });
  return { sheetRef, handleClose: () => sheetRef.current?.dismiss() };
}

export const LoginFormBottomSheet = ({
  onClose,
  ref,
}: {
  onClose: () => void;
  ref: Ref<SheetModalControls>;
}) => (
  <CustomBottomSheetModal ref={ref} enableDynamicSizing>
    <LoginFormBottomSheetContent onClose={onClose} />
  </CustomBottomSheetModal>
);

const LoginFormBottomSheetContent = ({ onClose }: { onClose: () => void }) => (
  <Notice>
    <TextBase copyID="ZQR_LOG_IN_DOWN_TITLE" textType="title3" role="heading" />
    <TextBase copyID="ZQR_LOG_IN_DOWN_TEXT" textType="body1" fontColor="TextSeconday" />
    <AppButton appearance="outline" copyID="GENERAL_CLOSE" onPress={onClose} />
  </Notice>
);

const Notice = styled.View`
  gap: 16px;
  padding: 16px ${HORIZONTAL_PADDING}px 32px;
`;
