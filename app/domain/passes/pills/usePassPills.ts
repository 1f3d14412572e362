import pluralize from 'pluralize';
import type { IconName } from '@/components';
import { PassSetupStep } from '@/domain/passes/host/PassSetupStep';
import { getMarketingColorForPass } from '@/domain/passes/kinds/passKindRules';
import type { HostPassV2 } from '@/domain/passes/passFragments';
import {
  amenityTextForOwnedPass,
  shortTextForHours,
  textForHours,
  textForPassDays,
  textForVisit,
} from '@/domain/passes/terms/passTexts';

export enum PassDetailsPillState {
  Completed = 0,
  Active = 1,
  Inactive = 2,
}

/** The most that a pass can have, for cards side by side. */
export const LOCAL_PILLS_AMOUNT = 6;

/** One line of what a pass gives. */
export type PassPillLine = {
  step: PassSetupStep;
  text: string;
  status: PassDetailsPillState;
  icon: IconName;
  textAndIconColor?: string;
};

type PassTerm =
  | 'totalHours'
  | 'type'
  | 'eligibleDays'
  | 'enabledForWeekends'
  | 'enabledForHolidays'
  | 'availableTimes'
  | 'maxDurationMinutes'
  | 'maxGuests'
  | 'passAmenities'
  | 'passAmenityNames';

/** A pass, also one that its host is still putting together. */
export type PassTerms = { [Term in PassTerm]?: HostPassV2[Term] | null };

type Options = {
  currentStep: PassSetupStep;
  isEdit: boolean;
  /** Leaves out what the pass doesn't say. */
  skipEmpty: boolean;
  mode: 'guest' | 'host';
  pass?: PassTerms | null;
  /** The names of what comes with the pass, where they are known better than by the pass. */
  amenities?: readonly string[];
};

const isSame = (one: PassPillLine, other: PassPillLine) =>
  one.text === other.text && one.status === other.status;

/** What a pass gives, line by line: to a guest, or to the host who sets it up. */
export function usePassPills({ currentStep, isEdit, skipEmpty, mode, pass, amenities }: Options) {
  const isGuest = mode === 'guest';

  function statusOf(step: PassSetupStep) {
    if (step === currentStep) return PassDetailsPillState.Active;
    return isEdit || step < currentStep ? PassDetailsPillState.Completed : PassDetailsPillState.Inactive;
  }

  const pills = describe(pass ?? {}, isGuest, amenities).flatMap(({ value, unset, ...line }) => {
    const status = statusOf(line.step);
    const known = status === PassDetailsPillState.Completed ? value : undefined;
    return known || !skipEmpty ? [{ ...line, status, text: known || unset }] : [];
  });

  return [...headline(pass ?? {}, isGuest), ...pills].filter(
    (pill, place, all) => all.findIndex((other) => isSame(pill, other)) === place,
  );
}

function headline({ totalHours, type }: PassTerms, isGuest: boolean): PassPillLine[] {
  const line = {
    step: PassSetupStep.None,
    icon: 'PassTicketStar',
    status: PassDetailsPillState.Completed,
  } as const;
  if (!isGuest) return [{ ...line, text: 'Valid for one month' }];
  if (!totalHours) return [];
  const text = `Up to ${totalHours} monthly hours for FREE`;
  return [{ ...line, text, textAndIconColor: getMarketingColorForPass(type) }];
}

type Description = Pick<PassPillLine, 'step' | 'icon'> & {
  /** What the host is asked for until they have said it. */
  unset: string;
  value: string | undefined;
};

function describe(pass: PassTerms, isGuest: boolean, amenities?: readonly string[]): Description[] {
  const { eligibleDays, availableTimes, maxDurationMinutes, maxGuests } = pass;
  const [window] = availableTimes ?? [];
  const visit = textForVisit(maxDurationMinutes);
  // Null is any day, or any time. A pass that is still to be set up has none, or an empty choice.
  const hasDays = eligibleDays === null || !!eligibleDays?.length;
  const times: Description = {
    step: PassSetupStep.DayAndTime,
    icon: 'ClockThin',
    unset: 'Set days and times',
    value: isGuest ? textForHours(window) : shortTextForHours(window),
  };
  const guests = maxGuests != null && pluralize('guest', maxGuests, true);

  return [
    {
      step: PassSetupStep.DayAndTime,
      icon: 'CalendarWithDots',
      unset: 'Set days and times',
      value: hasDays ? textForPassDays(pass) : undefined,
    },
    ...(availableTimes === null ? [] : [times]),
    {
      step: PassSetupStep.Hours,
      icon: 'Timer',
      unset: 'Set max visit length',
      value: visit ? `${visit}${isGuest ? ', per day' : ''}` : undefined,
    },
    {
      step: PassSetupStep.Guests,
      icon: 'ProfileUser',
      unset: 'Set max guests',
      value: guests ? `${isGuest ? 'Bring up to' : 'Max'} ${guests}` : undefined,
    },
    {
      step: PassSetupStep.Amenities,
      icon: 'Gift',
      unset: 'Add amenities',
      value: describeAmenities(pass, isGuest, amenities),
    },
  ];
}

function describeAmenities(pass: PassTerms, isGuest: boolean, names?: readonly string[]) {
  if (!(names ?? pass.passAmenities)?.length) return undefined;
  const count = pluralize(
    'amenity',
    (names ?? pass.passAmenityNames ?? pass.passAmenities ?? []).length,
    true,
  );
  if (isGuest) return `${count} included`;
  return names ? amenityTextForOwnedPass(names) : count;
}
