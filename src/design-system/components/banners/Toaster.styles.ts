import styled from 'styled-components/native';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import type { ThemeTree } from '@/design-system/theme/themes';
import { isIOS } from '@/platform/device';

const surface = ({ colors }: ThemeTree, type: string): string =>
  type === 'error' ? colors.Background.Background1 : colors.Elements.ToastSnackbars;

export const Container = styled.View<{ $type: string }>`
  flex-direction: row;
  align-items: center;
  position: absolute;
  top: ${isIOS ? 50 : 10}px;
  left: 1%;
  width: 98%;
  z-index: 99;
  min-height: 50px;
  padding: 8px 16px;
  border-radius: 4px;
  border: 1px solid ${({ theme, $type }) => surface(theme, $type)};
  background-color: ${({ theme, $type }) => surface(theme, $type)};
`;

export const LeftIconContainer = styled.View`
  flex: 1;
  align-items: flex-start;
`;

export const MessageContainer = styled.View`
  flex: 10;
  padding-left: 10px;
  padding-right: 20px;
`;

export const RightIconContainer = styled(Touchable)`
  flex: 1;
  align-items: flex-end;
  justify-content: center;
`;
