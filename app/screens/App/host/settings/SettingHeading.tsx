/*
 * Sets a bold title above a quieter subtitle. Only the title has the heading role, so screen
 * readers can jump to it.
 */
import { presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';

export const SettingHeading = ({ title, subtitle }: { title: string; subtitle: string }) => (
  <View style={styles.heading}>
    <Text role="heading" preset="headline" weight="bold">
      {title}
    </Text>
    <Text preset="subheadline" color="secondary">
      {subtitle}
    </Text>
  </View>
);

const styles = StyleSheet.create({ heading: { gap: presets[1] } });
