/*
 * Makes up reviews for bookings and pushes them to `world.reviews`. The rating is rolled first,
 * since it decides which phrases are dealt and how likely the host is to answer. An instance
 * remembers the phrases it has dealt and the amenities it has praised, so one should serve all
 * bookings of a listing; a second would start afresh and could repeat them.
 */
import type { Booking } from '../Booking';
import { isOffered, type Listing } from '../Listing';
import type { Review } from '../Review';
import { amenities } from '../tables/amenities';
import { reviewPhrases } from '../tables/phrases';
import { HOUR, shifted } from '../time';
import type { User } from '../User';
import { nextId, type World } from '../World';
import type { Dice } from './Dice';

/**
 * By the id of the amenity itself, which is not that of a listing's offer of it.
 */
const praises = new Map(Object.values(amenities).map(({ amenity, praise }) => [amenity.id, praise]));

/** Writes the reviews of one listing, dealing its phrases so that they do not echo each other. */
export class Reviewer {
  private readonly dealHostPhrase: () => string;
  private readonly dealQuibble: () => string;
  private readonly dealLetdown: () => string;
  private readonly praised = new Set<number>();
  /** How often a visit here falls short of five stars. */
  private readonly slips: number;

  constructor(
    private readonly world: World,
    private readonly dice: Dice,
    private readonly listing: Listing,
    private readonly host: User,
  ) {
    this.dealHostPhrase = dice.deck(reviewPhrases.aboutHost);
    this.dealQuibble = dice.deck(reviewPhrases.quibbles);
    this.dealLetdown = dice.deck(reviewPhrases.letdowns);
    // A slip costs 7/6 of a star on average, so these lead to about 4.97, 4.91 and 4.77. Just the
    // last falls clearly short of the 4.9 that `isWellLoved` asks for.
    this.slips = dice.pick([0.03, 0.08, 0.2]);
  }

  reviewListing(booking: Booking, guest: User, opening: string): void {
    const { dice, host } = this;
    const rating = dice.chance(this.slips) ? dice.pick([4, 4, 4, 4, 4, 3]) : 5;
    const comment = this.comment(booking, rating, opening).replace('{host}', host.firstName);
    const review = this.add(booking, 'listing', guest, host, rating, comment);
    if (dice.chance(rating === 5 ? 0.15 : 0.6)) {
      const text = dice.pick(rating === 5 ? reviewPhrases.thanks : reviewPhrases.apologies);
      review.response = {
        text: text.replace('{guest}', guest.firstName),
        at: shifted(review.createdAt, 5 * HOUR),
      };
    }
  }

  reviewGuest(booking: Booking, guest: User): void {
    const comment = this.dice.pick(reviewPhrases.aboutGuest).replace('{guest}', guest.firstName);
    this.add(booking, 'guest', this.host, guest, 5, comment);
  }

  private comment(booking: Booking, rating: number, opening: string): string {
    if (rating === 3) return this.dealLetdown();
    if (rating === 4) return `${opening} ${this.dealQuibble()}`;
    // Each optional part brings its own leading space, so that an empty one leaves no gap when
    // they are joined. `praise` may come back empty even when its roll succeeds.
    const praise = this.dice.chance(0.55) ? this.praise(booking) : '';
    const aboutHost = this.dice.chance(0.55) ? ` ${this.dealHostPhrase()}` : '';
    const ending = this.dice.chance(0.25) ? ` ${this.dice.pick(reviewPhrases.endings)}` : '';
    return [opening, praise, aboutHost, ending].join('');
  }

  /** Only of what the guest had: the free amenities and those paid for. */
  private praise({ amenityIds }: Booking): string {
    // The first that fits in the listing's order, not a random one, so the praise moves down the
    // list from review to review and stops once nothing new is left.
    const enjoyed = this.listing.amenities.find(
      (offer) =>
        isOffered(offer) &&
        (offer.price === 0 || amenityIds.includes(offer.id)) &&
        !this.praised.has(offer.id),
    );
    if (!enjoyed) return '';
    this.praised.add(enjoyed.id);
    return ` ${praises.get(enjoyed.amenity.id)}`;
  }

  private add(
    booking: Booking,
    about: Review['about'],
    author: User,
    recipient: User,
    rating: number,
    comment: string,
  ) {
    const review: Review = {
      id: nextId(this.world, 'review'),
      about,
      bookingId: booking.id,
      listingId: booking.listingId,
      authorId: author.id,
      recipientId: recipient.id,
      rating,
      comment,
      createdAt: shifted(booking.end, this.dice.between(1, 30) * HOUR),
      response: null,
    };
    this.world.reviews.push(review);
    return review;
  }
}
