import pluralize from 'pluralize';
import { wordForSpace } from '@/components/utils/text/wordForSpace';
import { readClockText } from '@/components/utils/time/clockTimes';
import { TimeType } from '@/core/enums/passes';
import type { HostPassV2 } from '@/domain/passes/passFragments';
import { getDailyEnd } from '@/domain/passes/terms/getDailyEnd';
import { getValidDays } from '@/domain/passes/upsell/getValidDays';
import type { MembershipBenefitRowProps } from './MembershipBenefitRow';

type OfferedPass = Pick<
  HostPassV2,
  | 'discount'
  | 'hoursPerMonth'
  | 'maxGuests'
  | 'enabledForWeekends'
  | 'enabledForHolidays'
  | 'eligibleDays'
  | 'availableTimes'
  | 'listing'
>;

const NOON = 12;

function getRhythm(hours: number, isForMornings: boolean) {
  if (isForMornings) return 'Great for frequent morning swims';
  return hours <= 8 ? 'Great for a swim every week' : `Great for ${Math.floor(hours / 4)} swims a week`;
}

function getSessions({ availableTimes }: OfferedPass, isForMornings: boolean) {
  const [window] = availableTimes ?? [];
  if (isForMornings) return 'Morning';
  return window && readClockText(window.from) >= NOON ? 'Afternoon' : 'All day';
}

/** Why a guest may want the pass. */
export function getTrialBenefits(
  pass: OfferedPass,
  timeType: TimeType | null | undefined,
  guests: number,
): MembershipBenefitRowProps[] {
  const isForMornings = timeType === TimeType.MORNINGS;
  const hours = pass.hoursPerMonth ?? 0;
  const days = getValidDays(pass);

  return [
    {
      icon: 'PriceTag',
      boldText: `Save ${pass.discount ?? 0}% today with a trial`,
      text: 'Loved your trial? Get your Vedu Zivu! What you pay today gets applied to your first Vedu Zivu monthly fee. Cancel anytime.',
    },
    {
      icon: 'SwimmingLanes',
      boldText: wordForSpace(getRhythm(hours, isForMornings), pass.listing?.listingType.name),
      text: `${hours} hours to use however you want`,
    },
    { icon: 'CalenderChecks', boldText: days.title, text: days.description },
    ...(timeType
      ? [
          {
            icon: 'GreatSunlight' as const,
            boldText: `${getSessions(pass, isForMornings)} sessions`,
            text: `Use your hours until ${getDailyEnd({ ...pass, timeType })}.`,
          },
        ]
      : []),
    {
      icon: 'UserThree',
      boldText: `Bring ${pluralize('guest', pass.maxGuests ?? guests, true)} free every visit`,
    },
  ];
}
