import { colors, presets, radius, Text, Touchable } from 'korvane';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
// On Android the sheet's drag would take the swipes of React Native's own.
import { ScrollView } from 'react-native-gesture-handler';
import { horizontalSpacing, moderateScale, mouseDragProps } from '@/components';
import { Localization } from '@/core/localization/Localization';

/** Four amounts fill the window; the others are a swipe away. */
const IN_VIEW = 4;
const GAP = presets[2];

type Props = {
  /** In the main unit. */
  amounts: readonly number[];
  /** Of the listing. */
  countryCode?: string;
  /** In cents, as is what `onChange` hears. */
  chosen?: number;
  onChange(cents: number): void;
};

/** The amounts of which a host chooses one. */
export function SecurityDepositAmount({ amounts, countryCode, chosen, onChange }: Props) {
  const room = useWindowDimensions().width - 2 * horizontalSpacing.midLarge;
  const width = room / IN_VIEW - 3 * moderateScale(2);

  return (
    <View style={styles.part}>
      <Text role="heading" preset="headline" weight="bold">
        Set security deposit amount
      </Text>
      <ScrollView
        {...mouseDragProps}
        horizontal
        bounces={false}
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        role="radiogroup"
        aria-label="Security deposit amount"
        style={styles.row}
        contentContainerStyle={styles.chips}
      >
        {amounts.map((amount) => {
          const cents = Math.round(amount * 100);
          const isChosen = cents === chosen;
          return (
            <Touchable
              key={amount}
              role="radio"
              aria-checked={isChosen}
              onPress={() => onChange(cents)}
              style={[styles.chip, { minWidth: width }, isChosen && styles.chosen]}
            >
              <Text weight="semibold" color={isChosen ? 'white' : 'text-accent'} numberOfLines={1}>
                {Localization(countryCode).formatCurrency(amount)}
              </Text>
            </Touchable>
          );
        })}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  part: { gap: presets[3] },
  // Out to the edges of the sheet, where they slide away.
  row: { marginHorizontal: -horizontalSpacing.midLarge },
  chips: { gap: GAP, paddingHorizontal: horizontalSpacing.midLarge },
  chip: {
    height: moderateScale(44),
    paddingHorizontal: presets[2],
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
    backgroundColor: colors['accent-100'],
  },
  chosen: { backgroundColor: colors['background-accent'] },
});
