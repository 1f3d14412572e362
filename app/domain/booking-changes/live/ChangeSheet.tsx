/*
 * Draws the common frame of a change sheet: a cross, a heading with a subtitle, and whatever
 * content the caller passes in. The caller opens it through its ref, and the cross or a press on
 * the backdrop closes it. State that must outlive a closing belongs in the caller, not in the
 * content.
 */
import { presets, Text } from 'korvane';
import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { horizontalSpacing, type SheetHandle } from '@/components';
import { CustomSheet } from '@/components/sheet/fitted/CustomSheet';
import { SheetCross } from '@/components/sheet/parts/SheetCross';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';
import { joinLastWords } from '@/components/utils/text/joinLastWords';

/**
 * The title is also the accessibility label of the whole sheet.
 */
type Props = {
  sheetRef: Ref<SheetHandle>;
  title: string;
  subtitle: string;
  onDismiss?(): void;
  /** Mounted anew each time the sheet opens. */
  children: ReactNode;
};

/** The frame of the sheets that change a stay on its day. */
export function ChangeSheet({ sheetRef, title, subtitle, onDismiss, children }: Props) {
  // The cross needs a handle of its own, whatever kind of ref the owner passes, as a callback ref
  // could not be read here.
  const sheet = useSheetHandle(sheetRef);
  // Added to the bottom padding, so that the last button stays clear of the system's bar on phones
  // that have one.
  const { bottom } = useSafeAreaInsets();

  return (
    <CustomSheet
      sheetRef={sheet}
      hideHandle
      hideSpacing
      backdropPressBehavior="close"
      accessibilityLabel={title}
      onDismiss={onDismiss}
    >
      <View style={[styles.body, { paddingBottom: bottom + presets[3] }]}>
        <SheetCross onPress={() => sheet.current?.dismiss()} style={styles.close} />
        <View style={styles.heading}>
          <Text role="heading" preset="headline" weight="bold">
            {title}
          </Text>
          <Text preset="subheadline" color="secondary">
            {joinLastWords(subtitle)}
          </Text>
        </View>
        {children}
      </View>
    </CustomSheet>
  );
}

const styles = StyleSheet.create({
  body: { paddingHorizontal: horizontalSpacing.midLarge, paddingTop: presets[2] },
  close: { marginVertical: presets[2] },
  heading: { gap: presets[1] },
});
