/*
 * Shows the controls with which a host answers one setting, each fed with made-up data. The
 * settings are built once, when the module loads, by handing a description of the field to
 * toSettingProps; the demos then spread the result into the control. The ids differ from one
 * setting to the next, so that no two fields of the gallery pass for the same one. The sheets need
 * more than a setting, so they have a component of their own that holds their refs and the chosen
 * number.
 */
import { useRef } from 'react';
import { Button, type SheetHandle } from '@/components';
import { RadioController } from '@/components/controls/RadioController';
import { CardSelector } from '@/domain/listing-settings/controls/choices/CardSelector';
import { GridSelector } from '@/domain/listing-settings/controls/choices/GridSelector';
import { RadioSelector } from '@/domain/listing-settings/controls/choices/RadioSelector';
import { RestroomSelector } from '@/domain/listing-settings/controls/choices/RestroomSelector';
import { ToggleSelector } from '@/domain/listing-settings/controls/choices/ToggleSelector';
import { ConfirmationBottomSheet } from '@/domain/listing-settings/controls/sheets/ConfirmationBottomSheet';
import { NumberSelectorSheet } from '@/domain/listing-settings/controls/sheets/NumberSelectorSheet';
import { TagSelector } from '@/domain/listing-settings/controls/tags/TagSelector';
import { PopupTextArea } from '@/domain/listing-settings/controls/texts/PopupTextArea';
import { TextAreaInput } from '@/domain/listing-settings/controls/texts/TextAreaInput';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Generation } from '@/screens/App/debug/gallery/Generation';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';
import { toSettingProps } from '@/screens/App/debug/gallery/toSettingProps';
import { WithValue } from '@/screens/App/debug/gallery/WithValue';

/**
 * The options name only what sets them apart, and the map fills in the rest. Only 'Strict' gets an
 * icon, and it has no description, so rows with and without each of them can be seen. The option
 * is spread last: a label or an icon written in the list would win over the map's.
 */
const cancellation = toSettingProps({
  id: 'gallery-cancellation',
  displayType: 'RadioSelector',
  label: 'How may guests cancel?',
  sublabel: 'A kind policy brings more bookings.',
  value: 'Moderate',
  options: [
    { value: 'Flexible', description: 'All of it back until 2 hours before' },
    { value: 'Moderate', description: 'Half of it back until 3 days before' },
    { value: 'Strict', description: null },
  ].map((option) => ({
    __typename: 'RadioSelectorOptions',
    label: null,
    icon: option.value === 'Strict' ? 'Lock' : null,
    ...option,
  })),
});

/**
 * Each row is value, description, image. Mixed rows of text and null make every entry nullable to
 * the compiler, hence the fallbacks. 'No restroom' keeps its null description and so shows the
 * control without one.
 */
const restroom = toSettingProps({
  id: 'gallery-restroom',
  displayType: 'RestroomSelector',
  label: 'Which restroom may guests use?',
  value: 'Residence restroom',
  options: [
    ['Residence restroom', 'Inside the house', 'residence_restroom_image'],
    ['Portable restroom', 'By the pool', 'portable_restroom_image'],
    ['No restroom', null, 'no_restroom_image'],
  ].map(([value, description, image]) => ({
    __typename: 'RestroomSelectorOptions',
    value: value ?? '',
    label: null,
    description: description ?? null,
    image: image ?? null,
  })),
});

/**
 * The icon's name also serves as the value, so the names must differ. Only 'Discover' has a label
 * of its own, a long one. The list is built outside the call to toSettingProps, so without "as
 * const" the __typename would widen to a plain string.
 */
const kinds = ['Pool', 'Homes', 'Paddle', 'Racquet', 'Hoops', 'Discover', 'Lock'].map((icon) => ({
  __typename: 'GridSelectorOptions' as const,
  value: icon,
  label: icon === 'Discover' ? 'somewhere else entirely' : null,
  icon,
}));
/**
 * Both grids share the same seven options and differ only in id and in rounded. Seven at three per
 * row leave one over, which shows an unfilled last row. The chosen value, 'Pool', has to be among
 * the kinds.
 */
