/*
 * Centres an icon on a green square with rounded corners.
 */
import { colors, Icon, type IconName } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { moderateScale } from '@/components';

export function SmartPricingIconTile({
  icon,
  size,
  radius,
}: {
  icon: IconName;
  size: number;
  radius: number;
}) {
  // Only the side follows the size passed in. The corner radius is used unscaled, and the icon
  // stays at a scaled 24 however large the tile is.
  const side = moderateScale(size);
  return (
    <View style={[styles.tile, { width: side, height: side, borderRadius: radius }]}>
      <Icon name={icon} width={moderateScale(24)} color="dark-green" />
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors['pass-sale-green'] },
});
