/*
 * Shows the controls that take up a row in a host's settings: short options side by side, numbers,
 * pairs of numbers and drop-downs, and the banners that go with them. Small builders turn a few
 * arguments into the description that toSettingProps expects, and the demos spread the result into
 * the controls. The builders are constants, so each must stand above the first setting made with
 * it. Most demos need nothing else; the one for availability also seeds hostSettingsStore, and the
 * selection sheet keeps its value in WithValue.
 */
import { useRef } from 'react';
import { Button, type SheetHandle } from '@/components';
import { InfoHighlightCard } from '@/components/banners/InfoHighlightCard';
import { parseDescriptionText } from '@/components/banners/parseDescriptionText';
import { StatInfoBanner } from '@/components/banners/StatInfoBanner';
import { hostSettingsStore } from '@/core/onboarding/hostSettingsStore';
import { HorizontalRadioSelector } from '@/domain/listing-settings/controls/choices/HorizontalRadioSelector';
import { MultiRadioSelector } from '@/domain/listing-settings/controls/choices/MultiRadioSelector';
import { MultiToggle } from '@/domain/listing-settings/controls/choices/MultiToggle';
import { DropDownRelationship } from '@/domain/listing-settings/controls/drop-downs/DropDownRelationship';
import { DropDownSelectionSheet } from '@/domain/listing-settings/controls/drop-downs/DropDownSelectionSheet';
import { NumericInput } from '@/domain/listing-settings/controls/numbers/NumericInput';
import { NumericSlider } from '@/domain/listing-settings/controls/numbers/NumericSlider';
import { QuantitySelector } from '@/domain/listing-settings/controls/numbers/QuantitySelector';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';
import { toSettingProps } from '@/screens/App/debug/gallery/toSettingProps';
import { WithValue } from '@/screens/App/debug/gallery/WithValue';

/**
 * Turns a map of value to icon into options: { Salt: 'Beach' } becomes an option with the value
 * 'Salt' and the icon 'Beach'. They keep the order in which the keys are written, except that keys
 * that look like whole numbers would come first, in rising order. With no label given, the value
 * is what there is to show.
 */
const toButtons = (options: Record<string, string | null>) =>
  Object.entries(options).map(([value, icon]) => ({
    __typename: 'HorizontalRadioSelectorOptions' as const,
    value,
    label: null,
    icon,
  }));

/**
 * One choice of three, each with an icon. The value has to match a key given to toButtons, here
 * 'Salt'.
 */
const water = toSettingProps({
  id: 'gallery-water',
  displayType: 'HorizontalRadioSelector',
  label: 'What kind of water is it?',
  sublabel: 'Some guests are sensitive to chlorine.',
  value: 'Salt',
  options: toButtons({ Chlorine: 'Pool', Salt: 'Beach', Fresh: 'Lake' }),
  displayTypeRules: { __typename: 'HorizontalRadioSelectorRules', rounded: true },
});

/**
 * Several choices share one string, parted by a comma and a space. Two of the three are chosen, so
 * the demo has to pass isMulti along with it.
 */
const surroundings = toSettingProps({
  id: 'gallery-surroundings',
  displayType: 'MultiHorizontalRadioSelector',
  label: 'What is around it?',
  value: 'Lawn, Deck',
  options: toButtons({ Lawn: 'Homes', Deck: 'Tanning', Garden: 'Discover' }),
});

/**
 * No value is given here; the button in Availability seeds one. The fieldName ties it to the other
 * two fields of that demo.
 */
const season = toSettingProps({
  id: 'gallery-season',
  fieldName: 'v2_pool_open',
  displayType: 'HorizontalRadioSelector',
  label: 'How long is it open?',
  options: toButtons({ 'Year-round': null, Seasonally: null }),
});

/**
 * The three options cover a label with an icon, a label long enough to wrap, and neither, where
 * only the value 'Nobody' is left.
 */
