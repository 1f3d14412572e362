import {
  createContext,
  Fragment,
  type ReactNode,
  use,
  useEffect,
  useId,
  useLayoutEffect,
  useRef,
  useState,
  useSyncExternalStore,
} from 'react';
import { AccessibilityInfo, View } from 'react-native';
import { type MapMarker, Circle as NativeCircle, Marker as NativeMarker } from 'react-native-maps';
import type { FeatureList } from './createFeatureList';
import type { MapCircleProps, MapMarkerProps } from './types';

const MIDDLE = { x: 0.5, y: 0.5 };

export const FeatureListContext = createContext<FeatureList | undefined>(undefined);
const ScreenReaderContext = createContext(false);

/** The native map's only children. */
export function Features({ list }: { list: FeatureList }) {
  const features = useSyncExternalStore(list.subscribe, list.get);
  return (
    <ScreenReaderContext value={useIsScreenReaderOn()}>
      {features.map(({ key, element }) => (
        <Fragment key={key}>{element}</Fragment>
      ))}
    </ScreenReaderContext>
  );
}

function useIsScreenReaderOn() {
  const [isOn, setIsOn] = useState(false);
  useEffect(() => {
    const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', setIsOn);
    AccessibilityInfo.isScreenReaderEnabled().then(setIsOn, () => {});
    return () => subscription.remove();
  }, []);
  return isOn;
}

function useFeature(zIndex: number, element: ReactNode) {
  const list = use(FeatureListContext);
  const id = useId();
  useLayoutEffect(() => list?.put(id, zIndex, element), [list, id, zIndex, element]);
  useLayoutEffect(() => () => list?.remove(id), [list, id]);
}

export function Marker(props: MapMarkerProps) {
  useFeature(props.zIndex ?? 0, <PicturedMarker {...props} />);
  return null;
}

export function Circle({ center, radiusMeters, fillColor }: MapCircleProps) {
  useFeature(0, <NativeCircle center={center} radius={radiusMeters} fillColor={fillColor} strokeWidth={0} />);
  return null;
}

function PicturedMarker({ coordinate, label, zIndex, testID, onPress, children }: MapMarkerProps) {
  const marker = useRef<MapMarker>(null);
  const isReadAloud = use(ScreenReaderContext);

  // The kit takes its picture before the views are laid out, and misses a change that keeps their size.
  // biome-ignore lint/correctness/useExhaustiveDependencies: new children need a new picture
  useEffect(() => {
    const frame = requestAnimationFrame(() => marker.current?.redraw());
    return () => cancelAnimationFrame(frame);
  }, [children]);

  return (
    <NativeMarker
      ref={marker}
      coordinate={coordinate}
      anchor={MIDDLE}
      zIndex={zIndex}
      // Tracking would take every marker's picture 25 times a second.
      tracksViewChanges={false}
      // Else the press bubbles up to the map's own handler.
      stopPropagation
      accessibilityLabel={label}
      // The map reads out only this, and at a press shows it in a bubble, which would cover the map for others.
      title={isReadAloud ? label : undefined}
      testID={testID}
      onPress={() => onPress?.()}
    >
      {/* The picture gets the size of the first native child. */}
      <View collapsable={false} onLayout={() => marker.current?.redraw()}>
        {children}
      </View>
    </NativeMarker>
  );
}
