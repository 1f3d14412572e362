import { presets, Touchable } from 'korvane';
import { type RefObject, useRef, useState } from 'react';
import { Dimensions, StyleSheet, useWindowDimensions, View } from 'react-native';
import { type SharedValue, useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { horizontalSpacing, MapPlaceholder, MapView } from '@/components';
import type { ListingTypeName } from '@/core/enums/listing';
import type { MapRegion } from '@/platform/maps/types';
import type { ListingLocation } from './describeLocation';
import { LocationCard } from './LocationCard';
import { LocationPin } from './LocationPin';
import { mapStyle } from './mapStyle';

const HEIGHT = 250;
/** The part above the card, with the pin in its middle. */
const PIN_HEIGHT = HEIGHT / 2 + horizontalSpacing.midLarge;
const CARD_TEXT_HEIGHT = 46;

type Props = {
  region: MapRegion;
  type: ListingTypeName;
  location: ListingLocation;
  scrollY: SharedValue<number>;
  onPress(): void;
};

/** A still picture of the neighbourhood. The map itself is drawn only when the page has come near it. */
export function LocationPreview({ region, type, location, scrollY, onPress }: Props) {
  const view = useRef<View>(null);
  const { hasComeNear, look } = useComesNear(view, scrollY);
  const { fontScale } = useWindowDimensions();
  const height = HEIGHT + CARD_TEXT_HEIGHT * Math.max(0, fontScale - 1);
  const side = horizontalSpacing.midLarge;

  return (
    <View ref={view} onLayout={look}>
      <Touchable
        aria-label={`Open the map. ${location.place}. ${location.note}`}
        pressedOpacity={0.9}
        onPress={onPress}
        style={{ height }}
      >
        {hasComeNear ? (
          <MapView
            isStill
            hasNotice={false}
            initialRegion={region}
            customStyle={mapStyle}
            insets={{ top: 0, right: side, bottom: height - PIN_HEIGHT, left: side }}
          />
        ) : (
          <MapPlaceholder />
        )}
        <View style={styles.pin}>
          <LocationPin type={type} />
        </View>
        <View style={styles.card}>
          <LocationCard location={location} />
        </View>
      </Touchable>
    </View>
  );
}

/** How far the page moves, in points, before it is worth another look. */
const STEP = 200;
/** In heights of the window, from its top. */
const NEAR = 1.5;

/** Whether the view has been in the window or close below it. Call `look` when it is laid out. */
function useComesNear(view: RefObject<View | null>, scrollY: SharedValue<number>) {
  const [hasComeNear, setHasComeNear] = useState(false);

  function look() {
    if (hasComeNear) return;
    view.current?.measureInWindow((_x, top) => {
      if (top < NEAR * Dimensions.get('window').height) setHasComeNear(true);
    });
  }

  useAnimatedReaction(
    () => Math.round(scrollY.get() / STEP),
    (step, before) => {
      if (!hasComeNear && before !== null && step !== before) scheduleOnRN(look);
    },
  );

  return { hasComeNear, look };
}

const styles = StyleSheet.create({
  // Centred where the map centres the place.
  pin: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: PIN_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  card: {
    position: 'absolute',
    left: horizontalSpacing.midLarge,
    right: horizontalSpacing.midLarge,
    bottom: horizontalSpacing.midLarge + presets[2],
    pointerEvents: 'none',
  },
});
