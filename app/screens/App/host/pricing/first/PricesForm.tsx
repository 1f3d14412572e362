import { presets } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/button/Button';

type Props = { disabled?: boolean; saving: boolean; onSave(): void; children: ReactNode };

export const PricesForm = ({ disabled, saving, onSave, children }: Props) => (
  <View style={styles.form}>
    {/* What is changed while the rest is being saved would be lost. */}
    <View style={saving && styles.held}>{children}</View>
    <Button preset="fullWidthBlue" text="Save prices" disabled={disabled} loading={saving} onPress={onSave} />
  </View>
);

const styles = StyleSheet.create({
  form: { gap: presets[3] },
  held: { pointerEvents: 'none' },
});
