/*
 * Centres the question in a bold headline, and takes its minimum height and padding from the
 * header style that the closed panel uses too.
 */
import { Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { panelStyles } from './panelStyles';

/** An open panel's header. */
export const Expanded = ({ label }: { label: string }) => (
  <View style={panelStyles.header}>
    <Text preset="headline" weight="bold" color="primary" style={styles.question}>
      {label}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  question: { textAlign: 'center' },
});
