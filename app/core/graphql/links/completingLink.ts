import { ApolloLink } from '@apollo/client';
import { tap } from 'rxjs';
import { listingNames, listNames, makeEmptyListing } from '@/core/graphql/schemaFacts';

const lists = new Set(listNames);
const listings = new Set(listingNames);

/** What was booked stays in sight with its money, when the listing is gone. Until when it can be cancelled is unknown. */
const makeFormerListing = () => ({
  ...makeEmptyListing(),
  title: 'This space is no longer listed',
  cancellation_policy: null,
});

/** Our types promise lists, and a booking its listing. Another server may say null for an empty list, or a deleted listing. */
export const completingLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(tap(({ data }) => complete(data))),
);

function complete(value: unknown) {
  if (typeof value !== 'object' || value === null) return;
  const record = value as Record<string, unknown>;
  for (const name in record) {
    if (record[name] !== null) complete(record[name]);
    else if (lists.has(name)) record[name] = [];
    else if (listings.has(name)) record[name] = makeFormerListing();
  }
}
