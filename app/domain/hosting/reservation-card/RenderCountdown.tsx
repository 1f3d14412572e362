/*
 * Shows a pill with the time left until `expiresOn`, as worded by `useCountdown`, or nothing when
 * there is no such date.
 */
import { colors, presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { useCountdown } from './useCountdown';

type Props = { currentStatus: { expiresOn?: Date } };

/** How long a request still waits for its answer, if it doesn't wait for good. */
export const RenderCountdown = ({ currentStatus: { expiresOn } }: Props) =>
  expiresOn ? <Countdown expiresOn={expiresOn} /> : null;

/**
 * A component of its own because hooks can't be called conditionally: it is mounted only once
 * there is a date to count towards.
 */
function Countdown({ expiresOn }: { expiresOn: Date }) {
  const left = useCountdown(expiresOn);

  return (
    <View style={styles.pill}>
      <Text preset="caption" weight="semibold" color="secondary" style={styles.words}>
        Expires in {left}
      </Text>
    </View>
  );
}

/**
 * `tabular-nums` makes digits equally wide, so the words don't shift as the time changes.
 */
const styles = StyleSheet.create({
  pill: {
    paddingHorizontal: presets[2],
    paddingVertical: presets[1],
    borderRadius: radius.full,
    backgroundColor: colors['background-tertiary'],
  },
  words: { textTransform: 'uppercase', fontVariant: ['tabular-nums'] },
});
