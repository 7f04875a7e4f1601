import { NavigationRouteContext } from '@react-navigation/native';
import type { ReactElement } from 'react';
import { useContext, useEffect, useId } from 'react';
import type { ViewStyle } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { askAgain } from '@/core/cache/askAgain';
import type { Copy } from '@/core/copy/translate';
import { shared } from '@/core/store/shared';
import { News } from '@/design-system/components/alerts/News';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Skeleton } from '@/design-system/components/skeletons/Skeleton';
import { getTextLabel } from '@/design-system/components/testing/testIds';
import type { TextBaseProps } from '@/design-system/components/text/TextBase';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';

/** What `Failure` and `ErrorWrapper` change of its looks. */
interface Look {
  box?: ViewStyle;
  row?: ViewStyle;
  icon?: ReactElement | null;
  /** Stands before the row, outside it. */
  before?: ReactElement | null;
  words?: Pick<TextBaseProps, 'align' | 'fontColor'>;
}

interface SectionNotLoadedProps {
  /** What could not be loaded. */
  text?: Copy;
  /** Its button stands there as soon as it is given; of several on one screen the first then speaks for all. */
  retry?: () => unknown;
  /** A skeleton of that height stands there until it is known. */
  isLoading?: boolean;
  height?: number;
  look?: Look;
  testID?: string;
}

/** Stands in for a part of a screen that did not load. */
export function SectionNotLoaded({ height, isLoading = false, retry, ...notice }: SectionNotLoadedProps) {
  if (isLoading) return <Skeleton width="100%" height={height} />;
  return retry ? <NoticeWithRetry retry={retry} {...notice} /> : <Notice {...notice} />;
}

type NoticeProps = Pick<SectionNotLoadedProps, 'look' | 'testID' | 'text'>;

function Notice({ look = {}, testID, text = 'TH_ERROR_UNABLE_TO_LOAD_INFO' }: NoticeProps) {
  const { colors } = useTheme();
  // Null is none.
  const isPlain = look.icon === undefined;
  return (
    <Box role="status" testID={testID} accessibilityLabel={getTextLabel(testID)} style={look.box}>
      {look.before}
      <Row style={look.row}>
        {isPlain ? <CustomIcon name="SystemControlsAlert24" color={colors.Text.TextSeconday} /> : look.icon}
        <Message copyID={text} textType="callout1" fontColor="TextSeconday" align="center" {...look.words} />
      </Row>
    </Box>
  );
}

function NoticeWithRetry({ retry, text, ...notice }: NoticeProps & { retry: () => unknown }) {
  const { isAlone, isFirst } = useFailuresOfScreen();
  if (!isFirst) return null;
  const tryAgain = (): void => {
    retry();
    askAgain();
  };
  return (
    <Column>
      <Notice text={isAlone ? text : 'GENERAL_PARTS_NOT_LOADED'} {...notice} />
      <AppButton appearance="outline" copyID="TH_ERROR_REFRESH" onPress={tryAgain} />
    </Column>
  );
}

/** The failed sections of all screens, the longest failed first. */
const failures = shared<readonly { id: string; screen: string }[]>([]);

function useFailuresOfScreen() {
  const id = useId();
  const screen = useContext(NavigationRouteContext)?.key ?? '';
  useEffect(() => {
    failures.replace([...failures.read(), { id, screen }]);
    return () => failures.replace(failures.read().filter((failure) => failure.id !== id));
  }, [id, screen]);
  const here = failures.useValue().filter((failure) => failure.screen === screen);
  return { isAlone: here.length === 1, isFirst: here[0]?.id === id };
}

const Column = styled.View`
  gap: 8px;
`;

const Box = styled(News)`
  align-items: center;
  justify-content: center;
  border: 0.5px solid transparent;
  border-radius: 4px;
  background-color: ${({ theme }) => theme.colors.Background.Background1};
`;

const Row = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: center;
  gap: 4px;
  width: 97%;
  padding: 16px;
`;

const Message = styled(TextBase)`
  flex-shrink: 1;
`;
