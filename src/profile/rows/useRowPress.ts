import { useSectionItemController } from '@/design-system/components/sections/useSectionItemController';
import type { SectionItemProps } from './sectionItemData';
import { useOpenPage } from './useOpenPage';

function useRowActions({ data, isHomePreviousScreen }: SectionItemProps) {
  const open = useOpenPage();
  const { page, ...rest } = data ?? {};
  const { handlePress } = useSectionItemController({ data: rest, isHomePreviousScreen });
  return {
    openPage: (): void => {
      if (page) open(page);
    },
    /** The row's link, its support modal and its callback. */
    doTheRest: handlePress,
  };
}

/** A press on a document's row does all that the row names. */
export function useSectioItemCotroller(props: SectionItemProps) {
  const { doTheRest, openPage } = useRowActions(props);
  return {
    handlePress: (): void => {
      openPage();
      doTheRest();
    },
  };
}

/** A travel row that names a page does nothing but open it. */
export function useSectionItemTravelController(props: SectionItemProps) {
  const { doTheRest, openPage } = useRowActions(props);
  return { handlePress: props.data?.page ? openPage : doTheRest };
}
