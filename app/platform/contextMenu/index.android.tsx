import { type MenuComponentRef, MenuView } from '@react-native-menu/menu';
import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { ContextMenu, MenuProps } from './types';

function Menu({ actions, side, onChoose, onClose }: MenuProps) {
  const menu = useRef<MenuComponentRef>(null);

  // Not before the native view has its place on the screen, which the popup looks for.
  useEffect(() => {
    const frame = requestAnimationFrame(() => menu.current?.show());
    return () => cancelAnimationFrame(frame);
  }, []);

  return (
    <MenuView
      ref={menu}
      actions={actions.map((action) => ({ ...action, id: action.title }))}
      isAnchoredToRight={side === 'right'}
      shouldOpenOnLongPress
      onPressAction={({ nativeEvent }) => onChoose(nativeEvent.event)}
      onCloseMenu={onClose}
      style={StyleSheet.absoluteFill}
    />
  );
}

export const contextMenu: ContextMenu = { Menu, getOpenerProps: () => ({}) };
