import type { ReactNode } from 'react';
import styled from 'styled-components/native';

interface Props {
  route: { params?: object };
}

/** Shows the content that the route was opened with, at the lower edge over the darkened screen. */
export function NewBottomSheetView({ route }: Props) {
  const { children } = (route.params ?? {}) as { children?: ReactNode };
  return (
    <Shade>
      <Sheet>{children}</Sheet>
    </Shade>
  );
}

const Shade = styled.View`
  flex: 1;
  justify-content: flex-end;
  background-color: ${({ theme }) => theme.colors.OVERLAY.MAIN};
`;

const Sheet = styled.View`
  max-height: 100%;
  overflow: hidden;
  border-top-left-radius: 16px;
  border-top-right-radius: 16px;
  background-color: ${({ theme }) => theme.colors.MAIN_BACKGROUNDS.PRIMARY};
`;