const toGrid = (id: string, rounded: boolean) =>
  toSettingProps({
    id,
    displayType: 'GridSelector',
    label: 'What do you have?',
    value: 'Pool',
    options: kinds,
    displayTypeRules: { __typename: 'GridSelectorRules', rounded, webItemsPerRow: null, appItemsPerRow: 3 },
  });
const squareGrid = toGrid('gallery-grid', false);
const roundGrid = toGrid('gallery-round-grid', true);

/**
 * The value is one string: the chosen tags joined by commas, with the number of a countable one in
 * brackets. Here two of the five are chosen, and there are 4 lounge chairs. In the map the
 * defaults come before the option; the other way round they would wipe out countable on the chairs
 * and isHostService on the towels.
 */
const features = toSettingProps({
  id: 'gallery-features',
  displayType: 'TagSelector',
  label: 'What will guests find?',
  sublabel: 'Press one again to take it away.',
  value: 'Lounge chairs(4),Grill',
  displayTypeRules: {
    __typename: 'TagSelectorRules',
    minValue: null,
    maxValue: null,
    inputPrompt: 'Choose as many as you like',
  },
  options: [
    { value: 'Lounge chairs', icon: 'Tanning', countable: true },
    { value: 'Grill', icon: 'Grill' },
    { value: 'An outdoor kitchen with a sink and a fridge', icon: 'PicnicTable' },
    { value: 'Fire pit', icon: 'FirePit' },
    { value: 'Towels', icon: 'Towels', isHostService: true },
  ].map((option) => ({
    __typename: 'StringOptions',
    label: null,
    count: null,
    countable: false,
    isHostService: false,
    ...option,
  })),
});

/**
 * The text is 25 characters long, which leaves 35 of the 60 allowed for trying out the limit.
 */
const note = toSettingProps({
  id: 'gallery-note',
  displayType: 'TextAreaInput',
  label: 'Anything else?',
  value: 'The gate sticks a little.',
  displayTypeRules: {
    __typename: 'TextAreaInputRules',
    characterLimit: 60,
    placeholder: 'What should guests know?',
  },
});

/**
 * The value of a setting is text even for a switch, so this is the string 'true' and not a
 * boolean.
 */
const heated = toSettingProps({
  id: 'gallery-heated',
  displayType: 'ToggleSelector',
  label: 'Is it heated?',
  sublabel: 'All year, without asking for more.',
  value: 'true',
});

/**
 * It has no value, so the demo begins without any rules. The single option carries the wording of
 * the control, and only the trigger's text is filled in; the other texts and icons are null.
 */
const rules = toSettingProps({
  id: 'gallery-rules',
  fieldName: 'v2_add_rules',
  displayType: 'PopupTextArea',
  sublabel: 'Music, parking, the neighbours: whatever helps.',
  options: [
    {
      __typename: 'PopupTextareaOptions',
      icon: null,
      popupTitle: null,
      placeholder: null,
      submit: null,
      trigger: 'Add rules',
      triggerIcon: null,
    },
  ],
});

/**
 * Each row is value, description, icon, colour, and the value serves as the title too. The
 * defaults in the parameter apply only to an entry that is undefined, so the last text of the
 * second row goes through unchanged and shows what the card does with a colour by that name.
 */
const privacy = toSettingProps({
  id: 'gallery-privacy',
  displayType: 'CardSelector',
  value: 'Private',
  options: [
    ['Private', 'Guests have it to themselves', 'Lock', 'accent-500'],
    ['Shared', 'Somebody may pass by', 'UsersThree', 'no such colour'],
  ].map(([value = '', requiredDescription = '', requiredIcon = '', iconWrapperColor = null]) => ({
    __typename: 'CardSelectorOptions',
    value,
    title: value,
    requiredDescription,
    requiredIcon,
    iconWrapperColor,
  })),
});

/**
 * The exhibits below read this while the array is being built, so it has to stand above them. It
 * only makes up the text of their paths: nothing is imported through it, and a control that moves
 * needs its path here changed by hand.
 */
const CONTROLS = '@/domain/listing-settings/controls';

