/*
 * Counts a listing's fans by group and lets the host choose which groups to write to. On mount the
 * stored choice is emptied; once the counts arrive, the groups that have fans are chosen, and from
 * then on each row reads and changes the choice in the fans store. A failed load leaves the choice
 * empty, which keeps the step from going on.
 */
import { presets, Text, Touchable } from 'korvane';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Checkbox } from '@/components/controls/Checkbox';
import { LoadFailure } from '@/components/loader/LoadFailure';
import { PictureRowLoading } from '@/components/loader/PictureRowLoading';
import { wordForSpace } from '@/components/utils/text/wordForSpace';
import { SegmentService } from '@/core/analytics/SegmentService';
import type { ListingTypeName } from '@/core/enums/listing';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { type FanGroup, fansStoreStore, messageTo, useFansStore } from '@/domain/hosting/fansStore';
import { readListingType } from '@/domain/listings/type-names/readListingType';
import { FAN_GROUPS, fanGroups } from './fanGroups';
import { type FanCounts, getFans } from './getFans';

/** Whom of a listing's fans to write to. To begin with, all of them. */
export function FansGroupSelector({ listingId }: { listingId: string }) {
  // Asked from the network each time, since the counts decide what is preselected. With
  // notifyOnNetworkStatusChange a retry sets loading again, so the skeleton replaces the failure.
  const { data, loading, reload } = useQuery(getFans, {
    variables: { id: Number(listingId) },
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
    context: ownErrors.context,
    onCompleted: ({ myPool }) => myPool && preselect(listingId, myPool),
  });
  // A choice from before can't be seen until the fans have been counted.
  useEffect(() => fansStoreStore.getState().initGuestTypes(listingId, []), [listingId]);

  if (loading) return <FansGroupsSkeleton />;
  const counts = data?.myPool;
  // An answer without a pool is treated like a failed load, so unknown counts are not shown as
  // groups of zero.
  if (!counts) return <LoadFailure message="We couldn’t load your fans." onRetry={reload} />;
  return FAN_GROUPS.map((group) => (
    <FansGroupItem
      key={group}
      listingId={listingId}
      group={group}
      count={counts[group] ?? 0}
      listingType={readListingType(counts)}
    />
  ));
}

/** The order in which the groups are stored, and sent. */
const PRESELECTED: FanGroup[] = ['guest_leads', 'one_time_guests', 'repeat_guests', 'abandoned_carts'];

function preselect(listingId: string, counts: FanCounts) {
  // Without any fans the choice stays empty and no view is tracked.
  if (!counts.total_fans) return;
  // Groups without fans, or with no count, are left out. With 4 leads who enquired, 0 one-time
  // guests, 2 repeat guests and 1 abandoned cart, the result is guest_leads, repeat_guests,
  // abandoned_carts.
  const guestTypes = PRESELECTED.filter((group) => (counts[group] ?? 0) > 0);
  fansStoreStore.getState().initGuestTypes(listingId, guestTypes);
  SegmentService.client?.fansSelectBottomSheetViewed({
    displayedNumberGuestLeads: counts.guest_leads,
    displayedNumberOneTimeGuests: counts.one_time_guests,
    displayedNumberRepeatGuests: counts.repeat_guests,
  });
}

/**
 * One row per group at a fixed height, with pictures as wide as the real ones, to keep the layout
 * close to what follows.
 */
const FansGroupsSkeleton = () => (
  <View aria-busy aria-label="Loading your fans">
    {FAN_GROUPS.map((group) => (
      <PictureRowLoading key={group} pictureSize={48} widths={['45%', '90%']} style={styles.loadingRow} />
    ))}
  </View>
);

type FansGroupItemProps = {
  listingId: string;
  group: FanGroup;
  count: number;
  listingType: ListingTypeName;
};

/** A group that a message can go to, unless nobody is in it. */
function FansGroupItem({ listingId, group, count, listingType }: FansGroupItemProps) {
  const { title, subtitle, titleColor, Picture } = fanGroups[group];
  const isEmpty = count === 0;
  // The selector returns a boolean, so a row renders again only when its own group is chosen or
  // dropped, not on each change of the draft.
  const isChosen =
    useFansStore((state) => messageTo(listingId)(state).guestTypes.includes(group)) && !isEmpty;

  return (
    <Touchable
      role="checkbox"
      aria-checked={isChosen}
      disabled={isEmpty}
      onPress={() => fansStoreStore.getState().setGuestType(listingId, group)}
      style={[styles.row, isEmpty && styles.empty]}
    >
      <Picture aria-hidden width={48} height={48} />
      <View style={styles.words}>
        <Text weight="bold" style={{ color: titleColor }}>
          {`${title} (${count})`}
        </Text>
        <Text preset="subheadline" color="secondary">
          {wordForSpace(subtitle, listingType)}
        </Text>
      </View>
      <Checkbox selected={isChosen} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  loadingRow: { height: 92 },
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[3], paddingVertical: presets[3] },
  empty: { opacity: 0.3 },
  words: { flex: 1, gap: presets[1] },
});
