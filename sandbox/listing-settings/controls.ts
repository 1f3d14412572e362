/*
 * Makes the controls of the form, which say what is drawn and check what comes back. Most come
 * from factories called twice, first with the kind of control and then with the choices or bounds
 * of one question. Answers are strings, with several items joined by commas. A check returns
 * undefined for a good answer and otherwise the end of a sentence.
 */
import type { Listing } from '../data/Listing';
import type { Control } from './Setting';

export interface Choice {
  value: string;
  label?: string;
  description?: string;
  icon?: string;
}

/**
 * A function is called again for each use, so that choices can follow what the listing holds at
 * that moment.
 */
type Choices<Item extends Choice = Choice> = readonly Item[] | ((listing?: Listing) => readonly Item[]);

const listed = <Item extends Choice>(choices: Choices<Item>, listing?: Listing) =>
  typeof choices === 'function' ? choices(listing) : choices;

/**
 * ''.split(',') would give one empty item, where nothing was chosen.
 */
export const itemsOf = (value: string) => (value ? value.split(',') : []);

/** One of them, or any number. */
const choosing =
  (displayType: string, optionType: string, dataType: 'String' | 'StringArray' = 'String') =>
  <Item extends Choice>(choices: Choices<Item>, rules?: Control['rules']): Control => ({
    displayType,
    dataType,
    rules,
    options: (listing) => listed(choices, listing).map((choice) => ({ __typename: optionType, ...choice })),
    findFault(value, listing) {
      const known = listed(choices, listing).map((choice) => choice.value);
      // A single answer is compared whole, so it may contain a comma. Several may also be none: an
      // empty answer passes there, but fails for a single choice unless '' is among the choices.
      const chosen = dataType === 'String' ? [value] : itemsOf(value);
      return chosen.every((each) => known.includes(each)) ? undefined : 'has to be one of the choices';
    },
  });

/** A row of buttons. */
export const buttons = choosing('HorizontalRadioSelector', 'HorizontalRadioSelectorOptions');
export const buttonsForSeveral = choosing(
  'MultiHorizontalRadioSelector',
  'HorizontalRadioSelectorOptions',
  'StringArray',
);
export const radios = choosing('RadioSelector', 'RadioSelectorOptions');
export const checkList = choosing('MultiRadioSelector', 'MultiRadioSelectorOptions', 'StringArray');
export const grid = choosing('GridSelector', 'GridSelectorOptions');
export const cards = choosing('CardSelector', 'CardSelectorOptions');
/** It shows the values themselves. */
export const segments = choosing('MultiToggle', 'StringOptions');
export const restroomPictures = choosing('RestroomSelector', 'RestroomSelectorOptions');

export const menu = (
  label: string,
  unitType: string,
  choices: Choices<Required<Pick<Choice, 'value' | 'description'>>>,
): Control => ({
  ...choosing('Dropdown', 'SelectOption')(choices, { __typename: 'DropdownRules', multiple: false }),
  // A dropdown is one option that carries its choices inside. The check made by `choosing` stays
  // in place, as it reads the same choices.
  options: (listing) => [
    { __typename: 'DropdownOptions', label, unitType, selectOptions: listed(choices, listing) },
  ],
});

export const yesOrNo: Control = {
  displayType: 'ToggleSelector',
  dataType: 'Boolean',
  findFault: (value) => (['true', 'false'].includes(value) ? undefined : 'has to be answered with yes or no'),
};

interface Bounds {
  minValue: number;
  maxValue: number;
}

/**
 * Number alone would read '' as 0 and '1e3' as 1000. The pattern lets plain digits with an
 * optional fraction through, so those two and '-1' become NaN.
 */
const numberIn = (text: string) => (/^\d+(\.\d+)?$/.test(text.trim()) ? Number(text) : Number.NaN);
/**
 * Both ends belong to the range. NaN fails either comparison, so text that is no number needs no
 * check of its own.
 */
const isWithin = (number: number, { minValue, maxValue }: Bounds) => minValue <= number && number <= maxValue;

const counting =
  <Rules extends Bounds>(displayType: string, dataType: 'Float' | 'Int') =>
  (rules: Rules): Control => ({
    displayType,
    dataType,
    rules: { __typename: `${displayType}Rules`, ...rules },
    findFault(value) {
      const number = numberIn(value);
      // With bounds of 0 and 30, an Int turns down '2.5' but accepts '2.0', which is the number 2.
      const fits = isWithin(number, rules) && (dataType === 'Float' || Number.isInteger(number));
      return fits ? undefined : `has to be a number from ${rules.minValue} to ${rules.maxValue}`;
    },
  });

export const counter = counting<Bounds & { suffix?: string }>('QuantitySelector', 'Int');
export const slider = counting<Bounds & { measurement: 'area' | 'size'; increments: number }>(
  'NumericSlider',
  'Float',
);
/** The app compares with each digit that is typed, so the least must be a single one. */
export const numberBox = counting<Bounds & { measurement?: 'area' | 'size'; icon: string; suffix?: string }>(
  'NumericInput',
  'Float',
);

interface PairOptions {
  minStart: number;
  maxStart: number;
  labelStart: string;
  labelEnd: string;
  titleStart: string;
  titleEnd: string;
  unitTypeStart?: string;
  unitTypeEnd?: string;
  /** The start stays below the end. */
  coupled: boolean;
}

export const pair = (options: PairOptions): Control => ({
  displayType: 'DropdownRelationship',
  dataType: 'StringArray',
  options: () => [{ __typename: 'DropdownRelationshipOptions', ...options }],
  findFault(value) {
    // The bounds named for the start hold for the end as well.
    const { minStart: minValue, maxStart: maxValue, coupled } = options;
    // A missing number becomes NaN and fails the range, so '9' is refused. A third one lands in
    // `others`.
    const [start = Number.NaN, end = Number.NaN, ...others] = value.split(',').map(numberIn);
    if (others.length > 0 || ![start, end].every((each) => isWithin(each, { minValue, maxValue })))
      return `has to be two numbers from ${minValue} to ${maxValue}`;
    // Equal numbers are refused too when coupled: '9,9' would leave no time between them.
    // Uncoupled pairs may come in either order.
    return coupled && start >= end ? 'has to end after it begins' : undefined;
  },
});

/**
 * The limit itself is allowed: with 250, a text of 250 passes and one of 251 does not. Length
 * counts UTF-16 units, so many emoji count as two.
 */
const upTo = (characterLimit: number) => (value: string) =>
  value.length > characterLimit ? `can have ${characterLimit} characters at most` : undefined;

export const textArea = (characterLimit: number, placeholder: string): Control => ({
  displayType: 'TextAreaInput',
  dataType: 'String',
  rules: { __typename: 'TextAreaInputRules', characterLimit, placeholder },
  findFault: upTo(characterLimit),
});

/** As much as the app's sheet takes. */
const LONGEST_TEXT = 2000;

export const textSheet = (
  options: Record<'icon' | 'popupTitle' | 'placeholder' | 'submit' | 'trigger' | 'triggerIcon', string>,
): Control => ({
  displayType: 'PopupTextArea',
  dataType: 'String',
  options: () => [{ __typename: 'PopupTextareaOptions', ...options }],
  findFault: upTo(LONGEST_TEXT),
});
