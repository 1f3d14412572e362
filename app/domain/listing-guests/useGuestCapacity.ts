import type { HostAdditionalPoolDetailsEnteredEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import type { GetListingMaxGuestsQuery } from '@/core/graphql/generated';
import { useLazyQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { useFormQuery } from '@/core/graphql/useFormQuery';
import { useRepeatableMutation } from '@/core/graphql/useRepeatableMutation';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { Logger } from '@/core/logging/Logger';
import { toLogJson } from '@/core/logging/toLogJson';
import { dropStepChoice, useStepChoice } from '@/core/onboarding/useStepChoice';
import { tellRefusal } from '@/core/toast/tellRefusal';
import { trackListingGuests } from '@/domain/hosting/tracking/trackListingGuests';
import { ruleIds } from '@/domain/listings/ruleIds';
import { readListingType } from '@/domain/listings/type-names/readListingType';
import { getListingMaxGuests, getTiers, saveListingMaxGuests, savePoolRule } from './guestDocuments';
import { resolvePetsRule } from './resolvePetsRule';

type Options = {
  listingId: string | number | undefined;
  enteredFrom: EnteredFrom;
};

type Save = {
  exit?: boolean;
  /** Without it, what the host has said about pets stays as it is. */
  petAllowed?: boolean;
  petsCanSwim?: boolean;
  /** Also for a new listing, whose host will not be asked about pets. */
  keepsPetsRule?: boolean;
};

type Stored = NonNullable<GetListingMaxGuestsQuery['myPool']>;
type Answer = Parameters<typeof readMutationAnswer>[0];

const SAVED = { doneStatuses: ['POOL_DATA_SAVED'] };

/** The largest party that a listing takes, and what the marketplace knows about parties of that size. */
export function useGuestCapacity({ listingId, enteredFrom }: Options) {
  const id = Number(listingId);
  const skip = !listingId;
  const tierQuery = useFormQuery(getTiers, { variables: { input: { listingId: `${listingId}` } }, skip });
  const storedQuery = useFormQuery(getListingMaxGuests, { variables: { id }, skip });
  const [askStored] = useLazyQuery(getListingMaxGuests, ownErrors);
  const [sendRules, ruleSave] = useRepeatableMutation(savePoolRule);
  const [sendGuests, guestSave] = useRepeatableMutation(saveListingMaxGuests);

  const answer = tierQuery.data?.defaultMaxGuestCountTiers;
  const known = answer?.__typename === 'GetDefaultMaxGuestCountTiersResponse' ? answer : undefined;
  const stored = storedQuery.data?.myPool;
  const partiesForbidden = stored?.rules.some(({ id, active }) => active && id === ruleIds.parties);
  const [chosen, setMaxGuests] = useStepChoice<number>(listingId, 'guests', stored?.max_guests);
  const [partiesChosen, setPartiesAllowed] = useStepChoice<boolean>(listingId, 'parties', partiesForbidden);
  const loading = tierQuery.loading || storedQuery.loading;
  const hasLoaded = !!known && !!stored;
  // A listing that is only being made has 0.
  const maxGuests = hasLoaded ? (chosen ?? (stored.max_guests || known.defaultMaxGuestCount)) : undefined;

  const isHome = stored?.listingType?.name === 'home';

  /** Whether it was saved; if not, the host has read why. */
  async function save({ exit = false, ...pets }: Save = {}): Promise<boolean> {
    if (!maxGuests) return tellUnsaved({ error: new Error('Max guests not resolved') });

    const hasSignedOut = watchSession();
    // The rules have a form of their own, whose answers would be lost if this save sent older ones.
    const latest = await askStored({ variables: { id } });
    if (hasSignedOut()) return false;
    const listing = latest.data?.myPool;
    if (!listing) return tellUnsaved(latest);

    const listingType = listing.listingType?.name;
    const rules = listRules(listing, partiesChosen);
    if (listingType === 'home') {
      const data = { pool_id: `${listingId}`, pool_rules_id: rules };
      const outcome = await sendRules({ variables: { data } });
      if (hasSignedOut()) return false;
      if (!readMutationAnswer(outcome, { mayBeAnything: true }).done) return tellUnsaved(outcome);
    }

    const guests = describeGuests(listing, pets);
    const data = { pool_id: id, max_number_guest: maxGuests, ...guests };
    const outcome = await sendGuests({ variables: { data } });
    if (hasSignedOut()) return false;
    if (!readMutationAnswer(outcome, SAVED).done) return tellUnsaved(outcome);
    for (const name of ['guests', 'parties']) dropStepChoice(listingId, name);

    trackListingGuests({
      enteredFrom,
      listingId,
      listingType,
      maxGuestsAmount: maxGuests,
      childrenAllowed: guests.children_allowed,
      infantsAllowed: guests.infant_allowed,
      partiesAllowed: !rules.includes(ruleIds.parties),
      petsRuleDetails: guests.pets_rule,
      pressedSaveExit: exit,
    });
    return true;
  }

  function retry() {
    for (const { reload } of [tierQuery, storedQuery]) reload();
  }

  return {
    listingType: readListingType(stored),
    tiers: known?.tiers ?? [],
    maxGuests,
    setMaxGuests,
    /** Larger parties than before have a price of their own, which is not the host's yet. */
    needsPrices:
      !!stored &&
      !!maxGuests &&
      maxGuests > stored.max_guests &&
      ['TIERED', 'DAILY_TIERED'].includes(stored.currentPoolPrice?.pricing_scheme ?? ''),
    /** Only a home is asked. */
    partiesAllowed: isHome ? (partiesChosen ?? !partiesForbidden) : undefined,
    setPartiesAllowed,
    save,
    loading,
    hasFailed: !loading && !hasLoaded,
    isMissing: answer?.__typename === 'ListingNotFoundError',
    retry,
    saving: ruleSave.loading || guestSave.loading,
  };
}

/** Everybody is welcome until the host says otherwise, which they are only asked once there is a number. */
function describeGuests(listing: Stored, { petAllowed, petsCanSwim, keepsPetsRule }: Save) {
  const isNew = !listing.max_guests;
  const petsRule =
    keepsPetsRule || (petAllowed === undefined && !isNew)
      ? listing.pets_rule
      : resolvePetsRule(listing.listingType?.name, petAllowed ?? true, petsCanSwim);
  return {
    children_allowed: isNew || listing.guests_children_allowed,
    infant_allowed: isNew || listing.guests_infants_allowed,
    pet_allowed: petsRule !== 'NotAllowed',
    pets_rule: petsRule,
  };
}

/** The ids of what guests may not do, with the host's latest answer about parties. */
function listRules(listing: Stored, partiesAllowed: boolean | undefined) {
  const rules = listing.rules.filter(({ active }) => active).map(({ id }) => id);
  if (partiesAllowed === undefined) return rules;
  const others = rules.filter((id) => id !== ruleIds.parties);
  return partiesAllowed ? others : [...others, ruleIds.parties];
}

function tellUnsaved(answer: Answer) {
  tellRefusal(answer, { ...SAVED, words: 'Error saving guests count, please try again' });
  Logger.ddReport({
    name: 'Onboarding guests',
    message: 'There was an issue saving a guest count',
    stacktrace: toLogJson(answer.error ?? answer.data),
  });
  return false;
}
