/*
 * Tells a host that there are no passholders to show, with an icon, a title and a line of text in
 * a centred column; it takes no props and offers no action.
 */
import { presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components';
import { CentredText } from '@/components/text/CentredText';

export const NoPassHolders = () => (
  <View style={styles.notice}>
    <LagunexSvg icon="PassesColored" width={64} height={56} />
    <CentredText preset="headline" style={styles.title}>
      No Passholders
    </CentredText>
    <CentredText color="secondary">Your Passholders will appear here.</CentredText>
  </View>
);

const styles = StyleSheet.create({
  notice: { alignItems: 'center', gap: presets[1], padding: presets[5] },
  title: { paddingTop: presets[3] },
});
