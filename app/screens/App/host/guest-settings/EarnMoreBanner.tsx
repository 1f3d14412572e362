import { colors, presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { GenericWave } from '@/components/decor/GenericWave';
import { horizontalSpacing } from '@/components/theme/spacing';
import EarnMore from './earn-more.svg';
import { GuestsInfo } from './GuestsInfo';

/** What larger parties bring a host, from one edge of the screen to the other. */
export const EarnMoreBanner = () => (
  <GenericWave waveInversed fillColor={colors['accent-500']} childrenStyle={styles.band}>
    <Text role="heading" preset="headline" weight="bold" color="white" style={styles.heading}>
      Earn more with more guests
    </Text>
    {/* As wide as the columns below it, each of which has its part of the picture. */}
    <View style={styles.picture}>
      <EarnMore width="100%" height="100%" />
    </View>
    <View style={styles.columns}>
      <GuestsInfo name="Groups" quantity={10} suffix="$" />
      <GuestsInfo name="Gatherings" quantity={20} suffix="$$" />
      <GuestsInfo name="Events" quantity={40} suffix="$$$" />
    </View>
  </GenericWave>
);

const styles = StyleSheet.create({
  band: { paddingHorizontal: horizontalSpacing.midLarge, paddingVertical: presets[2] },
  heading: { textAlign: 'center' },
  picture: { aspectRatio: 330 / 98, marginVertical: presets[1] },
  columns: { flexDirection: 'row' },
});
