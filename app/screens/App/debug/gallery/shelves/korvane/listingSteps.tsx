/*
 * Supplies the gallery's examples of the controls a host meets while listing a space. The exported
 * array pairs a name and a usage line with a Demo component, and each Demo lays out Specimens
 * whose captions name the props on show. Examples that react to a press keep their value in local
 * state or in WithValue, which hands its child the current value and a setter. Nothing is saved:
 * callbacks that need no visible result receive a function that does nothing.
 */
import {
  Checkpoint,
  CheckpointVariant,
  colors,
  ListingTypeCard,
  ListingTypeCardVariant,
  NumberSelector,
  PriceCarousel,
  ProgressBar,
  ProgressBarVariant,
  ProgressStepState,
  presets,
  Touchable,
  Typography,
} from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';
import { WithValue } from '@/screens/App/debug/gallery/WithValue';

/**
 * Spread first into each PriceCarousel, so a prop written after the spread replaces the one here.
 * The starting price sits on the steps counted up from the minimum: 20 + 5 × 5 = 45. Changing
 * minValue or increment alone can move the steps off 45, which one example below does on purpose.
 */
const GUIDANCE = { recommendedMin: 40, recommendedMax: 60, increment: 5, minValue: 20, initialValue: 45 };

/**
 * The Demo functions can be named here before they appear because function declarations are
 * hoisted. Turning one into a const arrow would make this array read it too early and throw when
 * the module loads.
 */
export const listingSteps: Exhibit[] = [
  {
    name: 'ProgressBar',
    use: 'How far a host has come: a segment a step, or a share in percent.',
    Demo: Progress,
  },
  { name: 'Checkpoint', use: 'One of the three stretches of listing a space.', Demo: Checkpoints },
  { name: 'ListingTypeCard', use: 'A kind of space or of pool, as an answer to choose.', Demo: TypeCards },
  { name: 'NumberSelector', use: 'A number with its question, and a button to save it.', Demo: Numbers },
  {
    name: 'PriceCarousel',
    use: 'An hourly price, chosen among its neighbours by arrows, a press or a swipe.',
    Demo: Prices,
  },
];

/**
 * The first and third examples read and advance the same step, so pressing either one moves both.
 * The other two have fixed values and stay still.
 */
function Progress() {
  // Runs from 1 to 11 and wraps: 4 becomes 5, 10 becomes 11, and 11 % 11 + 1 gives 1 again. The
  // eleventh value lies one past totalSteps and is what lets the percentage bar, (step - 1) * 10,
  // cover 0 to 100; the initial 4 shows as 30.
  const [step, setStep] = useState(4);

  // Where stepStates is given it holds one entry for each of the three steps, so the two must
  // change together. The 64% label in the last example is plain text beside the bar and has to be
  // kept equal to value by hand.
  return (
    <>
      <Specimen caption="animateOnMount, animateChange; press to go on">
        <Touchable
          accessibilityLabel="Next step"
          onPress={() => setStep((step % 11) + 1)}
          style={styles.target}
        >
          <ProgressBar totalSteps={10} currentStep={step} animateOnMount animateChange />
        </Touchable>
      </Specimen>
      <Specimen caption="stepStates, height 2">
        <ProgressBar
          totalSteps={3}
          currentStep={2}
          height={2}
          stepStates={[ProgressStepState.COMPLETE, ProgressStepState.COMPLETE, ProgressStepState.ACTIVE]}
        />
      </Specimen>
      <Specimen caption="percentage, showPercentage, animateChange; press to go on">
        <Touchable
          accessibilityLabel="Next tenth"
          onPress={() => setStep((step % 11) + 1)}
          style={styles.target}
        >
          <ProgressBar
            variant={ProgressBarVariant.PERCENTAGE}
            value={(step - 1) * 10}
            showPercentage
            animateChange
          />
        </Touchable>
      </Specimen>
      <Specimen caption="percentage, fillRemainingWidth, height 6">
        <View style={styles.row}>
          <ProgressBar variant={ProgressBarVariant.PERCENTAGE} value={64} fillRemainingWidth height={6} />
          <Typography weight="semibold">64%</Typography>
        </View>
      </Specimen>
    </>
  );
}

/**
 * In the compact example completed is tied to STEP1 and selected to the pressed variant, so the
 * two flags are independent: pressing STEP1 shows a checkpoint that is completed and selected at
 * once.
 */