const nearby = toSettingProps({
  id: 'gallery-nearby',
  displayType: 'MultiRadioSelector',
  label: 'Who may be around?',
  value: 'Host',
  options: [
    { value: 'Host', label: 'I am at home', icon: 'Homes' },
    { value: 'Neighbours', label: 'Neighbours can look over the fence from their upper floor', icon: null },
    { value: 'Nobody', label: null, icon: null },
  ].map((option) => ({ __typename: 'MultiRadioSelectorOptions', ...option })),
});

/**
 * None of the three has an icon, so the pill is made of words alone.
 */
const shape = toSettingProps({
  id: 'gallery-shape',
  displayType: 'MultiToggle',
  label: 'How deep is it?',
  value: 'Shallow',
  options: toButtons({ Shallow: null, Middling: null, Deep: null }),
});

/**
 * Both boxes hold '12' and start from 5, so the same number is judged against two upper ends: 20
 * for parking and 100 for the pool. A measurement of null makes it a plain count.
 */
const toBox = (id: string, label: string, icon: string, measurement: string | null, maxValue: number) =>
  toSettingProps({
    id,
    displayType: 'NumericInput',
    label,
    value: '12',
    displayTypeRules: {
      __typename: 'NumericInputRules',
      minValue: 5,
      maxValue,
      measurement,
      icon,
      prefix: null,
      suffix: null,
    },
  });
const parking = toBox('gallery-parking', 'Parking spaces', 'Parking', null, 20);
const depth = toBox('gallery-length', 'Length of the pool', 'Pool', 'size', 100);

/**
 * The measurement picks the label and completes the id: 'area' gives 'gallery-area' and the
 * question about the lawn, and anything else asks about the pool. From 10 to 200 in increments of
 * 10 there are 20 positions, and '40' is the fourth of them. A value between two increments would
 * fit none.
 */
const toSlider = (measurement: string) =>
  toSettingProps({
    id: `gallery-${measurement}`,
    displayType: 'NumericSlider',
    label: measurement === 'area' ? 'How large is the lawn?' : 'How long is the pool?',
    sublabel: 'Roughly will do.',
    value: '40',
    displayTypeRules: {
      __typename: 'NumericSliderRules',
      minValue: 10,
      maxValue: 200,
      measurement,
      increments: 10,
    },
  });
const length = toSlider('size');
const area = toSlider('area');

/**
 * The minimum is 0, so the count can go down from 1 to none at all, and up to 5.
 */
const restrooms = toSettingProps({
  id: 'gallery-restrooms',
  displayType: 'QuantitySelector',
  label: 'Restrooms',
  value: '1',
  displayTypeRules: { __typename: 'QuantitySelectorRules', minValue: 0, maxValue: 5, suffix: null },
});

/**
 * Makes both kinds of pair, and coupled decides nearly all of it: the wording, the limits and the
 * units. A coupled pair is a span of hours from 6 to 24 without a unit; the other is two lengths
 * from 5 to 100 in feet. The ends serve twice, as they are for the titles and in capitals for the
 * labels, so 'Opens' also gives 'OPENS'.
 */
const toPair = (fieldName: string, ends: [string, string], value: string | null, coupled: boolean) =>
  toSettingProps({
    id: `gallery-${fieldName}`,
    fieldName,
    displayType: 'DropdownRelationship',
    label: coupled ? 'Booking hours' : 'Size of the pool',
    sublabel: coupled ? 'Guests can book any time in between.' : 'From edge to edge.',
    value,
    options: [
      {
        __typename: 'DropdownRelationshipOptions',
        minStart: coupled ? 6 : 5,
        maxStart: coupled ? 24 : 100,
        labelStart: ends[0].toUpperCase(),
        labelEnd: ends[1].toUpperCase(),
        unitTypeStart: coupled ? null : 'ft',
        unitTypeEnd: coupled ? null : 'ft',
        titleStart: ends[0],
        titleEnd: ends[1],
        coupled,
      },
    ],
  });
/**
 * A pair is stored as one string with a comma between its ends: '8.5,24' opens at 8.5, within the
 * 6 to 24 allowed, and closes at 24. A fraction stands for part of an hour. The pool's size is
 * null, which shows the control before anything has been chosen.
 */
