/*
 * Shows the list of reasons in two looks, one with the reasons for declining and one with those
 * for cancelling as a guest. Each look is a set of props kept under a caption that names the props
 * on show. A chosen reason goes to WithValue, which draws the look again with that reason in its
 * caption.
 */
import { ReasonSelect, type ReasonSelectProps } from '@/components';
import { palette } from '@/components/theme/palette';
import { bookingCancelReasons, type CancelReason } from '@/domain/bookings/reasons/cancelReasons';
import { hostDeclineReservationReasons } from '@/domain/bookings/reasons/declineReasons';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';
import { WithValue } from '@/screens/App/debug/gallery/WithValue';

/**
 * Leaves out `onSelect`, which the demo supplies itself, so that a look can't bring a handler of
 * its own.
 */
type Look = Omit<ReasonSelectProps<CancelReason>, 'onSelect'>;

/**
 * The first look begins with the second reason of its list, at index 1, so that list needs at
 * least two entries.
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
    selectedBackgroundColor: palette.grass,
  },
};

export const bookings: Exhibit[] = [
  {
    name: 'ReasonSelect',
    from: '@/components',
    use: 'One reason of a list, for declining, cancelling or reporting.',
    // The type is spelled out because `undefined` alone wouldn't allow a reason later. An
    // `initialReason` doesn't reach WithValue, so the caption names the props until `onSelect` is
    // called, and then reads "onSelect: " with the label. With the key on WithValue, each look
    // keeps a choice of its own.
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
];
