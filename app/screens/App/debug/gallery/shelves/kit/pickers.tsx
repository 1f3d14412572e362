/*
 * Builds the `pickers` list of gallery exhibits: calendars, date wheels, option pickers and a
 * sheet of house rules. Simple demos are written inline and take their state from WithValue, while
 * the two date demos are functions with hooks of their own. For the pickers that live in a sheet,
 * WithSheet supplies the opening button and the ref, and the demo passes that ref on as
 * `forwardRef`. The button's label is built from the current value, so a choice shows at once
 * outside the sheet.
 */
import { addDays } from 'date-fns';
import { Text } from 'korvane';
import { useState } from 'react';
import {
  ActionSheetSelector,
  Button,
  CalendarSheet,
  type CalendarSheetProps,
  DatePickerModal,
  DropdownSelector,
  PickerSheet,
  Selector,
  Wheel,
} from '@/components';
import { toDayText } from '@/components/utils/time/serverTimes';
import { writeDay } from '@/components/utils/time/writeTime';
import { HostRulesSheet } from '@/domain/listings/rules/HostRulesSheet';
import type { ListingRules } from '@/domain/listings/rules/ruleTexts';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';
import { WithValue } from '@/screens/App/debug/gallery/WithValue';
import { WithSheet } from './sheetContents';

const from = '@/components';

/**
 * Position 0 is no discount and position n is n times 5 percent, so the demo's initial index of 2
 * reads "10% off".
 */
const DISCOUNTS = ['no discount', ...[5, 10, 15, 20, 25, 30, 35, 40, 45, 50].map((share) => `${share}% off`)];
/**
 * The values are hours, not positions, and the gaps between them are uneven. Code that holds an
 * hour count has to search for its row.
 */
const NOTICES = [1, 2, 3, 6, 12, 24, 48].map((hours) => ({
  label: hours === 1 ? '1 hour' : `${hours} hours`,
  value: hours,
}));
/**
 * Each value equals its position in the list. The dropdown demo relies on that, since it feeds
 * what `onSelect` hands over straight back as `selected`; renumbering or reordering the entries
 * would select the wrong row.
 */
const PETS = [
  { label: 'Pets may swim too', value: 0 },
  { label: 'On the property, not in the pool', value: 1 },
];
/**
 * Title and value are the same text, so the demo's initial value must be spelled exactly like one
 * of these entries.
 */
const TIMEFRAMES = ['Last week', 'Last month', 'All time', 'Cancel'].map((title) => ({
  title,
  value: title,
}));
const GUESTS = [5, 10, 15, 20, 25, 30, 40, 50].map((count) => `Up to ${count} guests`);

/**
 * Sets the three guest flags, a pets rule, a list of named rules and a free text. The free text
 * holds paragraphs, a bold word and a non-breaking space entity, so the sheet has to deal with
 * markup and not just plain words.
 */
const FAMILY_POOL: ListingRules = {
  guests_children_allowed: true,
  guests_infants_allowed: true,
  guests_pets_allowed: true,
  pets_rule: 'NotInSpace',
  rules: ['No glass', 'No diving', 'No smoking', 'No loud music after 8 PM'].map((name) => ({ name })),
  additional_rules:
    '<p>Please rinse off in the outdoor shower before you swim.</p><p>Park in the <b>driveway</b>&nbsp;and close the side gate behind you: our tortoise likes to wander.</p>',
};

