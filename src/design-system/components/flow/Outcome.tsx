import type { PropsWithChildren, ReactElement } from 'react';
import styled, { useTheme } from 'styled-components/native';
import type { Copy, CopyOptions } from '@/core/copy/translate';
import { News } from '@/design-system/components/alerts/News';
import CustomIcon from '@/icons/CustomIcon';
import type { IconName } from '@/icons/iconNames';
import { TextBase } from '../text/TextBase';

interface OutcomeProps {
  /** "done" and "warning" head a confirmation, "empty" stands in the middle of the room it gets. */
  kind: 'done' | 'warning' | 'empty';
  /** In place of the kind's own mark: what there is none of. */
  icon?: IconName | ReactElement;
  title: Copy;
  titleOptions?: CopyOptions;
  detail?: Copy;
  detailOptions?: CopyOptions;
  /** Title and text hold what somebody typed: the session replay must not show them. */
  isMasked?: boolean;
  testID?: string;
}

/** How a step has ended, or why there is nothing to show. Its children, such as a way on, stand below the texts. */
export function Outcome({
  children,
  kind,
  icon,
  title,
  titleOptions,
  detail,
  detailOptions,
  isMasked = false,
  testID,
}: PropsWithChildren<OutcomeProps>) {
  const { colors } = useTheme();
  const isCentred = kind === 'empty';
  const align = isCentred ? 'center' : 'left';
  const marks = {
    done: <CustomIcon name="SystemControlsCheckcircleGreen32" />,
    warning: <CustomIcon name="SystemControlsWarningfilled32" />,
    empty: <CustomIcon name="SystemControlsInfo24" color={colors.Text.TextSeconday} />,
  };
  const drawing =
    typeof icon === 'string' ? <CustomIcon name={icon} color={colors.Text.TextSeconday} /> : icon;
  return (
    <Block testID={testID} $isCentred={isCentred}>
      <Mark $isCentred={isCentred}>{drawing ?? marks[kind]}</Mark>
      <Words role="status">
        <TextBase
          copyID={title}
          copyIDOptions={titleOptions}
          textType={isCentred ? 'title3' : 'largeTitle3'}
          align={align}
          role="heading"
          isMasked={isMasked}
        />
        {!!detail && (
          <TextBase
            copyID={detail}
            copyIDOptions={detailOptions}
            textType="body1"
            fontColor="TextSeconday"
            align={align}
            isMasked={isMasked}
          />
        )}
      </Words>
      {children}
    </Block>
  );
}

const Block = styled.View<{ $isCentred: boolean }>`
  flex-grow: ${({ $isCentred }) => ($isCentred ? 1 : 0)};
  justify-content: center;
  gap: 16px;
`;

const Mark = styled.View<{ $isCentred: boolean }>`
  align-items: center;
  align-self: ${({ $isCentred }) => ($isCentred ? 'center' : 'flex-start')};
  justify-content: center;
  width: 64px;
  height: 64px;
  border-radius: 32px;
  background-color: ${({ theme }) => theme.colors.Background.Background1};
`;

const Words = styled(News)`
  gap: 8px;
`;
