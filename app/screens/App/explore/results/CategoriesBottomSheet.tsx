import type { BottomSheetBackgroundProps } from '@gorhom/bottom-sheet';
import { colors, shadows } from 'korvane';
import { useRef } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { interpolate, useAnimatedReaction, useAnimatedStyle } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { LagunexBottomSheet } from '@/components';
import { outOfReach } from '@/components/frames/outOfReach';
import type { SheetMoves } from '@/components/sheet/SheetHandle';
import { COLLAPSED_SHEET_HEIGHT, useCategoriesProvider } from '@/domain/results/CategoriesProvider';
import { AllInPricingSheet } from './AllInPricingSheet';
import { BottomSheetHeader } from './BottomSheetHeader';
import { CategoriesMapPill } from './CategoriesMapPill';
import { Handle } from './Handle';
import { ResultsList, type ResultsListProps } from './ResultsList';

const COLLAPSED = 0;
const OPEN = 1;
const SNAP_POINTS = [COLLAPSED_SHEET_HEIGHT, '100%'];
const CORNER = 24;

type Props = ResultsListProps & { onCollapsedChange(isCollapsed: boolean): void };

export function CategoriesBottomSheet({ onCollapsedChange, ...list }: Props) {
  const { isCollapsed } = list;
  const hasResults = list.listingsAmount > 0;
  // Until the sheet has measured itself it sets no height, and the list would draw every row.
  const maxHeight = useWindowDimensions().height;
  const sheet = useRef<SheetMoves>(null);
  const { bottomSheetPosition } = useCategoriesProvider();

  // The library's `onChange` misses a move that is turned back.
  useAnimatedReaction(
    () => bottomSheetPosition.get(),
    (now, before) => {
      const hasArrived = before !== null && now !== before && (now === COLLAPSED || now === OPEN);
      if (hasArrived) scheduleOnRN(onCollapsedChange, now === COLLAPSED);
    },
  );

  return (
    <>
      {/* Before the list, or keyboard and screen reader would reach it only after the last result. */}
      {hasResults && (
        <CategoriesMapPill isShown={!isCollapsed} onMapPress={() => sheet.current?.snapToIndex(COLLAPSED)} />
      )}
      <LagunexBottomSheet
        forwardRef={sheet}
        snapPoints={SNAP_POINTS}
        index={OPEN}
        // Without its opening move the library misses a handle that is measured late, and the sheet never comes.
        animateOnMount
        enableOverDrag={false}
        // Else on Android the sheet takes a sideways swipe of a card's photos.
        activeOffsetY={[-8, 8]}
        animatedIndex={bottomSheetPosition}
        handleComponent={Handle}
        backgroundComponent={Background}
        onAnimate={(_, to) => onCollapsedChange(to === COLLAPSED)}
      >
        {/* Else the phone drops this view while it is in reach, and moves the list to another parent in mid-drag. */}
        <View collapsable={false} {...outOfReach(isCollapsed)} style={[styles.list, { maxHeight }]}>
          <ResultsList {...list} />
        </View>
        <BottomSheetHeader
          {...list}
          isShown={isCollapsed}
          onExpand={() => sheet.current?.snapToIndex(OPEN)}
        />
      </LagunexBottomSheet>
      {hasResults && <AllInPricingSheet />}
    </>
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
  background: {
    backgroundColor: colors['background-primary'],
    boxShadow: shadows.floating,
    pointerEvents: 'none',
  },
});
