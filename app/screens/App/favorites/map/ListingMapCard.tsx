/*
 * Floats a card for the selected listing over the map and opens that listing when pressed. The
 * card draws `shown`, a copy in state that takes each new listing at once but outlives its
 * deselection, until `onGone` clears it. The distance worked out for `shown` goes both to the card
 * body and to the details screen.
 */
import { colors, radius } from 'korvane';
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { moderateScale } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { getCollectionTrackAttributes, type TrackedList } from '@/domain/favorites/favoriteTracking';
import { FloatingCard } from '@/domain/results/card/FloatingCard';
import { MapCardBody } from '@/domain/results/card/MapCardBody';
import { useFindSpaceStore } from '@/domain/search/findSpaceStore';
import type { SearchPool } from '@/domain/search-records/SearchPool';
import { useDistanceOf } from './distanceOf';

const BOTTOM = moderateScale(75);

type Props = {
  /** The selected listing. */
  listing?: SearchPool;
  bottomSheetPosition: SharedValue<number>;
  collection: TrackedList;
};

export function ListingMapCard({ listing, bottomSheetPosition, collection }: Props) {
  // The last listing stays drawn until the card has sunk out of sight.
  const [shown, setShown] = useState(listing);
  // Setting state while rendering makes React start this component over before its children are
  // drawn, so the previous listing does not appear for a frame. The comparison ends the loop, and
  // an undefined listing leaves `shown` alone.
  if (listing && listing !== shown) setShown(listing);
  const distance = useDistanceOf(shown);
  if (!shown) return null;
  // A calculated distance wins over the one in the record: 6.9 against a stored 99 gives 6.9. A
  // calculated 0 falls back to the stored 99, and to 0 if the record has none.
  const placed = { ...shown, distance: distance || (shown.distance ?? 0) };

  function open({ id, distance }: typeof placed) {
    SegmentService.client?.userPressedFavoriteListMapView(getCollectionTrackAttributes(collection));
    // The filters are read at the press, so the card need not subscribe to the store. Being spread
    // last, they would override a key of the same name above.
    RootNavigation.navigate('PoolDetailsLong', {
      distance,
      poolId: id,
      fromScreen: 'FindPool',
      isSearched: true,
      ...useFindSpaceStore.getState().plpParams,
    });
  }

  return (
    <FloatingCard
      bottom={BOTTOM}
      sheetPosition={bottomSheetPosition}
      coveredOpacity={0}
      isLeaving={!listing}
      onGone={() => setShown(undefined)}
    >
      <View style={styles.card}>
        <FadeIn key={shown.id}>
          <MapCardBody
            listing={placed}
            collectionId={collection.id}
            tellsNewInWords
            context="ListingMapCard"
            onPress={() => open(placed)}
          />
        </FadeIn>
      </View>
    </FloatingCard>
  );
}

/**
 * Relies on the caller's `key`: another listing id mounts it anew with opacity 0, while a fresh
 * object with the same id carries on without a second fade.
 */
function FadeIn({ children }: { children: ReactNode }) {
  const opacity = useSharedValue(0);
  useEffect(() => opacity.set(withTiming(1)), [opacity]);
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  return <Animated.View style={fade}>{children}</Animated.View>;
}

const styles = StyleSheet.create({
  // The map must not shine through while another listing fades in.
  card: { borderRadius: radius.lg, backgroundColor: colors['background-primary'] },
});
