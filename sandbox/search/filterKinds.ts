import { refuse } from '../context';
import type { Offer } from './Offer';
import { anything, type OfferTest } from './offerTests';
import type { SpaceTypeSlug } from './spaceTypes';

interface Choice {
  key: string;
  label: string;
  description?: string;
  /** A search filter icon key. */
  icon?: string;
}

/** A filter as the app draws it, in the schema's names. */
export interface FilterLook {
  filter_key: string;
  label: string;
  type: string;
  description?: string;
  icon?: string;
  min_value?: number;
  max_value?: number;
  unit?: string;
  display_template?: string;
  default_value?: string;
  display_scroll_banner?: boolean;
  display_select_all?: boolean;
  choices?: Choice[];
  /** The space types that have it; none for a shared filter. */
  only?: SpaceTypeSlug[];
  /** What it asks for is a size, in the units of these countries. */
  sizesIn?: 'feet' | 'metres';
}

/** The look and the meaning stand together, so that nothing can be offered that is not searched. */
export interface Filter extends FilterLook {
  /** Given at least one value, without the unit. Refuses those that make no sense. */
  read(values: string[]): OfferTest;
}

export type TestedChoice = Choice & { test: OfferTest };

const refuseValues = ({ label }: FilterLook) => refuse(`That is not a value of the filter "${label}".`);

function testsOf(look: FilterLook, choices: TestedChoice[], values: string[]): OfferTest[] {
  return values.map((value) => choices.find(({ key }) => key === value)?.test ?? refuseValues(look));
}

function numbersOf(look: FilterLook, values: string[]): number[] {
  return values
    .map(Number)
    .map((value) => (Number.isFinite(value) && value >= 0 ? value : refuseValues(look)));
}

/** Every choice that is ticked must hold. */
export const allOf = (look: FilterLook, choices: TestedChoice[]): Filter => ({
  ...look,
  choices,
  read(values) {
    const tests = testsOf(look, choices, values);
    return (offer) => tests.every((test) => test(offer));
  },
});

/** For choices that rule each other out. */
export const anyOf = (look: FilterLook, choices: TestedChoice[]): Filter => ({
  ...look,
  choices,
  read(values) {
    const tests = testsOf(look, choices, values);
    return (offer) => tests.some((test) => test(offer));
  },
});

/** One choice, and at first a choice that rules nothing out. */
export const oneOf = (look: FilterLook, noPreference: Omit<Choice, 'key'>, choices: TestedChoice[]) =>
  anyOf({ ...look, default_value: 'no_preference' }, [
    { ...noPreference, key: 'no_preference', test: anything },
    ...choices,
  ]);

export const onOrOff = (look: FilterLook, test: OfferTest): Filter => ({
  ...look,
  default_value: 'false',
  read([value]) {
    if (value !== 'true' && value !== 'false') refuseValues(look);
    return value === 'true' ? test : anything;
  },
});

/** A slider with one handle sets the least, one with two also the most. At its end a handle is no limit. */
export const within = (
  look: FilterLook & { min_value: number; max_value: number },
  measure: (offer: Offer) => number | undefined,
): Filter => ({
  ...look,
  default_value: look.type === 'SLIDER' ? `${look.min_value}` : `${look.min_value},${look.max_value}`,
  read(values) {
    const [low = 0, high = Infinity] = numbersOf(look, values);
    if (high < low) refuseValues(look);
    const [hasFloor, hasCeiling] = [low > look.min_value, high < look.max_value];
    if (!hasFloor && !hasCeiling) return anything;
    return (offer) => {
      const value = measure(offer);
      return value !== undefined && (!hasFloor || value >= low) && (!hasCeiling || value <= high);
    };
  },
});
