export interface Review {
  id: number;
  /** A guest reviews the listing, its host the guest. */
  about: 'listing' | 'guest';
  bookingId: number;
  listingId: number;
  authorId: number;
  /** The other side of the booking. */
  recipientId: number;
  rating: number;
  comment: string;
  createdAt: Date;
  /** The host's public answer. */
  response: { text: string; at: Date } | null;
}
