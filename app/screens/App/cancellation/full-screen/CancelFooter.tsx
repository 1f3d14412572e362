import { presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Button, type ButtonProps, horizontalSpacing } from '@/components';

/** What can't be undone, over the button that does it. */
export const CancelFooter = ({ warning, ...button }: ButtonProps & { warning: string }) => (
  <View style={styles.footer}>
    <Text preset="caption" color="secondary" style={styles.warning}>
      {warning}
    </Text>
    <Button preset="fullWidthSummerSun" {...button} />
  </View>
);

const styles = StyleSheet.create({
  footer: { gap: presets[3], paddingTop: presets[2], paddingHorizontal: horizontalSpacing.midLarge },
  warning: { textAlign: 'center' },
});
