/*
 * Turns the kinds of pass that a listing can have into forms for its host, and writes a filled-in
 * form back. Both ways start from kindsFor and from the latest stored pass of a kind; where there
 * is none, the kind's own terms fill the form as a draft. Saving looks at the kind and its price,
 * then at a pause, then at the input, and last at whether the pass can be sold. A form that is
 * refused returns its problems before anything is written, and a saved one is read anew for the
 * answer.
 */
import type { Context } from '../context';
import type { Listing } from '../data/Listing';
import { type HostPass, isRunning, type PassType } from '../data/Pass';
import { addHostPass, hourlyFor, hourlyToSell } from './addHostPass';
import { changePass } from './changePass';
import { findSaleProblems } from './findSaleProblems';
import { hostPassById } from './heldPasses';
import {
  commonPasses,
  firstKinds,
  MORNINGS,
  type PassTerms,
  passesByListingType,
  WEEKDAYS_ONLY,
  WEEKEND_DAYS,
} from './passKinds';
import { seasonEnd } from './passSeason';
import { holdsOnWeekends, isForMornings } from './passTimes';
import { pricePass } from './pricePass';
import { holdersRenewingTo } from './renewPass';

export interface PassFormInput {
  listingId: number;
  type: PassType;
  state: HostPass['state'];
  dayTypes: ('WEEKDAYS' | 'WEEKENDS')[];
  timeType: 'ALL_DAY' | 'MORNINGS';
  hoursPerMonth: number;
  discount: number;
  maxGuests: number;
  expirationType: 'END_OF_SEASON' | 'INDEFINITELY';
}

const [FEWEST_HOURS, MOST_HOURS] = [4, 60];
const MOST_OFF = 90;

const isVip = (type: PassType) => type.startsWith('VIP') || type.endsWith('_VIP');

/** The kinds that its host can launch. None where a listing is let by the day. */
function kindsFor(listing: Listing): PassTerms[] {
  if (hourlyFor(listing, 1) === undefined) return [];
  // For a home this drops both WEEKDAY and ALL_ACCESS, so nothing is left and the common kinds
  // take over. A pool keeps its own three, as EARLY_BIRD_V2 is not among the first kinds.
  const own = (passesByListingType[listing.type] ?? []).filter(({ type }) => !firstKinds.includes(type));
  return own.length > 0 ? own : commonPasses;
}

/**
 * Where several passes of a kind are stored for a listing, the last in the list counts.
 */
const currentOf = ({ passes }: Context['world'], listing: Listing, type: PassType) =>
  passes.findLast((pass) => pass.listingId === listing.id && pass.type === type);

/** The party that a form shows. The pass may be for more guests than its space still takes. */
const partyOf = ({ maxGuests }: HostPass | PassTerms, listing: Listing) =>
  Math.min(maxGuests, listing.maxGuests);

/**
 * Another party has its own price, where the listing tells parties apart. A paused pass that renews for somebody keeps
 * its price, too: another one would end that.
 */
function hourlyOf(
  { world, now }: Context,
  pass: HostPass | undefined,
  listing: Listing,
  terms: PassTerms,
  party = partyOf(pass ?? terms, listing),
) {
  // The comparison is with the party as shown, not as stored. A pass for 10 guests at a space for
  // 8 shows 8, so sending 8 back is no change and doesn't set a new price.
  if (party !== partyOf(pass ?? terms, listing) && listing.pricing.scheme === 'TIERED')
    return hourlyFor(listing, party);
  // Only a paused pass is looked up here, and one holder with automatic renewal is enough to keep
  // its price.
  const isRenewed =
    pass?.state === 'INACTIVE' && holdersRenewingTo(world, pass, now()).some(({ autoRenew }) => autoRenew);
  return isRenewed ? pass.hourly : hourlyToSell(pass, listing, party);
}

function describeForm(context: Context, listing: Listing, terms: PassTerms) {
  const { world } = context;
  const now = context.now();
  const pass = currentOf(world, listing, terms.type);
  // Prices are in cents up to here and are divided by 100 for the form. Without a price the form
  // shows 0, whereas savePassForm refuses an undefined one.
  const hourly = hourlyOf(context, pass, listing, terms) ?? 0;
  const shown = pass ?? terms;
  const { season } = listing.availability;
  const { days } = shown;
  // Holders are matched by listing and kind, not by the id of the current pass, so those of an
  // earlier pass of the same kind count too.
  const holders = world.guestPasses.filter((held) => {
    const { listingId, type } = hostPassById(world, held.passId);
    return isRunning(held, now) && listingId === listing.id && type === terms.type;
  });
  return {
    __typename: 'PassFormV3',
    type: terms.type,
    name: shown.name,
    state: pass?.state ?? 'DRAFT',
    dayTypes: [
      ...(days.some((day) => WEEKDAYS_ONLY.includes(day)) ? ['WEEKDAYS'] : []),
      ...(holdsOnWeekends(shown) ? ['WEEKENDS'] : []),
    ],
    timeType: isForMornings(shown) ? 'MORNINGS' : 'ALL_DAY',
    hoursPerMonth: shown.hoursPerMonth,
    discount: shown.discountPercent,
    hourlyPrice: hourly / 100,
    monthlyPricing: pricePass({ offer: null, ...shown, hourly }, now).month / 100,
    maxGuests: partyOf(shown, listing),
    passHolderCount: holders.length,
    expirationType: (pass ? pass.endsWithSeason : season) ? 'END_OF_SEASON' : 'INDEFINITELY',
    defaultPassExpiration: season && seasonEnd(listing, now),
  };
}

