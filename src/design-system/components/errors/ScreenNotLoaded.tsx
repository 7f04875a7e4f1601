import type { PropsWithChildren, ReactElement } from 'react';
import styled, { useTheme } from 'styled-components/native';
import type { Copy, CopyOptions } from '@/core/copy/translate';
import { News } from '@/design-system/components/alerts/News';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { TextBase } from '@/design-system/components/text/TextBase';
import { AlertRedIcon } from '@/icons/standalone/IconComponents';

interface ScreenNotLoadedProps {
  title?: Copy;
  titleOptions?: CopyOptions;
  detail?: Copy;
  /** Its button stands there as soon as it is given. */
  retry?: () => unknown;
  /** While another try is on its way. */
  isLoading?: boolean;
  /** Red for what should never happen, quiet for what a connection can do. */
  isAlert?: boolean;
  /** In place of the usual mark. */
  picture?: ReactElement;
}

/** Stands in for a screen, or for all that a screen is about, that did not load. Its children are further ways on. */
export function ScreenNotLoaded({
  children,
  detail,
  isAlert = false,
  isLoading = false,
  picture,
  retry,
  title = 'TH_ERROR_MESSAGE_REFRESH',
  titleOptions,
}: PropsWithChildren<ScreenNotLoadedProps>) {
  const { colors } = useTheme();
  return (
    <Block>
      <Top>
        {picture ?? (
          <Mark>
            <AlertRedIcon width={32} height={33} color={isAlert ? undefined : colors.Elements.BoarderForm} />
          </Mark>
        )}
      </Top>
      <Words role="alert">
        <TextBase
          copyID={title}
          copyIDOptions={titleOptions}
          textType={picture ? 'body2' : 'title4'}
          bold={!!picture}
          align="center"
          role="heading"
        />
        {!!detail && <TextBase copyID={detail} textType="body3" fontColor="TextSeconday" align="center" />}
      </Words>
      <Ways>
        {retry && (
          <ButtonBox>
            <AppButton copyID="TH_ERROR_REFRESH" isLoading={isLoading} onPress={() => void retry()} />
          </ButtonBox>
        )}
        {children}
      </Ways>
    </Block>
  );
}

const Block = styled.View`
  flex-grow: 1;
  gap: 32px;
`;

const Top = styled.View`
  flex-grow: 1;
  align-items: center;
  justify-content: flex-end;
`;

/** The disc behind the icon, as large as that of an `Outcome`. */
const Mark = styled.View`
  align-items: center;
  justify-content: center;
  width: 64px;
  height: 64px;
  border-radius: 32px;
  background-color: ${({ theme }) => theme.colors.Background.Background1};
`;

const Words = styled(News)`
  gap: 16px;
`;

const Ways = styled.View`
  flex-grow: 1;
  gap: 16px;
`;

export const ButtonBox = styled.View`
  min-height: 50px;
`;
