/*
 * Gives the shared bottom sheet its look and defaults for a setting: modal, closed by a press on
 * the backdrop, and announced by its title. `rest` is spread last, so a caller's prop wins, as
 * `backdropBehavior="none"` does in `AdditionalDetailsSheet`.
 */
import { colors } from 'korvane';
import { StyleSheet } from 'react-native';
import { BottomSheet } from '@/components/sheet/BottomSheet';
import type { BottomSheetProps } from '@/components/sheet/BottomSheetProps';
import { moderateScale } from '@/components/theme/scaling';

/** A sheet in which one setting is answered. */
export const SettingSheet = ({ title, ...rest }: BottomSheetProps & { title?: string }) => (
  <BottomSheet isModal accessibilityLabel={title} backdropBehavior="close" style={styles.sheet} {...rest} />
);

/**
 * `overflow: 'hidden'` clips the content to the rounded corners.
 */
const styles = StyleSheet.create({
  sheet: {
    overflow: 'hidden',
    borderTopLeftRadius: moderateScale(24),
    borderTopRightRadius: moderateScale(24),
    backgroundColor: colors.white,
  },
});
