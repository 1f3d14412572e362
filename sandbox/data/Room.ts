/** The conversation between a guest and a host about one listing. */
export interface Room {
  id: number;
  listingId: number;
  guestId: number;
  hostId: number;
  /** The participants who have not read its last message. */
  unreadBy: number[];
}
