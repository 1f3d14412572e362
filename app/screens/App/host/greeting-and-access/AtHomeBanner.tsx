/*
 * Shows a centred sentence on a coloured wave.
 */
import { colors, presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { GenericWave } from '@/components/decor/GenericWave';
import { horizontalSpacing } from '@/components/theme/spacing';

/** The screen's content slides under its wave. */
export const AtHomeBanner = () => (
  <View style={styles.banner}>
    <GenericWave disableBottom fillColor={colors['accent-900']} childrenStyle={styles.band}>
      <Text preset="subheadline-small" weight="semibold" color="white" style={styles.words}>
        Around 75% of our hosts are home during a reservation (but you don't need to be!)
      </Text>
    </GenericWave>
  </View>
);

/**
 * The negative top margin pulls the banner up by one spacing step, over what comes before it. With
 * pointerEvents off, touches there reach the content beneath instead of stopping at the banner.
 */
const styles = StyleSheet.create({
  banner: { marginTop: -presets[3], pointerEvents: 'none' },
  band: { paddingHorizontal: horizontalSpacing.midLarge, paddingVertical: presets[2] },
  words: { textAlign: 'center' },
});
