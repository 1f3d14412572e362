/*
 * Shows the host's listings as a scrolling list, each drawn by the card of the onboarding
 * generation in force. It keeps no state: closing and picking are both passed to the caller, so
 * the screen does not close itself after a pick.
 */
import { presets } from 'korvane';
import { FlatList, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { horizontalSpacing, ScreenLayout } from '@/components';
import type { HostListing } from '@/domain/hosting/my-listings/myPrivateListing';
import type { ManageListingCardProps } from './ManageListingCardProps';
import { useManageListingCard } from './useManageListingCard';

type Props = {
  listings: readonly HostListing[];
  onClose(): void;
  onPress: ManageListingCardProps['onPress'];
};

export function ManageListingSelector({ listings, onClose, onPress }: Props) {
  // A component, not an element; the capital letter is what lets JSX render it as `<Card>`.
  const Card = useManageListingCard();
  // Keeps the end of the list above the device's bottom inset, such as a home indicator.
  const marginBottom = useSafeAreaInsets().bottom;

  return (
    <ScreenLayout
      title="Manage listing"
      subtitle="Select a listing to manage"
      headerPreset="largeBold"
      leftType="close"
      onLeftPress={onClose}
      preset="fixed"
    >
      <FlatList
        data={listings}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <Card listing={item} onPress={onPress} />}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
        style={{ marginBottom }}
      />
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  list: { gap: presets[4], paddingHorizontal: horizontalSpacing.midLarge, paddingVertical: presets[4] },
});
