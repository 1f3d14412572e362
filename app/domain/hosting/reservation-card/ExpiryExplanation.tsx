/*
 * Tells a host why a request expired, with a link-like button to confirm. It keeps no state, so
 * the notice goes only when the caller stops drawing it after `onUnderstand`.
 */
import { colors, presets, radius, Text } from 'korvane';
import pluralize from 'pluralize';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components';

/**
 * Used when `hours` is null or undefined; a 0 is kept. With `true`, `pluralize` puts the number in
 * front, so 24 gives "24 hours" and 1 gives "1 hour".
 */
const DEFAULT_HOURS = 24;

type Props = { hours?: number | null; onUnderstand(): void };

/** On the first request that a host has let expire. */
export const ExpiryExplanation = ({ hours, onUnderstand }: Props) => (
  <View style={styles.box}>
    <Text weight="semibold">Why did this expire?</Text>
    <Text preset="subheadline" color="secondary">
      Pending reservation requests expire after {pluralize('hour', hours ?? DEFAULT_HOURS, true)}, or when the
      visit would begin, without an action (accept or decline), to keep users from experiencing excessive wait
      times. Please respond to requests promptly to avoid expirations and potential penalties to your account.
    </Text>
    <Button
      preset="linkInline4"
      text="Okay, I understand"
      textStyle={styles.link}
      onPress={onUnderstand}
      style={styles.button}
    />
  </View>
);

const styles = StyleSheet.create({
  box: {
    gap: presets[2],
    padding: presets[3],
    borderRadius: radius.md,
    backgroundColor: colors['background-secondary'],
  },
  link: { textDecorationLine: 'underline' },
  button: { alignSelf: 'flex-start', marginTop: presets[1] },
});