export const settingsChoices: Exhibit[] = [
  {
    name: 'useOnboardingV2',
    from: '@/core/onboarding/useOnboardingV2',
    use: "Each control of a listing's settings has two looks. This switches them all.",
    Demo: Generation,
  },
  {
    name: 'RadioSelector',
    from: `${CONTROLS}/choices/RadioSelector`,
    use: 'One of several choices that want a word of explanation.',
    // The props were made when the module loaded, so each render passes the same objects.
    Demo: () => <RadioSelector {...cancellation} />,
  },
  {
    name: 'RadioController',
    from: '@/components/controls/RadioController',
    use: 'The mark at the end of a row that can be chosen.',
    // Three marks in a row: not chosen, chosen, and chosen with the dot in place of the usual
    // mark.
    Demo: () => (
      <Specimen row>
        <RadioController isSelected={false} />
        <RadioController isSelected />
        <RadioController isSelected showDotInstead />
      </Specimen>
    ),
  },
  {
    name: 'RestroomSelector',
    from: `${CONTROLS}/choices/RestroomSelector`,
    use: 'Which restroom the guests may use.',
    Demo: () => <RestroomSelector {...restroom} />,
  },
  {
    name: 'GridSelector',
    from: `${CONTROLS}/choices/GridSelector`,
    use: 'One of several choices that an icon tells apart.',
    Demo: () => (
      <>
        <Specimen caption="appItemsPerRow 3">
          <GridSelector {...squareGrid} />
        </Specimen>
        <Specimen caption="rounded">
          <GridSelector {...roundGrid} />
        </Specimen>
      </>
    ),
  },
  {
    name: 'TagSelector',
    from: `${CONTROLS}/tags/TagSelector`,
    use: 'Any of several tags. Of some the host says how many there are; others are services of the host.',
    // isOnboarding isn't part of the setting and has to be given beside it.
    Demo: () => <TagSelector {...features} isOnboarding={false} />,
  },
  {
    name: 'NumberSelectorSheet, ConfirmationBottomSheet',
    from: `${CONTROLS}/sheets`,
    use: 'Ask for a number; tell one thing and offer the way on.',
    Demo: Sheets,
  },
  {
    name: 'TextAreaInput',
    from: `${CONTROLS}/texts/TextAreaInput`,
    use: 'A longer text, typed in the form.',
    Demo: () => <TextAreaInput {...note} />,
  },
  {
    name: 'PopupTextArea',
    from: `${CONTROLS}/texts/PopupTextArea`,
    use: 'A longer text, typed in a sheet of its own.',
    Demo: () => <PopupTextArea {...rules} />,
  },
  {
    name: 'ToggleSelector',
    from: `${CONTROLS}/choices/ToggleSelector`,
    use: 'A setting that is on or off.',
    Demo: () => <ToggleSelector {...heated} />,
  },
  {
    name: 'CardSelector',
    from: `${CONTROLS}/choices/CardSelector`,
    use: 'One of a few choices that weigh more than the others of a form.',
    Demo: () => <CardSelector {...privacy} />,
  },
];

/**
 * Each sheet is opened and dismissed through its own ref, so the two don't get in each other's
 * way. The number lives in WithValue: it starts at 4, a save replaces it through setChairs, and
 * the new one appears on the button and goes back into the sheet as defaultVal. Saving and closing
 * are separate callbacks. Both answers of the confirmation merely dismiss it, as nothing lies
 * behind them here.
 */
function Sheets() {
  const numbers = useRef<SheetHandle>(null);
  const confirmation = useRef<SheetHandle>(null);
  return (
    <WithValue initial={4}>
      {(chairs, setChairs) => (
        <>
          <Button text={`${chairs} chairs`} onPress={() => numbers.current?.present()} />
          <NumberSelectorSheet
            forwardRef={numbers}
            title="How many chairs?"
            icon="tanning"
            max={40}
            isSlider
            defaultVal={chairs}
            onSave={setChairs}
            closeBottomSheet={() => numbers.current?.dismiss()}
          />
          <Button text="Guests pay for this" onPress={() => confirmation.current?.present()} />
          <ConfirmationBottomSheet
            forwardRef={confirmation}
            title="Guests pay for this"
            description="So it is kept with your other services."
            primaryActionText="Go there"
            onPrimaryPress={() => confirmation.current?.dismiss()}
            secondaryActionText="Stay here"
            onSecondaryPress={() => confirmation.current?.dismiss()}
            onClose={() => confirmation.current?.dismiss()}
          />
        </>
      )}
    </WithValue>
  );
}
