import { cards } from '../controls';
import type { Binding, Setting } from '../Setting';

export interface Kind {
  value: string;
  /** A name among the app's own icons. `card` is its name in the design system. */
  icon: string;
  card: string;
  /** Of the card's icon, once it is chosen. */
  colour?: string;
  description: string;
}

/** The first question of a new listing, which the host has to answer. */
export const subType = (asked: Binding & { label: string }, kinds: Kind[]): Setting => ({
  ...asked,
  fieldName: 'v2_listing_sub_type',
  ...cards(
    kinds.map(({ value, card, colour = 'accent-500', description }) => ({
      value,
      label: value,
      description,
      icon: card,
      iconWrapperColor: colour,
    })),
    { __typename: 'CardSelectorRules', webItemsPerRow: 2, appItemsPerRow: 1 },
  ),
});
