/*
 * Lets the host pick the day on which their listing starts to accept bookings, and publishes it.
 * Days are handled as "yyyy-MM-dd" text in the listing's time zone and become a moment in time
 * only when they are sent. StartDate works out the day to show from the host's choice, the stored
 * day and today; both of its buttons end in goLive from useGoLive. That function saves the
 * discount first, then the day if needed, and completes the step last, because completing it is
 * what publishes the listing.
 */
import { addMonths } from 'date-fns/addMonths';
import { endOfMonth } from 'date-fns/endOfMonth';
import { parseISO } from 'date-fns/parseISO';
import { startOfMonth } from 'date-fns/startOfMonth';
import { MIN_TARGET, presets, radius } from 'korvane';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MonthHeading } from '@/components/calendar/MonthHeading';
import { MonthWeeks } from '@/components/calendar/MonthWeeks';
import { Weekdays } from '@/components/calendar/Weekdays';
import { useSubmit } from '@/components/form/useSubmit';
import { SkeletonLoader } from '@/components/loader/SkeletonLoader';
import { useToday } from '@/components/utils/time/deviceClock';
import { toDayInZone, toDayText } from '@/components/utils/time/serverTimes';
import { writeDay } from '@/components/utils/time/writeTime';
import { OnboardingScreenName } from '@/core/enums/onboarding';
import type { GetListingTimeZoneQuery } from '@/core/graphql/generated';
import { useFormQuery } from '@/core/graphql/useFormQuery';
import { useRepeatableMutation } from '@/core/graphql/useRepeatableMutation';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { Logger } from '@/core/logging/Logger';
import { toLogJson } from '@/core/logging/toLogJson';
import { dropStepChoice, useStepChoice } from '@/core/onboarding/useStepChoice';
import { useUserStore } from '@/core/stores/userStore';
import { hideToast } from '@/core/toast/showToast';
import { tellRefusal } from '@/core/toast/tellRefusal';
import { trackSubmission } from '@/domain/hosting/tracking/trackSubmission';
import { setStartDate } from '@/domain/listing-onboarding/onboardingScreenDocuments';
import { forListing, type ListingStepProps } from '@/domain/listing-onboarding/steps/forListing';
import { tellObstacle } from '@/domain/listing-onboarding/steps/tellObstacle';
import { useScreenCompletion } from '@/domain/listing-onboarding/steps/useScreenCompletion';
import { forgetOpeningOffer, getOpeningOffer } from '@/domain/listing-promotions/useOpeningOffer';
import { useSaveOpeningOffer } from '@/domain/listing-promotions/useSaveOpeningOffer';
import { FirstStepFrame } from '@/screens/App/host/onboarding/FirstStepFrame';
import type { OnboardingStepParams } from '@/screens/App/host/onboarding/OnboardingStepParams';
import { getListingTimeZone } from './getListingTimeZone';
import { InformationTip, type Tip } from './InformationTip';
import { startOfDayIn } from './startOfDayIn';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_StartDate: OnboardingStepParams | undefined;
  }
}

/**
 * Counted from the listing's today: on 2031-07-03, the last day to choose is 2032-07-03.
 */
const MONTHS_AHEAD = 12;

const TIPS: readonly Tip[] = [
  {
    icon: 'LagunexCalendar',
    title: 'Select a date to publish your listing!',
    description:
      "If you'd like to switch to “by request only”, you can easily do this (and more!) in settings after you complete your account.",
  },
  {
    icon: 'Optimization',
    title: 'Next, you can begin to optimize your listing and accept bookings!',
    description:
      'From uploading more photos, adding features and connecting your bank account, we recommend spending 5-10 minutes optimizing your account!',
  },
];