export const pickers: Exhibit[] = [
  {
    name: 'CalendarSheet',
    from,
    use: 'One date from a list of months, widened to a weekend or to the days around it.',
    Demo: CalendarDemo,
  },
  {
    name: 'DatePickerModal',
    from,
    use: 'A day far from today, such as a birthday, on three wheels.',
    Demo: DatePickerDemo,
  },
  {
    name: 'PickerSheet',
    from,
    use: 'One text on a wheel. Only Save hands it over.',
    // The wheel's position is the state. `selectedCallback` passes the text first and the index
    // second, and only the index is kept; the label looks the text up again in DISCOUNTS.
    Demo: () => (
      <WithValue initial={2}>
        {(index, setIndex) => (
          <Specimen row>
            <WithSheet label={`Weekdays: ${DISCOUNTS[index]}`}>
              {(sheet) => (
                <PickerSheet
                  forwardRef={sheet}
                  accessibilityLabel="Weekday discount"
                  data={DISCOUNTS}
                  selectedIndex={index}
                  selectedCallback={(_, saved) => setIndex(saved)}
                />
              )}
            </WithSheet>
          </Specimen>
        )}
      </WithValue>
    ),
  },
  {
    name: 'Selector',
    from,
    use: 'One value on a wheel, handed over as soon as the wheel rests.',
    // State is held in hours, but `selected` wants a position, hence the search: 6 hours is found
    // at index 3. `onSelect` hands back the value, which can be stored as it is. An hour count
    // absent from NOTICES would give -1.
    Demo: () => (
      <WithValue initial={6}>
        {(hours, setHours) => (
          <Specimen row>
            <WithSheet label={`Notice: ${hours} h`}>
              {(sheet) => (
                <Selector
                  forwardRef={sheet}
                  accessibilityLabel="Advance notice"
                  data={NOTICES}
                  selected={NOTICES.findIndex(({ value }) => value === hours)}
                  onSelect={setHours}
                />
              )}
            </WithSheet>
          </Specimen>
        )}
      </WithValue>
    ),
  },
  {
    name: 'DropdownSelector',
    from,
    use: 'A field that opens a Selector.',
    // No WithSheet here, because the field itself is what opens the list.
    Demo: () => (
      <WithValue initial={0}>
        {(index, setIndex) => (
          <DropdownSelector accessibilityLabel="Pets" data={PETS} selected={index} onSelect={setIndex} />
        )}
      </WithValue>
    ),
  },
  {
    name: 'ActionSheetSelector',
    from,
    use: 'One of a few choices, in a corner of what it changes.',
    // Unlike the wheels above, this one is selected by value and not by position, so the state is
    // the option's text.
    Demo: () => (
      <WithValue initial="All time">
        {(timeframe, setTimeframe) => (
          <ActionSheetSelector
            accessibilityLabel="Timeframe"
            options={TIMEFRAMES}
            selectedOption={timeframe}
            onSelect={setTimeframe}
          />
        )}
      </WithValue>
    ),
  },
  {
    name: 'HostRulesSheet',
    from: '@/domain/listings/rules/HostRulesSheet',
    use: 'The house rules of a listing, for its guests.',
    // The second sheet gets an empty object, which shows what is left when a listing has set none
    // of its rules. Both sheets only display, so no state is needed.
    Demo: () => (
      <Specimen row caption="every kind of rule; none of the host's own">
        <WithSheet label="Family pool">
          {(sheet) => <HostRulesSheet forwardRef={sheet} pool={FAMILY_POOL} />}
        </WithSheet>
        <WithSheet label="Adults only">
          {(sheet) => <HostRulesSheet forwardRef={sheet} pool={{}} />}
        </WithSheet>
      </Specimen>
    ),
  },
  {
    name: 'Wheel',
    from,
    use: 'The bare wheel, for a sheet of your own.',
    // The wheel stands directly in the gallery with no sheet around it. Starting at index 2, it
    // rests on "Up to 15 guests".
    Demo: () => (
      <WithValue initial={2}>
        {(index, setIndex) => (
          <Wheel
            accessibilityLabel="Guests"
            texts={GUESTS}
            index={index}
            rowHeight={44}
            onChoose={setIndex}
          />
        )}
      </WithValue>
    ),
  },
];

/**
 * One shared empty array, so the first calendar gets the same `selectedDays` reference at each
 * render. An inline `[]` would be a new one every time a picked day re-renders the demo.
 */
const NO_DAYS: string[] = [];

function CalendarDemo() {
  // Read once and kept, so that the selected, disabled and last days stay put while the demo is
  // open, even past midnight.
  const [today] = useState(() => new Date());
  const [picked, setPicked] = useState('No date yet');
  // Turns an offset from today into the day text the calendar uses for its keys. Opened on the 1st
  // of a 30-day month, the second calendar has the 3rd and 25th selected, and the 10th and 11th
  // disabled.
  const inDays = (days: number) => toDayText(addDays(today, days));
  // Shared by both calendars, so the line of text below them shows the latest press from either
  // one.
  const dayPress: CalendarSheetProps['dayPress'] = (day, option) => setPicked(`${day.dateString}, ${option}`);

  return (
    <>
      <Specimen
        row
        caption="default; isPill off with selectedDays, disabledDays, maxDate and pastScrollRange"
      >
        <WithSheet label="When to go">
          {(sheet) => <CalendarSheet forwardRef={sheet} selectedDays={NO_DAYS} dayPress={dayPress} />}
        </WithSheet>
        <WithSheet label="Season">
          {(sheet) => (
            <CalendarSheet
              forwardRef={sheet}
              isPill={false}
              selectedDays={[inDays(2), inDays(24)]}
              disabledDays={{ [inDays(9)]: { disabled: true }, [inDays(10)]: { disabled: true } }}
              maxDate={addDays(today, 45)}
              pastScrollRange={2}
              dayPress={(day, option) => {
                // Records the day first, then closes the sheet by hand. The first calendar passes
                // `dayPress` alone and asks for no dismissal of its own.
                dayPress(day, option);
                sheet.current?.dismiss();
              }}
            />
          )}
        </WithSheet>
      </Specimen>
      <Text preset="subheadline">{picked}</Text>
    </>
  );
}

function DatePickerDemo() {
  const [today] = useState(() => new Date());
  // Months count from zero in JavaScript, so 6 means July.
  const [date, setDate] = useState(new Date(1994, 6, 31));
  // The modal is controlled by this flag. Confirming stores the chosen date and closes; cancelling
  // only closes, so the date on the button stays as it was.
  const [isOpen, setIsOpen] = useState(false);

  return (
    <Specimen row caption="no later than today">
      <Button preset="smallLightBlue" text={writeDay(date, 'July 4, 2024')} onPress={() => setIsOpen(true)} />
      <DatePickerModal
        open={isOpen}
        title="Birthday"
        date={date}
        maximumDate={today}
        onConfirm={(chosen) => {
          setDate(chosen);
          setIsOpen(false);
        }}
        onCancel={() => setIsOpen(false)}
      />
    </Specimen>
  );
}
