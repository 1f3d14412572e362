import { colors, presets } from 'korvane';
import { useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { horizontalSpacing, LoadFailure, Swipeable } from '@/components';
import { onReconnect } from '@/core/graphql/connectionStore';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { useOnReturn } from '@/core/navigation/useOnReturn';
import { useUserStore } from '@/core/stores/userStore';
import { guestPassesQuery } from '@/domain/passes/guestPassDocuments';
import type { GuestPass } from '@/domain/passes/passFragments';
import { isPaying } from '@/domain/payments/paymentLock';
import { getCurrentPasses } from './getCurrentPasses';
import { MembershipCard } from './MembershipCard';
import { PassesSection } from './PassesSection';
import { PassesSkeleton } from './PassesSkeleton';
import { usePassesRoom } from './passesRoom';

const MARGIN = horizontalSpacing.midLarge;

/** The guest's passes, one card each. There is nothing to see without one. */
export function MembershipForYou() {
  const userId = useUserStore(({ user }) => user?.id);
  return userId ? <Passes key={userId} /> : null;
}

function Passes() {
  const { data, previousData, error, reload } = useQuery(guestPassesQuery, {
    variables: { activeOrExpired: 'BOTH' },
    fetchPolicy: 'network-only',
    context: ownErrors.context,
  });
  // Whoever comes back may have booked. What is being paid stands over a card, and renews the passes itself.
  useOnReturn(() => !isPaying() && reload());
  const refresh = useEffectEvent(reload);
  useEffect(() => onReconnect(() => refresh()), []);

  // Meanwhile, and if that fails, the cards stay: a sheet may be open over one.
  const passes = getCurrentPasses((data ?? previousData)?.guestPassesV2 ?? []);
  const hasNone = !!data && passes.length === 0;
  const isSettled = !!data || !!error || passes.length > 0;

  const height = usePassesRoom((room) => room.height);
  // Before the next frame: what waits below would be drawn in the wrong place first.
  useLayoutEffect(() => {
    usePassesRoom.setState(hasNone ? { height: 0, isSettled } : { isSettled });
  }, [hasNone, isSettled]);

  if (passes.length > 0) return <Carousel passes={passes} />;
  // Whoever had none when it was last known misses nothing.
  if (hasNone || height === 0) return null;
  if (!error) return height ? <PassesSkeleton height={height} /> : null;
  return (
    <PassesSection height={height}>
      <LoadFailure message="Your passes did not load." onRetry={reload} />
    </PassesSection>
  );
}

function Carousel({ passes }: { passes: GuestPass[] }) {
  const { width } = useWindowDimensions();
  // The next card peeks in.
  const cardWidth = width - MARGIN * (passes.length > 1 ? 4 : 2);

  return (
    <PassesSection
      onLayout={({ nativeEvent: { layout } }) => usePassesRoom.setState({ height: layout.height })}
    >
      <Swipeable
        accessibilityLabel="Your passes"
        showIndicator={false}
        flatListProps={{
          data: passes,
          // A pass that is bought again is another record. Its card stays, and with it the sheet that says so.
          keyExtractor: ({ pass: { listingId } }, place) =>
            `${listingId}-${passes.slice(0, place).filter(({ pass }) => pass.listingId === listingId).length}`,
          renderItem: ({ item }) => <MembershipCard width={cardWidth} item={item} />,
          snapToInterval: cardWidth + MARGIN,
          decelerationRate: 'fast',
          disableIntervalMomentum: true,
          // A card that is out of sight keeps its sheets.
          initialNumToRender: passes.length,
          style: styles.list,
          contentContainerStyle: styles.cards,
        }}
      />
    </PassesSection>
  );
}

const styles = StyleSheet.create({
  list: { backgroundColor: colors.transparent },
  // Room for the cards' shadows.
  cards: {
    gap: MARGIN,
    paddingHorizontal: MARGIN,
    paddingTop: presets[1],
    paddingBottom: presets[4],
  },
});
