/*
 * Lets the user pick a search distance from a row of pills and shows its reach as a circle on a
 * map. The value and the filter give a distance in miles, from which both the map's region and the
 * circle are derived. A press only reports a key; the pills and the map follow once the parent
 * passes the new value back. The row stays invisible until the chosen pill has been laid out and
 * scrolled into view.
 */
import { colors, HorizontalScroll, Pill, presets, radius, Spacer } from 'korvane';
import { useEffect, useRef, useState } from 'react';
import { type LayoutRectangle, type ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { MapCircle, MapDot, MapMarker, MapView, mouseDragProps } from '@/components';
import { moderateScale } from '@/components/theme/scaling';
import { horizontalSpacing } from '@/components/theme/spacing';
import { Localization } from '@/core/localization/Localization';
import { MILES_TO_KILOMETERS } from '@/core/localization/regionTables';
import { categoriesConstants } from '@/domain/search/categories/categoriesConstants';
import { DISTANCE_FILTER_CHOICES } from '@/domain/search/filters/filterConstants';
import type { SearchFilter } from '@/domain/search/filters/SearchFilter';
import { mapRegionFromCenter } from '@/domain/search/mapGeometry';
import { type SearchPlace, searchCentre } from '@/domain/search/searchPlace';
import type { MapHandle } from '@/platform/maps/types';

const MOVE_MS = 300;
const METERS_PER_MILE = MILES_TO_KILOMETERS * 1000;

type Props = {
  filter: SearchFilter;
  /** The key of a choice, or a distance that is none of them: the search's map can set any. */
  value?: string | number | null;
  location: SearchPlace;
  /** Without a key the choice is cleared. */
  onValueUpdated: (key?: string) => void;
};

export function FilterMap({ filter, value, location, onValueUpdated }: Props) {
  // As text, a value of 80 matches the choice with key '80'. An empty text must become undefined,
  // or it would count as a distance of 0 and bypass the filter's default.
  const selectedKey = value == null || value === '' ? undefined : String(value);
  const miles = getDistanceInMiles(filter, selectedKey);
  const elsewhere = searchCentre(null);
  // The current position goes before the place's own coordinates, and the general search centre
  // comes last. With ?? a latitude or longitude of 0 is kept.
  const latitude = location.currentLatitude ?? location.latitude ?? elsewhere.latitude;
  const longitude = location.currentLongitude ?? location.longitude ?? elsewhere.longitude;
  const centre = { latitude, longitude };

  const map = useRef<MapHandle>(null);
  const isDrawn = useRef(false);
  // The first run only marks the map as drawn, since initialRegion already shows the right place.
  // The dependencies are plain numbers because centre is a new object on each render and would
  // restart the move every time.
  useEffect(() => {
    const region = mapRegionFromCenter({ latitude, longitude }, miles);
    if (isDrawn.current) map.current?.animateToRegion(region, MOVE_MS);
    isDrawn.current = true;
  }, [latitude, longitude, miles]);

  const choices = getDistanceChoices(filter);
  const row = useRef<ScrollView>(null);
  // Where the chosen pill lies is known once they are laid out. Seen before that, the row would jump.
  const [isRowPlaced, setIsRowPlaced] = useState(!choices.some(({ key }) => key === selectedKey));
  const { width: room } = useWindowDimensions();
  // Scrolls just far enough for the chosen pill and PEEK to fit. In a window 390 wide, a pill at
  // 400 with a width of 90 gives 400 + 90 + 32 - 390 = 132; one near the start gives a negative
  // number, so 0. This happens once: later layouts must not move a row the user may have scrolled.
  const bringIntoView = ({ x, width }: LayoutRectangle) => {
    if (isRowPlaced) return;
    row.current?.scrollTo({ x: Math.max(0, x + width + PEEK - room), animated: false });
    setIsRowPlaced(true);
  };

  return (
    <View>
      <View role="radiogroup" aria-label={filter.label}>
        <HorizontalScroll
          ref={row}
          style={[styles.row, !isRowPlaced && styles.unplaced]}
          contentContainerStyle={styles.pills}
          {...mouseDragProps}
        >
          {choices.map(({ key, label }) => {
            // A distance that is none of the choices leaves all pills unselected, while the map
            // still shows it.
            const selected = key === selectedKey;
            return (
              <View key={key} onLayout={({ nativeEvent }) => selected && bringIntoView(nativeEvent.layout)}>
                <Pill
                  role="radio"
                  selected={selected}
                  onPress={() => onValueUpdated(selected ? undefined : key)}
                  style={styles.pill}
                >
                  {label}
                </Pill>
              </View>
            );
          })}
        </HorizontalScroll>
      </View>
      <Spacer height={3} />
      <MapView ref={map} isStill initialRegion={mapRegionFromCenter(centre, miles)} style={styles.map}>
        <MapCircle center={centre} radiusMeters={miles * METERS_PER_MILE} fillColor={REACH_COLOR} />
        <MapMarker coordinate={centre}>{dot}</MapMarker>
      </MapView>
    </View>
  );
}

/** How much of the next pill shows beside the chosen one when the row opens. */
const PEEK = 32;
const REACH_COLOR = `${colors['background-accent']}26`;
/** Always the same element: the phone takes a new picture of any other. */
const dot = <MapDot />;

type DistanceFilter = Pick<SearchFilter, 'choices' | 'unit' | 'default_value'>;

const isInKilometers = ({ unit }: DistanceFilter) => unit === 'km';

/**
 * The filter's own choices go first. For kilometers the shared ones get a new label and keep their
 * key: '10' becomes '< 10 km', and getDistanceInMiles reads that key as kilometers.
 */
function getDistanceChoices(filter: DistanceFilter) {
  if (filter.choices.length > 0) return filter.choices;
  if (!isInKilometers(filter)) return DISTANCE_FILTER_CHOICES;
  return DISTANCE_FILTER_CHOICES.map((choice) => ({ ...choice, label: `< ${choice.key} km` }));
}

/** Of a chosen key, else of the filter's default. */
function getDistanceInMiles(filter: DistanceFilter, key?: string) {
  const distance = Number(key ?? filter.default_value);
  // A missing or unreadable distance becomes NaN here, and a default such as -1 is no radius
  // either; both fall back to the usual viewport.
  if (!Number.isFinite(distance) || distance <= 0) return categoriesConstants.defaultMapViewportMiles;
  // From here on all is in miles: 80 km becomes about 49.7, which METERS_PER_MILE turns back into
  // about 80,000 meters for the circle.
  return isInKilometers(filter) ? Localization().convertKilometersToMiles(distance) : distance;
}

const styles = StyleSheet.create({
  // From edge to edge, whatever frame keeps the map off them.
  row: { marginHorizontal: -horizontalSpacing.midLarge },
  unplaced: { opacity: 0 },
  pills: { gap: presets[2], paddingHorizontal: horizontalSpacing.midLarge },
  pill: { height: 44, minHeight: 44, paddingVertical: 0, borderRadius: radius.full },
  map: { height: moderateScale(220), borderRadius: moderateScale(23) },
});
