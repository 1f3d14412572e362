import pluralize from 'pluralize';
import type { AbandonCartSettings } from '@/domain/hosting/abandonCartDocuments';

type Settings = AbandonCartSettings | null | undefined;

/** What the form holds: percent, days, and the words that go with them. */
export type AbandonCartOffer = { amountOff: number; days: number; note: string };

type Option = { label: string; value: number };

export const NOTE_LENGTH = { least: 3, most: 250 };

/** From 10% to 95%. */
const abandonCartDiscountOptions = Array.from({ length: 18 }, (_, index) => toDiscount((index + 2) * 5));

/** In days. */
const abandonCartExpirationOptions = [
  { label: '3 days', value: 3 },
  { label: '7 days', value: 7 },
  { label: '1 month', value: 30 },
];

/** They also stand in for a stored 0: that is what switching the discount off leaves. */
const DEFAULTS = { amountOff: 10, days: 7 };

function toDiscount(value: number): Option {
  return { label: `${value}% discount`, value };
}

const toExpiration = (value: number): Option => ({ label: pluralize('day', value, true), value });

/** What can be chosen. Another client may have stored something else, which then is a choice, too. */
export const offerChoices = (settings: Settings) => ({
  discounts: withStored(abandonCartDiscountOptions, settings?.promoCodeAmountOff, toDiscount),
  expirations: withStored(abandonCartExpirationOptions, settings?.promoCodeDaysExpiresIn, toExpiration),
});

function withStored(options: Option[], stored: number | undefined, describe: (value: number) => Option) {
  if (!stored || options.some(({ value }) => value === stored)) return options;
  return [...options, describe(stored)].sort((one, other) => one.value - other.value);
}

export const toOffer = (settings: Settings): AbandonCartOffer => ({
  amountOff: settings?.promoCodeAmountOff || DEFAULTS.amountOff,
  days: settings?.promoCodeDaysExpiresIn || DEFAULTS.days,
  note: settings?.message ?? '',
});

/** A running offer can be saved once it has changed. Its stored note may be shorter than a new one has to be. */
export function canSaveOffer({ amountOff, days, note: written }: AbandonCartOffer, settings: Settings) {
  const note = written.trim();
  const isLongEnough = note.length >= NOTE_LENGTH.least;
  if (!settings?.isActive) return isLongEnough;

  const saved = toOffer(settings);
  const savedNote = saved.note.trim();
  const isChanged = amountOff !== saved.amountOff || days !== saved.days || note !== savedNote;
  return note !== '' && (isLongEnough || savedNote.length >= NOTE_LENGTH.least) && isChanged;
}
