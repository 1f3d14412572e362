/*
 * Draws the filled and the unfilled heart from one outline, which differ only in the colour
 * inside. The caller gives the size, and the view box scales the drawing to it.
 */
import { colors } from 'korvane';
import Svg, { Path } from 'react-native-svg';

export type HeartProps = { width: number; height: number };

const OUTLINE =
  'M12.5 22.2C9.4 20.3 1.9 15.4 1.9 9.1c0-3.2 2.5-5.7 5.6-5.7 2.1 0 3.9 1 5 2.8 1.1-1.8 2.9-2.8 5-2.8 3.1 0 5.6 2.5 5.6 5.7 0 6.3-7.5 11.2-10.6 13.1Z';

/** The white line shows on a dark photo, and the shade around it on a pale one. */
function Heart({ fill, ...size }: HeartProps & { fill: string }) {
  // Later paths paint over earlier ones, so the shade has to come first. Its stroke of 3.4 under
  // the line's 1.9 leaves (3.4 - 1.9) / 2 = 0.75 units showing outside the line.
  return (
    <Svg aria-hidden viewBox="0 0 25 25" {...size}>
      <Path
        d={OUTLINE}
        fill="none"
        stroke={colors['blackAlpha-16']}
        strokeWidth={3.4}
        strokeLinejoin="round"
      />
      <Path d={OUTLINE} fill={fill} stroke={colors.white} strokeWidth={1.9} strokeLinejoin="round" />
    </Svg>
  );
}

export const FilledHeart = (size: HeartProps) => <Heart {...size} fill={colors['red-500']} />;
export const UnfilledHeart = (size: HeartProps) => <Heart {...size} fill={colors['blackAlpha-45']} />;
