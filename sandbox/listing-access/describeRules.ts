import type { Listing } from '../data/Listing';
import { houseRules } from '../data/tables/policies';

/** The schema's rule settings: what guests may and may not do there. */
export const describeRules = ({ rules }: Listing) =>
  houseRules.map((rule) => ({
    ...rule,
    icon: rule.slug.toUpperCase(),
    active: true,
    is_allowed: rules.allows[rule.slug],
  }));
