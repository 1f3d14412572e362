import { presets } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { PriceLinesSkeleton } from '@/domain/listing-pricing/editors/PriceLinesSkeleton';

type Props = {
  /** The number of prices that are still loading. */
  awaited?: number;
  /** Nothing could be loaded, which the children report. */
  hasFailed?: boolean;
  disabled?: boolean;
  saving: boolean;
  onSave(): void;
  children: ReactNode;
};

/** The prices of one scheme, with the save button. */
export const PricesForm = ({ awaited = 0, hasFailed, disabled, saving, onSave, children }: Props) => (
  <View style={styles.form}>
    {/* Changes made while a save is under way would be lost. */}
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
