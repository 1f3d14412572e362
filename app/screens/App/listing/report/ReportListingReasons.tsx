/*
 * Asks for a reason, sends it with the listing's id and moves on to the thanks if the server
 * accepts. `useSubmit` wraps the sending and supplies the flag that swaps the form for a loader. A
 * failed request and a refusing answer end alike: the guest is told, the log gets an entry, and
 * the form returns with the choice intact.
 */
import { colors } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DotsLoader, type Reason, ReasonSelect, useSubmit } from '@/components';
import type { ReportListingMutation, ReportListingMutationVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useMutation } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { Logger } from '@/core/logging/Logger';
import { tellRefusal } from '@/core/toast/tellRefusal';
import type { ReportProps } from './ReportRoutes';
import { ReportStep } from './ReportStep';

const TITLE = 'Why are you reporting this listing?';
const FAILED = 'Error reporting listing';

export function ReportListingReasons({ navigation, route }: ReportProps<'ReportListing'>) {
  const { listingId } = route.params;
  // Undefined until the guest chooses, which keeps Submit disabled.
  const [reason, setReason] = useState<Reason>();
  const [sendReport] = useMutation(reportListing, ownErrors);

  const [submit, isSending] = useSubmit(async () => {
    if (!reason) return;
    const answer = await sendReport({ variables: { listingId, reason: reason.label } });
    // Success is the case in which `tellRefusal` finds nothing to tell. The general words are
    // passed only when there is no error, so that an error can speak with its own message.
    if (!tellRefusal(answer, { words: answer.error ? undefined : FAILED })) {
      // Replacing this step, rather than pushing onto it, keeps a form already sent from being
      // reached by going back.
      navigation.replace('ReportSuccessful');
      return;
    }
    // The log gets the error if the request failed, otherwise the answer that refused.
    const { data, error } = answer;
    Logger.ddReport({
      name: 'Report Listing',
      message: FAILED,
      stacktrace: error ?? data?.reportListing,
    });
  });

  // Unmounting the form would draw a new random order and lose the visible selection, while
  // `reason` still held the old one.
  return (
    <View style={styles.step}>
      {/* Hidden rather than gone, so that the reasons keep their order should the report fail. */}
      <View style={isSending ? styles.hidden : styles.step}>
        <ReportStep title={TITLE} action={{ children: 'Submit', disabled: !reason, onPress: submit }}>
          <ReasonSelect
            randomizeReasons
            reasons={reportListingReasons}
            selectedBackgroundColor={colors['blackAlpha-full']}
            accessibilityLabel={TITLE}
            onSelect={setReason}
          />
        </ReportStep>
      </View>
      {isSending && (
        <View style={styles.loader}>
          <DotsLoader />
        </View>
      )}
    </View>
  );
}

/**
 * A refusal arrives as a false flag with no words of its own.
 */
const reportListing: TypedDocumentNode<ReportListingMutation, ReportListingMutationVariables> = gql`
  mutation reportListing($reason: String!, $listingId: ID!) {
    reportListing(reason: $reason, listingId: $listingId) { succeeded }
  }
`;

/** The server gets the label. */
export const reportListingReasons: readonly Reason[] = [
  { label: "It's inaccurate or incorrect" },
  { label: "It's not a real place to rent" },
  { label: "It's a scam" },
  { label: "It's offensive" },
  { label: 'Other', mustBeLast: true },
];

const styles = StyleSheet.create({
  step: { flex: 1 },
  hidden: { display: 'none' },
  loader: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
