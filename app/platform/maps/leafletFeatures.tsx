/*
 * Puts markers and circles on the Leaflet map that the context holds. A marker's content is
 * rendered through a portal into a div that Leaflet positions, so React owns what is inside and
 * Leaflet where it lies. Effects add the features once there is a map, and their cleanups take
 * them off again.
 */
import { type CSSProperties, createContext, use, useEffect, useEffectEvent, useRef, useState } from 'react';
import { createPortal } from 'react-dom';
import { geolocation } from '@/platform/geolocation';
import type { LeafletMap } from './openLeafletMap';
import type { LatLng, MapCircleProps, MapMarkerProps } from './types';

export const LeafletMapContext = createContext<LeafletMap | undefined>(undefined);

const CENTRED: CSSProperties = { position: 'absolute', width: 'max-content', translate: '-50% -50%' };
const PRESSABLE: CSSProperties = { ...CENTRED, pointerEvents: 'auto', cursor: 'pointer', borderRadius: 22 };

export function Marker({
  coordinate: { latitude, longitude },
  label,
  isSelected,
  zIndex = 0,
  testID,
  onPress,
  children,
}: MapMarkerProps) {
  const map = use(LeafletMapContext);
  const [content] = useState(() => document.createElement('div'));
  const marker = useRef<ReturnType<LeafletMap['addMarker']>>(undefined);
  // Calls the handler of the latest render, so a new `onPress` does not remove the marker and add
  // it again.
  const press = useEffectEvent(() => onPress?.());

  // Has to stand before the placing effect, since effects run in order and the next one needs this
  // ref filled.
  useEffect(() => {
    marker.current = map?.addMarker(content, () => press());
    return marker.current?.remove;
  }, [map, content]);

  // Depends on the map too, because a marker on a new map is not shown until it is placed. A
  // changed coordinate moves the existing marker.
  useEffect(() => {
    if (map) marker.current?.place({ latitude, longitude }, zIndex);
  }, [map, latitude, longitude, zIndex]);

  return createPortal(
    onPress ? (
      // biome-ignore lint/a11y/useSemanticElements: a button would bring its own look and a second click
      <div
        role="button"
        tabIndex={0}
        aria-label={label}
        aria-pressed={isSelected}
        data-testid={testID}
        style={PRESSABLE}
        onFocus={({ currentTarget }) =>
          currentTarget.matches(':focus-visible') && marker.current?.bringIntoView()
        }
        onKeyDown={(event) => {
          // The browser makes no click from keys on a div, whatever its role. Mouse and touch
          // presses arrive through Leaflet's click instead.
          if (event.key !== 'Enter' && event.key !== ' ') return;
          event.preventDefault();
          onPress();
        }}
      >
        {children}
      </div>
    ) : (
      <div role="img" aria-label={label} aria-hidden={!label} data-testid={testID} style={CENTRED}>
        {children}
      </div>
    ),
    content,
  );
}

export function Circle({ center: { latitude, longitude }, radiusMeters, fillColor }: MapCircleProps) {
  const map = use(LeafletMapContext);
  // The centre is taken apart into numbers, so an equal centre in a new object leaves the circle
  // alone. A changed value removes it and draws another.
  useEffect(
    () => map?.addCircle({ center: { latitude, longitude }, radiusMeters, fillColor }),
    [map, latitude, longitude, radiusMeters, fillColor],
  );
  return null;
}

// The phone's own blue dot, which is the system's and not in our colours.
const POSITION_DOT: CSSProperties = {
  width: 14,
  height: 14,
  borderRadius: '50%',
  background: '#4285F4',
  boxShadow: '0 0 0 3px white, 0 1px 5px 3px #0004, 0 0 0 14px #4285F426',
};

export function UserLocation() {
  const [position, setPosition] = useState<LatLng>();
  useEffect(() => {
    // Asked once per mount, so the dot does not follow the person. After a failure nothing is
    // drawn.
    geolocation.getCurrentPosition(
      ({ coords }) => setPosition(coords),
      () => setPosition(undefined),
    );
  }, []);

  if (!position) return null;
  // Leaflet adds the offset to a marker's vertical pixel position: the dot at 500 gets -500 and
  // lies below a marker at 300 without an offset.
  return (
    <Marker coordinate={position} label="Your location" zIndex={-1000}>
      <div style={POSITION_DOT} />
    </Marker>
  );
}
