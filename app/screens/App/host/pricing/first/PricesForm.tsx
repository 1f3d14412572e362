import { presets } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { PriceLinesSkeleton } from '@/domain/listing-pricing/editors/PriceLinesSkeleton';

type Props = {
  /** How many prices are still to arrive. */
  awaited?: number;
  /** Nothing has arrived, and the children say so. */
  hasFailed?: boolean;
  disabled?: boolean;
  saving: boolean;
  onSave(): void;
  children: ReactNode;
};

/** The prices of one way to charge, and the button that saves them. */
export const PricesForm = ({ awaited = 0, hasFailed, disabled, saving, onSave, children }: Props) => (
  <View style={styles.form}>
    {/* What is changed while the rest is being saved would be lost. */}
    <View style={saving && styles.held}>
      {awaited > 0 ? <PriceLinesSkeleton count={awaited} /> : children}
    </View>
    {!hasFailed && (
      <Button
        preset="fullWidthBlue"
        text="Save prices"
        disabled={disabled || awaited > 0}
        loading={saving}
        onPress={onSave}
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  form: { gap: presets[3] },
  held: { pointerEvents: 'none' },
});
