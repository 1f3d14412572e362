/*
 * Holds the drawings and icons that go with a space type on the waitlist, and the lookups that
 * find them. Fixed tables serve the known names, while the two functions take an icon from the
 * filters' table or from a partnership. A lookup without a match can come back empty, so the
 * caller needs something to fall back on.
 */
import { SearchFilterIcons } from '@/components';
import { type Drawing, drawing } from '@/components/icon/drawing';
import { findDrawing } from '@/components/icon/findDrawing';
import { findPartnership, type Partnership } from '@/domain/partnerships/Partnership';
import type { SpaceType } from '@/domain/search/categories/categories';

/**
 * Shared by the large drawings, so that one can take the place of another without moving what is
 * around it.
 */
const SIZE: [number, number] = [200, 150];

/**
 * Has a name of its own because two entries of the table below, Home and Mansions, share it.
 */
const homes = drawing(() => require('./drawings/homes.svg'), SIZE);
const pools = drawing(() => require('./drawings/pools.svg'), SIZE);

export const SpacesDrawing = drawing(() => require('./drawings/spaces.svg'), SIZE);
/** The scenery of the drawings, with room for an icon in its middle. */
export const Backdrop = drawing(() => require('./drawings/backdrop.svg'), SIZE);

/** By display name. Each is drawn in shades of its `color`. */
export const categoryDrawings = new Map<string, Drawing>([
  ['Boats', drawing(() => require('./drawings/boats.svg'), SIZE)],
  ['Home', homes],
  ['Hoops', drawing(() => require('./drawings/hoops.svg'), SIZE)],
  ['Mansions', homes],
  ['Pickleball', drawing(() => require('./drawings/pickleball.svg'), SIZE)],
  ['Pool', pools],
  ['Pools', pools],
  ['Spaces', SpacesDrawing],
  ['Tennis', drawing(() => require('./drawings/tennis.svg'), SIZE)],
  ['Yards', drawing(() => require('./drawings/yards.svg'), SIZE)],
]);

/**
 * A separate set of keys, which end in "Icon": "Pool" finds a drawing above but nothing here.
 * Singular and plural forms are both listed where both are in use.
 */
export const categoryIcons = new Map<string, Drawing>([
  ['BoatsIcon', drawing(() => require('@phosphor-icons/core/regular/sailboat.svg'))],
  ['HomeIcon', SearchFilterIcons.HOME],
  ['HomesIcon', SearchFilterIcons.HOME],
  ['HoopsIcon', SearchFilterIcons.HOOPS],
  ['PickleballIcon', SearchFilterIcons.PICKLEBALL],
  ['PoolIcon', SearchFilterIcons.POOL],
  ['PoolsIcon', SearchFilterIcons.POOL],
  ['SpacesIcon', drawing(() => require('@phosphor-icons/core/regular/squares-four.svg'))],
  ['TennisIcon', SearchFilterIcons.TENNIS],
  ['YardsIcon', SearchFilterIcons.BACKYARD],
]);

/**
 * A map rather than the object itself, so that any text can be looked up, and inherited names such
 * as "toString" find nothing.
 */
const filterIcons = new Map<string, Drawing | null>(Object.entries(SearchFilterIcons));

/** A space type may also name its icon from another table, as its tab does. */
export function findFilterIcon({ icon }: SpaceType) {
  // The filters' table goes first. An entry that is absent or null passes on to `findDrawing`, and
  // a space type without an icon gives undefined.
  return icon ? (filterIcons.get(icon) ?? findDrawing(icon)) : undefined;
}

/**
 * Partnerships are matched by the space type's slug; without a match there is no icon.
 */
export const findPartnerIcon = ({ slug }: SpaceType, partnerships: Partnership[]) =>
  findPartnership(partnerships, slug)?.icon;
