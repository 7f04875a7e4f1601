import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffect, useId } from 'react';
import { askAgain } from '@/core/cache/askAgain';
import type { CopyId } from '@/core/copy/dictionary';
import { shared } from '@/core/store/shared';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Failure } from '@/design-system/components/errors/Failure';
import { Column } from '@/design-system/components/flow/cards';
import { Skeleton } from '@/design-system/components/skeletons/Skeleton';

interface NotLoadedProps {
  isLoading: boolean;
  /** What could not be loaded. */
  text: CopyId;
  retry: () => unknown;
  /** Height of the skeleton. */
  height: number;
}

/**
 * Stands for a section without data: a skeleton while it is on its way, then what went wrong and another try. Of
 * several on one screen the first speaks for all.
 */
export const NotLoaded = ({ height, isLoading, ...failure }: NotLoadedProps) =>
  isLoading ? <Skeleton width="100%" height={height} /> : <Failed {...failure} />;

function Failed({ retry, text }: Pick<NotLoadedProps, 'retry' | 'text'>) {
  const { isAlone, isFirst } = useFailuresOfScreen();
  if (!isFirst) return null;
  const tryAgain = (): void => {
    retry();
    askAgain();
  };
  return (
    <Column $gap={8}>
      <Failure text={isAlone ? text : 'ZQR_HUB_PARTS_NOT_LOADED'} paddingText={2} />
      <AppButton appearance="outline" copyID="GENERAL_ERROR_BUTTON_TRY" onPress={tryAgain} />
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
