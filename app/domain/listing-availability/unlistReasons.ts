/*
 * Lists the reasons that a host can give for unlisting a space and, for some of them, a less final
 * step that suits better. `because` builds the plain entries; "Other" is written out, since it
 * alone asks for a message.
 */
import type { Reason } from '@/components/reasons/Reason';

export type UnlistReasonOption = Reason & {
  /** The host has to say more. */
  requiresMessage: boolean;
  /** What suits this reason better than unlisting. */
  flow?: 'calendar' | 'offseason' | 'stealth';
};

/**
 * Spreading an undefined `flow` adds nothing, so the key is then absent and not merely undefined.
 */
const because = (label: string, flow?: UnlistReasonOption['flow']): UnlistReasonOption => ({
  label,
  requiresMessage: false,
  ...(flow && { flow }),
});

export const unlistReasons: UnlistReasonOption[] = [
  because("I'm going off season for the winter", 'offseason'),
  because("I'm going out of town", 'calendar'),
  because('Space maintenance or renovations', 'calendar'),
  because('I had a bad experience with a guest'),
  because('I had a bad experience with Lagunex'),
  because("I'm getting too many reservations"),
  because('Hosting is too much work'),
  because("I'm not earning enough"),
  because('Regulatory or legal issue', 'stealth'),
  because('Neighbor / HOA complaints', 'stealth'),
  because("I'm concerned about liability"),
  because('I no longer live here'),
  because('I am no longer physically able to host'),
  because('I am not getting any bookings'),
  because('Privacy issue'),
  because('I Airbnb/Vrbo my home'),
  because('Need a quick break', 'calendar'),
  { label: 'Other', requiresMessage: true, mustBeLast: true },
];