const hours = toPair('v2_booking_duration', ['Opens', 'Closes'], '8.5,24', true);
const poolSize = toPair('v2_pool_size', ['Length', 'Width'], null, false);

/**
 * The values are hours written as text, so '168' is 7 × 24, a week. Both the drop-down below and
 * SelectionSheet use this list, and it has to be ready before notice is built. "as const" keeps
 * the __typename from widening to a plain string.
 */
const NOTICES = [
  { value: '0', description: 'No notice' },
  { value: '24', description: 'A day ahead' },
  { value: '48', description: 'Two days ahead' },
  { value: '168', description: 'A week ahead' },
].map((choice) => ({ __typename: 'SelectOption' as const, ...choice }));

/**
 * A single choice goes through the same control as a pair. The choices sit one level down, in
 * selectOptions of the only option, and the value '24' picks "A day ahead".
 */
const notice = toSettingProps({
  id: 'gallery-notice',
  displayType: 'Dropdown',
  label: 'How much notice do you need?',
  value: '24',
  options: [{ __typename: 'DropdownOptions', label: 'NOTICE', selectOptions: NOTICES, unitType: null }],
});

/**
 * This is read while the array below is built, so it can't move beneath it. The paths are text to
 * show and aren't checked by the compiler.
 */
const CONTROLS = '@/domain/listing-settings/controls';

export const settingsRows: Exhibit[] = [
  {
    name: 'HorizontalRadioSelector',
    from: `${CONTROLS}/choices/HorizontalRadioSelector`,
    use: 'One or several of a few short options, side by side.',
    // The same control takes one answer or several. isMulti is passed by hand, beside the setting
    // that was described as a multiple one.
    Demo: () => (
      <>
        <HorizontalRadioSelector {...water} />
        <HorizontalRadioSelector {...surroundings} isMulti />
      </>
    ),
  },
  {
    name: 'HorizontalRadioSelector for availability',
    from: `${CONTROLS}/choices/HorizontalRadioSelector`,
    use: 'The days off and the season, which belong together: WeekdayPicker and useSeasonDates.',
    Demo: Availability,
  },
  {
    name: 'MultiRadioSelector',
    from: `${CONTROLS}/choices/MultiRadioSelector`,
    use: 'Any number of choices, a row each.',
    Demo: () => <MultiRadioSelector {...nearby} />,
  },
  {
    name: 'MultiToggle, StaticMultiToggle',
    from: `${CONTROLS}/choices`,
    use: 'One of a few short values, in one pill. The static one keeps no draft.',
    Demo: () => <MultiToggle {...shape} />,
  },
  {
    name: 'NumericInput',
    from: `${CONTROLS}/numbers/NumericInput`,
    use: 'A number that the host types.',
    Demo: () => (
      <>
        <NumericInput {...parking} />
        <NumericInput {...depth} />
      </>
    ),
  },
  {
    name: 'NumericSlider',
    from: `${CONTROLS}/numbers/NumericSlider`,
    use: "A size that needn't be exact.",
    Demo: () => (
      <>
        <NumericSlider {...length} />
        <NumericSlider {...area} />
      </>
    ),
  },
  {
    name: 'QuantitySelector',
    from: `${CONTROLS}/numbers/QuantitySelector`,
    use: 'How many there are, counted up and down.',
    Demo: () => <QuantitySelector {...restrooms} />,
  },
  {
    name: 'DropDownRelationship',
    from: `${CONTROLS}/drop-downs/DropDownRelationship`,
    use: 'A pair of numbers, or one of many choices, set in a sheet.',
    // The first two are pairs, one with a value and one without; the third is a single choice in
    // the narrower variant.
    Demo: () => (
      <>
        <DropDownRelationship {...hours} variant="full" />
        <DropDownRelationship {...poolSize} variant="full" />
        <DropDownRelationship {...notice} variant="half" />
      </>
    ),
  },
  {
    name: 'DropDownSelectionSheet',
    from: `${CONTROLS}/drop-downs/DropDownSelectionSheet`,
    use: 'The list of choices alone, for a value of your own.',
    Demo: SelectionSheet,
  },
  {
    name: 'StatInfoBanner, InfoHighlightCard',
    from: '@/components/banners',
    use: 'A figure or a piece of advice that helps the host to decide.',
    Demo: Banners,
  },
];

