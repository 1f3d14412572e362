/*
 * Shows korvane's text and number inputs as gallery exhibits, with one demo component per input.
 * Some specimens leave the value to the input, and the others are controlled through WithValue,
 * whose setter receives each change and renders the new value back. The demos together cover both
 * ways of using the inputs.
 */
import { NumberInputRow, NumberSelectorInput, TextInput, Touchable } from 'korvane';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';
import { WithValue } from '@/screens/App/debug/gallery/WithValue';

/**
 * The demo functions are declared below this array, which works because function declarations are
 * hoisted. Turning them into const arrow functions would make this array throw on load.
 */
export const fields: Exhibit[] = [
  { name: 'TextInput', use: 'A framed text field, of one line or several.', Demo: TextInputDemo },
  {
    name: 'NumberSelectorInput',
    use: 'A large stepper for one count on its own.',
    Demo: NumberSelectorInputDemo,
  },
  { name: 'NumberInputRow', use: 'One count among several, typed or stepped.', Demo: NumberInputRowDemo },
];

/**
 * The first four inputs get no value prop, so they hold their own text; the City field only starts
 * from its defaultValue. The last is display only: pointerEvents "none" lets the touch reach the
 * Touchable around it, whose press raises the price. The text is rebuilt from the number on each
 * render, so one press turns "$45 per hour" into "$50 per hour".
 */
function TextInputDemo() {
  return (
    <>
      <Specimen caption="basic, icon">
        <TextInput icon="magnifying-glass" placeholder="Search amenities" />
      </Specimen>
      <Specimen caption="floating">
        <TextInput
          variant="floating"
          icon="location-pin"
          iconColor="text-accent"
          accessibilityLabel="City"
          defaultValue="Austin, Texas"
        />
      </Specimen>
      <Specimen caption="card">
        <TextInput variant="card" icon="pencil" placeholder="Name your space" />
      </Specimen>
      <Specimen caption="textarea, numberOfLines">
        <TextInput
          variant="textarea"
          numberOfLines={3}
          placeholder="Door codes, ring the bell upon arrival, etc."
        />
      </Specimen>
      <Specimen caption="editable false, pointerEvents none: the press falls through">
        <WithValue initial={45}>
          {(price, setPrice) => (
            <Touchable accessibilityLabel="Raise the price" onPress={() => setPrice(price + 5)}>
              <TextInput
                editable={false}
                pointerEvents="none"
                accessibilityLabel="Price"
                value={`$${price} per hour`}
              />
            </Touchable>
          )}
        </WithValue>
      </Specimen>
    </>
  );
}

/**
 * The first stepper has neither value nor onChange and counts by itself. The second shows whatever
 * WithValue holds, so without onChange it would stay at 15. It sets a lower limit of 1 and no
 * upper one, where the first does the reverse.
 */
function NumberSelectorInputDemo() {
  return (
    <>
      <Specimen caption="sm, keeping its own number">
        <NumberSelectorInput max={12} numberLabel="Lounge chairs" />
      </Specimen>
      <Specimen caption="lg, value">
        <WithValue initial={15}>
          {(guests, setGuests) => (
            <NumberSelectorInput size="lg" min={1} numberLabel="Guests" value={guests} onChange={setGuests} />
          )}
        </WithValue>
      </Specimen>
    </>
  );
}

/**
 * Every row has its own WithValue, so the counts change independently. Adults starts at 2 within 1
 * to 15, while Pets starts at 0 and passes no min, leaving the lower limit to the component. The
 * last row drops showPlusMinus to show the number box by itself, and passes no max.
 */
function NumberInputRowDemo() {
  return (
    <>
      <Specimen caption="showPlusMinus">
        <WithValue initial={2}>
          {(adults, setAdults) => (
            <NumberInputRow
              showPlusMinus
              title="Adults"
              subtitle="Ages 13 or above"
              min={1}
              max={15}
              value={adults}
              onChange={setAdults}
            />
          )}
        </WithValue>
        <WithValue initial={0}>
          {(pets, setPets) => (
            <NumberInputRow showPlusMinus title="Pets" max={3} value={pets} onChange={setPets} />
          )}
        </WithValue>
      </Specimen>
      <Specimen caption="the box alone">
        <WithValue initial={40}>
          {(guests, setGuests) => (
            <NumberInputRow
              title="Guests"
              subtitle="Max 999 guests"
              min={1}
              value={guests}
              onChange={setGuests}
            />
          )}
        </WithValue>
      </Specimen>
    </>
  );
}
