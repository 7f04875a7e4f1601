import type { CopyId } from '@/core/copy/dictionary';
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

/** Stands for a section without data: a skeleton while it is on its way, then what went wrong and another try. */
export function NotLoaded({ height, isLoading, retry, text }: NotLoadedProps) {
  if (isLoading) return <Skeleton width="100%" height={height} />;
  return (
    <Column $gap={8}>
      <Failure text={text} paddingText={2} />
      <AppButton appearance="outline" copyID="GENERAL_ERROR_BUTTON_TRY" onPress={() => retry()} />
    </Column>
  );
}
