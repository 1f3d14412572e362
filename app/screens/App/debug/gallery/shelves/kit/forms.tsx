/*
 * Shows the kit's inputs, sliders, pickers and form rows, most of them working on state that the
 * demo holds. A control with a single value usually gets it from WithValue, while demos that link
 * several values or need a ref use hooks of their own. TextFieldDemo draws CardFields twice, on
 * the page and inside a bottom sheet, to compare the same fields in both places. Fields given a
 * defaultValue, or no value at all, keep their own text and report nothing back to the demo.
 */
import { Button, colors, presets, radius, Text, textColor, textPresets } from 'korvane';
import { useRef, useState } from 'react';
import { type TextInput as NativeTextInput, StyleSheet, View } from 'react-native';
import {
  BottomSheet,
  EditTab,
  Fonts,
  FormCalendar,
  FormSelector,
  FormText,
  getMaxDigits,
  MaskedTextInput,
  MultiSlider,
  OutlineGlyphIcon,
  type SheetHandle,
  SliderWithInput,
  StaticNumericInput,
  StaticTextAreaInput,
  TextArea,
  TextField,
  TextInput,
} from '@/components';
import { CustomListingTypeInput } from '@/domain/listing-settings/form/CustomListingTypeInput';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';
import { WithValue } from '@/screens/App/debug/gallery/WithValue';

const from = '@/components';

/**
 * CustomListingTypeInput is mounted directly, with no demo around it to hold its state. Going by
 * its own entry, an answer typed there is kept in the settings store, so trying it can reach
 * beyond the gallery. The other demos are functions declared below, which hoisting makes usable
 * here.
 */
export const forms: Exhibit[] = [
  {
    name: 'TextField',
    from,
    use: 'A labelled field in four looks, with a mask, a password link or an error.',
    Demo: TextFieldDemo,
  },
  {
    name: 'MaskedTextInput',
    from,
    use: 'A bare input that formats digits; in a sheet, BottomSheetMaskedTextInput.',
    Demo: MaskedTextInputDemo,
  },
  { name: 'TextArea', from, use: 'A TextField of several lines.', Demo: TextAreaDemo },
  {
    name: 'StaticTextAreaInput',
    from,
    use: 'A longer text with its label and limit, in the look of either generation.',
    Demo: StaticTextAreaInputDemo,
  },
  {
    name: 'SliderWithInput',
    from,
    use: 'A whole number, typed in a box or chosen on the track below it.',
    Demo: SliderWithInputDemo,
  },
  {
    name: 'MultiSlider',
    from,
    use: 'A thin track with one marker or two, under the values where they stand.',
    Demo: MultiSliderDemo,
  },
  { name: 'StaticNumericInput', from, use: 'A small box for a number.', Demo: StaticNumericInputDemo },
  { name: 'TextInput', from, use: 'A raised box that counts the characters left.', Demo: TextInputDemo },
  { name: 'FormSelector', from, use: 'One of a few options, chosen on a wheel.', Demo: FormSelectorDemo },
  { name: 'FormCalendar', from, use: 'A day, chosen in a sheet.', Demo: FormCalendarDemo },
  { name: 'FormText', from, use: 'One row of a host’s form.', Demo: FormTextDemo },
  {
    name: 'CustomListingTypeInput',
    from: '@/domain/listing-settings/form/CustomListingTypeInput',
    use: 'Asks a host to name their kind of space, and keeps the answer in the settings store.',
    Demo: CustomListingTypeInput,
  },
  { name: 'EditTab', from, use: 'One item of a booking under review, and its button.', Demo: EditTabDemo },
];

/**
 * One number feeds both the box and the track, so a change in either moves the other. The track
 * reports an array: [20] stores 20, and an empty one falls back to 15, the same figure as min.
 * What the box reports is stored as it comes, with no clamping here.
 */
function SliderWithInputDemo() {
  return (
    <Specimen caption="inputRule, label">
      <WithValue initial={18}>
        {(guests, setGuests) => (
          <SliderWithInput
            values={[guests]}
            min={15}
            max={40}
            inputDefaultValue={guests}
            label={guests === 1 ? 'Guest' : 'Guests'}
            inputRule="Min 15"
            onInputChange={setGuests}
            onValuesChange={([value = 15]) => setGuests(value)}
          />
        )}
      </WithValue>
    </Specimen>
  );
}

/**
 * The length of the array decides the markers: [40, 120] gives two and [12] gives one. Both
 * starting prices are multiples of the step of 5, and the formatter turns 40 into $40. The three
 * sliders of the second specimen share one state, so moving one moves the others. Those with
 * hideLabel need an accessibilityLabel, as they have no visible text to be named by.
 */
