import { colors } from 'korvane';
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { WaveBand } from './WaveBand';

type GenericWaveProps = {
  /** Colours the section, and each wave that has no colour of its own. */
  fillColor?: string;
  fillTop?: string;
  fillBottom?: string;
  disableTop?: boolean;
  /** No effect with `waveInversed`. */
  disableBottom?: boolean;
  /** The waves are painted over the section's edges in `overrideWaveColor`, the colour of the page. */
  waveInversed?: boolean;
  overrideWaveColor?: string;
  childrenStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** A coloured section whose top and bottom edges are waves. */
export function GenericWave({
  fillColor,
  fillTop = fillColor,
  fillBottom = fillColor,
  disableTop = false,
  disableBottom = false,
  waveInversed = false,
  overrideWaveColor = colors.white,
  childrenStyle,
  children,
}: GenericWaveProps) {
  const cutOutColor = waveInversed ? overrideWaveColor : undefined;

  return (
    <View>
      {!disableTop && <WaveBand edge="top" color={fillTop} cutOutColor={cutOutColor} />}
      <View style={[{ backgroundColor: fillColor }, childrenStyle]}>
        {children}
        {waveInversed && <View style={{ height: 1, backgroundColor: fillBottom }} />}
      </View>
      {(waveInversed || !disableBottom) && (
        <WaveBand edge="bottom" color={fillBottom} cutOutColor={cutOutColor} />
      )}
    </View>
  );
}
