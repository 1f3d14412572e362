/*
 * Draws one line of a list of benefits: an icon and, beside it, a bold text above a plainer one,
 * either of which may be left out.
 */
import { colors, presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { type IconName, LagunexSvg } from '@/components';

export type MembershipBenefitRowProps = { icon: IconName; boldText?: string; text?: string };

/** One reason for a pass, on the card that offers its trial. */
export function MembershipBenefitRow({ icon, boldText, text }: MembershipBenefitRowProps) {
  // The !! turns an empty text into false. In React Native a bare string, even an empty one, may
  // not stand directly in a View.
  return (
    <View style={styles.row}>
      <LagunexSvg icon={icon} color={colors['dark-gray']} />
      <View style={styles.words}>
        {!!boldText && (
          <Text preset="subheadline" weight="bold">
            {boldText}
          </Text>
        )}
        {!!text && (
          <Text preset="subheadline-small" color="secondary" style={styles.text}>
            {text}
          </Text>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: presets[2] },
  words: { flex: 1 },
  text: { lineHeight: 16.8 },
});
