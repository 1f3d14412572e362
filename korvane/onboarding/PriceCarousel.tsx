import { memo, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { holdFocus } from '../controls/fields/holdFocus';
import { IconButton, type IconButtonProps } from '../controls/IconButton';
import { getThumbInputProps, TRACK_IS_INPUT } from '../controls/slider/sliderInput';
import { tidy } from '../controls/slider/sliderValues';
import { colors } from '../tokens/colors';
import { radius } from '../tokens/radius';
import { ARROW, DISC, getFit } from './carouselSizes';
import { PriceDiscs } from './PriceDiscs';
import { getColorScheme, getPrices, type PriceLadder, writePrice } from './priceLadder';

type PriceCarouselProps = PriceLadder & {
  onChange(price: number): void;
  /** Shows the chosen price alone, between the arrows. */
  compact?: boolean;
  scale?: number;
  /** Under each price. */
  label?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** Chooses an hourly price, and tells by colour how it compares. A later `initialValue` does not change the choice. */
export const PriceCarousel = memo(function PriceCarousel({
  onChange,
  compact = false,
  scale = 1,
  label = 'per hour',
  style,
  testID,
  ...ladder
}: PriceCarouselProps) {
  const [chosen, setPrice] = useState(ladder.initialValue);
  const [width, setWidth] = useState<number>();
  const window = useWindowDimensions();
  const group = useRef<View>(null);

  // The first price may come later than the first drawing.
  const price = chosen ?? ladder.initialValue ?? Number.NaN;
  const prices = getPrices(ladder, price);
  const index = prices.indexOf(tidy(price));
  const last = prices.length - 1;
  const [lowest = 0] = prices;
  const highest = prices[last] ?? lowest;
  // Close to the true width from the start, so that what stands below hardly moves.
  const discScale = scale * getFit(width ?? window.width, compact);
  const ringSize = DISC.CENTER * discScale;

  const choose = (target: number) => {
    const next = prices[target];
    if (next === undefined || target === index) return;
    setPrice(next);
    onChange(next);
  };

  const step = (target: number) => {
    // The arrow that leads to an end is disabled there.
    if (target === 0 || target === last) holdFocus(group.current);
    choose(target);
  };

  const turn = (target: number) => {
    // A clicked disc has taken the focus, and the discs are hidden from screen readers.
    holdFocus(group.current);
    choose(target);
  };

  // By places, since not all prices lie an increment apart.
  const moveTo = (target: number) => {
    if (target <= lowest) choose(0);
    else if (target >= highest) choose(last);
    else choose(index + Math.round((target - price) / ladder.increment));
  };

  const input = {
    ...getThumbInputProps({
      value: price,
      text: `${writePrice(price)} ${label}`,
      minimumValue: lowest,
      maximumValue: highest,
      stride: ladder.increment,
      held: false,
      moveTo,
    }),
    accessibilityLabel: 'Price',
  };

  const arrow = {
    variant: 'secondary',
    size: 'sm',
    shadow: true,
    borderWidth: 1,
    borderColor: colors['border-secondary'],
  } satisfies Partial<IconButtonProps>;
  const edge = compact ? ARROW.BUTTON_EDGE_COMPACT : ARROW.BUTTON_EDGE;
  // Below the neighbouring prices: on a phone, an arrow beside the middle would cover them.
  const marginTop = compact ? -ARROW.BUTTON / 2 : (DISC.SIDE / 2) * discScale;
  const height = Math.max(DISC.HEIGHT * discScale, 2 * (marginTop + ARROW.BUTTON));

  return (
    <View
      ref={group}
      {...(TRACK_IS_INPUT ? prices.length > 0 && input : { role: 'group', tabIndex: -1 })}
      testID={testID}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[
        styles.carousel,
        { height },
        // The discs would be seen shrinking to fit.
        width === undefined && styles.unmeasured,
        style,
      ]}
    >
      {/* Android refuses texts without a size. */}
      {discScale > 0 && (
        <PriceDiscs
          // On another ladder the places mean other prices, and a disc on its own doesn't glide.
          key={compact ? index : `${prices[0]} ${ladder.increment}`}
          prices={prices}
          index={index}
          reach={compact ? 0 : 3}
          scale={discScale}
          label={label}
          getScheme={(each) => getColorScheme(each, ladder)}
          onChoose={turn}
        />
      )}
      {!TRACK_IS_INPUT && prices.length > 0 && (
        <View {...input} style={[styles.ring, { width: ringSize, height: ringSize }]} />
      )}
      <View style={[styles.arrow, { left: edge, marginTop }]}>
        <IconButton
          {...arrow}
          icon="caret-left"
          accessibilityLabel="Lower price"
          disabled={index <= 0}
          onPress={() => step(index - 1)}
        />
      </View>
      <View style={[styles.arrow, { right: edge, marginTop }]}>
        <IconButton
          {...arrow}
          icon="caret-right"
          accessibilityLabel="Higher price"
          disabled={index >= last}
          onPress={() => step(index + 1)}
        />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  carousel: { width: '100%', alignItems: 'center', justifyContent: 'center', borderRadius: radius.lg },
  unmeasured: { opacity: 0 },
  // What a browser's keyboards and screen readers hold on to as the price, since the discs come and go.
  ring: { borderRadius: radius.full, pointerEvents: 'none' },
  arrow: {
    position: 'absolute',
    top: '50%',
    width: ARROW.BUTTON,
    height: ARROW.BUTTON,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
