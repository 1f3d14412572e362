import type { BottomTabBarButtonProps } from '@react-navigation/bottom-tabs';
import { use } from 'react';
import { Pressable } from 'react-native';
import { DebugMenu } from './DebugMenu';
import { setDebugMenu } from './DebugProvider';
import { LagunexDebugContext } from './LagunexDebugContext';

const LONG_PRESS_MS = 250;

export function DebugTabButton({ ref: _ref, href: _href, ...rest }: BottomTabBarButtonProps) {
  const { open } = use(LagunexDebugContext);

  const openMenu = () => {
    setDebugMenu(() => DebugMenu);
    open();
  };

  return <Pressable {...rest} delayLongPress={LONG_PRESS_MS} onLongPress={openMenu} />;
}
