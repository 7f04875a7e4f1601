/*
 * Draws sheets as plain views and reports index 0 for open and -1 for closed. A modal sheet
 * renders nothing in its own place: it hands its content through context to the provider, which
 * shows it after its children. While presented, it also keeps a closing function in a list shared
 * by the whole module, through which the hooks at the end reach the newest sheet. The sheet within
 * a screen uses neither and stays mounted when closed.
 */
import type { ComponentType, PropsWithChildren, ReactNode, Ref } from 'react';
import {
  createContext,
  useCallback,
  useContext,
  useEffect,
  useEffectEvent,
  useId,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { ScrollView, View } from 'react-native';

/**
 * The phones' sheet component moves on the native side, which tests do not have. This one opens and closes at once and
 * keeps to the rest of the contract: what it reports, that modal sheets are drawn at their host, and that one which is
 * told to go while it is not there never comes again.
 */

interface SheetProps {
  index?: number;
  handleComponent?: ComponentType | null;
  onChange?: (index: number) => void;
}

/**
 * In the order of presentation, so the last entry closes the sheet on top.
 */
const openSheets: (() => void)[] = [];

type DrawSheet = (id: string, sheet: ReactNode) => void;
const HostContext = createContext<DrawSheet | null>(null);

export function BottomSheetModalProvider({ children }: PropsWithChildren) {
  const [sheets, setSheets] = useState<Record<string, ReactNode>>({});
  // Has to stay the same function between renders, because the effects of each modal depend on it.
  // Building on `present` keeps sheets that are drawn in the same batch from overwriting each
  // other.
  const draw: DrawSheet = useCallback(
    (id, sheet) => setSheets((present) => ({ ...present, [id]: sheet })),
    [],
  );
  return (
    <HostContext value={draw}>
      {children}
      {Object.entries(sheets).map(([id, sheet]) => (
        <View key={id}>{sheet}</View>
      ))}
    </HostContext>
  );
}

interface ModalProps extends SheetProps {
  onDismiss?: () => void;
  ref?: Ref<{ present: (data?: object) => void; dismiss: () => void }>;
  children: (state: { data?: object }) => ReactNode;
}

export function BottomSheetModal({
  ref,
  handleComponent: Handle,
  onChange,
  onDismiss,
  children,
}: ModalProps) {
  const draw = useContext(HostContext);
  if (!draw) throw new Error("'BottomSheetModalInternalContext' cannot be null!");
  const id = useId();
  // The wrapping object tells a sheet presented without data, `{ data: undefined }`, from one that
  // is closed, `null`.
  const [presented, setPresented] = useState<{ data?: object } | null>(null);

  const isPresented = presented !== null;
  // A ref, so that `dismiss` right after `present` sees the change before React renders again.
  const isThere = useRef(false);
  const isGoneForGood = useRef(false);

  const dismiss = () => {
    // This also holds after a sheet has closed: present, dismiss, present opens it again, but a
    // second dismiss in between makes the last present do nothing.
    if (!isThere.current) {
      isGoneForGood.current = true;
      return;
    }
    isThere.current = false;
    setPresented(null);
    onChange?.(-1);
    onDismiss?.();
  };
  const present = (data?: object) => {
    if (isGoneForGood.current) return;
    isThere.current = true;
    setPresented({ data });
    onChange?.(0);
  };
  useImperativeHandle(ref, () => ({ present, dismiss }));

  // Calls the callbacks of the latest render, while the effect below depends on `isPresented`
  // alone; a new render therefore doesn't move the sheet within the list.
  const dismissNow = useEffectEvent(dismiss);
  useEffect(() => {
    if (!isPresented) return;
    const close = () => dismissNow();
    openSheets.push(close);
    return () => {
      openSheets.splice(openSheets.indexOf(close), 1);
    };
  }, [isPresented]);

  const sheet = presented && (
    <>
      {Handle && <Handle />}
      {children(presented)}
    </>
  );
  useEffect(() => draw(id, sheet), [draw, id, sheet]);
  // Kept apart from the effect above, so that the content is cleared when the modal unmounts and
  // not before each redraw.
  useEffect(() => () => draw(id, null), [draw, id]);
  return null;
}

interface InScreenProps extends SheetProps {
  ref?: Ref<{ expand: () => void; close: () => void }>;
}

export default function BottomSheet({
  ref,
  index = 0,
  handleComponent: Handle,
  onChange,
  children,
}: PropsWithChildren<InScreenProps>) {
  // `index` sets the starting position only; a later change of the prop moves nothing.
  const [position, setPosition] = useState(index);
  const move = (next: number) => {
    // Expanding a sheet that is already at 0 reports no change.
    if (next === position) return;
    setPosition(next);
    onChange?.(next);
  };
  useImperativeHandle(ref, () => ({ expand: () => move(0), close: () => move(-1) }));
  return (
    <View aria-hidden={position < 0}>
      {Handle && <Handle />}
      {children}
    </View>
  );
}

export const BottomSheetBackdrop = () => null;
export const BottomSheetScrollView = ScrollView;
export const useBottomSheetModal = () => ({ dismiss: () => openSheets.at(-1)?.() });
export const useBottomSheet = () => ({ close: () => openSheets.at(-1)?.() });
export const useBottomSheetInternal = () => ({ animatedKeyboardState: { set: () => undefined } });
