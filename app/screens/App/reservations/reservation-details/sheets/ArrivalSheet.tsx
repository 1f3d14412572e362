/*
 * Wraps its children in a sheet without a handle or header that closes on a press outside, and
 * centres them in a column. The ref, label and dismiss handler pass straight through, while the
 * fixed props come after the spread, so a caller can't override them.
 */
import { presets } from 'korvane';
import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SheetHandle } from '@/components';
import { ScreenLayout } from '@/components/frames/plain/ScreenLayout';
import { CustomSheet } from '@/components/sheet/fitted/CustomSheet';

type Props = {
  sheetRef: Ref<SheetHandle>;
  accessibilityLabel: string;
  onDismiss?(): void;
  children: ReactNode;
};

/** The look that the sheets around a check-in share. */
export const ArrivalSheet = ({ children, ...sheet }: Props) => (
  <CustomSheet {...sheet} hideHandle backdropPressBehavior="close">
    <ScreenLayout insideSheet hideHeader addHorizontalSpacing>
      <View style={styles.body}>{children}</View>
    </ScreenLayout>
  </CustomSheet>
);

const styles = StyleSheet.create({
  body: { alignItems: 'center', gap: presets[3], paddingTop: presets[3], paddingBottom: presets[3] },
});