export const readPassForms = (context: Context, listing: Listing) =>
  kindsFor(listing).map((terms) => describeForm(context, listing, terms));

function findProblems(input: PassFormInput, listing: Listing): string[] {
  const { type, dayTypes, timeType, hoursPerMonth, discount, maxGuests } = input;
  // The ranges are written as negated conditions so that NaN fails them as well: every comparison
  // with it is false, which makes the negation true. All problems are collected, so the host sees
  // them together.
  const problems: [isWrong: boolean, message: string][] = [
    [dayTypes.length === 0, 'Choose on which days passholders can book.'],
    [isVip(type) && !dayTypes.includes('WEEKENDS'), 'Vip passes must include weekend access'],
    [isVip(type) && timeType !== 'ALL_DAY', 'Vip passes must include all day access'],
    [type === 'EARLY_BIRD_V2' && timeType !== 'MORNINGS', 'Early bird passes must include morning access'],
    [
      !(hoursPerMonth >= FEWEST_HOURS && hoursPerMonth <= MOST_HOURS),
      `A pass has between ${FEWEST_HOURS} and ${MOST_HOURS} hours a month.`,
    ],
    [!(discount >= 0 && discount <= MOST_OFF), `The discount can be up to ${MOST_OFF}%.`],
    [
      !(maxGuests >= 1 && maxGuests <= listing.maxGuests),
      `Your space is for up to ${listing.maxGuests} guests.`,
    ],
  ];
  return problems.flatMap(([isWrong, message]) => (isWrong ? [message] : []));
}

type ShownTerms = Pick<
  ReturnType<typeof describeForm>,
  'dayTypes' | 'discount' | 'expirationType' | 'hoursPerMonth' | 'maxGuests' | 'timeType'
>;

/**
 * Serves both the input and the form that the host was shown, which gives both the same order of
 * keys and days. savePassForm relies on that when it compares them as text; the order in which
 * dayTypes arrive makes no difference.
 */
const readTerms = (form: ShownTerms) =>
  ({
    hoursPerMonth: form.hoursPerMonth,
    discountPercent: form.discount,
    maxGuests: form.maxGuests,
    days: [
      ...(form.dayTypes.includes('WEEKDAYS') ? WEEKDAYS_ONLY : []),
      ...(form.dayTypes.includes('WEEKENDS') ? WEEKEND_DAYS : []),
    ],
    hours: form.timeType === 'MORNINGS' ? MORNINGS : null,
    endsWithSeason: form.expirationType === 'END_OF_SEASON',
  }) satisfies Partial<HostPass>;

/**
 * Saves all of a form, and puts the pass on sale or takes it off. What can't be sold stays as it was, and so does a pass
 * whose form nobody has changed: it says less than is stored, such as a party that the space no longer takes.
 */
export function savePassForm(
  input: PassFormInput,
  listing: Listing,
  context: Context,
): { problems: string[] } | ReturnType<typeof describeForm> {
  const { world } = context;
  const now = context.now();
  const terms = kindsFor(listing).find(({ type }) => type === input.type);
  const current = currentOf(world, listing, input.type);
  // Priced for the party that was asked for, before findProblems has checked its size.
  const hourly = terms && hourlyOf(context, current, listing, terms, input.maxGuests);
  if (!terms || hourly === undefined) return { problems: ['This pass is not for your space.'] };
  // A pause leaves the terms alone, so that whoever holds the pass goes on with it as it was.
  if (current?.state === 'ACTIVE' && input.state === 'INACTIVE') {
    // Returns before the other fields are checked or stored, so edits sent along with a pause are
    // dropped.
    current.state = 'INACTIVE';
    return describeForm(context, listing, terms);
  }
  const problems = findProblems(input, listing);
  if (problems.length > 0) return { problems };

  const asked = readTerms(input);
  const shown = readTerms(describeForm(context, listing, terms));
  const isLeft = JSON.stringify(asked) === JSON.stringify(shown);
  // An untouched form keeps the stored terms. A pass for 10 guests at a space for 8 was shown with
  // 8, and stays at 10 instead of shrinking. State and price come last in the spread, so they
  // replace the stored ones either way.
  const changes = { ...((isLeft && current) || asked), state: input.state, hourly };
  if (input.state === 'ACTIVE') {
    const unsold = findSaleProblems({ ...changes, type: input.type }, listing, current);
    if (unsold.length > 0) return { problems: unsold };
  }
  // A new pass is added only here, after the checks, so that a refused form leaves no draft
  // behind. It starts as a draft and gets the asked state through the same change as a stored
  // pass.
  changePass(
    world,
    current ?? addHostPass(world, terms, { listing, hourly, createdAt: now, state: 'DRAFT' }),
    changes,
    now,
  );
  return describeForm(context, listing, terms);
}