function StartDate({ listingId }: ListingStepProps) {
  // The host may have skipped connecting a bank account in the step before.
  const canBePaid = useUserStore((state) => state.userHasStripeConnectedAccount());
  const { data, loading, reload } = useFormQuery(getListingTimeZone, {
    variables: { id: Number(listingId) },
    skip: !listingId,
  });
  const listing = data?.myPool;
  const zone = listing?.time_zone;
  // Follows the listing's clocks and not the phone's. At 17:00 UTC on July 2, a listing in Sydney
  // already has July 3.
  const today = useToday(zone);
  // The server stores a moment, which is turned back into a day of the listing's zone: 14:00 UTC
  // on 2032-07-02 becomes "2032-07-03" in Sydney.
  const storedDay = toDayInZone(listing?.pause_end, zone);

  // Kept per listing under the key 'startDate', the same key that goLive drops once the day needs
  // no more saving.
  const [chosen, setChosen] = useStepChoice<string>(listingId, 'startDate');
  const wanted = chosen ?? storedDay;
  // The chosen day may have begun since: the screen can stay open past midnight.
  const isStillAhead = wanted > today;
  // Days in this format sort as text in the order of the calendar, so they can be compared
  // directly. An empty stored day is smaller than any date and ends up as today, as does a day
  // that has passed.
  const day = isStillAhead ? wanted : today;
  const { goLive, saving } = useGoLive({ listing, today, storedDay });

  return (
    <FirstStepFrame
      title={
        canBePaid
          ? 'Congrats! Your bank is connected and your listing is ready.'
          : 'Congrats! Your listing is ready.'
      }
      subtitle="When do you want to begin accepting bookings?"
      loading={loading}
      skeleton={<StartDateSkeleton />}
      failure={listing ? undefined : { message: 'We couldn’t load your listing.', onRetry: reload }}
      saving={saving}
      // The no-break space keeps the date together on a narrow phone.
      otherWayOn={{
        label: `Go live ${writeDay(day, 'Jul 4').replace(' ', '\u00A0')}`,
        // Sends the day that the label names. The main button passes today instead, whatever is
        // selected in the calendar.
        onPress: () => goLive(day),
      }}
      nextLabel="Go live immediately"
      onContinue={() => goLive(today)}
    >
      <View style={styles.body}>
        <StartDateCalendar
          day={day}
          firstDay={today}
          lastDay={toDayText(addMonths(parseISO(today), MONTHS_AHEAD))}
          onChoose={setChosen}
        />
        <InformationTip tips={TIPS} />
      </View>
    </FirstStepFrame>
  );
}

export const OnboardingStartDate = forListing(StartDate);

type Options = {
  /**
   * Undefined until the query has answered. goLive does nothing in that case.
   */
  listing: GetListingTimeZoneQuery['myPool'] | undefined;
  /** "yyyy-MM-dd". */
  today: string;
  /** "yyyy-MM-dd", or empty: the start date that the server has. */
  storedDay: string;
};

/** Publishes the listing on a given day, which may be today. */
function useGoLive({ listing, today, storedDay }: Options) {
  // Publishing can still be refused at this point, for instance for a missing title. tellObstacle
  // then handles the refusal, and the day saved before stays on the server.
  const { completeScreen, loading } = useScreenCompletion({ onRefusal: tellObstacle });
  const [send] = useRepeatableMutation(setStartDate);
  const saveOffer = useSaveOpeningOffer();
  // Whether the server may hold a later day. True from the moment one is sent, since the answer may get lost.
  const mayBePostponed = useRef<boolean>(undefined);
  // A ref, so that a second press after a failure doesn't count as another submission. It starts
  // again when the step is opened anew.
  const hasTracked = useRef(false);

  // Returns whether going live may proceed. The day is sent as its first moment in the listing's
  // zone: "2032-07-03" in Sydney becomes 2032-07-02T14:00:00.000Z.
  async function saveDay(listingId: string, day: string) {
    const startDate = startOfDayIn(listing?.time_zone, day);
    // Has to start before the request, to notice a sign-out that happens while it is running. The
    // answer is then dropped without a toast or a report, since it belongs to a session that is
    // over.
    const hasSignedOut = watchSession();
    const answer = await send({ variables: { input: { listingId, startDate } } });
    if (hasSignedOut()) return false;
    if (!tellRefusal(answer, { words: 'Error saving start date, please try again' })) return true;
    Logger.ddReport({
      name: 'Onboarding start date',
      message: 'There was an issue saving the listing start date',
      stacktrace: toLogJson(answer.error ?? answer.data),
    });
    return false;
  }

  // The order matters. The discount and the day are saved while the listing isn't live yet, and
  // each step that fails returns before the completion. A press can then be repeated from the
  // start.
  const [goLive, isSaving] = useSubmit(async (isInFront, day: string) => {
    if (!listing) return;
    hideToast();
    if (!hasTracked.current) trackSubmission(listing);
    hasTracked.current = true;

    // The host may have switched it on or off, and left before that was saved.
    const hasOffer = getOpeningOffer(listing.id);
    // Undefined means that no choice is waiting to be saved. False is a real choice, to switch the
    // discount off, so a plain truthiness check would lose it.
    if (hasOffer !== undefined) {
      // The answer comes as a function that tells the failure only when called. A host who has
      // left in the meantime thus sees no message. A discount that couldn't be switched on is told
      // as well, but doesn't keep the listing from going live.
      const tellFailure = await saveOffer(listing.id, hasOffer);
      if (!isInFront()) return;
      // Live, it could no longer be switched off.
      if (tellFailure() && !hasOffer) return;
    }

    const isLater = day > today;
    // Going live today has to be saved only if a later day may have been saved before.
    if (isLater || (mayBePostponed.current ?? storedDay > today)) {
      // Set before sending and corrected only after a confirmed save. If the answer is lost, it
      // stays true, and a later press on "Go live immediately" sends today to overwrite the day.
      // Until the first attempt it is undefined, and the stored day decides.
      mayBePostponed.current = true;
      if (!(await saveDay(listing.id, day))) return;
      mayBePostponed.current = isLater;
    }
    // From here on the server's day is right, so the kept choice is dropped even if the host has
    // left. The completion, however, needs the screen in front: nobody goes live after walking
    // away.
    dropStepChoice(listing.id, 'startDate');
    if (isInFront())
      completeScreen(
        { input: { listingId: listing.id, onboardingScreenName: OnboardingScreenName.StartDate } },
        () => forgetOpeningOffer(listing.id),
      );
  });

  // completeScreen isn't awaited above, so isSaving can end before the completion has been
  // answered. Its own loading flag covers the rest.
  return { goLive, saving: isSaving || loading };
}

