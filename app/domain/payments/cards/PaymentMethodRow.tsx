/*
 * Draws one payment method as a touchable row that plays one of two roles, depending on whether
 * isChosen is given. With true or false it is a radio, and the chosen one ends in a filled check.
 * Without it the row is a button that ends in a chevron. The row keeps no state, so the mark moves
 * only when the parent passes new props.
 */
import { colors, presets, Text, Touchable } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, LagunexSvg } from '@/components';

type Props = {
  picture: ReactNode;
  title: string;
  detail?: string;
  /** The card that is charged unless another is chosen. */
  isDefault?: boolean;
  /** Whether the row is the chosen one of its group. Absent where it leads to a screen. */
  isChosen?: boolean;
  /**
   * The line is drawn along the top edge, so it suits a row that has another above it.
   */
  hasSeparator?: boolean;
  onPress?(): void;
};

export function PaymentMethodRow({
  picture,
  title,
  detail,
  isDefault,
  isChosen,
  hasSeparator,
  onPress,
}: Props) {
  // Compared with undefined, because false also has a meaning here: a radio that is not chosen,
  // which must not get the chevron.
  const leadsOn = isChosen === undefined;

  return (
    <Touchable
      role={leadsOn ? 'button' : 'radio'}
      aria-checked={isChosen}
      aria-label={[title, isDefault && 'Default', detail].filter(Boolean).join(', ')}
      onPress={onPress}
      style={[styles.row, hasSeparator && styles.separated]}
    >
      {picture}
      <View style={styles.words}>
        <View style={styles.titleLine}>
          <Text weight="semibold" style={styles.title}>
            {title}
          </Text>
          {isDefault && (
            <LagunexSvg icon="Check" color={colors['background-success']} width={16} height={16} />
          )}
        </View>
        {!!detail && (
          <Text preset="caption" color="secondary">
            {detail}
          </Text>
        )}
      </View>
      {leadsOn && <LagunexSvg icon="ChevronRight" color={colors['icon-secondary']} />}
      {isChosen && (
        <LagunexSvg
          icon="Check"
          color={colors.white}
          fill={colors['background-accent']}
          width={24}
          height={24}
        />
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: horizontalSpacing.medium,
    minHeight: 64,
    paddingHorizontal: presets[3],
    paddingVertical: presets[2],
  },
  separated: { borderTopWidth: 1, borderTopColor: colors['border-secondary'] },
  words: { flex: 1 },
  titleLine: { flexDirection: 'row', alignItems: 'center', gap: presets[2] },
  title: { flexShrink: 1 },
});
