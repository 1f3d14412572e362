/*
 * Lets a host replace the cancellation policy of one listing. Two queries supply the listing's
 * current policy and the policies on offer, and listPolicies merges them into the rows shown. A
 * press on a row is kept as a local choice, which takes precedence over the current policy until
 * it is saved. Saving sends the chosen id, and the analytics event follows only when the server
 * has accepted it.
 */
import { colors, presets, radius, Text } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components/loader/SkeletonLoader';
import { HostAdditionalPoolDetailsEnteredEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import type {
  CancellationPoliciesQuery,
  CancellationPoliciesQueryVariables,
  GetListingDetailsForCancellationPolicyScreenQuery,
  GetListingDetailsForCancellationPolicyScreenQueryVariables,
  SavePoolCancellationPolicyMutation,
  SavePoolCancellationPolicyMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { useFormQuery } from '@/core/graphql/useFormQuery';
import { useRepeatableMutation } from '@/core/graphql/useRepeatableMutation';
import type { ScreenProps } from '@/core/navigation/routes';
import { tellRefusal } from '@/core/toast/tellRefusal';
import { FirstEditorFrame } from '@/domain/listing-editors/FirstEditorFrame';
import { useEditedListingId } from '@/domain/listing-editors/useEditedListingId';
import { useEditorSave } from '@/domain/listing-editors/useEditorSave';
import { isRetired, listPolicies, type PolicyRecord } from './listPolicies';
import { Policy } from './Policy';

/**
 * Merges this screen's parameters into the shared route map. They may be missing altogether, and
 * the id may be a number or a string, which is why the screen converts it before use.
 */
declare module '@/core/navigation/routes' {
  interface RootRoutes {
    CancellationPolicy: { listingId?: string | number } | undefined;
  }
}

export function CancellationPolicy({ route }: ScreenProps<'CancellationPolicy'>) {
  const listingId = useEditedListingId(route.params?.listingId?.toString());
  // The key remounts the editor when the listing changes, so a choice made for one listing can't
  // be saved to another.
  return <PolicyEditor key={listingId} listingId={listingId} />;
}

const TITLE = 'How chill are you with cancellations?';

/** Lets the host choose until when guests get a full refund. */
function PolicyEditor({ listingId }: { listingId: string | undefined }) {
  // Without an id the query is skipped, so the NaN that Number(undefined) gives is not sent.
  const listing = useFormQuery(getListingDetailsForCancellationPolicyScreen, {
    skip: !listingId,
    variables: { id: Number(listingId) },
  });
  // With notifyOnNetworkStatusChange, loading turns true again during a reload, so the skeleton
  // can return after "Try again".
  const offer = useQuery(cancellationPoliciesQuery, {
    notifyOnNetworkStatusChange: true,
    context: ownErrors.context,
  });
  const pool = listing.data?.poolPublic;
  const offered = offer.data?.cancellationPolicies;

  const current = pool?.cancellation_policy;
  // Until the offer has arrived this is an empty list, so there is no row to match the current
  // policy with.
  const rows = listPolicies(offered ?? [], current);
  // Stays undefined until the host presses a row. The current policy isn't copied into the state,
  // so it shows as chosen as soon as both queries have answered, without an effect to keep them in
  // step.
  const [choice, setChoice] = useState<PolicyRecord>();
  // A current policy with an id that is in no row gives undefined, and Save stays disabled until
  // the host picks one.
  const chosen = choice ?? rows.find(({ id }) => id === current?.id);

  const [send] = useRepeatableMutation(savePoolCancellationPolicy);
  // Resolves to true only after an accepted save. A false keeps the host on the screen with the
  // choice intact, ready for another try.
  async function save() {
    if (!listingId || !chosen) return false;
    const data = { pool_id: listingId, pool_cancellation_id: chosen.id };
    const answer = await send({ variables: { data } });
    const words = 'Your cancellation policy was not saved';
    // A true here means that the answer was a refusal or an error and that the host has been told.
    // POOL_DATA_SAVED is the status that counts as done.
    if (tellRefusal(answer, { words, doneStatuses: ['POOL_DATA_SAVED'] })) return false;
    // Has to come after the check above, or refused changes would be counted too. Without an
    // analytics client the event is skipped and the save still succeeds.
    SegmentService.client?.hostBookingCancellationPolicy({
      cancellationPolicy: chosen.title,
      enteredFrom: EnteredFrom.HostExistingListingManagement,
      listingId,
      pressedSaveExit: false,
      poolId: listingId,
    });
    return true;
  }
  const [submit, isSaving] = useEditorSave({ listingId, save });

  function retry() {
    // Reloads just the queries that have no data. If the listing arrived but the policies failed,
    // only the policies are requested again.
    for (const { data, reload } of [listing, offer]) if (!data) reload();
  }
  // Also true while either query is on its way, and when the listing query was skipped for want of
  // an id. That is why loading is handed to the frame separately.
  const hasFailed = !pool || !offered;

  // The rows keep the order listPolicies gave them. The last one is found by identity, which works
  // because both sides come from the same array. Disabling Save without a chosen policy matches
  // the guard in save.
  return (
    <FirstEditorFrame
      title={TITLE}
      listingId={listingId}
      skeleton={<PoliciesSkeleton />}
      loading={listing.loading || offer.loading}
      failure={
        hasFailed ? { message: "We couldn't load the cancellation policies.", onRetry: retry } : undefined
      }
      saveLabel="Save"
      saveDisabled={!chosen}
      saving={isSaving}
      onSave={submit}
    >
      <DeprecationNotice visible={isRetired(current)} />
      <View role="radiogroup" aria-label={TITLE}>
        {rows.map((policy) => (
          <Policy
            key={policy.id}
            policy={policy}
            handlePress={setChoice}
            isSelected={policy.hours === chosen?.hours}
            isDeprecated={isRetired(policy)}
            isLast={policy === rows.at(-1)}
          />
        ))}
      </View>
    </FirstEditorFrame>
  );
}

/**
 * The id of the current policy finds its row, and the hours tell whether it is the retired one.
 */
const getListingDetailsForCancellationPolicyScreen: TypedDocumentNode<
  GetListingDetailsForCancellationPolicyScreenQuery,
  GetListingDetailsForCancellationPolicyScreenQueryVariables
> = gql`
  query getListingDetailsForCancellationPolicyScreen($id: Int!) {
    poolPublic(id: $id) {
      id
      max_guests
      cancellation_policy { id title hours description }
    }
  }
`;

/**
 * The active flag is needed by listPolicies, which drops inactive policies unless the listing has
 * one of them.
 */
const cancellationPoliciesQuery: TypedDocumentNode<
  CancellationPoliciesQuery,
  CancellationPoliciesQueryVariables
> = gql`
  query cancellationPolicies {
    cancellationPolicies { id title description hours active }
  }
`;

/**
 * A refusal can arrive as an ordinary answer, so status and message are both requested: the first
 * decides the outcome, the second can be shown to the host.
 */
const savePoolCancellationPolicy: TypedDocumentNode<
  SavePoolCancellationPolicyMutation,
  SavePoolCancellationPolicyMutationVariables
> = gql`
  mutation savePoolCancellationPolicy($data: PoolCancellationPolicyInput!) {
    savePoolCancellationPolicy(data: $data) { status message }
  }
`;

/**
 * Used as React keys; the number of entries sets how many placeholder rows appear.
 */
const SKELETON_POLICIES = ['first', 'second', 'third'];

/**
 * Being accessible as a whole, it is read out as one "Loading" element instead of a series of
 * bars.
 */
const PoliciesSkeleton = () => (
  <View accessible aria-busy aria-label="Loading" style={styles.policies}>
    {SKELETON_POLICIES.map((name) => (
      <View key={name} style={styles.policy}>
        <SkeletonLoader width="40%" height={22} style={styles.words} />
        <SkeletonLoader height={40} style={styles.words} />
      </View>
    ))}
  </View>
);

/** Shown for a listing with the retired policy. */
const DeprecationNotice = ({ visible }: { visible: boolean }) =>
  visible && (
    <View style={styles.notice}>
      <Text preset="subheadline" color="secondary">
        <Text weight="bold">Note:</Text> We no longer support the “Not Chill” cancellation policy. Changing to
        a different option is recommended and permanent.
      </Text>
    </View>
  );

const styles = StyleSheet.create({
  policies: { gap: presets[5], paddingTop: presets[3] },
  policy: { gap: presets[2] },
  words: { borderRadius: radius.sm },
  notice: { padding: presets[3], borderRadius: radius.md, backgroundColor: colors['gray-3'] },
});
