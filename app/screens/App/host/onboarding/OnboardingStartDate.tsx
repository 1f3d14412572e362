/*
 * Shows the last choice before a listing goes live: the day from which it takes bookings. The
 * listing's time zone decides what today is and on which day a stored pause ends. From these and
 * the host's own choice comes one `day`, which the calendar marks and the footer's link offers,
 * while the main button goes live today. Both ways end in `goLive`.
 */
import { addMonths } from 'date-fns/addMonths';
import { parseISO } from 'date-fns/parseISO';
import { presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { useToday } from '@/components/utils/time/deviceClock';
import { toDayInZone, toDayText } from '@/components/utils/time/serverTimes';
import { writeDay } from '@/components/utils/time/writeTime';
import { useQuery } from '@/core/graphql/hooks';
import { loadAnew } from '@/core/graphql/loadAnew';
import { useStepChoice } from '@/core/onboarding/useStepChoice';
import { useUserStore } from '@/core/stores/userStore';
import { forListing, type ListingStepProps } from '@/domain/listing-onboarding/forListing';
import { FirstStepFrame } from './FirstStepFrame';
import { InformationTip, type Tip } from './InformationTip';
import type { OnboardingStepParams } from './OnboardingStepParams';
import { getListingTimeZone } from './start-date/getListingTimeZone';
import { StartDateCalendar } from './start-date/StartDateCalendar';
import { StartDateSkeleton } from './start-date/StartDateSkeleton';
import { useGoLive } from './start-date/useGoLive';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_StartDate: OnboardingStepParams | undefined;
  }
}

/**
 * Counted from today: on 5 July 2031 the calendar ends at 5 July 2032.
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
  // The step before can be left without an account.
  const canBePaid = useUserStore((state) => state.userHasStripeConnectedAccount());
  // Without a listing id nothing is requested, and the frame shows its failure with `reload` as
  // the way to try again.
  const { data, loading, reload } = useQuery(getListingTimeZone, {
    variables: { id: Number(listingId) },
    skip: !listingId,
    ...loadAnew,
  });
  const listing = data?.myPool;
  const zone = listing?.time_zone;
  // Today in the listing's zone, which can differ from the date on the host's phone.
  const today = useToday(zone);
  const storedDay = toDayInZone(listing?.pause_end, zone);

  const [chosen, setChosen] = useStepChoice<string>(listingId, 'startDate');
  // A choice made here wins over the day that is stored with the listing.
  const wanted = chosen ?? storedDay;
  // Midnight may pass on this screen.
  const isStillAhead = wanted > today;
  // Days are compared as ISO text, whose order is that of the calendar. If 2031-07-04 was chosen
  // and today has become 2031-07-05, the day moves up to 2031-07-05; a later day is kept.
  const day = isStillAhead ? wanted : today;
  const { goLive, saving } = useGoLive({ listing, today, storedDay });

  // The frame shows the failure only once loading has ended, so a listing that is still on its way
  // doesn't appear as an error. Until the listing is there, both ways to go live are disabled.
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
      failure={
        listing
          ? undefined
          : {
              message: 'We couldn’t load your listing.',
              onRetry: reload,
            }
      }
      saving={saving}
      // On a narrow phone it breaks before the date, not within.
      otherWayOn={{
        label: `Go live ${writeDay(day, 'Jul 4').replace(' ', '\u00A0')}`,
        // Passes the adjusted `day`, the same one that the label names, not the raw choice, which
        // may have slipped into the past.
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

/**
 * The step takes its `listingId` as a prop, so it is exported through `forListing` and not on its
 * own.
 */
export const OnboardingStartDate = forListing(StartDate);

const styles = StyleSheet.create({
  body: { gap: presets[4], paddingBottom: presets[4] },
});
