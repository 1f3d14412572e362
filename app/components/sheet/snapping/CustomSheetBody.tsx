/*
 * Builds the padded, rounded box around a sheet's children, with an optional close button on top,
 * and picks the container that suits the sheet. `fillsSheet` tells whether the height comes from
 * the sheet or from the content, and together with `useScrollView` it decides both the flex style
 * and the wrapper.
 */
import { BottomSheetView } from '@gorhom/bottom-sheet';
import { Spacer, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { type Edge, useSafeAreaInsets } from 'react-native-safe-area-context';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { SheetCross } from '@/components/sheet/SheetCross';
import { SheetScroll } from '@/components/sheet/SheetScroll';
import { useScreenHeight } from '@/components/sheet/useScreenHeight';
import { moderateScale } from '@/components/theme/scaling';
import { horizontalSpacing } from '@/components/theme/spacing';
import type { CustomSheetBodyProps } from './CustomSheetProps';

const CLOSE_SIZE = moderateScale(32);

export function CustomSheetBody({
  useScrollView: scrolls = false,
  canClose = false,
  closeIcon,
  hideSpacing = false,
  addHorizontalSpacing = false,
  overrideEdges,
  overrideBounces = true,
  ignoreMaxHeight = false,
  borderRadius = 14,
  fillsSheet,
  onClosePress,
  children,
}: CustomSheetBodyProps & { fillsSheet: boolean; onClosePress(): void }) {
  const insets = useSafeAreaInsets();
  const screenHeight = useScreenHeight();
  // Both null and undefined mean the bottom edge alone, while an empty array clears none. With
  // insets of 47 above and 34 below, `['top']` gives 47 and 0.
  const clearance = (edge: Edge) => ((overrideEdges ?? ['bottom']).includes(edge) ? insets[edge] : 0);
  const sideMargin = addHorizontalSpacing ? horizontalSpacing.midLarge : 0;
  const clip = { borderRadius: moderateScale(borderRadius), overflow: 'hidden' } as const;

  // The height limit applies only without scrolling: on a screen of 800 with those insets it is
  // 800 - 47 - 34 = 719.
  const body = (
    <View
      style={[
        clip,
        fillsSheet && (scrolls ? styles.growing : styles.filling),
        !scrolls && !ignoreMaxHeight && { maxHeight: screenHeight - insets.top - insets.bottom },
        {
          paddingTop: clearance('top'),
          paddingBottom: clearance('bottom'),
          paddingLeft: clearance('left') + sideMargin,
          paddingRight: clearance('right') + sideMargin,
        },
      ]}
    >
      {!hideSpacing && <Spacer height={3} />}
      {canClose && (
        <View style={[styles.closeRow, !addHorizontalSpacing && styles.sideMargins]}>
          {closeIcon ? (
            <Touchable aria-label="Close" drawnHeight={CLOSE_SIZE} onPress={onClosePress}>
              <LagunexSvg icon={closeIcon} width={CLOSE_SIZE} height={CLOSE_SIZE} />
            </Touchable>
          ) : (
            <SheetCross onPress={onClosePress} />
          )}
        </View>
      )}
      {!hideSpacing && <Spacer height={2} />}
      {children}
    </View>
  );

  // When the content sets the height, `BottomSheetView` is what measures it for the library.
  if (!scrolls) return fillsSheet ? body : <BottomSheetView>{body}</BottomSheetView>;

  // In a filled sheet both the scroll content and the body grow, so short children reach the
  // bottom and long ones still scroll.
  return (
    <SheetScroll
      bounces={overrideBounces}
      style={{ borderRadius: clip.borderRadius }}
      contentContainerStyle={fillsSheet ? styles.growing : undefined}
    >
      {body}
    </SheetScroll>
  );
}

/**
 * The negative margins take 10 points off the room that the close row occupies.
 */
const styles = StyleSheet.create({
  filling: { flex: 1 },
  growing: { flexGrow: 1 },
  closeRow: { flexDirection: 'row', marginVertical: -5 },
  sideMargins: { paddingHorizontal: horizontalSpacing.midLarge },
});
