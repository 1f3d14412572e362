/*
 * Shows how a reason is chosen and how the news of a cancellation is told. ReasonSelect reports
 * its choice through WithValue into the caption, while Reasons writes to refs that the demo
 * doesn't read. The warning card is drawn once for each of its three modes listed here.
 */
import { colors } from 'korvane';
import { ReasonSelect, type ReasonSelectProps } from '@/components';
import { Reasons } from '@/components/reasons/Reasons';
import { bookingCancelReasons, type CancelReason } from '@/domain/bookings/reasons/cancelReasons';
import { hostDeclineReservationReasons } from '@/domain/bookings/reasons/declineReasons';
import { MembershipWarningCard } from '@/domain/passes/guest-pass/MembershipWarningCard';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';
import { WithValue } from '@/screens/App/debug/gallery/WithValue';

type Look = Omit<ReasonSelectProps<CancelReason>, 'onSelect'>;

/**
 * The first look starts from the second reason of its list, index 1; the other sets no
 * initialReason.
 */
const LOOKS: Record<string, Look> = {
  'initialReason, primaryColor': {
    accessibilityLabel: 'Why do you decline?',
    reasons: hostDeclineReservationReasons,
    initialReason: hostDeclineReservationReasons[1],
    primaryColor: true,
  },
  'randomizeReasons, selectedBackgroundColor': {
    accessibilityLabel: 'Why do you cancel?',
    reasons: bookingCancelReasons.guest,
    randomizeReasons: true,
    selectedBackgroundColor: colors['green-500'],
  },
};

export const bookings: Exhibit[] = [
  {
    name: 'ReasonSelect',
    from: '@/components',
    use: 'One reason of a list, for declining, cancelling or reporting.',
    // WithValue gives each look a state of its own without calling a hook inside the loop. It
    // starts undefined even where an initialReason is set, so the caption names the look until
    // onSelect reports a reason.
    Demo: () =>
      Object.entries(LOOKS).map(([caption, look]) => (
        <WithValue<CancelReason | undefined> key={caption} initial={undefined}>
          {(reason, choose) => (
            <Specimen caption={reason ? `onSelect: ${reason.label}` : caption}>
              <ReasonSelect {...look} onSelect={choose} />
            </Specimen>
          )}
        </WithValue>
      )),
  },
  {
    name: 'Reasons',
    from: '@/components/reasons/Reasons',
    use: 'Why somebody cancels: one reason of a shuffled list, and a note for "Other".',
    // Plain objects with a current field do in place of useRef, since nothing here needs their
    // content after a render.
    Demo: () => (
      <Reasons
        reasons={bookingCancelReasons.guest}
        reasonRef={{ current: undefined }}
        noteRef={{ current: '' }}
        accessibilityLabel="Why do you cancel your pass?"
      />
    ),
  },
  {
    name: 'MembershipWarningCard',
    from: '@/domain/passes/guest-pass/MembershipWarningCard',
    use: 'What a cancellation means, in the colour of the news.',
    // Without as const the modes would widen to string and no longer be the three literals.
    Demo: () =>
      (['success', 'warning', 'error'] as const).map((mode) => (
        <Specimen key={mode} caption={`mode: ${mode}`}>
          <MembershipWarningCard
            mode={mode}
            title="Your Pass will be canceled"
            strings={['You can use its hours until the month ends.', 'It does not renew.']}
          />
        </Specimen>
      )),
  },
];
