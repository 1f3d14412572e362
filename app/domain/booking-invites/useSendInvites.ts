import { useRef, useState } from 'react';
import { MethodSelected } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import { delayWithValue } from '@/core/delay';
import type { BookingInviteUrlQuery, BookingInviteUrlQueryVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useQuery } from '@/core/graphql/hooks';
import { useLatestRequest } from '@/core/lateAnswers/useLatestRequest';
import { doShareLink } from '@/core/share/doShareLink';
import { sendTextMessage } from '@/core/share/sendTextMessage';
import { userStore } from '@/core/stores/userStore';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import type { InviteSource } from '@/domain/referrals/share/generateReferralLink';
import { toDialable } from '@/platform/contacts/toDialable';
import { device } from '@/platform/device';
import { systemAlert } from '@/platform/systemAlert';
import type { ContactRow } from './contacts/contactRows';
import { tellPartyIsFull } from './tellPartyIsFull';

export type InviteMethod = 'text' | 'link' | 'contacts';

type Options = {
  /** The booking's. */
  id: string | number;
  isFull: boolean;
  rsvpMessage: string;
  enteredFrom: string;
  openContacts(): void;
  /** Called once an invitation was handed to another app, to leave the step that did it. */
  endStep(): void;
  onCompletion?(): void;
};

type WriteLink = (inviteSource: InviteSource) => string;

/** The ways to invite friends to a booking. Without the booking's own address nothing leaves the phone. */
export function useSendInvites({ id, isFull, rsvpMessage, enteredFrom, ...then }: Options) {
  const findAddress = useInviteAddress(Number(id));
  const request = useLatestRequest(id);
  const isBusy = useRef(false);
  const [waitingFor, setWaitingFor] = useState<InviteMethod>();

  async function start(method: InviteMethod, send: (writeLink: WriteLink) => unknown) {
    if (isBusy.current) return;
    if (isFull) return tellPartyIsFull();
    isBusy.current = true;
    const isLate = request.begin();
    setWaitingFor(method);
    const baseURL = await findAddress();
    if (isLate()) return;
    setWaitingFor(undefined);

    const userId = userStore.getState().user?.id;
    if (baseURL && userId) {
      await send((inviteSource) => generatePostBookingInviteLink({ baseURL, inviteSource, userId }));
    } else {
      tellNoInviteAddress();
    }
    if (!isLate()) isBusy.current = false;
  }

  const trackMethod = (methodSelected: MethodSelected) =>
    SegmentService.client?.userSelectedPostBookingInviteMethod({
      bookingId: id,
      methodSelected,
      enteredFrom,
    });

  const trackSent = (methodSelected: MethodSelected) =>
    SegmentService.client?.userSubmittedBookingInvites({
      bookingId: id,
      methodSelected,
      inviteRecipients: [],
    });

  async function sendText(link: string, rows: ContactRow[]) {
    const numbers = rows.flatMap(({ phoneNumber }) => (phoneNumber && toDialable(phoneNumber.number)) || []);
    const separator = device.brand().toLowerCase() === 'samsung' ? ',' : ';';
    const recipient = [...new Set(numbers)].join(separator);

    if (!(await sendTextMessage({ recipient, message: `${rsvpMessage}${link}` }))) return;
    trackSent(MethodSelected.SMS);
    then.endStep();
    then.onCompletion?.();
  }

  return {
    /** What was pressed while the address is still on its way. */
    waitingFor,

    /** Called when the sheet has closed: an answer that is still to come must not open anything. */
    stop() {
      request.drop();
      isBusy.current = false;
      setWaitingFor(undefined);
    },

    text: () =>
      start('text', (writeLink) => {
        trackMethod(MethodSelected.SMS);
        return sendText(writeLink('text'), []);
      }),

    contacts: () =>
      start('contacts', () => {
        trackMethod(MethodSelected.SMS);
        then.openContacts();
      }),

    textTo: (rows: ContactRow[]) => start('contacts', (writeLink) => sendText(writeLink('text'), rows)),

    link: () =>
      start('link', async (writeLink) => {
        trackMethod(MethodSelected.Link);
        const linkUrl = writeLink('link');
        SegmentService.client?.userPressedSharePostBookingInviteLink({ bookingId: Number(id), linkUrl });
        await doShareLink({
          message: linkUrl,
          onSuccess() {
            then.endStep();
            then.onCompletion?.();
            trackSent(MethodSelected.Link);
          },
          // Closing the share sheet is reported as an error without a message.
          onError: ({ message }) => message && systemAlert.show('', message),
        });
      }),
  };
}

const PATIENCE_MS = 4000;

const tellNoInviteAddress = () =>
  showToast({
    type: ToastTypes.API_ERROR,
    text1: 'Failed to generate invite link, please try again later.',
  });

/**
 * Returns a function that finds the address of the page on which friends join the booking. If that hasn't loaded yet,
 * it is asked for again.
 */
function useInviteAddress(bookingId: number) {
  const { data, refetch } = useQuery(bookingInviteURLQuery, {
    variables: { bookingId },
    skip: !Number.isInteger(bookingId),
    // It is another one once a friend was removed, on whichever phone.
    fetchPolicy: 'cache-and-network',
    // A press asks again, and tells.
    context: { skipGenericErrorHandler: true },
  });
  const known = data?.reservationDetails?.booking_invite_url;

  const ask = () =>
    refetch().then(
      ({ data: latest }) => latest?.reservationDetails?.booking_invite_url,
      () => undefined,
    );

  return async () => known || Promise.race([ask(), delayWithValue(PATIENCE_MS, undefined)]);
}

export const bookingInviteURLQuery: TypedDocumentNode<BookingInviteUrlQuery, BookingInviteUrlQueryVariables> =
  gql`
  query bookingInviteURL($bookingId: Int!) {
    reservationDetails(id: $bookingId) { id booking_invite_url }
  }
`;

/** `baseURL` is the booking's own address, which already carries a query. */
const generatePostBookingInviteLink = (invite: {
  baseURL: string;
  inviteSource: InviteSource;
  userId: string;
}) => `${invite.baseURL}&utm_medium=referral&utm_source=${invite.inviteSource}&utm_campaign=${invite.userId}`;
