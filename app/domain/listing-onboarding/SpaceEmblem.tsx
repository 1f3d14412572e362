/*
 * Draws a round badge in the colour of a type of space, with its icon in white at half the badge's
 * width: a `size` of 48 gives an icon of 24.
 */
import { colors, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import type { ListingType } from '@/core/enums/listing';
import { findByListingType, SOMETHING_ELSE } from './onboardingTypes';

type Props = { type?: ListingType; size: number };

/** Pictures a type of space, where a pool would have a picture of its own. */
export function SpaceEmblem({ type = 'other', size }: Props) {
  // A type that has no option of its own falls back to `SOMETHING_ELSE`, so there is something to
  // draw.
  const { icon, color } = findByListingType(type).option ?? SOMETHING_ELSE;
  return (
    <View aria-hidden style={[styles.disc, { width: size, height: size, backgroundColor: color }]}>
      <LagunexSvg icon={icon} width={size / 2} height={size / 2} color={colors.white} />
    </View>
  );
}

const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center', borderRadius: radius.full },
});
