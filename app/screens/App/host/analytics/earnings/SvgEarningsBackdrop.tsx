import { colors } from 'korvane';
import { useId } from 'react';
import Svg, { Defs, LinearGradient, Path, Stop, type SvgProps } from 'react-native-svg';

const WIDTH = 375;
const HEIGHT = 258;

const SHAPE = [
  `M0 0H${WIDTH}V${HEIGHT}`,
  // Seven swells between two low corners, from right to left.
  'L351.562 253q-23.437-4.94-46.875 0t-46.875 0-46.875 0-46.875 0-46.875 0-46.875 0-46.874 0',
  `L0 ${HEIGHT}Z`,
].join('');

/** Water with a wavy edge. It fills whatever size it is given. */
export function SvgEarningsBackdrop(props: SvgProps) {
  // In the browser all screens share one page, and its ids.
  const gradientId = `earnings-${useId().replace(/[^A-Za-z0-9]/g, '')}`;

  return (
    <Svg viewBox={`0 0 ${WIDTH} ${HEIGHT}`} preserveAspectRatio="none" {...props}>
      <Defs>
        <LinearGradient
          id={gradientId}
          gradientUnits="userSpaceOnUse"
          x1={87}
          y1={218.975}
          x2={333.966}
          y2={118.771}
        >
          {/* The title stands at the darker end. */}
          <Stop stopColor={colors['accent-500']} />
          <Stop offset={1} stopColor={colors['accent-400']} />
        </LinearGradient>
      </Defs>
      <Path d={SHAPE} fill={`url(#${gradientId})`} />
    </Svg>
  );
}
