/*
 * Lets a host allow or refuse the posting of their listing on other sites, in a sheet that its
 * owner opens through a ref. The wrapper gives the form inside a way to dismiss the sheet; the
 * form loads the stored answer, lays the host's unsaved choice over it and sends that choice on
 * Done. Until an answer is known, a skeleton replaces the toggle and Done is disabled, while a
 * load that ends without one offers a retry. A refused save keeps the sheet open with the choice
 * intact.
 */
import { colors, presets, radius, Text } from 'korvane';
import { type RefObject, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { CustomToggle } from '@/components/controls/CustomToggle';
import { useSubmit } from '@/components/form/useSubmit';
import { LoadFailure } from '@/components/loader/LoadFailure';
import { SkeletonLoader } from '@/components/loader/SkeletonLoader';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { CustomSheet } from '@/components/sheet/snapping/CustomSheet';
import { moderateScale } from '@/components/theme/scaling';
import { SegmentService } from '@/core/analytics/SegmentService';
import type {
  IsListingOptedInQuery,
  IsListingOptedInQueryVariables,
  SetThirdPartyAddressOptInMutation,
  SetThirdPartyAddressOptInMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useApolloClient } from '@/core/graphql/hooks';
import { refetchOpenQueries } from '@/core/graphql/refetchOpenQueries';
import { useFormQuery } from '@/core/graphql/useFormQuery';
import { useRepeatableMutation } from '@/core/graphql/useRepeatableMutation';
import { Logger } from '@/core/logging/Logger';
import { toLogJson } from '@/core/logging/toLogJson';
import { hideToast } from '@/core/toast/showToast';
import { tellRefusal } from '@/core/toast/tellRefusal';

/**
 * Serves as both the visible text and the toggle's accessibility label, so a screen reader names
 * the switch by exactly what the host agrees to.
 */
const PERMISSION =
  'I give Lagunex permission to post my listing on third party sites, which may or may not include my address.';

type Question = {
  /** It comes by itself, right after going live: without an answer, nothing is allowed yet. */
  isOnboarding?: boolean;
  /** May still be on its way. */
  listingId?: number;
};

/** Asks a host whether other sites may show their listing. */
export const ThirdPartySitesSheet = ({
  sheetRef,
  onDismiss,
  ...question
}: Question & { sheetRef: RefObject<SheetHandle | null>; onDismiss?(): void }) => (
  <CustomSheet
    isModal
    sheetRef={sheetRef}
    onDismiss={onDismiss}
    accessibilityLabel="Third-party sites"
    canClose
    useScrollView
    addHorizontalSpacing
  >
    <Permission {...question} onDone={() => sheetRef.current?.dismiss()} />
  </CustomSheet>
);

const isListingOptedIn: TypedDocumentNode<IsListingOptedInQuery, IsListingOptedInQueryVariables> = gql`
  query isListingOptedIn($id: Int!) {
    myPool(id: $id) { id is_third_party_address_opted_in }
  }
`;

const setThirdPartyAddressOptIn: TypedDocumentNode<
  SetThirdPartyAddressOptInMutation,
  SetThirdPartyAddressOptInMutationVariables
> = gql`
  mutation setThirdPartyAddressOptIn($listingId: Int!, $isOptedIn: Boolean!) {
    setThirdPartyAddressOptIn(listingId: $listingId, isOptedIn: $isOptedIn)
  }
`;

/** Built anew each time that the sheet opens. */
function Permission({ isOnboarding = false, listingId, onDone }: Question & { onDone(): void }) {
  // Without a listing id, Number(undefined) would be NaN; the skip keeps that from being asked of
  // the server. The query runs once the id arrives.
  const { data, loading, reload } = useFormQuery(isListingOptedIn, {
    variables: { id: Number(listingId) },
    skip: !listingId,
  });
  // Stays undefined until the host moves the toggle, which is how saving tells an untouched form
  // from a deliberate "no".
  const [chosen, setChosen] = useState<boolean>();
  const stored = data?.myPool?.is_third_party_address_opted_in;
  // The host's own choice wins over the stored answer, and ?? lets a false from either count as an
  // answer. With chosen undefined and stored true the toggle is on; after a move to off, chosen is
  // false and stays so whatever is stored. With neither, onboarding falls back to false once
  // loading has ended, even after a failed load, and elsewhere the value stays undefined, meaning
  // unknown.
  const isAllowed = chosen ?? stored ?? (isOnboarding && !loading ? false : undefined);

  const client = useApolloClient();
  const [send] = useRepeatableMutation(setThirdPartyAddressOptIn);
  // The callback learns through isInFront whether the form that began the save is still the one
  // before the host, which decides below between closing and refreshing.
  const [save, isSaving] = useSubmit(async (isInFront) => {
    if (!listingId) return;
    // An untouched toggle has nothing to save, so Done just closes the sheet. This holds for the
    // onboarding default as well: its false is shown but not sent.
    if (chosen === undefined) return onDone();
    hideToast();
    const answer = await send({ variables: { listingId, isOptedIn: chosen } });
    if (!tellRefusal(answer, { words: 'Error opting in', mayBeAnything: true })) {
      // Closed meanwhile, the sheet may be open again, with what was stored before.
      return isInFront() ? onDone() : refetchOpenQueries(client, [isListingOptedIn]);
    }
    // Reached only when the save was refused. The host has been told by then, and neither the
    // sheet nor the choice was changed, so another press of Done sends the same value again.
    Logger.ddReport({
      name: 'Third party sites sheet',
      message: 'There was an issue third party address opt in',
      stacktrace: toLogJson(answer.error ?? answer.data),
    });
  });

  const isKnown = isAllowed !== undefined;
  // A missing id isn't a failure, as the listing may still be on its way: that case falls through
  // to the skeleton and a disabled Done. Only a finished load without any answer ends here.
  if (!isKnown && listingId && !loading) {
    return (
      <View style={styles.failed}>
        <LoadFailure message="Your choice did not load." onRetry={reload} />
      </View>
    );
  }

  return (
    <View style={styles.body}>
      <Text role="heading" preset="headline" weight="bold">
        Earn more by making your listing address public on third-party sites
      </Text>
      <Text preset="subheadline" color="secondary">
        Using third party sites can double the number of views your listing receives.
      </Text>
      <View style={[styles.permission, isSaving && styles.held]}>
        <Text preset="subheadline" style={styles.words}>
          {PERMISSION}
        </Text>
        {isKnown ? (
          <CustomToggle
            accessibilityLabel={PERMISSION}
            value={isAllowed}
            icon="Check"
            iconColor={colors.white}
            iconFillColor={colors['accent-500']}
            onValueUpdated={(allowsAccess) => {
              // Tracked at each move of the toggle, not at the save: switching on and off again
              // reports two events, even if the sheet is then closed without Done.
              SegmentService.client?.hostSelectedThirdPartyPublicAccess({ allowsAccess });
              setChosen(allowsAccess);
            }}
          />
        ) : (
          <SkeletonLoader width={54} height={30} style={styles.unknown} />
        )}
      </View>
      <Text preset="caption" color="secondary">
        You can change this selection anytime in setting.
      </Text>
      <Button
        preset="fullWidthBlue"
        text="Done"
        disabled={!listingId || !isKnown}
        loading={isSaving}
        onPress={save}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  failed: { height: 200, justifyContent: 'center' },
  body: { gap: presets[3], paddingBottom: presets[4] },
  permission: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    padding: presets[3],
    borderRadius: moderateScale(8),
    backgroundColor: `${colors['accent-500']}15`,
  },
  // No other choice can be made while one is being saved.
  held: { pointerEvents: 'none' },
  words: { flex: 1 },
  unknown: { borderRadius: radius.full },
});