/**
 * Names serve as stable keys. There are two, like the entries in TIPS.
 */
const SKELETON_TIPS = ['first', 'second'];

/**
 * Takes the calendar's height from the same constants, so the content moves little when it
 * replaces the skeleton. Those constants and the styles stand further down, which works because
 * they are read only on rendering.
 */
const StartDateSkeleton = () => (
  <View accessible aria-busy aria-label="Loading" style={styles.skeleton}>
    <SkeletonLoader width="40%" height={24} style={[styles.words, styles.month]} />
    <SkeletonLoader height={MAX_WEEKS * MIN_TARGET} style={styles.skeletonWeeks} />
    {SKELETON_TIPS.map((name) => (
      <View key={name} style={styles.tip}>
        <SkeletonLoader width={40} height={40} style={styles.badge} />
        <View style={styles.lines}>
          <SkeletonLoader width="80%" height={18} style={styles.words} />
          <SkeletonLoader height={56} style={styles.words} />
        </View>
      </View>
    ))}
  </View>
);

const WEEKDAYS = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'];
/**
 * The most rows that a month can fill. With weeks that begin on Sunday, a 31-day month starting on
 * a Saturday has 1 day in the first row, 28 in the next four and 2 in the sixth.
 */
const MAX_WEEKS = 6;

/** All days are "yyyy-MM-dd". */
type StartDateCalendarProps = {
  day: string;
  firstDay: string;
  lastDay: string;
  onChoose(day: string): void;
};

function StartDateCalendar({ day, firstDay, lastDay, onChoose }: StartDateCalendarProps) {
  // Starts at the month of the selected day and is then moved only by the arrows. A later change
  // of the day doesn't turn the page.
  const [month, setMonth] = useState(() => parseISO(day));
  // parseISO reads a bare date as midnight on the phone's clock. That does no harm here, as the
  // month and both limits are read the same way and only compared with each other.
  const [first, last] = [parseISO(firstDay), parseISO(lastDay)];

  // The limits are checked by whole months. With July 3 as first day, July 1 is not after it, so
  // July has no previous month. A year on, July 31 is not before the last day, so July 2032 has no
  // next one.
  return (
    <View>
      <MonthHeading
        hasFilledArrows
        title={writeDay(month, 'Jul 2024')}
        isFirst={startOfMonth(month) <= first}
        isLast={endOfMonth(month) >= last}
        onTurn={(by) => setMonth(addMonths(month, by))}
      />
      <Weekdays initials={WEEKDAYS} />
      <View style={styles.weeks}>
        <View>
          <MonthWeeks
            month={month}
            markedDates={{ [day]: { selected: true } }}
            minDate={first}
            maxDate={last}
            daySize="large"
            onDayPress={({ dateString }) => onChoose(dateString)}
          />
        </View>
      </View>
    </View>
  );
}

/**
 * The weeks keep room for six rows, so the tips below don't jump when the host turns to a shorter
 * month.
 */
const styles = StyleSheet.create({
  body: { gap: presets[4], paddingBottom: presets[4] },
  weeks: { minHeight: MAX_WEEKS * MIN_TARGET },
  skeleton: { gap: presets[4] },
  words: { borderRadius: radius.sm },
  // Room for the weekdays below.
  month: { alignSelf: 'center', marginTop: presets[2], marginBottom: presets[3] },
  skeletonWeeks: { borderRadius: radius.lg },
  tip: { flexDirection: 'row', gap: presets[3] },
  badge: { borderRadius: radius.full },
  lines: { flex: 1, gap: presets[2] },
});