function MultiSliderDemo() {
  return (
    <>
      <Specimen caption="labelMin, labelMax, formatter">
        <WithValue initial={[40, 120]}>
          {(prices, setPrices) => (
            <MultiSlider
              values={prices}
              onValuesChange={setPrices}
              max={200}
              step={5}
              labelMin="From"
              labelMax="To"
              formatter={(price) => `$${price}`}
            />
          )}
        </WithValue>
      </Specimen>
      <Specimen caption="one value; hideLabel; enabledOne false">
        <WithValue initial={[12]}>
          {(guests, setGuests) => (
            <>
              <MultiSlider values={guests} onValuesChange={setGuests} min={1} max={50} labelMin="Guests" />
              <MultiSlider
                hideLabel
                accessibilityLabel="Guests"
                values={guests}
                onValuesChange={setGuests}
                max={50}
              />
              <MultiSlider
                hideLabel
                accessibilityLabel="Guests"
                enabledOne={false}
                values={guests}
                onValuesChange={setGuests}
                max={50}
              />
            </>
          )}
        </WithValue>
      </Specimen>
    </>
  );
}

/**
 * The starting number is given as text and no handler is passed, so the box keeps what is typed to
 * itself.
 */
function StaticNumericInputDemo() {
  return (
    <Specimen caption="defaultValue, suffix">
      <StaticNumericInput accessibilityLabel="Length" defaultValue="40" suffix="ft" />
    </Specimen>
  );
}

/**
 * The parts in square brackets take digits and the rest is inserted as written. Ten digits fit, 3
 * + 3 + 4, so 0123456789 reads (012) 345-6789.
 */
const PHONE_MASK = '([000]) [000]-[0000]';

/**
 * The starting email has no @, so the error is visible at once and goes away when one is typed.
 * That is the whole test: "a@" would pass it. Pressing the subtext only flips its wording. The
 * labels that are hidden are still passed, so that a field without a visible label keeps a name.
 */
function TextFieldDemo() {
  // Holds the sheet's handle, which is null until the sheet has mounted; the optional call makes
  // an earlier press do nothing.
  const sheet = useRef<SheetHandle>(null);
  // One element shared by both rounded fields. React elements are only descriptions, so the same
  // one can be drawn in two places.
  const glass = <OutlineGlyphIcon name="search1" size={24} color={colors['neutralLight-500']} />;

  return (
    <>
      <Specimen caption="filledSoft: mask; error; secureTextEntry and subtext; inputStyle">
        <TextField
          preset="filledSoft"
          placeholder="Mobile number"
          keyboardType="number-pad"
          mask={PHONE_MASK}
        />
        <WithValue initial="maya.lagunex.test">
          {(email, setEmail) => (
            <TextField
              preset="filledSoft"
              label="Email address"
              hideLabel
              keyboardType="email-address"
              value={email}
              onChangeText={setEmail}
              error={email.includes('@') ? '' : 'Enter a valid email address'}
            />
          )}
        </WithValue>
        <WithValue initial={false}>
          {(isSent, setIsSent) => (
            <TextField
              preset="filledSoft"
              placeholder="Password"
              secureTextEntry
              subtext={isSent ? 'Check your inbox' : 'Forgot password?'}
              onSubtext={() => setIsSent(!isSent)}
            />
          )}
        </WithValue>
        <TextField
          preset="filledSoft"
          label="Code"
          hideLabel
          placeholder="000000"
          keyboardType="number-pad"
          maxLength={6}
          inputStyle={styles.code}
        />
      </Specimen>
      <Specimen caption="default: label, mask, forwardedRef">
        <CardFields />
      </Specimen>
      <Specimen caption="rounded: adornment, loading; editable false">
        <TextField preset="rounded" placeholder="Search" adornment={glass} defaultValue="Maya" loading />
        <TextField preset="rounded" placeholder="Search guests" adornment={glass} editable={false} />
      </Specimen>
      <Specimen caption="outlined: adornment at the right">
        <TextField
          preset="outlined"
          label="Pool depth"
          defaultValue="6"
          keyboardType="numeric"
          adornmentPosition="right"
          adornment={<Text color="tertiary">feet</Text>}
        />
      </Specimen>
      <Specimen caption="isBottomSheet" row>
        <Button variant="secondary" onPress={() => sheet.current?.present()}>
          Add a card
        </Button>
        <BottomSheet
          isModal
          forwardRef={sheet}
          snapPoints={['45%']}
          dismissPreset="rightX"
          backdropBehavior="close"
        >
          <View style={styles.sheet}>
            <CardFields isBottomSheet />
          </View>
        </BottomSheet>
      </Specimen>
    </>
  );
}

