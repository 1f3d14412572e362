/*
 * Shows the percentage twice, as words and as a bar; `text` arrives already rounded by the caller,
 * while `value` drives the bar unrounded.
 */
import { ProgressBar, presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';

/** How far the host has got with a listing. */
export const FinishListingProgress = ({ text, value }: { text: string; value: number }) => (
  <View style={styles.progress}>
    <Text preset="caption" color="secondary">{`Finish listing (${text}% complete)`}</Text>
    <ProgressBar variant="percentage" height={4} value={value} />
  </View>
);

const styles = StyleSheet.create({ progress: { gap: presets[1] } });
