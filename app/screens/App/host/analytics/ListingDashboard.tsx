/*
 * Shows the to-dos of one listing above a notice that holds the place of its figures. The to-do
 * tab gets no listing through its props, so the given id is published to the stores when the page
 * mounts and whenever the id changes.
 */
import { presets, Text } from 'korvane';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { moderateScale } from '@/components';
import { CentredText } from '@/components/text/CentredText';
import { HostTabLayout } from '@/domain/hosting/my-listings/HostTabLayout';
import type { HostListing } from '@/domain/hosting/my-listings/myPrivateListing';
import { useHostSelectedListing } from '@/domain/hosting/my-listings/useHostSelectedListing';
import { HostManageTab } from './manage/HostManageTab';

type Props = { listingId: string; listings: HostListing[] };

/** What is left to do for a listing. Its numbers are still to come. */
export function ListingDashboard({ listingId, listings }: Props) {
  const { syncSelectedListingToStores } = useHostSelectedListing({ skip: true });
  // Reads the latest listings at the time of the call without making them a dependency. A new
  // array for the same listing therefore does not publish it again.
  const publish = useEffectEvent((id: string) => syncSelectedListingToStores(id, listings));
  useEffect(() => publish(listingId), [listingId]);

  return (
    <HostTabLayout title="Hosting">
      <View style={styles.toDos}>
        <HostManageTab />
      </View>
      <View style={styles.notice}>
        <Text role="heading" preset="headline">
          Earnings and reviews
        </Text>
        <CentredText color="secondary">This part is not built yet.</CentredText>
      </View>
    </HostTabLayout>
  );
}

const styles = StyleSheet.create({
  // Room for a whole card, however small the phone.
  toDos: { flex: 1, minHeight: moderateScale(320) },
  notice: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: presets[1], padding: presets[4] },
});
