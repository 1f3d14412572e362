import { type ComponentRef, useEffect, useRef } from 'react';
import {
  findNodeHandle,
  type NativeSyntheticEvent,
  processColor,
  requireNativeComponent,
  StyleSheet,
  UIManager,
  type ViewProps,
} from 'react-native';
import type { ContextMenu, MenuProps } from './types';

const KIT_VIEW = 'MenuView';

type KitProps = ViewProps & {
  actions: { id: string; title: string; titleColor?: ReturnType<typeof processColor> }[];
  isAnchoredToRight: boolean;
  shouldOpenOnLongPress: boolean;
  onPressAction(event: NativeSyntheticEvent<{ event: string }>): void;
  onCloseMenu(): void;
};

// The native half of `@react-native-menu/menu`. Its other half opens a menu by a command without a list of
// arguments, and React Native ends the app over that.
const MenuView = requireNativeComponent<KitProps>(KIT_VIEW);

function Menu({ actions, side, onChoose, onClose }: MenuProps) {
  const menu = useRef<ComponentRef<typeof MenuView>>(null);

  // Not before the native view has its place on the screen, which the popup looks for.
  useEffect(() => {
    const frame = requestAnimationFrame(() => {
      const { show } = UIManager.getViewManagerConfig(KIT_VIEW).Commands;
      if (show !== undefined) UIManager.dispatchViewManagerCommand(findNodeHandle(menu.current), show, []);
    });
    return () => cancelAnimationFrame(frame);
  }, []);

  return (
    <MenuView
      ref={menu}
      actions={actions.map(({ title, titleColor }) => ({
        id: title,
        title,
        titleColor: processColor(titleColor),
      }))}
      isAnchoredToRight={side === 'right'}
      shouldOpenOnLongPress
      onPressAction={({ nativeEvent }) => onChoose(nativeEvent.event)}
      onCloseMenu={onClose}
      style={StyleSheet.absoluteFill}
    />
  );
}

export const contextMenu: ContextMenu = { Menu, getOpenerProps: () => ({}) };
