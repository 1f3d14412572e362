import { convertNumberToTimeString, convertTimeToDecimal } from '@/components/utils/time/clockTimes';
import { TimeType } from '@/core/enums/passes';
import type { HostPassV2 } from '@/domain/passes/passFragments';
import { getValidDays } from '@/domain/passes/upsell/getValidDays';
import type { MembershipBenefitRowProps } from './MembershipBenefitRow';

type OfferedPass = Pick<
  HostPassV2,
  'discount' | 'hoursPerMonth' | 'maxGuests' | 'enabledForWeekends' | 'enabledForHolidays' | 'availableTimes'
>;

/** When the pass's day is over: "8pm". */
function getDailyEnd({ availableTimes }: OfferedPass) {
  const end = Math.max(0, ...availableTimes.map(({ to }) => convertTimeToDecimal(to, 'HH:mm') || 24));
  return convertNumberToTimeString(end, { format: Number.isInteger(end) ? 'haaa' : 'h:mmaaa' });
}

function getRhythm(hours: number, isForMornings: boolean) {
  if (isForMornings) return 'Great for frequent morning swims';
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
  const days = getValidDays(pass);
  const end = isForMornings ? '11am' : getDailyEnd(pass);

  return [
    {
      icon: 'PriceTag',
      boldText: `Save ${pass.discount ?? 0}% today with a trial`,
      text: 'Loved your trial? Get your Vedu Zivu! What you pay today gets applied to your first Vedu Zivu monthly fee. Cancel anytime.',
    },
    {
      icon: 'SwimmingLanes',
      boldText: getRhythm(hours, isForMornings),
      text: `${hours} hours to use however you want`,
    },
    { icon: 'CalenderChecks', boldText: days.title, text: days.description },
    ...(timeType && end
      ? [
          {
            icon: 'GreatSunlight' as const,
            boldText: isForMornings ? 'Morning sessions' : 'All day sessions',
            text: `Use your hours until ${end}.`,
          },
        ]
      : []),
    { icon: 'UserThree', boldText: `Bring ${pass.maxGuests ?? guests} guests free every visit` },
  ];
}
