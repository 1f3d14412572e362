import { colors, IconButton, MIN_TARGET, presets, Text, Typography } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { SuggestionNote } from '@/components/text/SuggestionNote';
import { Localization } from '@/core/localization/Localization';

type Props = {
  label: string;
  /** Under the label. */
  children?: ReactNode;
  price: number;
  per: 'hr' | 'day';
  /** Of the listing, whose currency the price is in. */
  countryCode?: string;
  dot?: ReactNode;
  /** Nobody pays the price yet: the editor has filled it in. */
  isSuggested?: boolean;
  /** What to ask instead. */
  advice?: string;
  /** Why the price can't stay as it is. */
  problem?: string;
  /** A line parts it from the row above. */
  isDivided?: boolean;
  onEdit(): void;
};

/** The width of "guests". At large type, the price moves below the label rather than into this word. */
const LONGEST_WORD = 60;

/** One price of a live listing, which its host can change. */
export function PriceRow({
  label,
  children,
  price,
  per,
  countryCode,
  dot,
  isSuggested,
  advice,
  problem,
  isDivided,
  onEdit,
}: Props) {
  const { fontScale } = useWindowDimensions();
  return (
    <View style={[styles.price, isDivided && styles.divided]}>
      <View style={styles.row}>
        {/* The row has room for one note, so that those below stay where they are when the advice comes. */}
        <View style={styles.words}>
          <View style={styles.line}>
            <Typography
              size="lg"
              weight="semibold"
              style={[styles.label, { minWidth: LONGEST_WORD * fontScale }]}
            >
              {label}
            </Typography>
            <View style={styles.amount}>
              {dot}
              <Typography size="lg" weight="bold">
                {Localization(countryCode).formatCurrency(price)}
                <Typography size="sm" weight="medium" color="secondary">{`/${per}`}</Typography>
              </Typography>
            </View>
          </View>
          {isSuggested && <SuggestionNote />}
          {advice && (
            <Text preset="caption" color="secondary">
              {advice}
            </Text>
          )}
        </View>
        <IconButton icon="pencil" accessibilityLabel={`Change the price for ${label}`} onPress={onEdit} />
      </View>
      {children}
      {problem && (
        <Typography size="sm" weight="medium" color="text-danger" aria-live="polite">
          {problem}
        </Typography>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  price: { gap: presets[1], paddingVertical: 12 },
  divided: { borderTopWidth: 1, borderTopColor: colors['border-secondary'] },
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[2], minHeight: MIN_TARGET },
  words: { flex: 1 },
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    columnGap: presets[2],
  },
  label: { flex: 1 },
  amount: { flexDirection: 'row', alignItems: 'center', gap: presets[2] },
});
