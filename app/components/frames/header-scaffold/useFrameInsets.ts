import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { presets } from 'korvane';
import { use } from 'react';
import { type Edge, useSafeAreaInsets } from 'react-native-safe-area-context';
import { useEnclosingSheet } from '@/components/frames/useEnclosingSheet';
import type { FrameInsetProps } from './ScreenLayoutProps';

export const FOOTER_GAP = presets[3];
const END_GAP = presets[4];

/** How the frame meets the edges of the screen. */
export function useFrameInsets({
  preset,
  safeAreaProps,
  footer,
  ignorePaddingBottom,
  paddingBottomInstead,
}: FrameInsetProps) {
  const insets = useSafeAreaInsets();
  const { isInSheet } = useEnclosingSheet();
  const isAboveTabBar = !!use(BottomTabBarHeightContext);

  const usualEdges: Edge[] =
    preset === 'fixed' ? ['top', 'left', 'right', 'bottom'] : ['top', 'left', 'right'];
  const edges = safeAreaProps?.edges ?? (isInSheet ? [] : usualEdges);
  const clearance = (edge: Edge) => (edges.includes(edge) ? insets[edge] : 0);

  const bottom = isInSheet || isAboveTabBar ? 0 : insets.bottom;
  const endsAboveInset = !!footer || !!paddingBottomInstead || edges.includes('bottom');

  return {
    padding: {
      paddingTop: clearance('top'),
      paddingLeft: clearance('left'),
      paddingRight: clearance('right'),
    },
    /** The strip under the body and the footer. */
    bottomSpace: Math.max(endsAboveInset ? bottom : 0, footer ? FOOTER_GAP : 0),
    /** After the end of a scrolling body. */
    endSpace: (endsAboveInset ? 0 : bottom) + (ignorePaddingBottom ? 0 : END_GAP),
    /** A footer that minds the safe area by itself must not do so a second time. */
    footerInsets: { ...insets, bottom: 0 },
  };
}
