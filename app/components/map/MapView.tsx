import { colors } from 'korvane';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { config } from '@/core/config';
import { maps } from '@/platform/maps';
import type { MapViewProps } from '@/platform/maps/types';
import { MapNotice } from './MapNotice';

const TILES = { url: config.MAP_TILES_URL, credit: config.MAP_TILES_CREDIT };

type Framed = { style?: StyleProp<ViewStyle>; testID?: string };

type Quiet = {
  /** Off where other things lie over the map, which is then bare land when it can't be drawn. */
  hasNotice?: boolean;
};

export const { Marker: MapMarker, Circle: MapCircle } = maps;

/** Bare land, until a map is drawn in its place. It fills its parent, unless it has a `style`. */
export function MapPlaceholder({ style = styles.fill, ...rest }: Framed & { children?: ReactNode }) {
  return <View style={[styles.land, style]} {...rest} />;
}

/** Every map of the app. Its children are `MapMarker`s and `MapCircle`s; anything else goes beside it. */
export function MapView({ style, testID, hasNotice = true, ...map }: MapViewProps & Framed & Quiet) {
  return (
    <MapPlaceholder style={style} testID={testID}>
      <maps.MapView
        {...map}
        tiles={TILES}
        renderNotice={(reason) => hasNotice && <MapNotice reason={reason} />}
      />
    </MapPlaceholder>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  land: { overflow: 'hidden', backgroundColor: colors['map-land'] },
});
