import { colors, presets } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import Duck from '@/assets/duck.svg';

const WATER_HEIGHT = 84;
const DUCK_SIZE = 84;
const ROOM_NEEDED = 170;

const FAR_WAVE = 'M0 16C35 2 65 2 100 12s65 14 100 4 62-16 100-8 60 12 90 4v72H0z';
const NEAR_WAVE = 'M0 40c30 10 62 12 98 2s64-12 100-4 62 12 98 4 62-10 94-4v46H0z';

type Props = {
  /** How far the water runs on beyond its room, to the screen's edges. */
  reach: { sides: number; bottom: number };
};

/** Takes the room that a short step leaves over. It needs none, and is gone when the keyboard takes it. */
export function Poolside({ reach }: Props) {
  const [hasRoom, setHasRoom] = useState(false);

  return (
    <View
      aria-hidden
      onLayout={({ nativeEvent }) => setHasRoom(nativeEvent.layout.height >= ROOM_NEEDED)}
      style={styles.room}
    >
      {hasRoom && (
        <View style={[styles.water, { left: -reach.sides, right: -reach.sides, bottom: -reach.bottom }]}>
          <Svg width="100%" height="100%" viewBox="0 0 390 84" preserveAspectRatio="none">
            <Path d={FAR_WAVE} fill={colors['accent-100']} />
            <Path d={NEAR_WAVE} fill={colors['accent-200']} opacity={0.6} />
          </Svg>
          <View style={styles.duck}>
            <Duck width={DUCK_SIZE} height={DUCK_SIZE} />
          </View>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // The margin takes back the frame's gap.
  room: { flexGrow: 1, marginTop: -presets[3], pointerEvents: 'none' },
  water: { position: 'absolute', height: WATER_HEIGHT },
  duck: { position: 'absolute', right: presets[6], bottom: WATER_HEIGHT - 40 },
});
