/*
 * Draws one line of listing information: an icon beside a title, with an optional smaller subtitle
 * beneath.
 */
import { colors, presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { type IconName, LagunexSvg } from '@/components';

type Props = { icon: IconName; title: string; subtitle?: string };

export function PolicyRow({ icon, title, subtitle }: Props) {
  // The subtitle is turned into a boolean first, because React Native fails on an empty string
  // rendered outside a Text.
  return (
    <View style={styles.row}>
      <LagunexSvg icon={icon} width={24} height={24} color={colors['text-primary']} />
      <View style={styles.words}>
        <Text preset="subheadline" color="secondary">
          {title}
        </Text>
        {!!subtitle && (
          <Text preset="subheadline-small" color="tertiary">
            {subtitle}
          </Text>
        )}
      </View>
    </View>
  );
}

/**
 * Taking the remaining width makes long words wrap beside the icon.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[2] },
  words: { flex: 1 },
});
