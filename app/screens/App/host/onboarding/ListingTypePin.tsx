import { colors, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg, type LagunexSvgProps, palette } from '@/components';
import type { ListingType } from '@/core/enums/listing';

type Look = { icon: LagunexSvgProps['icon']; color: string };

const LOOKS: Partial<Record<ListingType, Look>> = {
  basketballCourt: { icon: 'Hoops', color: colors.red },
  home: { icon: 'Homes', color: palette.homes },
  pickleball: { icon: 'Paddle', color: colors['dark-blue'] },
  tennisCourt: { icon: 'Racquet', color: colors.green },
  pool: { icon: 'Pool', color: colors.blue },
};
const OTHER: Look = { icon: 'Homes', color: colors.blue };

const RING_ALPHA = '4D';

export function ListingTypePin({ type }: { type?: ListingType }) {
  const { icon, color } = (type && LOOKS[type]) ?? OTHER;

  return (
    <View style={[styles.ring, { backgroundColor: color + RING_ALPHA }]}>
      <View style={[styles.disc, { backgroundColor: color }]}>
        <LagunexSvg icon={icon} width={22} height={22} color={colors.white} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  ring: { padding: 12, borderRadius: radius.full },
  disc: { padding: 10, borderRadius: radius.full },
});
