import {
  BottomSheetBackdrop,
  BottomSheetModal,
  BottomSheetScrollView,
  useBottomSheetModal,
  useBottomSheetTimingConfigs,
  type BottomSheetBackdropProps,
  type BottomSheetBackgroundProps,
} from '@gorhom/bottom-sheet';
import { useCallback, useEffect, useMemo, useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { hasNotch } from 'app/platform/device';
import { Layout } from 'app/utils/layout';
import { sharedMessages } from 'app/utils/sharedMessages';
import { Theming } from 'app/utils/theming';

import { BottomSheetMenuHeader, type BottomSheetMenuHeaderProps } from './BottomSheetMenuHeader';
import { MenuRow, type BottomSheetMenuOption } from './BottomSheetMenuOption';
import { SheetTouchable } from './SheetTouchable';
import { useSheetKeys } from './useSheetKeys';

export interface SheetProps {
  visible: boolean;
  header?: BottomSheetMenuHeaderProps | null;
  options?: BottomSheetMenuOption[] | null;
  /** Runs after the sheet has gone, whoever closed it. */
  closeCallback?: (() => void) | null;
  closeOnPressOutside?: boolean;
  customView?: (() => ReactNode) | null;
  /** Height of the whole sheet, scaled by the caller. */
  customViewHeight?: number;
  /** Room below the last option, scaled by the caller. */
  bottomOffset?: number;
}

const NO_OPTIONS: BottomSheetMenuOption[] = [];
const ANIMATION = { duration: 100 };

/** The menu itself. It stays mounted when it is hidden, to be dismissed gently. */
export function Sheet({
  visible,
  header = null,
  options,
  closeCallback = null,
  closeOnPressOutside = true,
  customView = null,
  customViewHeight = 0,
  bottomOffset = 0,
}: SheetProps) {
  const sheet = useRef<BottomSheetModal>(null);
  const { dismissAll } = useBottomSheetModal();
  const animationConfigs = useBottomSheetTimingConfigs(ANIMATION);
  const rows = options ?? NO_OPTIONS;
  const [contentHeight, setContentHeight] = useState(0);
  const height = sheetHeight({ header, rows, customViewHeight, bottomOffset });
  // Large system texts make the content taller: nobody looks for an option below the edge.
  const shownHeight = Math.max(height, Math.min(contentHeight + NOTCH_ROOM, MAX_HEIGHT));
  // For a new list the service would measure anew, and cut off the animation that runs.
  const snapPoints = useMemo(() => [shownHeight], [shownHeight]);

  // The service can't dismiss a sheet that hasn't begun to move: whoever closes it waits for that moment.
  const isStarting = useRef(false);
  const isWanted = useRef(visible);

  useEffect(() => {
    isWanted.current = visible;
    if (visible) {
      isStarting.current = true;
      sheet.current?.present();
    } else if (!isStarting.current) {
      dismissAll();
    }
  }, [visible, dismissAll]);

  const close = useCallback(() => {
    isWanted.current = false;
    if (!isStarting.current) sheet.current?.dismiss();
  }, []);

  const onStarted = () => {
    if (isStarting.current && !isWanted.current) dismissAll();
    isStarting.current = false;
  };

  const renderBackdrop = useCallback(
    (props: BottomSheetBackdropProps) => (
      <Backdrop {...props} close={closeOnPressOutside ? close : undefined} />
    ),
    [close, closeOnPressOutside],
  );

  return (
    <BottomSheetModal
      ref={sheet}
      snapPoints={snapPoints}
      enableDynamicSizing={false}
      animationConfigs={animationConfigs}
      backdropComponent={renderBackdrop}
      backgroundComponent={Background}
      handleComponent={null}
      stackBehavior="push"
      // Else the whole sheet is one control to screen readers, and its options none.
      accessible={false}
      accessibilityRole={null}
      accessibilityLabel={null}
      onAnimate={onStarted}
      onChange={onStarted}
      onDismiss={() => {
        isStarting.current = false;
        if (closeCallback) setTimeout(closeCallback, 0);
      }}
    >
      <BottomSheetScrollView>
        <Content onHeight={setContentHeight} onCloseKey={closeOnPressOutside ? close : undefined}>
          {header && <BottomSheetMenuHeader {...header} />}
          {rows.length > 0 && (
            <View style={styles.options}>
              {rows.map(({ key, ...option }) => (
                <MenuRow key={key} {...option} />
              ))}
            </View>
          )}
          {customView?.()}
        </Content>
      </BottomSheetScrollView>
    </BottomSheetModal>
  );
}

interface ContentProps {
  onHeight: (height: number) => void;
  onCloseKey?: () => void;
  children: ReactNode;
}

/** Is mounted as long as the sheet is presented. */
function Content({ onHeight, onCloseKey, children }: ContentProps) {
  const view = useRef<View>(null);
  useSheetKeys(view, onCloseKey);
  return (
    <View
      ref={view}
      role="dialog"
      aria-modal
      tabIndex={-1}
      style={styles.content}
      onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)}
    >
      {children}
    </View>
  );
}

function Backdrop({ close, ...props }: BottomSheetBackdropProps & { close?: () => void }) {
  const { formatMessage } = useIntl();
  const label = formatMessage(sharedMessages.close);
  return (
    <BottomSheetBackdrop
      {...props}
      appearsOnIndex={0}
      disappearsOnIndex={-1}
      // It would take the second tap of those who open the menu with two.
      pressBehavior="none"
      accessible={close !== undefined}
      accessibilityLabel={label}
      accessibilityHint={label}
    >
      {close && (
        <SheetTouchable
          accessible={false}
          tabIndex={-1}
          testID="bottomSheet__backdrop"
          withFeedback={false}
          style={StyleSheet.absoluteFill}
          onPress={close}
        />
      )}
    </BottomSheetBackdrop>
  );
}

/** The service's own one is a slider to screen readers. */
const Background = ({ style }: BottomSheetBackgroundProps) => (
  <View style={[style, styles.background]} />
);

const HEADER_HEIGHT = Layout.scalableHeight(56);
const OPTION_HEIGHT = Layout.scalableHeight(48);
const BOTTOM_ROOM = Layout.scalableHeight(24);
const MAX_HEIGHT = Layout.vh(90);
const NOTCH_ROOM = hasNotch() ? Layout.scalableHeight(18) : 0;

type Parts = Pick<SheetProps, 'header'> & { rows: unknown[] } & Required<
    Pick<SheetProps, 'customViewHeight' | 'bottomOffset'>
  >;

function sheetHeight({ header, rows, customViewHeight, bottomOffset }: Parts) {
  if (customViewHeight) return customViewHeight + NOTCH_ROOM;
  const headerHeight = header ? HEADER_HEIGHT : 0;
  return headerHeight + rows.length * OPTION_HEIGHT + (bottomOffset || BOTTOM_ROOM) + NOTCH_ROOM;
}

const styles = StyleSheet.create({
  background: {
    borderRadius: Layout.scalableHeight(15),
    backgroundColor: Theming.color.white,
    pointerEvents: 'none',
  },
  content: { outlineStyle: 'solid', outlineWidth: 0 },
  options: { paddingVertical: Layout.scalableHeight(8) },
});
