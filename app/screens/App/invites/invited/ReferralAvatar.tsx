/*
 * Draws a person as a round picture, or as initials on a gray disc, or as a person icon when there
 * are neither.
 */
import { colors, Typography } from 'korvane';
import { Image, StyleSheet, View } from 'react-native';
import { moderateScale, SystemGlyphIcon } from '@/components';

type Props = { imgUrl?: string | null; initials: string };

export function ReferralAvatar({ imgUrl, initials }: Props) {
  // An empty address counts as none and falls through to the initials.
  if (imgUrl) return <Image aria-hidden source={{ uri: imgUrl }} resizeMode="cover" style={styles.circle} />;

  // The letters ignore the system's text size, because the circle doesn't grow with them.
  return (
    <View aria-hidden style={[styles.circle, styles.blank]}>
      {initials ? (
        <Typography size="sm" weight="bold" color="text-secondary" allowFontScaling={false}>
          {initials}
        </Typography>
      ) : (
        <SystemGlyphIcon name="person" size={moderateScale(20)} color={colors['text-secondary']} />
      )}
    </View>
  );
}

const SIDE = moderateScale(44);

/**
 * The white border sets faces apart where they overlap.
 */
const styles = StyleSheet.create({
  circle: {
    width: SIDE,
    height: SIDE,
    borderWidth: 2,
    borderRadius: SIDE / 2,
    borderColor: colors.white,
    backgroundColor: colors['neutralLight-300'],
  },
  blank: { alignItems: 'center', justifyContent: 'center' },
});
