/*
 * Defines the cancellation terms, house rules and privacy levels that a listing can refer to. The
 * terms on offer are grouped in one object, while the two retired ones are separate exports, so
 * that going through the offer does not bring them up. Ids 1 to 5 are spread over both groups and
 * have to stay distinct.
 */
import type { CancellationPolicy, RuleSlug } from '../Listing';

/**
 * Builds the description from the same hours that the policy carries, so the text and the number
 * cannot drift apart: 24 gives "up to 24 hours before the start". With 0 the sentence would read
 * oddly, and untilTheStart spells out its own.
 */
const policy = (id: number, title: string, hours: number): CancellationPolicy => ({
  id,
  title,
  hours,
  description: `Guests get a full refund when they cancel up to ${hours} hours before the start.`,
});

/**
 * The flag is added after the spread, on top of what the helper returns. Its 168 hours are seven
 * full days.
 */
export const notChill: CancellationPolicy = { ...policy(4, 'Not Chill', 168), isRetired: true };

/** Of whoever has been blocked by their host, who can neither write nor move the visit. */
export const untilTheStart: CancellationPolicy = {
  id: 5,
  title: 'Until the start',
  hours: 0,
  description: 'Guests get a full refund when they cancel before the start.',
  isRetired: true,
};

/** On offer. */
export const cancellationPolicies = {
  flexible: policy(1, 'Flexible', 2),
  standard: policy(2, 'Standard', 24),
  moderate: policy(3, 'Moderate', 72),
};

/** The app knows alcohol, parties and smoking by their ids. */
export const houseRules: { id: number; slug: RuleSlug; name: string; description: string }[] = [
  {
    id: 10,
    slug: 'alcohol',
    name: 'Alcohol',
    description: 'Guests of legal age may bring their own drinks.',
  },
  { id: 7, slug: 'loud_music', name: 'Loud music', description: 'Music may be louder than conversation.' },
  { id: 6, slug: 'parties', name: 'Parties', description: 'Birthdays, showers and other celebrations.' },
  { id: 8, slug: 'smoking', name: 'Smoking', description: 'Smoking and vaping, outdoors only.' },
  {
    id: 9,
    slug: 'third_party_vendors',
    name: 'Outside vendors',
    description: 'Caterers, coaches, DJs and others whom the guest hires.',
  },
];

/**
 * The keys are the levels themselves, spelled with capitals and a space, so a lookup needs exactly
 * that spelling.
 */
export const privacyDescriptions = {
  Secluded: 'Nobody can see in, not even the host.',
  Private: 'Only the host can see in.',
  'Partly visible': 'Passers-by can see a part of it.',
};
