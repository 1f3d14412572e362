/*
 * Shows the listing's neighbourhood as a preview within the page and, once that is pressed, as a
 * movable map in a modal. The outer component waits for a listing with rounded coordinates.
 * `LoadedMap` then derives region, type and wording once and hands the same values to both views,
 * so they can't disagree. The page's `scrollY` passes through to the preview, which uses it to
 * decide when its map is worth drawing.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { horizontalSpacing, MapMarker, MapView, ModalView, Screen, verticalSpacing } from '@/components';
import type { ListingTypeName } from '@/core/enums/listing';
import { ListingDetailContext } from '@/domain/listing-detail/ListingDetailContext';
import type { ListingRecord } from '@/domain/listing-detail/ListingRecord';
import { neighborhoodSpans } from '@/domain/listings/neighborhoodSpans';
import type { MapRegion } from '@/platform/maps/types';
import { ListingSectionDivider } from '@/screens/App/listing/ListingSectionDivider';
import { describeLocation, type ListingLocation } from './describeLocation';
import { LocationCard } from './LocationCard';
import { LocationPin } from './LocationPin';
import { LocationPreview } from './LocationPreview';
import { mapStyle } from './mapStyle';

type Props = { distance?: number; scrollY: SharedValue<number> };

/** Roughly where the listing is. Its address is for those who have booked. */
export function ListingLocationMap(props: Props) {
  const { listing, loading } = ListingDetailContext.useListingDetailContext();
  // A host may look at what they have listed so far, which need not lie anywhere yet.
  if (loading || !listing?.id || !listing.latitude_round || !listing.longitude_round) return null;
  // A component of its own, so that its hooks start with the listing: the entrance plays when
  // there is something to show, not while the page loads.
  return <LoadedMap listing={listing} {...props} />;
}

function LoadedMap({ listing, distance, scrollY }: Props & { listing: ListingRecord }) {
  const [isOpen, setIsOpen] = useState(false);
  const { fading, rising } = useEntrance();

  // Built from the rounded coordinates alone. The exact address must not get in here, since the
  // region also places the marker and the location is shown as text.
  const map = {
    region: { latitude: listing.latitude_round, longitude: listing.longitude_round, ...neighborhoodSpans },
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

/**
 * In milliseconds, and shared by all three animations so that they start together. Fade and rise
 * end after 200 + 600 = 800 ms, while the spring settles in its own time.
 */
const DELAY_MS = 200;
const FADE = { duration: 600 };
const SPRING = { stiffness: 266, damping: 25 };

/** The section fades in once it is there, and its map rises into place. */
function useEntrance() {
  // The starting state: invisible, 20 points too low and at 95% of full size. The effect below
  // brings each value to rest.
  const shown = useSharedValue(0);
  const offset = useSharedValue(20);
  const scale = useSharedValue(0.95);

  // The shared values keep their identity between renders, so this runs once per mount and later
  // renders don't replay the entrance.
  useEffect(() => {
    shown.set(withDelay(DELAY_MS, withTiming(1, FADE)));
    offset.set(withDelay(DELAY_MS, withTiming(0, FADE)));
    scale.set(withDelay(DELAY_MS, withSpring(1, SPRING)));
  }, [shown, offset, scale]);

  // The values are read inside the worklets, so the styles follow the animation without rendering
  // React again. The shift stands before the scale, which keeps its 20 points from being scaled
  // too.
  return {
    fading: useAnimatedStyle(() => ({ opacity: shown.get() })),
    rising: useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }, { scale: scale.get() }] })),
  };
}

/** Closer than this, a map would promise more than the rounded place can keep. */
const MAX_ZOOM = 16;
const side = horizontalSpacing.midLarge;
/**
 * The bottom inset makes up for the card that lies over the map. It moves the centre up by half
 * its height, 55 points, so the pin isn't hidden behind the card.
 */
const INSETS = { top: 0, right: side, bottom: 110, left: side };

type LocationModalProps = {
  isVisible: boolean;
  title: string;
  /**
   * Serves as the map's first view and, through its latitude and longitude, as the marker's
   * position.
   */
  region: MapRegion;
  type: ListingTypeName;
  location: ListingLocation;
  onClose(): void;
};

/** The neighbourhood on a map that can be moved. */
function LocationModal({ isVisible, title, region, type, location, onClose }: LocationModalProps) {
  // Added to the card's distance from the bottom, so that it stays clear of the system's home
  // indicator.
  const { bottom } = useSafeAreaInsets();

  return (
    <ModalView
      isVisible={isVisible}
      animation="slideUp"
      onRequestClose={onClose}
      accessibilityLabel="Map"
      style={styles.frame}
    >
      <Screen
        fullWidth
        statusBar="dark-content"
        headerPreset="largeBold"
        headerLeftType="close"
        headerLeftPress={onClose}
        headerText={title}
      >
        <View style={styles.map}>
          <MapView initialRegion={region} maxZoomLevel={MAX_ZOOM} customStyle={mapStyle} insets={INSETS}>
            <MapMarker coordinate={region} label={location.place}>
              <LocationPin type={type} />
            </MapMarker>
          </MapView>
          <View style={[styles.card, { bottom: bottom + verticalSpacing.medium }]}>
            <LocationCard location={location} />
          </View>
        </View>
      </Screen>
    </ModalView>
  );
}

/**
 * The card takes no touches, so the map can also be dragged where the card covers it. Its sides
 * match `INSETS`.
 */
const styles = StyleSheet.create({
  divider: { paddingHorizontal: horizontalSpacing.midLarge },
  frame: { alignItems: 'stretch' },
  map: { flex: 1, marginTop: verticalSpacing.medium },
  card: { position: 'absolute', left: side, right: side, pointerEvents: 'none' },
});
