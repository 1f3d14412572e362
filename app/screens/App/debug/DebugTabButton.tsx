import type { BottomTabBarButtonProps } from '@react-navigation/bottom-tabs';
import { PlatformPressable } from '@react-navigation/elements';
import { use } from 'react';
import { DebugMenu } from './DebugMenu';
import { setDebugMenu } from './DebugProvider';
import { LagunexDebugContext } from './LagunexDebugContext';

const LONG_PRESS_MS = 250;

export function DebugTabButton(props: BottomTabBarButtonProps) {
  const { open } = use(LagunexDebugContext);

  const openMenu = () => {
    setDebugMenu(() => DebugMenu);
    open();
  };

  return <PlatformPressable {...props} delayLongPress={LONG_PRESS_MS} onLongPress={openMenu} />;
}
