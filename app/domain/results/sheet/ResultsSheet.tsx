import type { BottomSheetBackgroundProps } from '@gorhom/bottom-sheet';
import { colors, shadows } from 'korvane';
import type { ReactNode, Ref } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, {
  interpolate,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { LagunexBottomSheet } from '@/components';
import { outOfReach } from '@/components/frames/outOfReach';
import type { SheetMoves } from '@/components/sheet/SheetHandle';
import { HandleBar } from './HandleBar';

/** Its snap points. */
export const COLLAPSED = 0;
export const OPEN = 1;

const CORNER = 24;

type Props = {
  ref: Ref<SheetMoves>;
  /** Kept by the sheet: 0 collapsed, 1 open, and all between while it moves. */
  position: SharedValue<number>;
  /** The strip that stays over the map. */
  collapsedHeight: number;
  isCollapsed: boolean;
  onCollapsedChange(isCollapsed: boolean): void;
  /** It has come to rest at another snap point. */
  onRest?(index: number): void;
  handle?(): ReactNode;
  /**
   * What the collapsed sheet says. It lies over the list, which would else be laid out anew in every frame of a drag.
   */
  summary: ReactNode;
  /** The list. */
  children: ReactNode;
};

/** A list of results that can be lowered from a map. */
export function ResultsSheet({
  ref,
  position,
  collapsedHeight,
  isCollapsed,
  onCollapsedChange,
  onRest,
  handle = HandleBar,
  summary,
  children,
}: Props) {
  // Until the sheet has measured itself it sets no height, and the list would draw every row.
  const maxHeight = useWindowDimensions().height;

  // The library's `onChange` misses a move that is turned back.
  useAnimatedReaction(
    () => position.get(),
    (now, before) => {
      const hasArrived = before !== null && now !== before && (now === COLLAPSED || now === OPEN);
      if (hasArrived) scheduleOnRN(onCollapsedChange, now === COLLAPSED);
    },
  );

  const fade = useAnimatedStyle(() => ({
    opacity: interpolate(position.get(), [COLLAPSED, 0.25], [1, 0], 'clamp'),
  }));

  return (
    <LagunexBottomSheet
      forwardRef={ref}
      snapPoints={[collapsedHeight, '100%']}
      index={OPEN}
      // Without its opening move the library misses a handle that is measured late, and the sheet never comes.
      animateOnMount
      enableOverDrag={false}
      // Else on Android the sheet takes a sideways swipe of a card's photos.
      activeOffsetY={[-8, 8]}
      animatedIndex={position}
      handleComponent={handle}
      backgroundComponent={Background}
      onAnimate={(_, to) => onCollapsedChange(to === COLLAPSED)}
      onChange={onRest}
    >
      {/* Else the phone drops this view while it is in reach, and moves the list to another parent in mid-drag. */}
      <View collapsable={false} {...outOfReach(isCollapsed)} style={[styles.list, { maxHeight }]}>
        {children}
      </View>
      <Animated.View style={[styles.cover, { pointerEvents: isCollapsed ? 'auto' : 'none' }, fade]}>
        <View {...outOfReach(!isCollapsed)}>{summary}</View>
      </Animated.View>
    </LagunexBottomSheet>
  );
}

/** Its corners flatten as it opens, so that the list joins the bar above it. */
function Background({ style, animatedIndex }: BottomSheetBackgroundProps) {
  const corners = useAnimatedStyle(() => {
    const corner = interpolate(animatedIndex.get(), [0.85, OPEN], [CORNER, 0], 'clamp');
    return { borderTopLeftRadius: corner, borderTopRightRadius: corner };
  });
  return <Animated.View style={[styles.background, style, corners]} />;
}

const styles = StyleSheet.create({
  // Else a hairline of it shows above the collapsed sheet's line.
  list: { flex: 1, marginTop: 1 },
  cover: { position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: colors['background-primary'] },
  background: {
    backgroundColor: colors['background-primary'],
    boxShadow: shadows.floating,
    pointerEvents: 'none',
  },
});
