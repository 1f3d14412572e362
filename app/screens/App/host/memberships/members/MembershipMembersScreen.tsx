/*
 * Lists a listing's members under a switch between active and inactive ones. The chosen segment
 * goes to useMembers, and what comes back picks one of four bodies: the rows, a notice that there
 * is nobody, a skeleton, or an error with a way to try again. Members are looked at before
 * loading, so a list that is at hand stays in view while a fresh one is fetched.
 */
import { presets } from 'korvane';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AnimatedSwitch, horizontalSpacing, LongList, ScreenLayout } from '@/components';
import { underBottomBar } from '@/components/frames/header-scaffold/underBottomBar';
import { ListNotice } from '@/components/list/ListNotice';
import type { ScreenProps } from '@/core/navigation/routes';
import { HoldersSkeleton } from '@/domain/hosting/HoldersSkeleton';
import { HostMembershipHolderRow } from './HostMembershipHolderRow';
import { SEGMENTS, type Segment, useMembers } from './useMembers';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    MembershipMembers: { listingID: number };
  }
}

const NOBODY: Record<Segment, string> = {
  Active: "You don't have any active members",
  Inactive: "You don't have any inactive members",
};

/** The people who hold a listing's bundles of hours. */
export function MembershipMembersScreen({ route }: ScreenProps<'MembershipMembers'>) {
  const { listingID } = route.params;
  // The switch needs its width as a number: the window less the padding that styles.switch puts on
  // both sides. Change the two together.
  const { width } = useWindowDimensions();
  // Added to the padding inside the list, so the last row can be scrolled clear of the bottom
  // edge.
  const { bottom } = useSafeAreaInsets();
  const [segment, setSegment] = useState<Segment>('Active');
  // An empty array means the server counted nobody. Undefined means there is no answer, and
  // loading then tells waiting from failure.
  const { members, loading, reload } = useMembers(listingID, segment);

  return (
    <ScreenLayout preset="fixed" headerPreset="largeBold" title="Members" safeAreaProps={underBottomBar}>
      <View style={styles.switch}>
        <AnimatedSwitch<Segment>
          accessibilityLabel="Members to show"
          values={SEGMENTS}
          active={segment}
          width={width - 2 * horizontalSpacing.midLarge}
          height={60}
          onChange={setSegment}
        />
      </View>
      {members?.length ? (
        <LongList
          data={members}
          keyExtractor={({ guestPass }) => guestPass.id}
          renderItem={({ item }) => <HostMembershipHolderRow member={item} isSummary={false} />}
          contentContainerStyle={{ paddingBottom: bottom + presets[4] }}
        />
      ) : members ? (
        <ListNotice picture="PassesColoredUpdated" title={NOBODY[segment]} />
      ) : loading ? (
        <HoldersSkeleton label="Getting your members..." />
      ) : (
        <ListNotice
          picture="ErrorNetwork"
          title="We couldn’t load your members"
          action="Try again"
          onPress={reload}
        />
      )}
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  switch: { paddingHorizontal: horizontalSpacing.midLarge, paddingVertical: presets[3] },
});
