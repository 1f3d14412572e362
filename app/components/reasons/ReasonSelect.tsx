import { colors } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Checkbox } from '@/components/controls/Checkbox';
import { ScrollBody } from '@/components/frames/ScrollBody';
import { Text } from '@/components/text/Text';
import { isDeepEqual } from '@/core/isDeepEqual';
import type { Reason } from './Reason';
import { ReasonRow } from './ReasonRow';
import { shuffleReasons } from './shuffleReasons';

export type ReasonSelectProps<Each extends Reason> = {
  /** Later changes are followed only when the reasons are shuffled. */
  reasons: readonly Each[];
  /** Hears each press, also on the chosen reason. */
  onSelect(reason: Each): void;
  initialReason?: Reason;
  randomizeReasons?: boolean;
  /** Draws the empty circles in the main colour instead of grey. */
  primaryColor?: boolean;
  /** Of the chosen circle. */
  selectedBackgroundColor?: string;
  /** What the reasons are for. */
  accessibilityLabel?: string;
};

/** One reason of a list. Its caller keeps the choice. */
export function ReasonSelect<Each extends Reason>({
  reasons,
  onSelect,
  initialReason,
  randomizeReasons = false,
  primaryColor = false,
  selectedBackgroundColor,
  accessibilityLabel,
}: ReasonSelectProps<Each>) {
  const [chosen, setChosen] = useState(initialReason?.label);
  const [shown, setShown] = useState({
    order: reasons,
    shuffledFrom: undefined as typeof reasons | undefined,
  });

  // Before the first row is seen, and by value: a new array of the same reasons moves no row under a finger.
  if (randomizeReasons && !isDeepEqual(shown.shuffledFrom, reasons)) {
    setShown({ order: shuffleReasons(reasons), shuffledFrom: reasons });
  }

  const circle = { borderColor: primaryColor ? colors['border-accent'] : colors['control-off'] };
  return (
    <ScrollBody bounces={false} showsVerticalScrollIndicator={false}>
      <View role="radiogroup" aria-label={accessibilityLabel}>
        {shown.order.map((reason) => (
          <ReasonRow
            key={reason.label}
            isChosen={reason.label === chosen}
            onPress={() => {
              onSelect(reason);
              setChosen(reason.label);
            }}
          >
            <Text style={styles.label}>{reason.label}</Text>
            <Checkbox
              selected={reason.label === chosen}
              selectedColor={selectedBackgroundColor}
              overrideStyle={circle}
            />
          </ReasonRow>
        ))}
      </View>
    </ScrollBody>
  );
}

const styles = StyleSheet.create({
  label: { flex: 1 },
});
