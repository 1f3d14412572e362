import { colors, presets, Text } from 'korvane';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { horizontalSpacing, LagunexSvg, moderateScale, Swipeable } from '@/components';
import { onReconnect } from '@/core/graphql/connectionStore';
import { useQuery } from '@/core/graphql/hooks';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { useUserStore } from '@/core/stores/userStore';
import { guestPassesQuery } from '@/domain/passes/guestPassDocuments';
import { getCurrentPasses } from './getCurrentPasses';
import { MembershipCard } from './MembershipCard';

const MARGIN = horizontalSpacing.midLarge;
const ICON = moderateScale(24);

/** The guest's passes, one card each. There is nothing to see without one. */
export function MembershipForYou() {
  const userId = useUserStore(({ user }) => user?.id);
  return userId ? <Passes key={userId} /> : null;
}

function Passes() {
  const { width } = useWindowDimensions();
  const isFocused = useIsScreenFocused();
  // Whoever comes back to the screen may have booked, or bought a pass.
  const { data, previousData, reload } = useQuery(guestPassesQuery, {
    variables: { activeOrExpired: 'BOTH' },
    fetchPolicy: 'network-only',
    skip: !isFocused,
  });
  const refresh = useEffectEvent(() => {
    if (isFocused) reload();
  });
  useEffect(() => onReconnect(() => refresh()), []);

  // Meanwhile, and if that fails, the cards stay: a sheet may be open over one.
  const passes = getCurrentPasses((data ?? previousData)?.guestPassesV2 ?? []);
  if (passes.length === 0) return null;

  // The next card peeks in.
  const cardWidth = width - MARGIN * (passes.length > 1 ? 4 : 2);

  return (
    <View style={styles.section}>
      <View style={styles.heading}>
        <Text role="heading" preset="title-4" weight="bold">
          Passes
        </Text>
        <LagunexSvg icon="PassesColored" width={ICON} height={ICON} />
      </View>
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
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: presets[2] },
  heading: { flexDirection: 'row', alignItems: 'center', gap: presets[1], paddingHorizontal: MARGIN },
  list: { backgroundColor: colors.transparent },
  // Room for the cards' shadows.
  cards: {
    gap: MARGIN,
    paddingHorizontal: MARGIN,
    paddingTop: presets[1],
    paddingBottom: presets[4],
  },
});
