import { presets, Text } from 'korvane';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { LoadFailure, useAppNavigation } from '@/components';
import { openRouteEntry, type RouteEntry } from '@/core/navigation/RouteEntry';
import { PassesRow } from './PassesRow';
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
  const { others, hasFailed, retry } = useOtherPasses(listingId, family);
  if (hasFailed) return <LoadFailure message="Your other passes did not load." onRetry={retry} />;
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
  const navigationParams = { listingID: Number(listingId) };
  return { navigationKey: family === 'typed' ? 'PassSetup' : 'MembershipSetup', navigationParams };
}

const styles = StyleSheet.create({ rows: { gap: presets[2] } });
