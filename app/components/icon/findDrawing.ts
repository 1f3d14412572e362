/*
 * Joins the icon tables into one ordered list and looks a name up across them. The order is a
 * priority: where two tables have a drawing under the same key, the earlier one wins, so moving a
 * table can change what a name draws. LagunexSvg relies on undefined for an unknown name to choose
 * its default drawing.
 */
import type { Drawing } from './drawing';
import { AmenitiesIcons } from './tables/AmenitiesIcons';
import { CharacteristicIcons } from './tables/CharacteristicIcons';
import { CustomSpaceTypeIcons } from './tables/CustomSpaceTypeIcons';
import { LagunexIcons } from './tables/LagunexIcons';
import { ListingTypePropertyIcons } from './tables/ListingTypePropertyIcons';
import { PassTypeIcons } from './tables/PassTypeIcons';
import { PaymentBreakdownIcons } from './tables/PaymentBreakdownIcons';
import { PostOnboardingIcons } from './tables/PostOnboardingIcons';
import { ReasonForBookingIcons } from './tables/ReasonForBookingIcons';
import { RestroomSelectorIcons } from './tables/RestroomSelectorIcons';
import { RuleIcons } from './tables/RuleIcons';
import { SearchFilterIcons } from './tables/SearchFilterIcons';
import { SearchUseCaseIcons } from './tables/SearchUseCaseIcons';
import { WakeupChecklistIcons } from './tables/WakeupChecklistIcons';

/** In the order in which they are searched. */
export const iconTables = {
  LagunexIcons,
  ListingTypePropertyIcons,
  RestroomSelectorIcons,
  CharacteristicIcons,
  AmenitiesIcons,
  SearchFilterIcons,
  CustomSpaceTypeIcons,
  PostOnboardingIcons,
  PassTypeIcons,
  ReasonForBookingIcons,
  PaymentBreakdownIcons,
  RuleIcons,
  SearchUseCaseIcons,
  WakeupChecklistIcons,
};

type Tables = typeof iconTables;

/**
 * The union of the keys inside the tables, not of the table names.
 */
export type IconName = { [Table in keyof Tables]: keyof Tables[Table] }[keyof Tables];

/**
 * Widened to plain strings and null, since names from outside are not in the key union and a row
 * may be empty.
 */
const searched: Record<string, Drawing | null>[] = Object.values(iconTables);

/** A name may come from the server, so only own keys count. An empty row leaves it to the next table. */
export function findDrawing(name: string) {
  // The search yields the table, not the drawing, so the name is read from it once more.
  return searched.find((table) => Object.hasOwn(table, name) && table[name])?.[name] ?? undefined;
}
