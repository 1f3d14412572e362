/*
 * Shows a warning above a button and forwards the other props to that button. The spread comes
 * after the default preset, so a caller's own preset wins. The guard wraps the button and leaves
 * the warning outside.
 */
import { presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Button, type ButtonProps, DoubleTapGuard, horizontalSpacing } from '@/components';
import { CentredText } from '@/components/text/CentredText';

/** What can't be undone, over the button that does it. */
export const CancelFooter = ({ warning, ...button }: ButtonProps & { warning: string }) => (
  <View style={styles.footer}>
    <CentredText preset="caption" color="secondary">
      {warning}
    </CentredText>
    <DoubleTapGuard>
      <Button preset="fullWidthSummerSun" {...button} />
    </DoubleTapGuard>
  </View>
);

const styles = StyleSheet.create({
  footer: { gap: presets[3], paddingTop: presets[2], paddingHorizontal: horizontalSpacing.midLarge },
});
