/*
 * Saves a pass and reports success as a boolean. When the request fails without a refusal from the
 * server, it reads the listing's passes back and compares them with what was sent, since the save
 * may have gone through.
 */
import { askServer } from '@/core/graphql/askServer';
import type { SavePassFormV3MutationVariables } from '@/core/graphql/generated';
import { useApolloClient, useMutation } from '@/core/graphql/hooks';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { ownErrors } from '@/core/graphql/ownErrors';
import { tellRefusal } from '@/core/toast/tellRefusal';
import {
  type PassForm,
  readPassFormV3Query,
  savePassFormV3Mutation,
} from '@/screens/App/host/pool-passes/passFormDocuments';

type Input = SavePassFormV3MutationVariables['input'];

/**
 * These are compared by value. The days are an array and need a comparison of their own.
 */
const TERMS = ['state', 'timeType', 'hoursPerMonth', 'discount', 'maxGuests', 'expirationType'] as const;

/**
 * The order of days is ignored: equal lengths and mutual members suffice, as long as no day is
 * listed twice.
 */
const holds = (form: PassForm, input: Input) =>
  form.type === input.type &&
  TERMS.every((term) => form[term] === input[term]) &&
  form.dayTypes.length === input.dayTypes.length &&
  form.dayTypes.every((day) => input.dayTypes.includes(day));

/** Answers whether the pass is saved. Where it isn't, the host has been told: `words`, and the reason. */
export function useSavePassForm() {
  const client = useApolloClient();
  const [savePass] = useMutation(savePassFormV3Mutation, ownErrors);

  return async (input: Input, words: string) => {
    const answer = await savePass({ variables: { input } });
    if (answer.error && !isServerRefusal(answer.error)) {
      // The yes may have been lost on its way.
      const { listingId } = input;
      // If this read brings no forms either, the first error is the one that the host is told.
      const forms = await askServer(client, readPassFormV3Query, { input: { listingId } });
      if (forms?.readPassFormV3.some((form) => holds(form, input))) return true;
    }
    return !tellRefusal(answer, { words });
  };
}
