import { asIs } from '@/core/copy/translate';
import type { StackOptions } from '@/core/navigation/createStack';
import { modalContentOf, modalTitleOf } from '@/core/navigation/modalContents';
import type { ModalType } from '@/core/navigation/modals';
import type { Navigation } from '@/core/navigation/navigation';
import { SheetModalHost } from '@/design-system/components/sheets/SheetModalHost';
import { LazyScreen } from './LazyScreen';

export interface ModalRouteProps {
  navigation: Navigation;
  route: { params?: { type?: ModalType; title?: string } };
}

/** The options of every modal route. A modal that is opened with a title gives the page that one. */
export const modalOptions = ({ route: { params } }: Pick<ModalRouteProps, 'route'>): StackOptions => ({
  presentation: 'modal',
  animation: 'slide_from_bottom',
  title: params?.title ? asIs(params.title) : modalTitleOf(params?.type),
});

/** The screen of every modal route: the content of the type named by the route, with the route's other parameters. */
export function ModalWrapper({ navigation, route }: ModalRouteProps) {
  const { type, ...parameters } = route.params ?? {};
  const load = modalContentOf(type);
  if (!load) return null;
  return (
    // On phones a modal covers the sheets of the screens below it.
    <SheetModalHost>
      <LazyScreen key={type} load={load} props={{ ...parameters, navigation }} />
    </SheetModalHost>
  );
}
