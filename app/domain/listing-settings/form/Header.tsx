/*
 * Draws a bordered row with the icon, title and colour of a listing type, and a lock at its end.
 * The details come from a table that need not name every type; one fallback serves the types it
 * leaves out, so the row has something to show for each of them.
 */
import { colors, presets, radius, Spacer, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import type { IconName } from '@/components/icon/findDrawing';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import type { ListingType } from '@/core/enums/listing';

type HeaderDetails = { icon: IconName; title: string; color: string };

/**
 * The keys are optional, so a new listing type compiles without an entry here. 'nivlo' has none,
 * for example, and gets "Anything!" with the Discover icon.
 */
const DETAILS: { [Type in ListingType]?: HeaderDetails } = {
  pool: { icon: 'Pool', title: 'Pools and Hot Tubs', color: colors['accent-500'] },
  home: { icon: 'Homes', title: 'Home spaces', color: colors['lagunex-brand-pink'] },
  pickleball: { icon: 'Paddle', title: 'Pickleball courts', color: colors['dark-blue'] },
  tennisCourt: { icon: 'Racquet', title: 'Tennis courts', color: colors['green-500'] },
  basketballCourt: { icon: 'Hoops', title: 'Basketball courts', color: colors['red-500'] },
};
const ANY_OTHER: HeaderDetails = { icon: 'Discover', title: 'Anything!', color: colors['accent-500'] };

const getHeaderDetails = (listingType: ListingType) => DETAILS[listingType] ?? ANY_OTHER;

/** What kind of space the settings are for, which can't be changed here. */
export function Header({ listingType }: { listingType: ListingType }) {
  const { icon, title, color } = getHeaderDetails(listingType);

  return (
    <>
      <View style={styles.box}>
        <View style={[styles.tile, { backgroundColor: color }]}>
          <LagunexSvg icon={icon} width={24} height={24} color={colors.white} />
        </View>
        <Text preset="headline" weight="semibold" style={styles.title}>
          {title}
        </Text>
        <LagunexSvg icon="Lock" width={20} height={20} />
      </View>
      <Spacer height={3} />
    </>
  );
}

/**
 * The radius of 24 is half of the tile's 48, which makes it a circle. The title takes all the
 * width that is left, and so keeps the lock at the far edge.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    padding: presets[3],
    borderWidth: 1,
    borderColor: colors['border-primary'],
    borderRadius: radius.lg,
  },
  tile: { width: 48, height: 48, borderRadius: 24, alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1 },
});
