/*
 * Shows the tips for a host's selected listing and the question mark that explains a term. The
 * tips are given only a type, so the demo makes sure that a listing is selected in the shared
 * store before it draws them.
 */
import { presets, Text } from 'korvane';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useQuery } from '@/core/graphql/hooks';
import { useUserStore } from '@/core/stores/userStore';
import { myPools } from '@/domain/hosting/my-listings/hostListingDocuments';
import { useHostAnalyticsStore } from '@/domain/hosting/selected-listing/hostAnalyticsStore';
import { InfoIconSheet } from '@/domain/hosting/tips/InfoIconSheet';
import { Tips } from '@/domain/hosting/tips/Tips';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';

export const hostTips: Exhibit[] = [
  {
    name: 'Tips',
    from: '@/domain/hosting/tips/Tips',
    use: 'What the host could do for the selected listing, each with a button that leads there.',
    Demo: TipsDemo,
  },
  {
    name: 'InfoIconSheet',
    from: '@/domain/hosting/tips/InfoIconSheet',
    use: 'A question mark that explains what it stands beside.',
    Demo: InfoDemo,
  },
];

function InfoDemo() {
  return (
    <InfoIconSheet
      title="Performance scores"
      description="They tell how active you are as a host, and how well your listing is put together."
    />
  );
}

/**
 * A selection already in the store is enough to show the tips; the query only provides a first
 * listing for when there is none.
 */
function TipsDemo() {
  const isSignedIn = useUserStore((state) => !!state.user);
  const { data } = useQuery(myPools, { skip: !isSignedIn });
  const { selectedListingId, setSelectedListingId } = useHostAnalyticsStore();
  const first = data?.myPoolsQuery[0]?.id;

  // Fills an empty selection and leaves an existing one alone, since the store is shared beyond
  // this demo. Writing to it renders the demo again, now with an id.
  useEffect(() => {
    if (first && !selectedListingId) setSelectedListingId(first);
  }, [first, selectedListingId, setSelectedListingId]);

  // Also shown while the listings load, and on the render just before the effect stores the first
  // one.
  if (!selectedListingId) return <Text color="secondary">Sign in as the demo host, who has listings.</Text>;
  return (['Performance', 'Marketing'] as const).map((type) => (
    <Specimen key={type} caption={type}>
      <View style={styles.row}>
        <Tips type={type} />
      </View>
    </Specimen>
  ));
}

// From edge to edge, as on a screen.
const styles = StyleSheet.create({ row: { marginHorizontal: -presets[3] } });
