/*
 * Draws an icon and a short semibold text side by side in one colour, blue by default. The
 * colour's name is looked up in `colors` for the icon but goes to `Text` as it is.
 */
import { colors, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, type IconName, LagunexSvg } from '@/components';

type Props = { icon: IconName; text: string; color?: 'blue' | 'green'; isCompact?: boolean };

/** One of the short coloured notes under a card's facts. */
export function ListingMark({ icon, text, color = 'blue', isCompact }: Props) {
  return (
    <View style={styles.mark}>
      <LagunexSvg icon={icon} width={14} color={colors[color]} />
      <Text preset={isCompact ? 'subheadline-small' : 'subheadline'} weight="semibold" color={color}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  mark: { flexDirection: 'row', alignItems: 'center', gap: horizontalSpacing.tiny },
});