function Checkpoints() {
  const { STEP1, STEP2, STEP3 } = CheckpointVariant;

  // The type argument on WithValue declares that the value may be any variant, since choose is
  // called with all three and not just with the initial STEP2.
  return (
    <>
      <Specimen caption="the first completed, the second selected">
        <View style={styles.water}>
          <Checkpoint variant={STEP1} completed />
          <Checkpoint variant={STEP2} selected />
          <Checkpoint variant={STEP3} />
        </View>
      </Specimen>
      <Specimen caption="compact; press to select">
        <WithValue<CheckpointVariant> initial={STEP2}>
          {(chosen, choose) => (
            <View style={styles.water}>
              {[STEP1, STEP2, STEP3].map((variant) => (
                <Touchable key={variant} onPress={() => choose(variant)}>
                  <Checkpoint
                    variant={variant}
                    compact
                    completed={variant === STEP1}
                    selected={variant === chosen}
                  />
                </Touchable>
              ))}
            </View>
          )}
        </WithValue>
      </Specimen>
      <Specimen caption="showIconBackground false">
        <View style={styles.water}>
          <Checkpoint variant={STEP3} showIconBackground={false} />
        </View>
      </Specimen>
    </>
  );
}

/**
 * Read from the library's own object, so a variant added there appears in the example without an
 * edit here, in the order the object lists it.
 */
const TYPES = Object.values(ListingTypeCardVariant);

/**
 * The selectable cards form a radio group: aria-checked and selected come from the same
 * comparison, so what a screen reader announces matches what is drawn. Keep the two in step when
 * changing how a choice is made.
 */
function TypeCards() {
  // The disabled and borderless cards are not wrapped in a Touchable, so they have no press
  // handler from here and only show their look.
  return (
    <>
      <Specimen caption="every variant; press to select">
        <WithValue<ListingTypeCardVariant> initial="HOOPS">
          {(chosen, choose) => (
            <View role="radiogroup" style={styles.list}>
              {TYPES.map((variant) => (
                <Touchable
                  key={variant}
                  role="radio"
                  aria-checked={variant === chosen}
                  onPress={() => choose(variant)}
                >
                  <ListingTypeCard variant={variant} selected={variant === chosen} />
                </Touchable>
              ))}
            </View>
          )}
        </WithValue>
      </Specimen>
      <Specimen caption="disabled, and selected as well">
        <ListingTypeCard variant="YARDS" disabled />
        <ListingTypeCard variant="YARDS" disabled selected />
      </Specimen>
      <Specimen caption="bordered false">
        <ListingTypeCard variant="ABOVE_GROUND" bordered={false} />
      </Specimen>
    </>
  );
}

/**
 * The first selector is controlled: WithValue holds the number, starts it at 2, inside the range 1
 * to 9, and passes changes back through onChange. The second gets no value, range or handler, so
 * what it shows rests on the component's own defaults.
 */
function Numbers() {
  return (
    <>
      <Specimen caption="icon, numberLabel, onSave">
        <WithValue initial={2}>
          {(value, setValue) => (
            <NumberSelector
              icon="toilet"
              label="How many restrooms can guests use?"
              numberLabel="restrooms"
              min={1}
              max={9}
              value={value}
              onChange={setValue}
              onSave={ignore}
            />
          )}
        </WithValue>
      </Specimen>
      <Specimen caption="size lg, without onSave">
        <NumberSelector label="How many lounge chairs?" size="lg" />
      </Specimen>
    </>
  );
}

/**
 * Passing this instead of leaving a callback out matters where the prop's presence is itself on
 * show, as with onSave above.
 */
function ignore() {}

/**
 * Overrides stand after the GUIDANCE spread in each example; placed before it, they would be
 * overwritten by the shared values.
 */
function Prices() {
  // The starting price of 62.5 lies above the recommended 40 to 60 but within the acceptable 35 to
  // 70, so it exercises the band between the two limits. With minValue 22 the steps run 22, 27,
  // 32, 37, 42, 47, and the inherited 45 falls between two of them.
  return (
    <>
      <Specimen caption="scale 1.4">
        <PriceCarousel {...GUIDANCE} scale={1.4} onChange={ignore} />
      </Specimen>
      <Specimen caption="scale 1.1">
        <PriceCarousel {...GUIDANCE} scale={1.1} onChange={ignore} />
      </Specimen>
      <Specimen caption="acceptable band, at half dollars">
        <PriceCarousel
          {...GUIDANCE}
          minValue={0}
          initialValue={62.5}
          acceptableMin={35}
          acceptableMax={70}
          onChange={ignore}
        />
      </Specimen>
      <Specimen caption="compact, high prices">
        <PriceCarousel
          {...GUIDANCE}
          compact
          increment={50}
          minValue={0}
          initialValue={1200}
          onChange={ignore}
        />
      </Specimen>
      <Specimen caption="an initialValue that is not on the ladder">
        <PriceCarousel {...GUIDANCE} minValue={22} onChange={ignore} />
      </Specimen>
    </>
  );
}

/**
 * The water style widens the dark backdrop by presets[3] on both sides and pads its content back
 * in by the same amount, so the checkpoints stay aligned with the rest; the two values must remain
 * equal. The target style gives the thin progress bar a press area at least 44 high.
 */
const styles = StyleSheet.create({
  target: { minHeight: 44, justifyContent: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[2] },
  list: { gap: presets[2] },
  water: {
    marginHorizontal: -presets[3],
    paddingHorizontal: presets[3],
    backgroundColor: colors['accent-800'],
  },
});
