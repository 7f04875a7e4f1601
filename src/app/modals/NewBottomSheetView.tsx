import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import styled from 'styled-components/native';
import type { ScreenProps } from '@/core/navigation/navigation';
import type { RootParams } from '@/core/navigation/params';
import { SHEET_BACKDROP_OPACITY } from '@/design-system/components/sheets/sheetLooks';
import { useRouteDialog } from '@/design-system/components/sheets/useRouteDialog';

/** Shows the content that the route was opened with, at the lower edge over the darkened screen. */
export function NewBottomSheetView({ route }: ScreenProps<RootParams, 'ModalNewFeatures'>) {
  const dialog = useRouteDialog();
  const { bottom, top } = useSafeAreaInsets();
  return (
    <Ground {...dialog} style={{ paddingTop: top }}>
      <Shade />
      <Sheet $bottom={bottom}>
        <ScrollView bounces={false}>{route.params.children}</ScrollView>
      </Sheet>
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
