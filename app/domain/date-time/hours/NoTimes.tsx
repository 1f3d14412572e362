/*
 * Says that a day has nothing free, as a status that screen readers can announce by themselves.
 */
import { presets, Text } from 'korvane';
import { StyleSheet } from 'react-native';

export const NoTimes = () => (
  <Text role="status" color="secondary" style={styles.none}>
    No times are free on this day. Try another one.
  </Text>
);

const styles = StyleSheet.create({ none: { paddingVertical: presets[4], textAlign: 'center' } });
