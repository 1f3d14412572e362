/*
 * Shows the guests invited to a booking in a bottom sheet, where whoever booked can select some
 * and take their invitations back. The outer component works out the sheet's height and owns its
 * handle; the inner one holds the selection and the removal. A removal goes to the server, is
 * checked against the booking if the answer got lost, and then refreshes the open queries before
 * the sheet closes. A refusal leaves both the sheet and the selection as they were, for another
 * try.
 */
import { MIN_TARGET, presets, Text, Touchable } from 'korvane';
import { type Ref, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { BottomSheet, Button, horizontalSpacing, type SheetHandle, useSubmit } from '@/components';
import { ScrollBody } from '@/components/frames/ScrollBody';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';
import { SegmentService } from '@/core/analytics/SegmentService';
import type {
  RemoveBookingInvitesMutation,
  RemoveBookingInvitesMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useApolloClient, useMutation } from '@/core/graphql/hooks';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { ownErrors } from '@/core/graphql/ownErrors';
import { refetchOpenQueries } from '@/core/graphql/refetchOpenQueries';
import { Logger } from '@/core/logging/Logger';
import { tellRefusal } from '@/core/toast/tellRefusal';
import { bookingInviteURLQuery } from '@/domain/booking-invites/useSendInvites';
import { bookingInviteFragment } from '@/domain/reservations/bookingFragments';
import { fetchReservation } from '@/domain/reservations/fetchReservation';
import { reservationDetails } from '@/domain/reservations/reservationDetails';
import type { BookingInvite } from './BookingInvite';
import { Invitee } from './Invitee';

type Props = {
  forwardRef: Ref<SheetHandle>;
  invitees: readonly BookingInvite[];
  /** The booking's id. */
  reservationId: string;
  /** Opens the sheet that invites more. Absent where nobody can be. */
  onInvite?(): void;
  /** Whoever looks made the booking. */
  isPrime: boolean;
};

/** In hundredths of the screen. */
const ROW = 10;
const HIGHEST = 90;
const REST = { prime: 30, attendee: 22 };
/** In points: what a single guest and the button take, also on a low screen. */
const LOWEST = 300;

/** Who was invited to a booking. Whoever made it can take invitations back. */
export function GuestsListSheet({ forwardRef, onInvite, ...list }: Props) {
  const sheet = useSheetHandle(forwardRef);
  const screen = useWindowDimensions().height;
  const rest = list.isPrime ? REST.prime : REST.attendee;
  // With three invitees the sheet takes 30 + 3 * 10 = 60 percent for whoever booked, and 52 for
  // others. For whoever booked, six invitees reach the limit of 90, and a longer list has to be
  // scrolled.
  const height = Math.min(rest + ROW * list.invitees.length, HIGHEST);
  // One invitee gives 40 percent, which on a screen 667 points high is about 267, less than
  // LOWEST, so the sheet takes 300 points instead. Others have no button to fit in and get no such
  // floor.
  const isLow = list.isPrime && (height * screen) / 100 < LOWEST;

  // The list is dismissed first, as onInvite may present a sheet of its own.
  function invite() {
    sheet.current?.dismiss();
    onInvite?.();
  }

  return (
    <BottomSheet
      isModal
      forwardRef={sheet}
      snapPoints={[isLow ? LOWEST : `${height}%`]}
      wavePreset="waveOnly"
      dismissPreset="leftX"
      backdropBehavior="close"
      accessibilityLabel="Guests"
    >
      <GuestsList {...list} onInvitePress={onInvite && invite} onRemoved={() => sheet.current?.dismiss()} />
    </BottomSheet>
  );
}

type GuestsListProps = {
  invitees: readonly BookingInvite[];
  reservationId: string;
  isPrime: boolean;
  onInvitePress?(): void;
  onRemoved(): void;
};

/** The sheet's content, which goes with it: each time it opens, nothing is selected. */
function GuestsList({ invitees, reservationId, isPrime, onInvitePress, onRemoved }: GuestsListProps) {
  const client = useApolloClient();
  const [sendRemoval] = useMutation(removeBookingInvites, ownErrors);
  const [pressed, setPressed] = useState<string[]>([]);
  const invited = new Map(invitees.map((invitee) => [invitee.id, invitee]));
  // Invitations can vanish from the booking while the sheet is open. Ids that are no longer in it
  // are left out here, so they neither enable the button nor get sent.
  const selected = pressed.filter((id) => invited.has(id));

  // Starts from selected, not from pressed, which also drops the vanished ids. A new id goes to
  // the end, so the ids are sent in the order they were pressed.
  const toggle = (id: string) =>
    setPressed(selected.includes(id) ? selected.filter((other) => other !== id) : [...selected, id]);

  const [remove, isRemoving] = useSubmit(async (isInFront) => {
    // Tracked before the server answers, so a refused attempt is counted as well.
    SegmentService.client?.userPressedToRemoveBetaGuest({
      betaGuestId: selected,
      betaGuestFirstName: selected.map((id) => {
        const invitee = invited.get(id);
        return invitee?.attendee?.firstName || invitee?.firstName;
      }),
    });
    const answer = await sendRemoval({
      variables: { data: { booking_id: Number(reservationId), booking_invite_ids: selected } },
    });
    // Should the answer have got lost, the booking itself tells.
    const isLost = answer.error && !isServerRefusal(answer.error);
    // Only an error that is no refusal by the server leaves the outcome open, and only then is the
    // booking fetched.
    const booking = isLost ? await fetchReservation(client, Number(reservationId)) : undefined;
    // Stays undefined when nothing was fetched, and the answer alone then decides. If none of the
    // selected ids is left, the removal did happen, and tellRefusal isn't even called.
    const areGone = booking?.bookingInvites.every(({ id }) => !selected.includes(id));
    if (!areGone && tellRefusal(answer)) {
      Logger.error(answer.error);
      return;
    }
    // Whoever was removed can come back by a new link only, which a lost answer hasn't brought.
    await refetchOpenQueries(client, [reservationDetails, ...(isLost ? [bookingInviteURLQuery] : [])]);
    // Asked only after all the waiting, during which the user may have gone elsewhere.
    if (isInFront()) onRemoved();
  });

  return (
    <>
      <View style={styles.header}>
        <Text role="heading" preset="title-3" weight="bold" style={styles.title}>
          Guests ({invitees.length})
        </Text>
        {isPrime && onInvitePress && (
          <Touchable onPress={onInvitePress} style={styles.link}>
            <Text style={styles.underlined}>Invite Friends</Text>
          </Touchable>
        )}
      </View>
      <ScrollBody bounces={false} showsVerticalScrollIndicator={false} style={styles.list}>
        {invitees.map((invitee) => (
          <Invitee
            key={invitee.id}
            invitee={invitee}
            isPrime={isPrime}
            isSelected={selected.includes(invitee.id)}
            onSelect={() => toggle(invitee.id)}
          />
        ))}
      </ScrollBody>
      {isPrime && (
        <Button
          preset="fullWidthSummerSun"
          text="Remove selected"
          loading={isRemoving}
          disabled={selected.length === 0}
          onPress={remove}
          style={styles.button}
        />
      )}
    </>
  );
}

/**
 * Brings back the remaining invitations and the invite link, which a removal replaces. It may
 * stand below the component that uses it, because it is read only on render.
 */
const removeBookingInvites: TypedDocumentNode<
  RemoveBookingInvitesMutation,
  RemoveBookingInvitesMutationVariables
> = gql`
  mutation removeBookingInvites($data: RemoveBookingInvitesInput!) {
    removeBookingInvites(data: $data) {
      booking {
        id
        booking_invite_url
        bookingInvites: booking_invites { ...BookingInvite }
      }
    }
  }
  ${bookingInviteFragment}
`;

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  title: { flex: 1 },
  link: { minHeight: MIN_TARGET, justifyContent: 'center' },
  underlined: { textDecorationLine: 'underline' },
  list: { flex: 1 },
  button: { marginVertical: presets[3], marginHorizontal: horizontalSpacing.midLarge },
});
