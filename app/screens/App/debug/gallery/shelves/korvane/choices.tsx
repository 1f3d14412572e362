/*
 * Builds the exhibits for korvane's selection controls, plus two passive label components, as
 * entries of a name, a line on usage and a Demo to render. The option arrays at the top hold the
 * sample data, and the Demos map over them or pass them on. The toggles and checkboxes are
 * controlled, so WithValue wraps them and hands its child function a value and a setter. Radio
 * cards differ: one choice spans several cards, so RadioList holds it for the whole group.
 */
import {
  CheckboxWithIcon,
  colors,
  Icon,
  presets,
  RadioSelector,
  type RadioSelectorProps,
  Row,
  SliderToggle,
  Tag,
  ThumbToggle,
  Typography,
} from 'korvane';
import { GradientText } from 'korvane/text/GradientText';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';
import { WithValue } from '@/screens/App/debug/gallery/WithValue';

const DAY_MODES = [
  { label: 'Spontaneous', value: 'spontaneous' },
  { label: 'Dates', value: 'dates' },
];

const TIME_MODES = [
  { label: 'Specific', value: 'specific' },
  { label: 'Flexible', value: 'flexible' },
];

/**
 * The Demo takes initial off each row as the starting state and spreads the rest onto the
 * checkbox, so any other field added here becomes a prop. The const assertion keeps the icon names
 * as literal types instead of widening them to string.
 */
const MUST_ALLOW = [
  { label: 'Must allow pets', icon: 'dog', initial: true },
  { label: 'Must allow children', icon: 'baby', initial: false },
] as const;

const AMENITIES = [
  { label: 'Heated pool', sublabel: 'Kept at 82°F or warmer', icon: 'heated-pool', initial: true },
  { label: 'Private restroom', sublabel: 'Only for you and your guests', icon: 'toilet', initial: false },
] as const;

/**
 * The four rows cover both starting values, enabled and disabled. Labels double as React keys, so
 * they must stay unique.
 */
const SWITCHES = [
  { label: 'Grand opening discount', initial: true, disabled: false },
  { label: 'Instant book', initial: false, disabled: false },
  { label: 'Weekend pricing', initial: true, disabled: true },
  { label: 'Night swims', initial: false, disabled: true },
];

const POLICIES = [
  { label: 'Flexible', description: 'Full refund up to 2 hours before', recommended: true },
  { label: 'Strict', description: 'Full refund up to 7 days before' },
];

/**
 * The three rows show an icon by name, an icon as a ready element, and no icon. The element is
 * created once, when the module loads, and reused on every render.
 */
const RESTROOMS = [
  { label: 'Residence restroom', leftIcon: 'house-line', recommended: true, recommendedText: 'Most common' },
  { label: 'Pool house', leftIconNode: <Icon name="door-open-two-tone" color="blue" /> },
  { label: 'No restroom' },
] as const;

/**
 * The Demos read styles, a const declared further down. That works because they run only after the
 * module has loaded; calling one while this array is being built would throw.
 */
