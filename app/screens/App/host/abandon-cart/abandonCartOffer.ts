import type { AbandonCartSettings } from '@/domain/hosting/abandonCartDocuments';

type Settings = AbandonCartSettings | null | undefined;

/** What the form holds. The first two are places in their lists of options. */
export type AbandonCartOffer = { discount: number; expiration: number; note: string };

export const NOTE_LENGTH = { least: 3, most: 250 };

/** From 10% to 95%. */
export const abandonCartDiscountOptions = Array.from({ length: 18 }, (_, index) => {
  const value = (index + 2) * 5;
  return { label: `${value}% discount`, value };
});

/** In days. */
export const abandonCartExpirationOptions = [
  { label: '3 days', value: 3 },
  { label: '7 days', value: 7 },
  { label: '1 month', value: 30 },
];

const DEFAULTS = { discount: 0, expiration: 1 };

/** What another client has set may not be among the options. */
export function toOffer(settings: Settings): AbandonCartOffer {
  const discount = abandonCartDiscountOptions.findIndex(
    ({ value }) => value === settings?.promoCodeAmountOff,
  );
  const expiration = abandonCartExpirationOptions.findIndex(
    ({ value }) => value === settings?.promoCodeDaysExpiresIn,
  );
  return {
    discount: discount < 0 ? DEFAULTS.discount : discount,
    expiration: expiration < 0 ? DEFAULTS.expiration : expiration,
    note: settings?.message ?? '',
  };
}

/** What the server and the events are sent. Blanks around the note are dropped. */
export const readOffer = ({ discount, expiration, note }: AbandonCartOffer) => ({
  amountOff: abandonCartDiscountOptions[discount]?.value ?? 0,
  days: abandonCartExpirationOptions[expiration]?.value ?? 0,
  note: note.trim(),
});

/** A running offer can be saved once it has changed. Its stored note may be shorter than a new one has to be. */
export function canSaveOffer(offer: AbandonCartOffer, settings: Settings) {
  const { amountOff, days, note } = readOffer(offer);
  const isLongEnough = note.length >= NOTE_LENGTH.least;
  if (!settings?.isActive) return isLongEnough;

  const { promoCodeAmountOff, promoCodeDaysExpiresIn } = settings;
  const savedNote = toOffer(settings).note.trim();
  const isChanged = amountOff !== promoCodeAmountOff || days !== promoCodeDaysExpiresIn || note !== savedNote;
  return note !== '' && (isLongEnough || savedNote.length >= NOTE_LENGTH.least) && isChanged;
}
