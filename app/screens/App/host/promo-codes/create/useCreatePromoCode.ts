/*
 * Makes a promo code on the server and tells the form either the new code or a reason to show. A
 * success refreshes the open lists and makes sure that the code is in the cached one. When an
 * answer is lost, the code may exist already, so this and later failed tries look for it among the
 * listing's codes before they report a failure.
 */
import { useRef } from 'react';
import { askServer } from '@/core/graphql/askServer';
import type { GraphQLClient } from '@/core/graphql/clientRef';
import type { CreateListingPromocodeInput } from '@/core/graphql/generated';
import { useApolloClient, useMutation } from '@/core/graphql/hooks';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { ownErrors } from '@/core/graphql/ownErrors';
import { refetchOpenQueries } from '@/core/graphql/refetchOpenQueries';
import { tellRefusal } from '@/core/toast/tellRefusal';
import {
  createListingPromocodeMutation,
  type ListingPromocode,
  listingPromoCodesQuery,
} from '@/domain/hosting/promo-codes/promoCodeDocuments';

const NAME_TAKEN =
  'This code name is already in use. Please use a new code name when making a new promo code.';

type Input = CreateListingPromocodeInput & { listingId: string };

/** The new code, or the reason to show in the form. */
type Outcome = { promo?: ListingPromocode; refusal?: string };

export function useCreatePromoCode() {
  const client = useApolloClient();
  const [create] = useMutation(createListingPromocodeMutation, ownErrors);
  // Kept between tries and not set back: the try that finds the name taken is a later call than
  // the one whose answer was lost.
  const hasLostAnswer = useRef(false);

  return async (input: Input): Promise<Outcome> => {
    const answer = await create({ variables: { input } });
    const result = answer.data?.createListingPromocode;
    if (result?.__typename === 'CreateListingPromocodeResponse') {
      // Comes first, so that `addToList` sees the fetched list and adds the code only if it is
      // still absent.
      await refetchOpenQueries(client, [listingPromoCodesQuery]);
      addToList(client, input.listingId, result.result);
      return { promo: result.result };
    }

    // The code may have been made all the same; then the next try finds its name taken.
    if (answer.error && !isServerRefusal(answer.error)) hasLostAnswer.current = true;
    const promo = hasLostAnswer.current ? await findCode(client, input) : undefined;
    if (promo) return { promo };

    if (result?.__typename === 'BaseError' && result.message)
      return { refusal: result.message.includes('already exists') ? NAME_TAKEN : result.message };
    tellRefusal(answer);
    // Neither a code nor a reason: the failure has been told already, and the form just stays.
    return {};
  };
}

/** Shows the code in its listing's list where that could not be fetched again. */
function addToList(client: GraphQLClient, listingId: string, promo: ListingPromocode) {
  const list = { query: listingPromoCodesQuery, variables: { input: { listingId } } };
  client.cache.updateQuery(list, (data) => {
    const answer = data?.hostListingPromocodes;
    // Returning undefined leaves the cache as it is. A list that never loaded must not turn into
    // one that seems to hold this code alone.
    if (answer?.__typename !== 'GetListingPromocodesResponse') return undefined;
    if (answer.promocodes.some(({ id }) => id === promo.id)) return undefined;
    return { hostListingPromocodes: { ...answer, promocodes: [promo, ...answer.promocodes] } };
  });
}

async function findCode(client: GraphQLClient, input: Input) {
  const data = await askServer(client, listingPromoCodesQuery, { input: { listingId: input.listingId } });
  const answer = data?.hostListingPromocodes;
  if (answer?.__typename !== 'GetListingPromocodesResponse') return undefined;
  return answer.promocodes.find((code) => isOf(input, code));
}

/**
 * The name alone is not enough, since an older code may have it with other terms; then the refusal
 * stands. A missing rule limit counts as 1, and dates are compared as moments, so "00:00:00Z"
 * equals "00:00:00.000Z".
 */
const isOf = (input: Input, code: ListingPromocode) =>
  code.name === input.name &&
  code.discountPercent === input.discountPercent &&
  code.maxRedemptions === input.maxRedemptions &&
  (code.redemptionRuleLimit ?? 1) === input.redemptionRuleLimit &&
  Date.parse(code.expirationDate) === Date.parse(input.expirationDate);
