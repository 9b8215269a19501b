/**
 * Bottom sheets for component tests: the real ones wait for measures that only a screen gives.
 * These open and close at once, and bear the height to which they open.
 */
import {
  createContext,
  use,
  useEffect,
  useImperativeHandle,
  useMemo,
  useRef,
  useState,
  type ComponentType,
  type ReactNode,
  type Ref,
} from 'react';
import { View } from 'react-native';

export {
  FlatList as BottomSheetFlatList,
  ScrollView as BottomSheetScrollView,
  TextInput as BottomSheetTextInput,
  View as BottomSheetBackdrop,
  View as BottomSheetView,
} from 'react-native';

interface Sheet {
  present(): void;
  dismiss(): void;
}

interface Props {
  ref?: Ref<Sheet>;
  snapPoints?: number[];
  backdropComponent?: ComponentType;
  onAnimate?: (from: number, to: number) => void;
  onChange?: (index: number) => void;
  onDismiss?: () => void;
  children?: ReactNode;
}

// A test may go without the provider.
const Presented = createContext(new Set<Sheet>());

export function BottomSheetModalProvider({ children }: { children?: ReactNode }) {
  // Made once and then changed in place, so opening or closing a sheet renders no consumer of the
  // context again.
  const [presented] = useState(() => new Set<Sheet>());
  return <Presented value={presented}>{children}</Presented>;
}

export function useBottomSheetModal() {
  const presented = use(Presented);
  // Works on a copy, since each dismiss takes its sheet out of the set during the walk.
  return useMemo(
    () => ({ dismissAll: () => [...presented].forEach((sheet) => sheet.dismiss()) }),
    [presented],
  );
}

export const useBottomSheetTimingConfigs = () => ({});

export function BottomSheetModal({ ref, children, backdropComponent, ...props }: Props) {
  const presented = use(Presented);
  const [isOpen, setIsOpen] = useState(false);
  // The sheet object below is made once and would keep the callbacks of the first render; through
  // this ref it reaches the current ones. The effect that fills it stands before the one that
  // reports opening, which therefore sees fresh props too.
  const latest = useRef(props);
  useEffect(() => {
    latest.current = props;
  });

  const [sheet] = useState(() => {
    const self: Sheet = {
      present() {
        presented.add(self);
        setIsOpen(true);
      },
      dismiss() {
        // A sheet that is not open is not in the set, so a second dismiss, or one before any
        // present, calls no onDismiss.
        if (!presented.delete(self)) return;
        setIsOpen(false);
        latest.current.onDismiss?.();
      },
    };
    return self;
  });
  useImperativeHandle(ref, () => sheet, [sheet]);
  // Reports after the open sheet is rendered: from -1, closed, to 0, the first snap point.
  // Presenting an open sheet again changes no state and reports nothing.
  useEffect(() => {
    if (!isOpen) return;
    latest.current.onAnimate?.(-1, 0);
    latest.current.onChange?.(0);
  }, [isOpen]);
  // A sheet unmounted while open leaves the set without onDismiss, so a later dismissAll does not
  // reach it.
  useEffect(() => () => void presented.delete(sheet), [presented, sheet]);

  if (!isOpen) return null;
  const Backdrop = backdropComponent;
  return (
    <View>
      {Backdrop && <Backdrop />}
      <View testID="bottomSheet" style={{ height: props.snapPoints?.[0] }}>
        {children}
      </View>
    </View>
  );
}
