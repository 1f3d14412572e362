import { colors, presets, radius, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';

type Props<Value extends string> = {
  tabs: readonly { label: string; value: Value }[];
  chosen: Value;
  onChoose(value: Value): void;
  look: keyof typeof LOOKS;
};

/** A few lists to choose from, side by side. */
export function PillTabs<Value extends string>({ tabs, chosen, onChoose, look }: Props<Value>) {
  const { pill, chosenPill, chosenText } = LOOKS[look];
  return (
    <View role="tablist" style={styles.tabs}>
      {tabs.map(({ label, value }) => {
        const isChosen = value === chosen;
        return (
          <Touchable
            key={value}
            role="tab"
            aria-selected={isChosen}
            drawnHeight={HEIGHT}
            onPress={() => onChoose(value)}
            style={[styles.pill, pill, isChosen && chosenPill]}
          >
            <Text preset="subheadline" weight="semibold" color={isChosen ? chosenText : 'secondary'}>
              {label}
            </Text>
          </Touchable>
        );
      })}
    </View>
  );
}

const HEIGHT = 36;

const LOOKS = {
  filled: {
    pill: { backgroundColor: colors['gray-2'] },
    chosenPill: { backgroundColor: colors.blue },
    chosenText: 'white',
  },
  outlined: {
    pill: { borderWidth: 1.5, borderColor: colors['border-secondary'] },
    chosenPill: { borderColor: colors['border-inverse'], backgroundColor: colors['background-tertiary'] },
    chosenText: 'primary',
  },
} as const;

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', flexWrap: 'wrap', gap: presets[2] },
  pill: {
    minHeight: HEIGHT,
    justifyContent: 'center',
    paddingVertical: 6,
    paddingHorizontal: presets[3],
    borderRadius: radius.full,
  },
});
