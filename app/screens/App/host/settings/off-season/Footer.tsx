import { presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { horizontalSpacing } from '@/components/theme/spacing';

type Props = { label: string; disabled?: boolean; onPress(): void; onGoBack?(): void };

/** The buttons of a step: on, and maybe back. */
export const Footer = ({ label, disabled, onPress, onGoBack }: Props) => (
  <View style={styles.footer}>
    {onGoBack && <Button preset="linkInline2" text="Go back" onPress={onGoBack} />}
    <Button preset="fullWidthBlack" text={label} disabled={disabled} onPress={onPress} style={styles.on} />
  </View>
);

const styles = StyleSheet.create({
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    paddingTop: presets[2],
    paddingBottom: presets[3],
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  on: { flex: 1, paddingHorizontal: presets[3] },
});
