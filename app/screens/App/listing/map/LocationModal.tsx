/*
 * Shows a neighbourhood in a full modal screen, with a map to move around in, a marker at its
 * centre and a card with the wording on top. It keeps no state: the parent holds `isVisible`, and
 * both the header's button and the modal's own close request go to `onClose`. Everything it shows
 * comes in ready-made, so how exact the place is depends on the `region` passed in.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { horizontalSpacing, MapMarker, MapView, ModalView, Screen, verticalSpacing } from '@/components';
import type { ListingTypeName } from '@/core/enums/listing';
import type { MapRegion } from '@/platform/maps/types';
import type { ListingLocation } from './describeLocation';
import { LocationCard } from './LocationCard';
import { LocationPin } from './LocationPin';
import { mapStyle } from './mapStyle';

/** Closer than this, a map would promise more than the rounded place can keep. */
const MAX_ZOOM = 16;
const side = horizontalSpacing.midLarge;
/**
 * Keeps the centre of the map above the card. Without the 110 points at the bottom, the pin would
 * sit 55 points lower.
 */
const INSETS = { top: 0, right: side, bottom: 110, left: side };

type Props = {
  isVisible: boolean;
  title: string;
  region: MapRegion;
  type: ListingTypeName;
  /**
   * `place` labels the marker, and the card shows it again together with `note`.
   */
  location: ListingLocation;
  onClose(): void;
};

/** The neighbourhood on a map that can be moved. */
export function LocationModal({ isVisible, title, region, type, location, onClose }: Props) {
  // Differs between devices and is 0 where nothing covers the bottom edge; the card then keeps
  // just the medium spacing.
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
 * `pointerEvents` lets touches through the card to the map below. The map fills what the header
 * leaves, and the card is positioned against that area.
 */
const styles = StyleSheet.create({
  frame: { alignItems: 'stretch' },
  map: { flex: 1, marginTop: verticalSpacing.medium },
  card: { position: 'absolute', left: side, right: side, pointerEvents: 'none' },
});
