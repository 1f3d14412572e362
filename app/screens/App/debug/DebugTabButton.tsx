import type { BottomTabBarButtonProps } from '@react-navigation/bottom-tabs';
import { PlatformPressable } from '@react-navigation/elements';
import { use } from 'react';
import { LagunexDebugContext } from './LagunexDebugContext';

const LONG_PRESS_MS = 250;

export function DebugTabButton(props: BottomTabBarButtonProps) {
  const { open } = use(LagunexDebugContext);
  return <PlatformPressable {...props} delayLongPress={LONG_PRESS_MS} onLongPress={open} />;
}
