import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { modalContentOf } from '@/core/navigation/modalContents';
import type { ModalType } from '@/core/navigation/modals';
import { ModalCatalog } from '@/core/navigation/modals';
import { SheetModalHost } from '@/design-system/components/sheets/SheetModalHost';
import { LazyScreen } from './LazyScreen';
import { NotBuiltYet } from './NotBuiltYet';

export interface ModalRouteProps {
  navigation: NavigationProp<ParamListBase>;
  route: { params?: object };
}

/** The screen of every modal route: the content of the type named by the route, with the route's other parameters. */
export function ModalWrapper({ navigation, route }: ModalRouteProps) {
  const { type, ...parameters } = (route.params ?? {}) as { type?: ModalType };
  const load = modalContentOf(type);
  if (load) {
    return (
      // On phones a modal covers the sheets of the screens below it.
      <SheetModalHost>
        <LazyScreen load={load} props={{ ...parameters, navigation }} />
      </SheetModalHost>
    );
  }
  return type && type in ModalCatalog ? <NotBuiltYet /> : null;
}
