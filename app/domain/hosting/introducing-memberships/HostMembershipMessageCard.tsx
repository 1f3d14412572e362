/*
 * Draws a tinted box with an icon on the left and an optional bold title over a message beside it.
 */
import { colors, presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg, type LagunexSvgProps } from '@/components/icon/LagunexSvg';

/**
 * An empty title counts as none, since `!!` turns it into false.
 */
type Props = { icon?: LagunexSvgProps['icon']; title?: string; message: string };

/** A word of reassurance about passes. */
export const HostMembershipMessageCard = ({ icon = 'Sparkle', title, message }: Props) => (
  <View style={styles.box}>
    <LagunexSvg icon={icon} width={24} height={24} color={colors['accent-500']} />
    <View style={styles.words}>
      {!!title && <Text weight="bold">{title}</Text>}
      <Text preset="subheadline" color="secondary">
        {message}
      </Text>
    </View>
  </View>
);

/**
 * The suffix 17 is a hexadecimal alpha, 23 of 255 or about 9%, so the colour before it must have
 * six digits.
 */
const styles = StyleSheet.create({
  box: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    gap: presets[3],
    padding: presets[3],
    borderRadius: radius.lg,
    backgroundColor: `${colors['gray-blue']}17`,
  },
  words: { flex: 1, gap: 2 },
});