export const choices: Exhibit[] = [
  {
    name: 'SliderToggle',
    use: 'One of two modes, with a pill that slides between them.',
    // Each toggle has its own WithValue, so moving one leaves the other alone. The initial string
    // has to equal the value of an option, not its label: "flexible" picks the second entry of
    // TIME_MODES.
    Demo: () => (
      <>
        <WithValue initial="spontaneous">
          {(mode, setMode) => (
            <SliderToggle
              accessibilityLabel="Day"
              options={DAY_MODES}
              selectedValue={mode}
              onValueChange={setMode}
            />
          )}
        </WithValue>
        <Specimen caption="maxWidth 260">
          <WithValue initial="flexible">
            {(mode, setMode) => (
              <SliderToggle
                accessibilityLabel="Time"
                options={TIME_MODES}
                selectedValue={mode}
                onValueChange={setMode}
                maxWidth={260}
              />
            )}
          </WithValue>
        </Specimen>
      </>
    ),
  },
  {
    name: 'CheckboxWithIcon',
    use: 'A yes or no in a list of filters.',
    // The type argument is spelled out because the const arrays type each initial as the literal
    // true or false, while the state must be able to hold both.
    Demo: () => (
      <>
        <Specimen>
          {MUST_ALLOW.map(({ initial, ...row }) => (
            <WithValue<boolean> key={row.label} initial={initial}>
              {(checked, setChecked) => <CheckboxWithIcon {...row} checked={checked} onChange={setChecked} />}
            </WithValue>
          ))}
        </Specimen>
        <Specimen caption="sublabel, iconColor">
          {AMENITIES.map(({ initial, ...row }) => (
            <WithValue<boolean> key={row.label} initial={initial}>
              {(checked, setChecked) => (
                <CheckboxWithIcon {...row} iconColor="text-accent" checked={checked} onChange={setChecked} />
              )}
            </WithValue>
          ))}
        </Specimen>
      </>
    ),
  },
  {
    name: 'ThumbToggle',
    use: 'A switch for a setting that is on or off.',
    // Only the visible text gains the suffix, so the last row reads "Night swims (disabled)" while
    // its accessibility label stays "Night swims". The disabled prop carries that state to the
    // switch itself.
    Demo: () => (
      <>
        {SWITCHES.map(({ label, initial, disabled }) => (
          <Row key={label} style={styles.setting}>
            <Typography color={disabled ? 'text-tertiary' : 'text-primary'}>
              {disabled ? `${label} (disabled)` : label}
            </Typography>
            <WithValue initial={initial}>
              {(on, setOn) => (
                <ThumbToggle
                  accessibilityLabel={label}
                  value={on}
                  onValueChange={setOn}
                  disabled={disabled}
                />
              )}
            </WithValue>
          </Row>
        ))}
      </>
    ),
  },
  {
    name: 'RadioSelector',
    use: 'One card of a single choice. Put the cards in a radiogroup.',
    // The policies leave radioSide out, so RadioSelector receives undefined for it; the restrooms
    // ask for the left.
    Demo: () => (
      <>
        <Specimen caption="description, recommended">
          <RadioList name="Cancellation policy" cards={POLICIES} />
        </Specimen>
        <Specimen caption="radioSide left, leftIcon, leftIconNode, recommendedText">
          <RadioList name="Restroom" cards={RESTROOMS} radioSide="left" />
        </Specimen>
      </>
    ),
  },
  {
    name: 'Tag',
    use: 'A short remark in a chip. It takes no press.',
    Demo: () => (
      <>
        <Specimen caption="sm; style and labelStyles" row>
          <Tag label="Cover photo" />
          <Tag label="A little dark" />
          <Tag label="Great light" style={styles.praise} labelStyles={styles.praiseLabel} />
        </Specimen>
        <Specimen caption="md" row>
          <Tag size="md" label="Make cover photo" />
          <Tag size="md" label="Delete photo" />
        </Specimen>
      </>
    ),
  },
  {
    name: 'GradientText',
    use: 'A word or two of highlight. Import it from korvane/text/GradientText.',
    Demo: () => (
      <Specimen caption="Default; fontSize 16" row>
        <GradientText>Recommended</GradientText>
        <GradientText fontSize={16}>Tips for your listing</GradientText>
      </Specimen>
    ),
  },
];

type RadioListProps = {
  name: string;
  /**
   * Readonly, because RESTROOMS is a const tuple and could not be passed as a mutable array.
   */
  cards: readonly RadioSelectorProps[];
  radioSide?: RadioSelectorProps['radioSide'];
};

/**
 * Draws a radio group that keeps its own selection, so callers pass only the cards. The label
 * serves as the key and must be unique within the list. An empty list gives an empty group.
 */
function RadioList({ name, cards, radioSide }: RadioListProps) {
  // The choice is stored as a position, not a label. It starts at 0, so the first card is selected
  // on mount, and a press can move the selection but never clear it. If the cards were reordered
  // while mounted, the selection would stay with the position.
  const [chosen, setChosen] = useState(0);

  // The props after the spread win over the card's own. With chosen at 0, pressing the third card
  // stores 2, and the next render selects index 2 alone.
  return (
    <View role="radiogroup" aria-label={name} style={styles.cards}>
      {cards.map((card, index) => (
        <RadioSelector
          key={card.label}
          {...card}
          radioSide={radioSide}
          selected={index === chosen}
          onPress={() => setChosen(index)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  cards: { gap: presets[3] },
  setting: { justifyContent: 'space-between' },
  praise: { backgroundColor: colors['background-success-subtle'] },
  praiseLabel: { color: colors['text-success-on-success'] },
});
