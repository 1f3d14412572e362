import type { Exhibit } from './Exhibit';
import { buttons } from './shelves/buttons';
import { choices } from './shelves/choices';
import { fields } from './shelves/fields';
import { filters } from './shelves/filters';
import { foundations } from './shelves/foundations';
import { icons } from './shelves/icons';
import { membership } from './shelves/membership';
import { passes } from './shelves/passes';
import { pictures } from './shelves/pictures';
import { selectors } from './shelves/selectors';
import { sliders } from './shelves/sliders';

export const SHELVES = {
  Foundations: foundations,
  Icons: icons,
  Buttons: buttons,
  Fields: fields,
  Choices: choices,
  Selectors: selectors,
  Sliders: sliders,
  Filters: filters,
  Passes: passes,
  Membership: membership,
  Pictures: pictures,
} satisfies Record<string, Exhibit[]>;

export type ShelfName = keyof typeof SHELVES;
