/*
 * Shows the plain slider and the one drawn over bars as gallery exhibits, each with a single
 * number and with a pair. WithValue supplies the value and its setter, and the slider's changes
 * come back through them to redraw the text above it. Small formatters turn numbers into words,
 * both for that visible text and for describeValue, so the two cannot drift apart.
 */
import { colors, HistogramSlider, radius, Slider, type SliderRange, shadows, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';
import { WithValue } from '@/screens/App/debug/gallery/WithValue';

export const sliders: Exhibit[] = [
  { name: 'Slider', use: 'A number or a range, picked by dragging.', Demo: Sliders },
  {
    name: 'HistogramSlider',
    use: 'A price range, over bars that show where the listings are.',
    Demo: Histograms,
  },
];

/**
 * The pair needs SliderRange spelled out, because a bare [2, 6] would be inferred as an array of
 * any length. Its bounds move in half hours and are asked to stay at least 1 apart, which is two
 * steps.
 */
function Sliders() {
  return (
    <>
      <WithValue initial={12}>
        {(value, setValue) => (
          <Specimen caption="A number">
            <Typography emphasized>{guests(value)}</Typography>
            <Slider
              minimumValue={1}
              maximumValue={40}
              step={1}
              value={value}
              onValueChange={setValue}
              accessibilityLabel="Guests"
              describeValue={guests}
            />
          </Specimen>
        )}
      </WithValue>
      <WithValue<SliderRange> initial={[2, 6]}>
        {(value, setValue) => (
          <Specimen caption='A pair · minimumDistance · thumbVariant="shadow"'>
            <Typography emphasized>{value.map(hours).join(' to ')}</Typography>
            <Slider
              minimumValue={1}
              maximumValue={10}
              step={0.5}
              minimumDistance={1}
              thumbVariant="shadow"
              value={value}
              onValueChange={setValue}
              accessibilityLabel="Booking length"
              describeValue={hours}
            />
          </Specimen>
        )}
      </WithValue>
      <WithValue initial={3}>
        {(value, setValue) => (
          <Specimen caption="thumb">
            <Slider
              minimumValue={1}
              maximumValue={8}
              step={1}
              value={value}
              onValueChange={setValue}
              thumb={{
                width: 72,
                // The box drawn here is as wide as the width given just above, 72 in both places.
                // Change them together, or what is drawn no longer matches the size the slider was
                // told.
                render: (count) => (
                  <View style={styles.thumb}>
                    <Typography emphasized>{hours(count)}</Typography>
                  </View>
                ),
              }}
              accessibilityLabel="Stay"
              describeValue={hours}
            />
          </Specimen>
        )}
      </WithValue>
    </>
  );
}

/**
 * Only exactly 1 takes the singular: 1 gives '1 guest', 12 gives '12 guests'.
 */
const guests = (count: number) => (count === 1 ? '1 guest' : `${count} guests`);
/**
 * Also handed straight to map, which passes an index as well; the single parameter ignores it. [2,
 * 6] reads '2 h to 6 h', and a half step reads '2.5 h'.
 */
const hours = (count: number) => `${count} h`;

/**
 * Each number is the height of one band 5 wide, placed by its position: the first covers 0 to 5,
 * the last of the 24 covers 115 to 120. That end equals the maximumValue of both histograms, so
 * adding or removing a number means changing those too.
 */
const PRICES = [4, 7, 12, 19, 27, 36, 44, 48, 45, 39, 41, 33, 26, 22, 24, 17, 13, 15, 10, 8, 9, 6, 7, 11].map(
  (yValue, band) => ({ xMin: band * 5, xMax: band * 5 + 5, yValue }),
);

/**
 * Both demos draw the same bars. The pair moves by 1 and can stop inside a band, while the single
 * number moves by 5 and so lands on band edges, as 60 does between 55 to 60 and 60 to 65.
 */
function Histograms() {
  return (
    <>
      <WithValue<SliderRange> initial={[25, 80]}>
        {(value, setValue) => (
          <Specimen caption="A pair">
            <Typography emphasized>{value.map(dollars).join(' to ')} an hour</Typography>
            <HistogramSlider
              items={PRICES}
              maximumValue={120}
              step={1}
              value={value}
              onValueChange={setValue}
              accessibilityLabel="Price"
              describeValue={dollars}
            />
          </Specimen>
        )}
      </WithValue>
      <WithValue initial={60}>
        {(value, setValue) => (
          <Specimen caption="A number">
            <Typography emphasized>Up to {dollars(value)} an hour</Typography>
            <HistogramSlider
              items={PRICES}
              maximumValue={120}
              step={5}
              value={value}
              onValueChange={setValue}
              accessibilityLabel="Budget"
              describeValue={dollars}
            />
          </Specimen>
        )}
      </WithValue>
    </>
  );
}

/**
 * Puts the sign in front without rounding or grouping, which suits the whole steps used above: 25
 * gives '$25'.
 */
const dollars = (amount: number) => `$${amount}`;

/**
 * Centres the hours inside the custom thumb, whose fixed size keeps it steady while the text
 * changes.
 */
const styles = StyleSheet.create({
  thumb: {
    width: 72,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
    backgroundColor: colors.white,
    boxShadow: shadows.control,
  },
});
