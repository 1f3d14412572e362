import { presets } from 'korvane';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { DuckNotice, ScreenLayout } from '@/components';
import { useHostSelectedListing } from '@/domain/hosting/my-listings/useHostSelectedListing';
import type { HostListing } from '@/domain/hosting/myPrivateListing';
import { HostManageTab } from './manage/HostManageTab';

type Props = { listingId: string; listings: HostListing[] };

/** What is left to do for a listing, above its numbers. */
export function ListingDashboard({ listingId, listings }: Props) {
  const { syncSelectedListingToStores } = useHostSelectedListing({ skip: true });
  const publish = useEffectEvent((id: string) => syncSelectedListingToStores(id, listings));
  useEffect(() => publish(listingId), [listingId]);

  return (
    <ScreenLayout
      preset="fixed"
      headerPreset="largeBold"
      title="Hosting"
      leftType="none"
      safeAreaProps={{ edges: ['top'] }}
    >
      <HostManageTab />
      <View style={styles.notice}>
        <DuckNotice title="More is on its way" message="Your earnings and reviews are not built yet." />
      </View>
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({ notice: { flex: 1, padding: presets[5] } });
