/*
 * Sets a heading over a secondary message, both centred, and caps their width at 340 so that long
 * messages wrap early on wide screens.
 */
import { presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { CentredText } from '@/components/text/CentredText';

export const SheetWords = ({ title, message }: { title: string; message: string }) => (
  <View style={styles.words}>
    <CentredText role="heading" preset="title-3" weight="extrabold">
      {title}
    </CentredText>
    <CentredText color="secondary">{message}</CentredText>
  </View>
);

const styles = StyleSheet.create({
  words: { gap: presets[1], maxWidth: 340 },
});
