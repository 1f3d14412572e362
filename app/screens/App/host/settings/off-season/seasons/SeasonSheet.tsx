/*
 * Wraps a title, an optional icon above it and the caller's content in a sheet that closes on a
 * press outside it.
 */
import { presets, Text } from 'korvane';
import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CustomSheet } from '@/components/sheet/fitted/CustomSheet';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { horizontalSpacing } from '@/components/theme/spacing';

/**
 * The caller owns `sheetRef` and opens the sheet through it. `title` is both the visible heading
 * and the sheet's accessibility label.
 */
type Props = { sheetRef: Ref<SheetHandle>; icon?: ReactNode; title: string; children: ReactNode };

/** The frame of the sheets that explain the seasons. */
export function SeasonSheet({ sheetRef, icon, title, children }: Props) {
  // Added to the bottom padding, so that the last line clears the system's bar. Where the inset is
  // 0, `presets[4]` remains.
  const { bottom } = useSafeAreaInsets();

  return (
    <CustomSheet sheetRef={sheetRef} backdropPressBehavior="close" accessibilityLabel={title}>
      <View style={[styles.content, { paddingBottom: bottom + presets[4] }]}>
        {icon}
        <Text role="heading" preset="title-4" weight="bold">
          {title}
        </Text>
        {children}
      </View>
    </CustomSheet>
  );
}

const styles = StyleSheet.create({
  content: { gap: presets[3], paddingTop: presets[2], paddingHorizontal: horizontalSpacing.midLarge },
});
