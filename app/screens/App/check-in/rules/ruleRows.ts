/*
 * Builds the rows that the steps of the check-in list: those of the host from the listing's
 * settings, the others from fixed texts. Safety rules also depend on the kind of place, as the one
 * about swimming is left out where there can be no water.
 */
import type { IconName } from '@/components';
import type { ListingTypeName } from '@/core/enums/listing';
import { additionalRules, type ListingRules } from '@/domain/listings/rules/ruleTexts';
import { mayHaveWater } from '@/domain/listings/type-names/mayHaveWater';

/**
 * `text` must be unique within a list, because the list uses it as the key.
 */
export type TextRow = {
  icon?: IconName;
  text: string;
  description?: string;
  /** Opens the whole of a description that is too long for its row. */
  onReadMore?(): void;
};

type HouseRules = Pick<ListingRules, 'additional_rules'> & {
  rule_settings?:
    | readonly { icon: string; name: string; is_allowed: boolean | null; active: boolean }[]
    | null;
};

/**
 * Looked up by the rule's `icon`, not its `name`. One that is missing here gives a row without an
 * icon, which still shows its text.
 */
const ICONS: Partial<Record<string, IconName>> = {
  ALCOHOL: 'RuleNoAlcohol',
  LOUD_MUSIC: 'RuleNoLoudMusic',
  NUDITY: 'RuleNoNudity',
  PARTIES: 'RuleNoParties',
  SMOKING: 'RuleNoSmoking',
  THIRD_PARTY_VENDORS: 'RuleNoVendors',
};

/** What the host forbids, and then what else they ask for in their own words. */
export function getHouseRuleRows(listing: HouseRules, onReadMore: () => void): TextRow[] {
  // Without settings, the row for additional rules is the only one left.
  const rules = listing.rule_settings ?? [];
  // Of some rules the host has said nothing.
  const forbidden = rules.filter(({ is_allowed, active }) => active && is_allowed === false);
  // The text and its callback are added together, so a host who wrote nothing gets a bare heading
  // and no link.
  const description = additionalRules(listing);
  return [
    ...forbidden.map(({ icon, name }) => ({ icon: ICONS[icon], text: `No ${name}` })),
    { icon: 'RuleAdditional', text: 'Additional Rules', ...(description && { description, onReadMore }) },
  ];
}

export const communityGuidelines: TextRow[] = [
  {
    icon: 'Home',
    text: 'Respect the neighborhood',
    description:
      'This Lagunex is in a residential area.\nArrive respectfully, park responsibly and Keep noise to a minimum.',
  },
  {
    icon: 'SwimmingPool',
    text: 'Respect the space',
    description:
      "Treat the property like it's your own.\nClean up after yourself and follow house rules.\nExcess messes and any damage will result in additional charges.",
  },
  {
    icon: 'Community',
    text: 'Respect the each other',
    description:
      'Be kind and inclusive. No foul language, discrimination or violence of any kind will be tolerated.',
  },
];

/**
 * Has a name of its own because `getSafetyRules` finds it by identity. A copy written into the
 * list would never be filtered out.
 */
const SWIMMING: TextRow = {
  icon: 'Deze',
  text: 'Deze responsibly',
  description:
    'Make sure everyone in your group knows how to swim. No running, no diving, and please note: all swimming is at your own risk.',
};

const SAFETY_RULES: TextRow[] = [
  {
    icon: 'Eye',
    text: 'Supervision is a priority',
    description:
      'Always designate an adult to actively supervise all guests, especially children, at all times.',
  },
  SWIMMING,
  {
    icon: 'Device',
    text: 'Stay protected, Stay on Lagunex',
    description:
      'Protect yourself and your host by keeping all communication and payments on Lagunex. Off-platform activity will lead to account suspension.',
  },
];

/**
 * Keeps the order of the list either way: three rules with water, two without.
 */
export const getSafetyRules = (listingType: ListingTypeName) =>
  mayHaveWater(listingType) ? SAFETY_RULES : SAFETY_RULES.filter((rule) => rule !== SWIMMING);