/**
 * Each copy has its own state and ref, so digits typed on the page do not appear in the sheet, and
 * Next moves the focus within the same copy. The flag is passed to both fields and must stay the
 * same for the two, since they share one container.
 */
function CardFields({ isBottomSheet }: { isBottomSheet?: boolean }) {
  // Passed to the second field as forwardedRef, so that submitting the first can focus it. It is
  // null until that field mounts, hence the optional call.
  const number = useRef<NativeTextInput>(null);
  // Keeps the bare digits and ignores the formatted text that comes as the first argument. The
  // field's maxLength counts the formatted text: 16 digits and 3 spaces make 19. A limit of 16
  // would cut the number off before its last group. The default covers a call that brings no
  // extracted value.
  const [digits, setDigits] = useState('');

  return (
    <View style={styles.form}>
      <TextField
        isBottomSheet={isBottomSheet}
        label="Card holder"
        placeholder="Name on card"
        returnKeyType="next"
        onSubmitEditing={() => number.current?.focus()}
      />
      <TextField
        isBottomSheet={isBottomSheet}
        forwardedRef={number}
        label="Card number"
        placeholder="XXXX XXXX XXXX XXXX"
        keyboardType="numeric"
        mask="[0000] [0000] [0000] [0000]"
        maxLength={19}
        value={digits}
        onChangeText={(_text, extracted = '') => setDigits(extracted)}
      />
    </View>
  );
}

/**
 * Shows the difference between what is displayed and what is stored: the caption prints the bare
 * digits while the input shows them formatted.
 */
function MaskedTextInputDemo() {
  // The same constant goes to the caption, to getMaxDigits and to the input, so the digit limit
  // shown always belongs to the mask in use.
  const mask = '[00]/[00]';
  // Starts one digit short of the four places in the mask, so the demo opens on a half-typed date:
  // 082 is stored and 08/2 is what the mask makes of it.
  const [digits, setDigits] = useState('082');

  return (
    <Specimen caption={`${mask}: “${digits}”, ${digits.length} of ${getMaxDigits(mask)} digits`}>
      <MaskedTextInput
        accessibilityLabel="Expiration"
        placeholder="MM/YY"
        placeholderTextColor={colors['text-tertiary']}
        keyboardType="numeric"
        mask={mask}
        value={digits}
        onChangeText={(_text, extracted) => setDigits(extracted)}
        style={styles.bare}
      />
    </Specimen>
  );
}

/**
 * The first area names no preset and relies on the default look, which the caption calls outlined.
 * The second sets its height through inputStyle, which reaches the input itself.
 */
function TextAreaDemo() {
  return (
    <>
      <Specimen caption="outlined">
        <TextArea
          label="Arrival instructions"
          defaultValue="Enter through the gate on the right side of the house. Towels are in the blue chest by the steps."
        />
      </Specimen>
      <Specimen caption="filledSoft, inputStyle">
        <TextArea
          preset="filledSoft"
          placeholder="Let your guest know about the cancellation"
          inputStyle={styles.tall}
        />
      </Specimen>
    </>
  );
}

/**
 * Shared by both specimens, so they differ only in the props named in their captions. The sample
 * text in the first has 23 characters, which leaves 137 of the 160.
 */
const RULES = { placeholder: 'Tell guests what to bring', characterLimit: 160 };

function StaticTextAreaInputDemo() {
  return (
    <>
      <Specimen caption="control, rules, defaultValue">
        <StaticTextAreaInput
          control={{ label: 'House rules', sublabel: 'Shown to guests before they book' }}
          rules={RULES}
          defaultValue="Towels and a good mood."
        />
      </Specimen>
      <Specimen caption="showStaticRemainingChars, multiline false">
        <StaticTextAreaInput rules={RULES} showStaticRemainingChars multiline={false} />
      </Specimen>
    </>
  );
}

/**
 * The second input is controlled so that its count follows the typing. The sample message has 44
 * characters, leaving 206 of the 250.
 */
function TextInputDemo() {
  return (
    <>
      <Specimen caption="icon">
        <TextInput icon="Pencil" placeholder="Lakeside Aquatic Paradise" />
      </Specimen>
      <Specimen caption="multiline, maxLength">
        <WithValue initial="The water is 84° and Saturday is still open!">
          {(message, setMessage) => (
            <View>
              <TextInput
                accessibilityLabel="Message to fans"
                multiline
                maxLength={250}
                value={message}
                onChangeText={setMessage}
              />
            </View>
          )}
        </WithValue>
      </Specimen>
    </>
  );
}

