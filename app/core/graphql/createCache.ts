import {
  type Cache,
  defaultDataIdFromObject,
  type FieldPolicy,
  InMemoryCache,
  type Reference,
  type StoreObject,
} from '@apollo/client/cache';
import type { DocumentNode } from 'graphql';
import { unionMembers } from './schemaFacts';
import { unfoldDocument } from './unfoldDocument';

const RECORD_LIFETIME_MS = 7 * 24 * 60 * 60 * 1000;

type KeyArgs = Extract<FieldPolicy['keyArgs'], readonly unknown[]>;
type Page = { data?: (Reference | StoreObject)[]; paginatorInfo?: { currentPage?: number } };

/** Rows move down to the next page as new ones come in, and would be listed twice. */
function joinRows(cached: Page | undefined, incoming: Page | undefined) {
  const seen = new Set<unknown>();
  return [...(cached?.data ?? []), ...(incoming?.data ?? [])].filter((row) => {
    const identity = '__ref' in row ? row.__ref : (row.id ?? row);
    return !seen.has(identity) && seen.add(identity);
  });
}

/** One list for each value of these arguments, which the first page starts anew. */
const listPer = (...keyArgs: KeyArgs): FieldPolicy<Page> => ({
  keyArgs,
  merge(cached, incoming, { args }) {
    const page = args?.data?.page ?? args?.page ?? 1;
    if (page === 1 || !cached || !incoming) return incoming;
    // One that was asked for before the list began anew would leave a gap.
    const isNext = (cached.paginatorInfo?.currentPage ?? page - 1) === page - 1;
    return isNext ? { ...incoming, data: joinRows(cached, incoming) } : cached;
  },
});

/** A server may not know what kind of space a listing is, and every text goes by it. */
const UNKNOWN_KIND = { __typename: 'ListingTypeRecord', id: '0', name: 'other', bookingReasonChoices: [] };
const listingType: FieldPolicy = { read: (cached) => (cached === null ? UNKNOWN_KIND : cached) };

/** A record that lacks one of its identifying fields is stored inside its parent. */
function identify(record: Readonly<StoreObject>): string | undefined {
  const by = (...fields: string[]) =>
    fields.every((field) => record[field] != null)
      ? [record.__typename, ...fields.map((field) => record[field])].join(':')
      : undefined;

  // Its id names a size of party, and every listing has a price of its own for it.
  if ('min_guests' in record || 'minGuestCount' in record) return undefined;

  switch (record.__typename) {
    case 'Sections':
    // The id names a question, and every listing has an answer of its own.
    case 'ListingTypeProperty':
    case 'RuleSetting':
    // A booking keeps the policy under which it was made.
    case 'PoolPrivate':
    case 'OnboardingScreen':
    case 'PostOnboardingStep':
    case 'ManageItem':
    case 'ManageNotification':
      return undefined;
    case 'PoolImage':
      return by('url');
    // Whoever has booked it keeps the price of then, and its host may ask another by now.
    case 'PoolPremiumAmenity':
      // Another server may name no price for what is free.
      return by('id') && [by('id'), record.price_amount, record.price_type].join(':');
    case 'SearchFilterChoice':
      return by('id', 'key');
    case 'ListingMessageTemplate':
      return record.eventName ? by('listingId', 'eventName') : by('id');
    default:
      return defaultDataIdFromObject(record);
  }
}

/** A cache whose records count as missing a week after they were last written. */
class AgingCache extends InMemoryCache {
  /** Oldest first. */
  private writtenAt = new Map<string, number>();
  private isWriting = false;

  constructor() {
    super({
      dataIdFromObject: (record) => {
        const id = identify(record);
        if (id && this.isWriting) {
          this.writtenAt.delete(id);
          this.writtenAt.set(id, Date.now());
        }
        return id;
      },
      // The cache warns of every fragment on a type that it doesn't know.
      possibleTypes: { AnyUnion: unionMembers },
      typePolicies: {
        Query: {
          fields: {
            completedTransactionsV2: listPer('data', ['start_date', 'end_date']),
            upcomingTransactions: listPer('data', ['start_date', 'end_date']),
            poolReviewsPaginated: listPer('pool_id', 'apply_ordering'),
            userReviewsPaginated: listPer('user_id'),
            // Lists that can get shorter: an ended pass and a followed tip are gone from the next answer.
            getActivePartnerships: { merge: false },
            guestPasses: { merge: false },
            guestPassesV2: { merge: false },
            listingPassesV2: { merge: false },
            listingPriceTiers: { merge: false },
            passHolders: { merge: false },
            marketingTips: { merge: false },
            performanceTips: { merge: false },
          },
        },
        // Records that lie in their parents, of which different queries ask for different fields: these are put together.
        ListingPassesForGuestOutput: { merge: true, fields: { availablePasses: { merge: false } } },
        AttendeeUser: { merge: true },
        // Only the owner of a list is told them, and may share another friend's list with the same people.
        FavCollaborator: { fields: { email: { merge: (known, told) => told || known || '' } } },
        GetListingBrandingResponse: { merge: true },
        OnboardingScreen: { merge: true, fields: { readProperties: { merge: false } } },
        // More lists that can get shorter: those of a changed booking, the members of a favourite list, a listing's
        // price tiers and extras, and the photos of its way in.
        Booking: {
          fields: {
            booking_invites: { merge: false },
            current_premium_amenities: { merge: false },
            paymentBreakdown: { merge: false },
          },
        },
        FavCollection: { fields: { collaboratorUsers: { merge: false } } },
        PoolPrice: { fields: { price_tiers: { merge: false }, daily_price_tiers: { merge: false } } },
        PoolPrivate: { merge: true, fields: { listingType } },
        PoolPublic: { fields: { enabled_premium_amenities: { merge: false }, listingType } },
        MyPool: { fields: { access_photos: { merge: false }, listingType } },
        // Only a search knows the distance; other answers about the same listing must not erase it.
        SearchPool: { fields: { distance: { merge: (cached, incoming) => incoming ?? cached ?? null } } },
      },
    });
  }

  private unfolded = new WeakMap<DocumentNode, DocumentNode>();

  /** The client sends and stores by what this returns. */
  override transformDocument(document: DocumentNode) {
    const known = this.unfolded.get(document);
    if (known) return known;
    const unfolded = unfoldDocument(document);
    this.unfolded.set(document, unfolded).set(unfolded, unfolded);
    return unfolded;
  }

  override write: InMemoryCache['write'] = (options) => {
    this.isWriting = true;
    try {
      return super.write({ ...options, query: this.transformDocument(options.query) });
    } finally {
      this.isWriting = false;
    }
  };

  override read = ((options: Cache.ReadOptions) => {
    this.expireOldRecords();
    return super.read({ ...options, query: this.transformDocument(options.query) });
  }) as InMemoryCache['read'];

  override diff = ((options: Cache.DiffOptions) => {
    this.expireOldRecords();
    return super.diff(options);
  }) as InMemoryCache['diff'];

  private expireOldRecords() {
    for (const [id, writtenAt] of this.writtenAt) {
      if (Date.now() - writtenAt <= RECORD_LIFETIME_MS) return;
      this.writtenAt.delete(id);
      // Emptied, not evicted: a list silently drops an evicted record, but goes to the server for an empty one.
      this.modify({
        id,
        broadcast: false,
        fields: (value, { fieldName, DELETE }) => (fieldName === '__typename' ? value : DELETE),
      });
    }
  }
}

export const createCache = () => new AgingCache();
