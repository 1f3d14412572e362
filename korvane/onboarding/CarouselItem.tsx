import { memo } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { trackInputStyle } from '../controls/slider/sliderInput';
import { Touchable } from '../controls/Touchable';
import { Typography } from '../text/Typography';
import { colors } from '../tokens/colors';
import { radius } from '../tokens/radius';
import { DISC, FIRST_STEP, getValueSize, NEXT_STEP, SIDE_SHARE } from './carouselSizes';
import { type getColorScheme, writePrice } from './priceLadder';

/** Counted from the chosen price. Beyond two on either side, a disc is only on its way in or out. */
const POSITIONS = [-3, -2, -1, 0, 1, 2, 3];
const OPACITIES = [0, 0.3, 0.6, 1, 0.6, 0.3, 0];

type Props = {
  value: number;
  /** Its place on the ladder. */
  index: number;
  /** From -2 to 2 for those that can be seen. */
  position: number;
  /** The place on the ladder that is in the middle, with fractions while the discs move. */
  middle: Animated.Value;
  colorScheme: ReturnType<typeof getColorScheme>;
  label: string;
  scale: number;
  onPress(position: number): void;
};

export const CarouselItem = memo(function CarouselItem({
  value,
  index,
  position,
  middle,
  colorScheme,
  label,
  scale,
  onPress,
}: Props) {
  const follow = (outputRange: number[], extrapolate?: 'clamp') =>
    middle.interpolate({ inputRange: POSITIONS.map((each) => index + each), outputRange, extrapolate });

  const size = DISC.CENTER * scale;
  const isChosen = position === 0;
  const isShown = Math.abs(position) <= 2;
  const text = writePrice(value);
  const valueSize = getValueSize(text) * scale;
  const labelSize = DISC.CENTER_LABEL * scale;

  return (
    <Animated.View
      style={[
        styles.place,
        { width: size, height: size, marginLeft: -size / 2, marginTop: -size / 2 },
        !isShown && styles.passing,
        {
          opacity: follow(OPACITIES, 'clamp'),
          transform: [
            {
              translateX: follow(
                POSITIONS.map((each) => {
                  const distance = Math.abs(each);
                  const travel = distance && FIRST_STEP + (distance - 1) * NEXT_STEP;
                  return -Math.sign(each) * travel * scale;
                }),
              ),
            },
            {
              scale: follow(
                POSITIONS.map((each) => (each ? SIDE_SHARE : 1)),
                'clamp',
              ),
            },
          ],
        },
      ]}
    >
      <Touchable
        // The carousel speaks for its discs. As a disabled button, this one would also keep a mouse from dragging it.
        role="none"
        disabled={isChosen || !isShown}
        tabIndex={-1}
        pressedOpacity={0.7}
        onPress={() => onPress(position)}
        style={[
          styles.disc,
          {
            // As wide at the sides, which are drawn smaller.
            borderWidth: (DISC.BORDER * scale) / (isChosen ? 1 : SIDE_SHARE),
            borderColor: colors[colorScheme.border],
            backgroundColor: colors[colorScheme.background],
          },
        ]}
      >
        <Typography
          allowFontScaling={false}
          variant="title"
          size="xl"
          fontSize={valueSize}
          lineHeight={valueSize}
          color="primary"
          numberOfLines={1}
        >
          {text}
        </Typography>
        <Typography
          allowFontScaling={false}
          fontSize={labelSize}
          lineHeight={1.5 * labelSize}
          color="secondary"
          numberOfLines={1}
        >
          {label}
        </Typography>
      </Touchable>
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  place: { position: 'absolute', left: '50%', top: '50%' },
  passing: { pointerEvents: 'none' },
  disc: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
    ...trackInputStyle,
  },
});
