import { colors, Icon, presets, radius, shadows, Text } from 'korvane';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { config } from '@/core/config';
import { maps } from '@/platform/maps';
import type { MapAbsence, MapViewProps } from '@/platform/maps/types';

const TILES = { url: config.MAP_TILES_URL, credit: config.MAP_TILES_CREDIT };

type Framed = { style?: StyleProp<ViewStyle>; testID?: string };

type Props = MapViewProps &
  Framed & {
    /** Says so in words when no map can be drawn. Off where other things lie over the map. */
    hasNotice?: boolean;
  };

/** Every map of the app. Its children are `MapMarker`s and `MapCircle`s; anything else goes beside it. */
export function MapView({ style, testID, hasNotice = true, ...map }: Props) {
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

/** Bare land, for as long as there is no map. It fills its parent, unless it has a `style`. */
export function MapPlaceholder({ style = styles.fill, ...rest }: Framed & { children?: ReactNode }) {
  return <View style={[styles.land, style]} {...rest} />;
}

export const { Marker: MapMarker, Circle: MapCircle } = maps;

/** The dot that marks one place: goes into a `MapMarker`. */
export function MapDot({ ringColor = colors.white }: { ringColor?: string }) {
  return (
    <View style={[styles.ring, { backgroundColor: ringColor }]}>
      <View style={styles.dot} />
    </View>
  );
}

const ABSENCES: Record<MapAbsence, { title: string; message: string }> = {
  'switched-off': { title: 'No map here', message: 'Maps are not available in this version of the app.' },
  failed: { title: "The map didn't load", message: "Check your connection. We'll keep trying." },
};

/** Stands where a map should be. Low enough for the small maps of a listing or a booking. */
function MapNotice({ reason }: { reason: MapAbsence }) {
  const { title, message } = ABSENCES[reason];
  return (
    <View role="status" style={styles.notice}>
      <View style={styles.noticeIcon}>
        <Icon name="map-pin-area" width={28} color={colors['accent-500']} />
      </View>
      <Text preset="headline" style={styles.noticeText}>
        {title}
      </Text>
      <Text preset="subheadline" color="secondary" style={styles.noticeText}>
        {message}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  land: { overflow: 'hidden', backgroundColor: colors['map-land'] },
  ring: { padding: 4, borderRadius: radius.full },
  dot: { width: 16, height: 16, borderRadius: radius.full, backgroundColor: colors['background-accent'] },
  notice: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: presets[4] },
  noticeIcon: {
    marginBottom: presets[3],
    padding: presets[3],
    borderRadius: radius.full,
    backgroundColor: colors.white,
    boxShadow: shadows.control,
  },
  noticeText: { maxWidth: 280, textAlign: 'center' },
});
