import styled from 'styled-components/native';
import type { ScreenProps } from '@/core/navigation/navigation';
import type { RootParams } from '@/core/navigation/params';
import { useBarHeight } from '@/design-system/components/containers/AboveBar';
import { SHEET_BACKDROP_OPACITY } from '@/design-system/components/sheets/sheetLooks';
import { useRouteDialog } from '@/design-system/components/sheets/useRouteDialog';

/** Shows the content that the route was opened with, at the lower edge over the darkened screen. */
export function NewBottomSheetView({ route }: ScreenProps<RootParams, 'ModalNewFeatures'>) {
  const dialog = useRouteDialog();
  return (
    <Ground {...dialog}>
      <Shade />
      <Sheet $bottom={useBarHeight()}>{route.params.children}</Sheet>
    </Ground>
  );
}

const Ground = styled.View`
  flex: 1;
  justify-content: flex-end;
`;

const Shade = styled.View`
  position: absolute;
  inset: 0;
  background-color: ${({ theme }) => theme.colors.System.SystemBlack};
  opacity: ${SHEET_BACKDROP_OPACITY};
`;

const Sheet = styled.View<{ $bottom: number }>`
  max-height: 100%;
  padding-bottom: ${({ $bottom }) => $bottom}px;
  overflow: hidden;
  border-top-left-radius: 16px;
  border-top-right-radius: 16px;
  background-color: ${({ theme }) => theme.colors.MAIN_BACKGROUNDS.PRIMARY};
`;
