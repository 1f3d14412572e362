/*
 * Draws an amenity's icon in the middle of a round disc, tinted with the accent colour while the
 * amenity is offered and muted otherwise.
 */
import { colors } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { AmenityIcon } from '@/domain/listings/amenities/AmenityIcon';

/**
 * At size 40 the icon is 24 wide, and the disc's radius is 20.
 */
const ICON_SHARE = 0.6;

type Props = { iconName: string; size: number; isOffered?: boolean };

export const AmenityIconDisc = ({ iconName, size, isOffered = true }: Props) => (
  <View
    style={[styles.disc, isOffered && styles.offered, { width: size, height: size, borderRadius: size / 2 }]}
  >
    <AmenityIcon
      name={iconName}
      size={size * ICON_SHARE}
      color={isOffered ? undefined : colors['text-secondary']}
    />
  </View>
);

const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors['background-tertiary'] },
  offered: { backgroundColor: colors['accent-100'] },
});
