import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Grip } from '@/components/sheet/Grip';
import { HostedSheet } from '@/components/sheet/HostedSheet';
import { LagunexBottomSheet } from '@/components/sheet/LagunexBottomSheet';
import { useInlineHandle } from '@/components/sheet/useInlineHandle';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';
import { WaveHandle } from '@/components/sheet/WaveHandle';
import { moderateScale } from '@/components/theme/scaling';
import { CustomSheetBody } from './CustomSheetBody';
import type { CustomSheetProps } from './CustomSheetProps';

const ROOM_WITHOUT_INSET = 48;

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

const styles = StyleSheet.create({
  custom: { flex: 1 },
  roomBelow: { paddingBottom: ROOM_WITHOUT_INSET },
});
