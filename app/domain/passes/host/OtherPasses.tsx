/*
 * Shows a link for each form of pass that a listing has besides the one its screen is about.
 * `useOtherPasses` supplies the groups and the state of loading, and a press hands the route from
 * `screenOf` to `openRouteEntry`.
 */
import { presets, radius, Text } from 'korvane';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { LoadFailure, SkeletonLoader, useAppNavigation } from '@/components';
import { openRouteEntry, type RouteEntry } from '@/core/navigation/RouteEntry';
import { PassesRow, ROW_HEIGHT } from './PassesRow';
import type { PassFamily } from './passFamilies';
import { useOtherPasses } from './useOtherPasses';

type Props = {
  listingId: number | string;
  /** The passes that the screen itself is about. */
  family: PassFamily;
  /** Where the screen itself is titled so. */
  isUntitled?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Leads to the listing's passes of other forms, which each have their own screen. */
export function OtherPasses({ listingId, family, isUntitled, style }: Props) {
  const navigation = useAppNavigation();
  const { others, isLoading, hasFailed, retry } = useOtherPasses(listingId, family);
  // True only until passes are first known, so a later reload leaves the rows in place.
  if (isLoading) {
    // The placeholder is as high as one row, so the layout moves less when the rows arrive.
    return (
      <View style={style}>
        <SkeletonLoader height={ROW_HEIGHT} style={styles.skeleton} />
      </View>
    );
  }
  if (hasFailed) return <LoadFailure message="Your other passes did not load." onRetry={retry} />;
  // A listing with no other forms takes up no room, not even for the heading.
  if (others.length === 0) return null;

  return (
    <View style={[styles.rows, style]}>
      {!isUntitled && (
        <Text role="heading" weight="bold">
          My passes
        </Text>
      )}
      {others.map((other) => (
        <PassesRow
          key={other.family}
          icon="PassesColored"
          label={other.label}
          onPress={() => openRouteEntry(navigation, screenOf(other.family, listingId))}
        />
      ))}
    </View>
  );
}

function screenOf(family: PassFamily, listingId: number | string): RouteEntry {
  if (family === 'newer') return { navigationKey: 'PoolPassesEntry', navigationParams: { listingId } };
  // These two routes take `listingID` as a number, so '42' becomes 42, while `PoolPassesEntry`
  // takes `listingId` as it came. The spelling differs too.
  const navigationParams = { listingID: Number(listingId) };
  return { navigationKey: family === 'typed' ? 'PassSetup' : 'MembershipSetup', navigationParams };
}

const styles = StyleSheet.create({ rows: { gap: presets[2] }, skeleton: { borderRadius: radius.lg } });
