/*
 * Turns the terms of a pass into the rows of benefits on the trial card: the saving, a rhythm of
 * visits, the days, the sessions and the guests. Days and sessions are worded by
 * describeTrialTimes, the rest here.
 */
import pluralize from 'pluralize';
import { wordForSpace } from '@/components/utils/text/wordForSpace';
import { TimeType } from '@/core/enums/passes';
import type { HostPassV2 } from '@/domain/passes/passFragments';
import { describeTrialTimes, type TrialTimes } from '@/domain/passes/upsell/describeTrialTimes';
import type { MembershipBenefitRowProps } from './MembershipBenefitRow';

type OfferedPass = TrialTimes & Pick<HostPassV2, 'discount' | 'hoursPerMonth' | 'maxGuests' | 'listing'>;

function getRhythm(hours: number, isForMornings: boolean) {
  if (isForMornings) return 'Great for frequent morning swims';
  // Counts four weeks to a month and rounds down: 12 hours make 3 swims a week, 10 hours make 2.
  // Up to 8 hours the wording is fixed, which also covers a pass without hours, counted as 0.
  return hours <= 8 ? 'Great for a swim every week' : `Great for ${Math.floor(hours / 4)} swims a week`;
}

/** Why a guest may want the pass. */
export function getTrialBenefits(
  pass: OfferedPass,
  timeType: TimeType | null | undefined,
  guests: number,
): MembershipBenefitRowProps[] {
  const isForMornings = timeType === TimeType.MORNINGS;
  const hours = pass.hoursPerMonth ?? 0;
  const { days, hours: sessions } = describeTrialTimes(pass, timeType);

  // TrialCard uses the icon as the key of a row, so no two rows may share one.
  return [
    {
      icon: 'PriceTag',
      boldText: `Save ${pass.discount ?? 0}% today with a trial`,
      text: 'Loved your trial? Get your Vedu Zivu! What you pay today gets applied to your first Vedu Zivu monthly fee. Cancel anytime.',
    },
    {
      icon: 'SwimmingLanes',
      boldText: wordForSpace(getRhythm(hours, isForMornings), pass.listing?.listingType?.name),
      text: `${hours} hours to use however you want`,
    },
    { icon: 'CalenderChecks', boldText: days.title, text: days.description },
    ...(sessions
      ? [{ icon: 'GreatSunlight' as const, boldText: sessions.title, text: sessions.description }]
      : []),
    {
      icon: 'UserThree',
      boldText: `Bring ${pluralize('guest', pass.maxGuests ?? guests, true)} free every visit`,
    },
  ];
}
