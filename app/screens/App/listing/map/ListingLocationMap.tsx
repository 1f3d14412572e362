import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue } from 'react-native-reanimated';
import { horizontalSpacing } from '@/components';
import { ListingDetailContext } from '@/domain/listing-detail/ListingDetailContext';
import type { ListingRecord } from '@/domain/listing-detail/ListingRecord';
import { ListingSectionDivider } from '@/screens/App/listing/ListingSectionDivider';
import { describeLocation } from './describeLocation';
import { LocationModal } from './LocationModal';
import { LocationPreview } from './LocationPreview';
import { useEntrance } from './useEntrance';

/** Degrees: a neighbourhood and what lies around it. */
const SPANS = { latitudeDelta: 0.04864195044303443, longitudeDelta: 0.040142817690068 };

type Props = { distance?: number; scrollY: SharedValue<number> };

/** Roughly where the listing is. Its address is for those who have booked. */
export function ListingLocationMap(props: Props) {
  const { listing, loading } = ListingDetailContext.useListingDetailContext();
  // A host may look at what they have listed so far, which need not lie anywhere yet.
  if (loading || !listing?.id || !listing.latitude_round || !listing.longitude_round) return null;
  return <LoadedMap listing={listing} {...props} />;
}

function LoadedMap({ listing, distance, scrollY }: Props & { listing: ListingRecord }) {
  const [isOpen, setIsOpen] = useState(false);
  const { fading, rising } = useEntrance();

  const map = {
    region: { latitude: listing.latitude_round, longitude: listing.longitude_round, ...SPANS },
    type: listing.listingType?.name,
    location: describeLocation(listing, distance),
  };

  return (
    <Animated.View style={fading}>
      <View style={styles.divider}>
        <ListingSectionDivider />
      </View>
      <Animated.View style={rising}>
        <LocationPreview {...map} scrollY={scrollY} onPress={() => setIsOpen(true)} />
      </Animated.View>
      <LocationModal {...map} isVisible={isOpen} title={listing.title} onClose={() => setIsOpen(false)} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ divider: { paddingHorizontal: horizontalSpacing.midLarge } });
