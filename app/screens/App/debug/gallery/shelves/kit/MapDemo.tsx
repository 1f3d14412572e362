/*
 * Shows two maps of the same place: one to move by hand, and a still one whose view follows a
 * chosen distance. That distance is the state that the pills, the circle and the region share.
 */
import { colors, Pill, presets, radius } from 'korvane';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MapCircle, MapDot, MapMarker, MapView } from '@/components';
import { mapRegionFromCenter } from '@/domain/search/mapGeometry';
import type { MapHandle } from '@/platform/maps/types';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';

const PLACE = { latitude: 34.05, longitude: -118.35 };
const METERS_PER_MILE = 1609.34;

const dot = (
  <MapMarker coordinate={PLACE}>
    <MapDot />
  </MapMarker>
);

export function MapDemo() {
  const map = useRef<MapHandle>(null);
  const [miles, setMiles] = useState(5);

  // The region is worked out from the argument, because miles still holds the old distance until
  // the next render.
  function choose(distance: number) {
    setMiles(distance);
    map.current?.animateToRegion(mapRegionFromCenter(PLACE, distance), 300);
  }

  // The circle is drawn in metres, so 5 miles become 8046.7. The 26 added to its colour is a
  // hexadecimal alpha, 38 of 255 or about 15%, and needs a colour written as #rrggbb.
  return (
    <>
      <Specimen caption="To pan and zoom">
        <MapView initialRegion={mapRegionFromCenter(PLACE, 2)} style={styles.map}>
          {dot}
        </MapView>
      </Specimen>
      <Specimen caption="isStill, moved by animateToRegion">
        <View role="radiogroup" aria-label="Distance" style={styles.pills}>
          {[5, 10, 30].map((distance) => (
            <Pill key={distance} role="radio" selected={distance === miles} onPress={() => choose(distance)}>
              {`${distance} miles`}
            </Pill>
          ))}
        </View>
        <MapView ref={map} isStill initialRegion={mapRegionFromCenter(PLACE, miles)} style={styles.map}>
          <MapCircle
            center={PLACE}
            radiusMeters={miles * METERS_PER_MILE}
            fillColor={`${colors['accent-500']}26`}
          />
          {dot}
        </MapView>
      </Specimen>
    </>
  );
}

const styles = StyleSheet.create({
  map: { height: 200, borderRadius: radius.lg },
  pills: { flexDirection: 'row', gap: presets[2] },
});
