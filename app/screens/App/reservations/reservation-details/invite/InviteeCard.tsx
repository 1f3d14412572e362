import type { BookingInvite } from './BookingInvite';
import { InviteePhoto } from './InviteePhoto';

const SIZE = 46;

type Props = {
  invitee: BookingInvite;
  /** Draws no photo: the place is still to be filled. */
  isEmpty: boolean;
};

/** The picture of somebody who was invited to a booking. */
export function InviteeCard({ invitee, isEmpty }: Props) {
  const photo = invitee.attendee?.imgUrl;
  if (photo && (isEmpty || !invitee.id)) return null;
  return <InviteePhoto address={photo} size={SIZE} />;
}
