/*
 * Draws a short notice as a coloured pill with a tag icon before its words. Callers pass colours
 * by token name, and `resolveColor` turns these into values where a plain style or the icon needs
 * one. The pill is as wide as its content unless `fullWidth` lets it follow its parent.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../icons/Icon';
import { Typography } from '../text/Typography';
import { resolveColor, type TextColor, textColor } from '../tokens/namedColors';

/**
 * Both colours come from the text palette, the background included, so a name from the icon
 * palette need not fit here.
 */
export type NotificationBanner = { copy: string; backgroundColor?: TextColor; color?: TextColor };

export function BannerPill({
  copy,
  backgroundColor = 'accent-100',
  color = 'text-accent',
  fullWidth = false,
}: NotificationBanner & { fullWidth?: boolean }) {
  return (
    <View
      style={[
        styles.pill,
        !fullWidth && styles.fitted,
        { backgroundColor: resolveColor(textColor, backgroundColor) },
      ]}
    >
      <Icon name="tag-filled" width={14} color={resolveColor(textColor, color)} />
      <Typography size="xs" weight="bold" letterSpacing={0.18} color={color} style={styles.copy}>
        {copy}
      </Typography>
    </View>
  );
}

/**
 * `flexShrink` lets long copy wrap beside the icon instead of running out of the pill.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingTop: 4,
    paddingRight: 10,
    paddingBottom: 3,
    paddingLeft: 6,
    borderRadius: 6,
  },
  fitted: { alignSelf: 'flex-start' },
  copy: { flexShrink: 1 },
});
