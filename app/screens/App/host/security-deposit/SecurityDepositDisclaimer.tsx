/*
 * Warns a host, in a yellow box, that a deposit costs bookings. It takes no props and holds no
 * state: a heading with an icon, one bold sentence, and then the drawbacks as a list.
 */
import { colors, presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg, moderateScale } from '@/components';
import { joinLastWords } from '@/components/utils/text/joinLastWords';

/**
 * Each text is also its React key, so no two may be the same. The bullet is added when they are
 * rendered and doesn't belong in the text.
 */
const DRAWBACKS = [
  'In general, guests do not like paying deposits and may not book if they see that you have one',
  'Adding security deposits will hurt your booking conversion, which will lower your ranking in search',
];

/** What a deposit costs its host. */
export const SecurityDepositDisclaimer = () => (
  <View style={styles.box}>
    <View style={styles.heading}>
      <LagunexSvg icon="Alert" color={colors['text-warning']} width={ICON} height={ICON} />
      <Text weight="bold" color="text-warning">
        Please note
      </Text>
    </View>
    <Text weight="bold">Adding a security deposit will result in fewer bookings</Text>
    {DRAWBACKS.map((drawback) => (
      <Text key={drawback} preset="subheadline" color="secondary">
        • {joinLastWords(drawback)}
      </Text>
    ))}
  </View>
);

/**
 * Used for both width and height, which keeps the icon square.
 */
const ICON = moderateScale(16);

const styles = StyleSheet.create({
  box: {
    gap: presets[2],
    padding: presets[3],
    borderRadius: radius.lg,
    backgroundColor: colors['yellow-100'],
  },
  heading: { flexDirection: 'row', alignItems: 'center', gap: presets[2] },
});
