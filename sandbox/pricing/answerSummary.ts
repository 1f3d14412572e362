import { findOwnBooking } from '../booking/findOwnBooking';
import { type Context, refuse } from '../context';
import { findVisibleListing } from '../data/access';
import { listingById, userById } from '../data/lookups';
import { searchSettingsOf } from '../search/searchSettings';
import { countedServices } from './countedServices';
import { moneyText } from './money';
import { findUpsell, type Plan, pricePlan } from './pricePlan';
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
  return { booking: undefined, listing, guest: viewer };
}

/** For a booking being put together, as booked, or with its changes. */
export function answerSummary(input: SummaryInput, context: Context) {
  const plan = findPlan(input, context);
  const { booking, listing, guest } = plan;
  const changed = input.include_pending_change ? booking?.change?.terms.price : undefined;
  // The listing comes along only with a plan. Without a pending change, its price is the booking's.
  const isAsBooked = booking && (input.include_pending_change || !input.pool_id);
  const price = changed ?? (isAsBooked ? booking.price : pricePlan(input, plan, context));
  return summarizePrice(price, {
    write: (amount) => moneyText(amount, listing.address.country, context.viewer?.country),
    forHost: input.display_for_host ?? false,
    services: booking ? countedServices(booking, input) : [],
    withFees: input.display_fees ?? true,
    withSections: input.include_display_sections ?? false,
    allInPricing: searchSettingsOf(context.world).allInPricing,
    earnsCredits: guest?.membership?.active ?? false,
    useKlarna: input.use_klarna ?? booking?.cardId === 'klarna',
    upsell: findUpsell(input.upsell_pass_id, listing, context),
  });
}
