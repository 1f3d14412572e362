import { colors, presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components';

type Props = {
  /** Nothing is drawn without it. */
  text?: string | null;
  /** By default the icon that is named like the text. */
  icon?: string;
};

export function Characteristic({ text, icon = text ?? '' }: Props) {
  if (!text) return null;
  return (
    <View style={styles.line}>
      <LagunexSvg icon={icon} width={20} height={20} color={colors['accent-600']} />
      <Text preset="subheadline" weight="medium" style={styles.text}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: presets[2], width: '50%', paddingRight: presets[2] },
  text: { flexShrink: 1 },
});
