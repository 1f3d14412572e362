/*
 * Draws one pressable row with an icon in a yellow disc, a title and a chevron. The words take all
 * the free width, which keeps the chevron at the right edge however short the title is. The
 * caption may be left out, and the title then stands alone.
 */
import { colors, Icon, type IconName, iconColor, presets, radius, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { StrokeGlyphIcon } from '@/components';

type Props = { icon: IconName; title: string; caption?: string; onPress(): void };

export const HostingRow = ({ icon, title, caption, onPress }: Props) => (
  <Touchable onPress={onPress} style={styles.row}>
    <View style={styles.disc}>
      <Icon name={icon} color="yellow-800" />
    </View>
    <View style={styles.words}>
      <Text preset="headline">{title}</Text>
      {caption && (
        <Text preset="subheadline-small" color="secondary">
          {caption}
        </Text>
      )}
    </View>
    <StrokeGlyphIcon name="chevron-right" size={16} color={iconColor.tertiary} />
  </Touchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[3] },
  disc: { padding: 12, borderRadius: radius.full, backgroundColor: colors['yellow-100'] },
  words: { flex: 1 },
});
