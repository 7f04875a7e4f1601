import type { PropsWithChildren } from 'react';
import { createContext } from 'react';
import styled from 'styled-components/native';
import type { Copy } from '@/core/copy/translate';
import { CustomHeader } from '@/design-system/components/header/CustomHeader';
import { HeaderTitle } from '@/design-system/components/header/HeaderTitle';
import { ThemeByTier } from './tierThemes';

/** Lets the content close the modal that it stands in. */
export const ModalComponentContext = createContext<{ onClose?: () => void }>({});

/** The frame of a modal on the background of the member's tier. */
export function ModalComponent({
  children,
  onClose,
  title,
}: PropsWithChildren<{ title: Copy; onClose: () => void }>) {
  return (
    <ThemeByTier>
      <Screen>
        <CustomHeader
          isModal
          customGoBack={onClose}
          customHeaderTitle={{ component: <HeaderTitle title={title} isHeading={false} /> }}
        />
        <ModalComponentContext value={{ onClose }}>{children}</ModalComponentContext>
      </Screen>
    </ThemeByTier>
  );
}

const Screen = styled.View`
  flex: 1;
  background-color: ${({ theme }) => theme.colors.MAIN_BACKGROUNDS.PRIMARY};
`;
