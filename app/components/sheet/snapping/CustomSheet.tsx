import { type BottomSheetModalProps, BottomSheetView } from '@gorhom/bottom-sheet';
import { Spacer, Touchable } from 'korvane';
import type { ReactNode, Ref } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type Edge, useSafeAreaInsets } from 'react-native-safe-area-context';
import { LagunexSvg, type LagunexSvgProps } from '@/components/icon/LagunexSvg';
import type { BackdropBehavior } from '@/components/sheet/BottomSheetProps';
import { HostedSheet } from '@/components/sheet/base/HostedSheet';
import { LagunexBottomSheet } from '@/components/sheet/base/LagunexBottomSheet';
import { useInlineHandle } from '@/components/sheet/base/useInlineHandle';
import { Grip } from '@/components/sheet/parts/Grip';
import { SheetCross } from '@/components/sheet/parts/SheetCross';
import { SheetScroll } from '@/components/sheet/parts/SheetScroll';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';
import { WaveHandle } from '@/components/sheet/wave/WaveHandle';
import { moderateScale } from '@/components/theme/scaling';
import { horizontalSpacing } from '@/components/theme/spacing';
import { useScreenHeight } from '@/components/utils/device/useScreenHeight';

/** What stands around the children. */
type CustomSheetBodyProps = {
  children?: ReactNode;
  /** The body scrolls. Not for children that hold a list. */
  useScrollView?: boolean;
  /** Draws a close button above the children. */
  canClose?: boolean;
  closeIcon?: LagunexSvgProps['icon'];
  /** Leaves out the room above and below the close button's place. */
  hideSpacing?: boolean;
  /** Gives the whole body the side margins of a screen. */
  addHorizontalSpacing?: boolean;
  /** The safe-area edges that the body keeps clear; by default the bottom one. */
  overrideEdges?: readonly Edge[] | null;
  overrideBounces?: boolean;
  /** A body that does not scroll may then outgrow the screen. */
  ignoreMaxHeight?: boolean;
  /** Before scaling; 14 by default. When given, it clips the whole modal sheet. */
  borderRadius?: number;
};

/** The library's other props are handed on, and replace the component's own settings. */
export type CustomSheetProps = CustomSheetBodyProps &
  Omit<BottomSheetModalProps, 'children' | 'snapPoints' | 'animateOnMount' | 'backgroundStyle'> & {
    sheetRef: Ref<SheetHandle>;
    isModal?: boolean;
    /** Lowest first: "75%", or a height in points. */
    snapPoints?: (string | number)[];
    /** As high as its content; so is a sheet without snap points. */
    enableDynamicResize?: boolean;
    /**
     * A bare view in place of the body. In a sheet as high as its content, the children then measure themselves
     * by being a `BottomSheetView`, or one of the library's scroll views or lists.
     */
    customContent?: boolean;
    customStyle?: StyleProp<ViewStyle>;
    backgroundStyle?: StyleProp<ViewStyle>;
    /** Wins over a colour in `backgroundStyle`. */
    sheetBackgroundColor?: string;
    /** Modal: a wave in place of the grip. */
    wavySheet?: boolean;
    /** Modal: "close" by default. */
    backdropBehavior?: BackdropBehavior;
    /** Modal: takes the back button and Escape, for a sheet with steps of its own. */
    onRequestClose?(): void;
  };

const WavySheetHandle = () => <WaveHandle />;

/** The sheet that most features draw in: mostly `isModal`, with snap points or as high as its content. */
export function CustomSheet({
  sheetRef,
  isModal = false,
  enableDynamicResize = false,
  customContent = false,
  customStyle,
  backgroundStyle,
  sheetBackgroundColor,
  wavySheet = false,
  handleComponent = wavySheet && isModal ? WavySheetHandle : Grip,
  backdropBehavior = 'close',
  onRequestClose,
  useScrollView: scrolls,
  canClose,
  closeIcon,
  hideSpacing,
  addHorizontalSpacing,
  overrideEdges,
  overrideBounces,
  ignoreMaxHeight,
  borderRadius,
  children,
  ...rest
}: CustomSheetProps) {
  const sheet = useSheetHandle(sheetRef);
  const inlineSheet = useInlineHandle(isModal ? null : sheet);
  const hasBottomInset = useSafeAreaInsets().bottom > 0;
  const dismiss = () => sheet.current?.dismiss();

  const settings = {
    // The library throws for a sheet that has no height at all.
    enableDynamicSizing: enableDynamicResize || !rest.snapPoints?.length,
    handleComponent,
    backgroundStyle: StyleSheet.flatten([
      backgroundStyle,
      !!sheetBackgroundColor && { backgroundColor: sheetBackgroundColor },
    ]),
    ...rest,
  };

  const body = customContent ? (
    <View style={[styles.custom, !hasBottomInset && styles.roomBelow, customStyle]}>{children}</View>
  ) : (
    <CustomSheetBody
      {...{ canClose, closeIcon, hideSpacing, addHorizontalSpacing }}
      {...{ overrideEdges, overrideBounces, ignoreMaxHeight, borderRadius }}
      useScrollView={scrolls}
      fillsSheet={!settings.enableDynamicSizing}
      onClosePress={dismiss}
    >
      {children}
    </CustomSheetBody>
  );

  if (!isModal) {
    return (
      <LagunexBottomSheet {...settings} forwardRef={inlineSheet}>
        {body}
      </LagunexBottomSheet>
    );
  }

  const mustBeAnswered =
    backdropBehavior !== 'close' && rest.enablePanDownToClose === false && (customContent || !canClose);

  return (
    <HostedSheet
      style={borderRadius ? { borderRadius: moderateScale(borderRadius), overflow: 'hidden' } : undefined}
      {...settings}
      ref={sheet}
      backdropBehavior={backdropBehavior}
      onRequestClose={onRequestClose ?? (mustBeAnswered ? 'refuse' : dismiss)}
    >
      {body}
    </HostedSheet>
  );
}

const CLOSE_SIZE = moderateScale(32);

function CustomSheetBody({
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
  const clearance = (edge: Edge) => ((overrideEdges ?? ['bottom']).includes(edge) ? insets[edge] : 0);
  const sideMargin = addHorizontalSpacing ? horizontalSpacing.midLarge : 0;
  const clip = { borderRadius: moderateScale(borderRadius), overflow: 'hidden' } as const;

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

  if (!scrolls) return fillsSheet ? body : <BottomSheetView>{body}</BottomSheetView>;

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

const styles = StyleSheet.create({
  custom: { flex: 1 },
  // For a phone that keeps no room free at its bottom edge.
  roomBelow: { paddingBottom: 48 },
  filling: { flex: 1 },
  growing: { flexGrow: 1 },
  closeRow: { flexDirection: 'row', marginVertical: -5 },
  sideMargins: { paddingHorizontal: horizontalSpacing.midLarge },
});
