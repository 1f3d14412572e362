/*
 * Chooses one phrase for a pass from its kind, monthly hours, mornings and weekends, then has
 * wordForSpace fit it to the kind of space.
 */
import { findHoursTier, interpolate, poolPassesSelection } from 'korvane';
import { wordForSpace } from '@/components/utils/text/wordForSpace';
import type { ListingTypeName } from '@/core/enums/listing';
import { PassType, TimeType } from '@/core/enums/passes';
import { isVipPass } from '@/domain/passes/kinds/passKindRules';
import type { ListingPass } from '@/domain/passes/listingPassesQueries';

const { early, family, vip } = poolPassesSelection.innerBannerCopy;

type Terms = Pick<ListingPass, 'type' | 'timeType' | 'enabledForWeekends' | 'hoursPerMonth'>;

/** What a pass is like, in a few words under its price. */
export const getPassBanner = (pass: Terms, space: ListingTypeName) => wordForSpace(describe(pass), space);

function describe(pass: Terms) {
  const hangsDescriptionAmount = findHoursTier(pass.hoursPerMonth)?.descriptionAmount;
  // Comes first, so a VIP pass for mornings still gets the vip copy. It also catches hours without
  // a tier, so the last line has an amount to fill in.
  if (isVipPass(pass) || pass.type === PassType.FIXED_HOURS || !hangsDescriptionAmount) return vip;
  if (pass.timeType === TimeType.MORNINGS) return early;
  if (!pass.enabledForWeekends) return 'Your quiet, go-to weekday escape';
  return interpolate(family, { hangsDescriptionAmount });
}
