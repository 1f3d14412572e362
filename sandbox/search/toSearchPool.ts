/*
 * Turns one offer into the record a search result is sent as, converting cents to whole currency
 * units and file paths to full addresses. It filters no offers and leaves their order alone;
 * runSearch has done both and calls it only for the offers of the current page.
 */
import { awardsOf } from '../data/awards';
import { stillsOf, videoOf } from '../data/Listing';
import { averageRating, isWellLoved } from '../data/ratings';
import { dayText } from '../data/time';
import { hasDaysFrom } from '../passes/passTimes';
import { pricePass } from '../passes/pricePass';
import type { Offer } from './Offer';
import { booksAtOnce } from './offerTests';
import { milesBetween, type Position, roundedPosition } from './positions';
import type { Survey } from './Survey';

/**
 * The schema's `SearchPool`. For listings that were found in another way:
 *
 *     const [visit, survey] = [readVisit(input), takeSurvey(context)];
 *     listings
 *       .map((listing) => makeOffer(listing, visit, survey))
 *       .filter((offer) => suitsVisit(offer, visit))
 *       .map((offer) => toSearchPool(offer, survey));
 */
export function toSearchPool(offer: Offer, { origin, now, passesOf }: Survey, centre?: Position) {
  const { listing, reviews, freeDay } = offer;
  // Serves both the coordinates sent and the distance. `offersAround` measures its reach from the
  // same rounded point, so the distance shown agrees with the limit that was applied.
  const position = roundedPosition(listing);
  // Both pass fields below read this list, so a pass with no days left is missing from the types
  // and the prices alike.
  const passes = passesOf(listing).filter((pass) => hasDaysFrom(pass, listing, now));
  // The cover comes first, then the rest by index: with the cover at index 2, the order is 2, 0,
  // 1. `cover_image_url` relies on this by taking the first, and is undefined when there are no
  // stills.
  const photos = stillsOf(listing)
    .sort((a, b) => Number(b.cover) - Number(a.cover) || a.index - b.index)
    .map(({ path }) => origin + path);
  const video = videoOf(listing);
  return {
    id: listing.id,
    title: listing.title,
    country_code: listing.address.country,
    listing_type: listing.type,
    city: listing.address.city,
    state: listing.address.state,
    latitude_rounded: position.latitude,
    longitude_rounded: position.longitude,
    distance: centre && Math.round(milesBetween(centre, position) * 100) / 100,
    default_instant_booking: booksAtOnce(offer),
    max_guests: listing.maxGuests,
    pricing: {
      pricing_scheme: listing.pricing.scheme,
      price: offer.price / 100,
      discounted_price: offer.discountedPrice / 100,
      featured_promo_code_percent: offer.dealPercent,
      grand_opening_discount_percent: offer.openingPercent || undefined,
    },
    image_urls: photos,
    cover_image_url: photos[0],
    video_thumbnail_url: video && origin + video.path,
    video_playback_url: video && origin + video.playbackPath,
    rating: averageRating(reviews),
    review_count: reviews.length,
    is_new: offer.isNew,
    is_quality: isWellLoved(reviews),
    next_available_day: freeDay === undefined ? null : dayText(freeDay),
    badges: awardsOf(listing, reviews),
    passes: passes.map(({ type }) => type),
    passes_pricing: passes.map((pass) => ({ type: pass.type, price: pricePass(pass, now).total / 100 })),
  };
}
