import { findOwnBooking } from '../booking/findOwnBooking';
import { heldFor } from '../booking/holdAnew';
import { paymentsOf } from '../booking/refund';
import { servicesAfter } from '../booking/services';
import { openOfferFor } from '../booking/specialOffers';
import { type Context, refuse } from '../context';
import { findVisibleListing } from '../data/access';
import { type Booking, type BookingPrice, isInquiry } from '../data/Booking';
import type { Cents } from '../data/countries';
import { listingById, userById } from '../data/lookups';
import { searchSettingsOf } from '../search/searchSettings';
import { countedServices } from './countedServices';
import { moneyText } from './money';
import { findUpsell, type Plan, pricePlan, readVisit, toQuestion } from './pricePlan';
import type { SummaryInput } from './SummaryInput';
import { summarizePrice } from './summarizePrice';

function findPlan(input: SummaryInput, context: Context): Plan {
  const { world, viewer } = context;
  if (input.booking_id) {
    const { booking } = findOwnBooking(input.booking_id, context);
    return {
      booking,
      listing: listingById(world, booking.listingId),
      guest: userById(world, booking.guestId),
    };
  }
  const listing = findVisibleListing(context, input.pool_id ?? 0) ?? refuse('Listing not found.');
  // A host asks what any guest would pay, so their own credits and membership don't count.
  return { booking: undefined, listing, guest: viewer?.id === listing.hostId ? undefined : viewer };
}

/** Of a booking, its own part: other cards pay for what is added, and get their money back first. */
function paidViaKlarna(
  { total }: BookingPrice,
  { use_klarna }: SummaryInput,
  { booking }: Plan,
  { world }: Context,
): Cents {
  if (!booking || isInquiry(booking)) return use_klarna ? total : 0;
  const ways = booking.confirmedAt ? paymentsOf(world, booking) : heldFor(world, booking);
  return Math.min(total, ways.get('klarna') ?? 0);
}

/** An inquiry costs what its host offers, for whoever asks with that. Nobody names another price. */
function bookedPrice(booking: Booking, input: SummaryInput, plan: Plan, context: Context): BookingPrice {
  const offer = input.special_offer_price ? openOfferFor(context.world, booking.id) : undefined;
  if (!offer) return booking.price;
  return pricePlan({ ...toQuestion(booking), special_offer_price: offer.price / 100 }, plan, context);
}

/** For a booking being put together, as booked, or with its changes. */
export function answerSummary(input: SummaryInput, context: Context) {
  const plan = findPlan(input, context);
  const { booking, listing } = plan;
  const change = input.include_pending_change ? booking?.change?.terms : undefined;
  // The listing comes along only with a plan. Without a pending change, its price is the booking's.
  const isAsBooked = booking && (input.include_pending_change || !input.pool_id);
  const price =
    change?.price ??
    (isAsBooked ? bookedPrice(booking, input, plan, context) : pricePlan(input, plan, context));
  const terms = change ?? (isAsBooked ? booking : readVisit(input));
  return summarizePrice(price, {
    write: (amount) => moneyText(amount, listing.address.country, context.viewer?.country),
    forHost: input.display_for_host ?? false,
    services: booking
      ? countedServices({ ...booking, services: servicesAfter(booking, terms, context.now()) }, input)
      : [],
    withFees: input.display_fees ?? true,
    withSections: input.include_display_sections ?? false,
    allInPricing: searchSettingsOf(context.world).allInPricing,
    viaKlarna: paidViaKlarna(price, input, plan, context),
    upsell: findUpsell(input.upsell_pass_id, listing, context),
  });
}