/**
 * The title of the card starts as markup: parseDescriptionText turns the paragraph with its nested
 * emphasis into what the card shows, while the description is passed as plain text.
 */
function Banners() {
  return (
    <>
      <Specimen caption="StatInfoBanner · info, warning">
        <StatInfoBanner text="Hosts who answer within an hour get twice the bookings." />
        <StatInfoBanner variant="warning" text="70% of bookings on Lagunex happen on the weekends." />
      </Specimen>
      <Specimen caption="InfoHighlightCard · leftIcon, with a title from parseDescriptionText">
        <InfoHighlightCard
          leftIcon="vexta-ai"
          leftIconColor="accent-500"
          title={parseDescriptionText('<p>Open <strong><em>early</em></strong> for summer</p>')}
          description="The first warm weekend fills up weeks ahead."
        />
      </Specimen>
    </>
  );
}

/**
 * Like season, this and blockedDays have no value of their own. They are given one by the seeding
 * in Availability, which looks them up by control.id.
 */
const bookingDays = toSettingProps({
  id: 'gallery-booking-days',
  fieldName: 'v2_booking_days',
  displayType: 'HorizontalRadioSelector',
  label: 'When can guests book?',
  options: toButtons({ Everyday: null, 'Some days': null }),
});
const blockedDays = toSettingProps({
  id: 'gallery-blocked-days',
  fieldName: 'v2_pool_blocked_days',
  displayType: 'MultiHorizontalRadioSelector',
  label: 'Which days are off?',
  options: toButtons({
    Monday: null,
    Tuesday: null,
    Wednesday: null,
    Thursday: null,
    Friday: null,
    Saturday: null,
    Sunday: null,
  }),
});

/**
 * These three fields are shown together because their answers bear on one another, so they need a
 * form in the store and not just props. Nothing is seeded until the button is pressed.
 */
function Availability() {
  const begin = () => {
    // The controls are gathered into an object keyed by id, and the answers that follow use the
    // same ids. A field added to the demo must be in this list, and needs an answer beside it if
    // it is to start with one. Pressing the button again seeds the same answers anew under
    // 'gallery'.
    const fields = [bookingDays, blockedDays, season].map(({ control }) => control);
    hostSettingsStore
      .getState()
      .seedSettings('gallery', Object.fromEntries(fields.map((field) => [field.id, field])), {
        [bookingDays.control.id]: 'Some days',
        [blockedDays.control.id]: 'MONDAY',
        [season.control.id]: 'Seasonally',
      });
  };
  return (
    <>
      <Button text="Begin a form" onPress={begin} />
      <HorizontalRadioSelector {...bookingDays} />
      <HorizontalRadioSelector {...blockedDays} isMulti />
      <HorizontalRadioSelector {...season} />
    </>
  );
}

/**
 * The value is held outside the sheet, in WithValue, and starts at "24". A save may come without a
 * choice, in which case the value stays as it was. The extra choice, '720' or 30 × 24 hours, is
 * disabled to show one that can't be taken; it goes into a copy of the list, so NOTICES keeps its
 * four for the drop-down.
 */
function SelectionSheet() {
  const sheet = useRef<SheetHandle>(null);
  return (
    <WithValue initial="24">
      {(value, setValue) => (
        <>
          <Button text={`${value} hours`} onPress={() => sheet.current?.present()} />
          <DropDownSelectionSheet
            forwardRef={sheet}
            title="Notice"
            option={{
              selectOptions: [...NOTICES, { value: '720', description: 'A month ahead', disabled: true }],
            }}
            defaultValue={value}
            onHandleSave={(choice) => choice && setValue(choice.value)}
            closeBottomSheet={() => sheet.current?.dismiss()}
          />
        </>
      )}
    </WithValue>
  );
}
