/*
 * Offers the two sources for a new profile photo in a bottom sheet and leaves the work to its
 * parent. The parent opens and closes the sheet through the ref, and a tapped row merely calls its
 * callback. No row closes the sheet, so the parent can keep it open when a source turns out to be
 * unavailable.
 */
import { colors, presets, radius, shadows, Touchable } from 'korvane';
import { type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BottomSheet, Icon, type IconKey, type SheetHandle, Text } from '@/components';

export type CameraBottomSheetHandle = { open(): void; close(): void };

type Props = { ref: Ref<CameraBottomSheetHandle>; openCamera(): void; openPicker(): void };

/**
 * Height in points without the bottom inset, which is added when rendering: an inset of 34 gives a
 * sheet of 244.
 */
const HEIGHT = 210;
const SLIDE = { duration: 250 };

export function CameraBottomSheet({ ref, openCamera, openPicker }: Props) {
  const sheet = useRef<SheetHandle>(null);
  const insets = useSafeAreaInsets();

  // Without a dependency list the handle is rebuilt on each render. Both methods look up the sheet
  // when called, and do nothing while it is not mounted.
  useImperativeHandle(ref, () => ({
    open: () => sheet.current?.present(),
    close: () => sheet.current?.dismiss(),
  }));

  return (
    <BottomSheet
      isModal
      forwardRef={sheet}
      snapPoints={[HEIGHT + insets.bottom]}
      animationConfigs={SLIDE}
      enablePanDownToClose
      backdropBehavior="close"
      fixFontScaling
      accessibilityLabel="New Profile Photo"
    >
      <View style={styles.content}>
        <Text role="heading" preset="h5" weight="medium" text="Choose" style={styles.caption} />
        <Source icon="takePhoto" tint={colors['lagunex-brand-pink']} text="Take Photo" onPress={openCamera} />
        <Source icon="photoGallery" tint={colors['light-orange']} text="Choose Image" onPress={openPicker} />
      </View>
    </BottomSheet>
  );
}

type SourceProps = { icon: IconKey; tint: string; text: string; onPress(): void };

function Source({ icon, tint, text, onPress }: SourceProps) {
  return (
    <Touchable pressedOpacity={0.5} onPress={onPress} style={styles.source}>
      <Icon icon={icon} style={{ tintColor: tint }} containerStyle={styles.disc} />
      <Text preset="h4" weight="medium" text={text} style={styles.sourceText} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  content: { padding: 20 },
  caption: { marginBottom: 10, color: colors['text-tertiary'] },
  source: { flexDirection: 'row', alignItems: 'center', gap: presets[3], paddingVertical: presets[2] },
  disc: { padding: 12, borderRadius: radius.full, backgroundColor: colors.white, boxShadow: shadows.control },
  sourceText: { color: colors['gray-blue'] },
});
