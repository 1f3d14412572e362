import { MIN_TARGET, presets, Text } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { SuggestionNote } from '@/components/text/SuggestionNote';
import { Localization } from '@/core/localization/Localization';

type Props = {
  /** Without one, the price begins the line. */
  label?: string;
  /** Under the line. */
  children?: ReactNode;
  price: number;
  per: 'hr' | 'day';
  /** Of the listing, whose currency the price is in. */
  countryCode?: string;
  /** Nobody pays the price yet: the editor of a live listing has filled it in. */
  isSuggested?: boolean;
  /** Why the price can't stay as it is. */
  error?: string;
  /** Without it, the price can't be changed here. */
  edit?: { accessibilityLabel: string; onPress(): void };
};

/** The width of "guests". At large type, the price moves below the label rather than into this word. */
const LONGEST_WORD = 52;

/** One price, and the way to change it. */
export function PriceLine({ label, children, price, per, countryCode, isSuggested, error, edit }: Props) {
  const { fontScale } = useWindowDimensions();
  const color = error ? 'red' : 'primary';
  return (
    <View style={styles.line}>
      <View style={styles.row}>
        {label && (
          <Text color={color} style={[styles.wide, { minWidth: LONGEST_WORD * fontScale }]}>
            {label}
          </Text>
        )}
        <View style={[styles.change, !label && styles.wide]}>
          <Text weight="bold" color={color} style={!label && styles.wide}>
            {`${Localization(countryCode).formatCurrency(price)}/${per}`}
          </Text>
          {edit && <Button preset="linkInline" text="Edit" {...edit} style={styles.edit} />}
        </View>
      </View>
      {(isSuggested || error) && (
        <View style={styles.notes}>
          {isSuggested && <SuggestionNote />}
          {error && (
            <Text preset="subheadline-small" color="red" aria-live="polite">
              {error}
            </Text>
          )}
        </View>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { paddingVertical: presets[1] },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    justifyContent: 'flex-end',
    columnGap: presets[2],
    minHeight: MIN_TARGET,
  },
  change: { flexDirection: 'row', alignItems: 'center', gap: presets[2] },
  wide: { flex: 1 },
  notes: { marginTop: -presets[2], marginBottom: presets[1] },
  edit: { minWidth: MIN_TARGET, alignItems: 'flex-end' },
});