/**
 * Pairs each number with the label shown for it, so 5 becomes "5% discount". The order matters,
 * because FormSelectorDemo refers to an entry by its position.
 */
const DISCOUNTS = [5, 10, 15, 20].map((value) => ({ value, label: `${value}% discount` }));

/**
 * The state is a position in DISCOUNTS, not a percentage: 1 stands for "10% discount". onSave
 * hands over the new position directly. The optional chaining covers a position with no entry,
 * which indexing an array can always give.
 */
function FormSelectorDemo() {
  const [index, setIndex] = useState(1);

  return (
    <FormSelector
      label="Discount amount"
      title="Set a discount"
      value={DISCOUNTS[index]?.label ?? ''}
      selectorData={DISCOUNTS}
      selectedIndex={index}
      onSave={setIndex}
    />
  );
}

/**
 * Two states keep a tapped day apart from a saved one. A tap changes pending, which marks the day
 * in the calendar, and only onSave copies it to saved, which the row displays. Leaving the sheet
 * without saving keeps the row as it was, though the tapped day stays marked. Saving before any
 * tap stores undefined, so the row still reads "Choose a day".
 */
function FormCalendarDemo() {
  const [pending, setPending] = useState<string>();
  const [saved, setSaved] = useState<string>();

  // The date string itself is the key of markedDates, so the object has to be rebuilt whenever
  // pending changes; with no day tapped, nothing is passed.
  return (
    <FormCalendar
      label="Expiration"
      value={saved ?? 'Choose a day'}
      initialCalendarDate={pending}
      markedDates={pending ? { [pending]: { selected: true } } : undefined}
      onDayPress={({ dateString }) => setPending(dateString)}
      onSave={() => setSaved(pending)}
    />
  );
}

/**
 * Text is put in capitals before it is stored, so typing "splash" also matches the taken code. The
 * demo opens with that code and so shows its error straight away; any other text clears it. The
 * prefix is passed separately and is not part of the stored code.
 */
function FormTextDemo() {
  const [code, setCode] = useState('SPLASH');

  return (
    <View>
      <FormText
        label="Code name"
        description={'All Host created promo codes start with "H-"'}
        prefix="H-"
        placeholder="OASIS20"
        value={code}
        onChangeText={(text) => setCode(text.toUpperCase())}
        errorMessage={code === 'SPLASH' ? 'That code is already taken' : undefined}
        showDivider
      />
      <FormText label="Redemption limit" placeholder="Enter value between 1 - 1000" keyboardType="numeric" />
    </View>
  );
}

/**
 * Each press on Guests adds one, from 4 to 5 and so on, with no upper limit. The button of
 * Amenities takes its wording from the same flag as the text below it, so the two change together.
 * The first tab gets no onPress, which shows an item with nothing to act on.
 */
function EditTabDemo() {
  const [guests, setGuests] = useState(4);
  const [hasGrill, setHasGrill] = useState(false);

  return (
    <View>
      <EditTab title="Date and time" noBorder>
        <Text color="secondary">Sat, Jul 4 · 1:00 – 4:00 PM</Text>
      </EditTab>
      <EditTab title="Guests" onPress={() => setGuests(guests + 1)}>
        <Text color="secondary">{guests} adults, 2 children</Text>
      </EditTab>
      <EditTab
        title="Amenities"
        ctaTitle={hasGrill ? 'Remove' : 'Add'}
        onPress={() => setHasGrill(!hasGrill)}
      >
        <Text color="secondary">{hasGrill ? 'Gas grill' : 'None yet'}</Text>
      </EditTab>
    </View>
  );
}

/**
 * In bare, the text preset is spread first so that the height and colour after it win over any
 * that it brings. MaskedTextInput is shown without a field around it, so its padding, corners and
 * ground have to come from this style.
 */
const styles = StyleSheet.create({
  form: { gap: presets[4] },
  sheet: { paddingHorizontal: presets[5] },
  code: { fontFamily: Fonts.Proxima_Bold, fontSize: 28, letterSpacing: 10, textAlign: 'center' },
  tall: { height: 100 },
  bare: {
    ...textPresets.proxima.body,
    height: 48,
    paddingHorizontal: presets[4],
    borderRadius: radius.lg,
    backgroundColor: colors['background-secondary'],
    color: textColor.primary,
  },
});
