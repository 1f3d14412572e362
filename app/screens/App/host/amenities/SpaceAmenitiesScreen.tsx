/*
 * Lets a host edit what a listing offers. Two queries bring the listing's records and the
 * catalogue, and layOver merges them into sections with the host's edits applied in order. Edits
 * are kept as a list of changes, not as a changed copy, so they can be laid over newer records at
 * save time. A row or the add button picks the amenity for the bottom sheet, update appends the
 * outcome to the edits, and save sends the merged list. After a save without an answer, the
 * server's records are fetched before the next attempt.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { presets, radius } from 'korvane';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components';
import { askServer } from '@/core/graphql/askServer';
import type {
  GetHostListingTypeAmenitiesQuery,
  GetHostListingTypeAmenitiesQueryVariables,
  SaveListingPremiumAmenitiesMutation,
  SaveListingPremiumAmenitiesMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useApolloClient, useMutation } from '@/core/graphql/hooks';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { ownErrors } from '@/core/graphql/ownErrors';
import { useFormQuery } from '@/core/graphql/useFormQuery';
import type { RootStackParamList } from '@/core/navigation/routes';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { tellRefusal, tellUndone, UNCERTAIN } from '@/core/toast/tellRefusal';
import { FirstEditorFrame } from '@/domain/listing-editors/FirstEditorFrame';
import { useEditedListingId } from '@/domain/listing-editors/useEditedListingId';
import { useEditorSave } from '@/domain/listing-editors/useEditorSave';
import { getListingAmenitiesDetails } from '@/domain/listings/amenities/getListingAmenitiesDetails';
import { premiumAmenitiesFragment } from '@/domain/listings/listingFragments';
import { AmenityBottomSheet } from './AmenityBottomSheet';
import {
  type AmenityItem,
  CUSTOM_AMENITY_TITLE_MAX_LENGTH,
  createCustomAmenity,
  isCustomAmenity,
  isOfListing,
} from './AmenityItem';
import { AmenitySectionList } from './AmenitySectionList';
import {
  type AmenityEdit,
  isListed,
  isNewCustom,
  organizeByCategory,
  processAmenities,
  updateSections,
} from './amenitySections';
import { trackAmenitiesSaved, trackAmenityAdded } from './trackAmenities';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    SpaceAmenities:
      | { listingId?: string; enteredFrom?: string; pool?: unknown; poolId?: string; fromMyPool?: boolean }
      | undefined;
  }
}

/** What a listing offers its guests, free or for a fee. */
export function SpaceAmenitiesScreen() {
  const { params } = useRoute<RouteProp<RootStackParamList, 'SpaceAmenities'>>();
  const listingId = useEditedListingId(params?.listingId);
  // Another listing id remounts the editor, so edits, an open sheet and the uncertain flag never
  // carry over from one listing to the next.
  return <AmenitiesEditor key={listingId} listingId={listingId} enteredFrom={params?.enteredFrom} />;
}

const UNSAVED = 'Error saving amenities';

type Props = { listingId: string | undefined; enteredFrom?: string };

function AmenitiesEditor({ listingId, enteredFrom }: Props) {
  // NaN without a listing id, which is why both queries are skipped then.
  const id = Number(listingId);
  const skip = !listingId;
  const offered = useFormQuery(getListingAmenitiesDetails, { skip, variables: { id } });
  const catalogue = useFormQuery(getHostListingTypeAmenities, {
    skip,
    variables: { listingId: listingId ?? '' },
  });
  const listing = offered.data?.poolPublic;
  const kinds = catalogue.data?.premiumAmenities;
  const loading = offered.loading || catalogue.loading;

  /** In their order, to be laid over whatever the listing has by then. */
  const [edits, setEdits] = useState<readonly AmenityEdit[]>([]);
  // Gives undefined until both the records and the catalogue are there. The screen takes missing
  // sections as nothing to show, and save as nothing it can send.
  const layOver = (stored: typeof listing, changes: typeof edits) =>
    stored && kinds
      ? changes.reduce(
          updateSections,
          organizeByCategory(processAmenities(stored.enabled_premium_amenities, kinds)),
        )
      : undefined;
  const sections = layOver(listing, edits);

  const client = useApolloClient();
  /** A save that got no answer may have succeeded. Before the next one, we ask the server what it has. */
  const isUncertain = useRef(false);

  // The amenity as it was when its sheet opened, which update stores as the edit's before.
  // Undefined keeps the sheet closed.
  const [edited, setEdited] = useState<AmenityItem>();
  const [send] = useMutation(saveListingPremiumAmenities, ownErrors);
  const event = { listingId: id, countryCode: listing?.country_code };

  function update(amenity: AmenityItem) {
    if (!sections) return;
    setEdits([...edits, { before: edited, after: amenity }]);
    // A custom amenity is reported only when it is saved.
    if (amenity.enable && isListed(sections, amenity)) trackAmenityAdded(amenity, { ...event, enteredFrom });
  }

  // Without doubt about the last save, the loaded listing will do and no request is made. The flag
  // falls only when the server has answered with the listing, so after a failed question the next
  // save asks again.
  async function findStored() {
    if (!isUncertain.current) return listing;
    const now = await askServer(client, getListingAmenitiesDetails, { id });
    if (now?.poolPublic) isUncertain.current = false;
    return now?.poolPublic;
  }

  // Resolves to true only when the save went through; every other way out has shown the host a
  // toast. The edits come in as an argument because the second try needs a list that the state
  // does not hold yet.
  async function save(changes = edits, isSecondTry = false): Promise<boolean> {
    const current = layOver(await findStored(), changes);
    if (!current) return !tellUndone({ done: false, message: UNCERTAIN });
    const amenities = current.flatMap(({ data }) => data).filter(isOfListing);
    // Checked before sending, so one name that is too long holds back the whole list.
    if (amenities.some(isNameTooLong)) {
      const text1 = `Custom amenity name cannot be longer than ${CUSTOM_AMENITY_TITLE_MAX_LENGTH} characters`;
      showToast({ type: ToastTypes.API_ERROR, text1 });
      return false;
    }
    const data = amenities.map((amenity) => mapData(amenity, id));
    const answer = await send({ variables: { data, pool_id: id } });
    // A refusal is a definite answer and is told below. Any other error leaves open whether the
    // list was stored.
    if (answer.error && !isServerRefusal(answer.error)) {
      isUncertain.current = true;
      // As it was sent, a new one can be told by its name, whatever the host calls it later.
      const added = new Set(
        changes
          .map(({ after }) => after)
          .filter(isNewCustom)
          .map(({ tempId }) => tempId),
      );
      // Several edits of one new amenity become a single one without a before, holding what was
      // sent. If Lemonade was stored, updateSections then finds it by name and takes over its
      // record, instead of adding a second Lemonade. A later rename to Iced tea is a further edit
      // on top. Whatever was not sent drops out.
      const again = [
        ...changes.filter(({ after }) => !added.has(after.tempId)),
        ...amenities.filter(({ tempId }) => added.has(tempId)).map((after) => ({ after })),
      ];
      setEdits(again);
      // The list is passed on directly, as setEdits shows only in the next render. The flag limits
      // this to one repeat, after which the host is told.
      if (!isSecondTry) return save(again, true);
    }
    // Edits are kept after a refusal, so the host can correct them and save again.
    if (tellRefusal(answer, { words: UNSAVED, doneType: 'PoolPremiumAmenityResponse' })) return false;
    trackAmenitiesSaved(current, event);
    showToast({ type: ToastTypes.API_SUCCESS, text1: 'Successfully saved' });
    return true;
  }
  // The arrow lets save start with its defaults, whatever the hook calls it with.
  const [submit, saving] = useEditorSave({ listingId, save: () => save() });

  // Reloads just the query that has no data, so an answer that did arrive is kept.
  function retry() {
    for (const { data, reload } of [offered, catalogue]) {
      if (!data) reload();
    }
  }

  return (
    <>
      <FirstEditorFrame
        title="What amenities are you offering to guests?"
        listingId={listingId}
        skeleton={<AmenitiesSkeleton />}
        loading={!sections && loading}
        failure={sections ? undefined : { message: 'We couldn’t load your amenities.', onRetry: retry }}
        saveLabel="Save amenities"
        saving={saving}
        onSave={submit}
      >
        {sections && (
          <AmenitySectionList
            sections={sections}
            countryCode={listing?.country_code}
            onPress={setEdited}
            onCustomAmenityAddPress={() => setEdited(createCustomAmenity())}
          />
        )}
      </FirstEditorFrame>
      {edited && (
        <AmenityBottomSheet
          key={edited.tempId}
          amenity={edited}
          onUpdate={update}
          onDismiss={() => setEdited(undefined)}
        />
      )}
    </>
  );
}

/**
 * A name of 50 characters passes and one of 51 does not. An amenity that is switched off cannot
 * block the save.
 */
const isNameTooLong = (amenity: AmenityItem) =>
  isCustomAmenity(amenity) && amenity.enable && amenity.title.length > CUSTOM_AMENITY_TITLE_MAX_LENGTH;

/**
 * Drops the two fields that exist for the screen alone and turns ids into numbers. A null id marks
 * an amenity without a record. An undefined price type is left out of the JSON, where null would
 * be sent.
 */
const mapData = ({ tempId, iconName, id, ...amenity }: AmenityItem, listingId: number) => ({
  ...amenity,
  id: id === undefined ? null : Number(id),
  pool_id: listingId,
  amenity_id: Number(amenity.amenity_id),
  price_type: amenity.price_type ?? undefined,
});

/** All amenities that the catalogue has for this type of listing. */
const getHostListingTypeAmenities: TypedDocumentNode<
  GetHostListingTypeAmenitiesQuery,
  GetHostListingTypeAmenitiesQueryVariables
> = gql`
  query getHostListingTypeAmenities($listingId: ID!) {
    premiumAmenities(listingId: $listingId) {
      id
      name
      icon
      active
      image
      category
      premium
    }
  }
`;

/**
 * The fragment is spread by name in the selection, so its definition has to be appended to the
 * document.
 */
const saveListingPremiumAmenities: TypedDocumentNode<
  SaveListingPremiumAmenitiesMutation,
  SaveListingPremiumAmenitiesMutationVariables
> = gql`
  mutation saveListingPremiumAmenities($data: [PremiumAmenityInput]!, $pool_id: Int!) {
    saveListingPremiumAmenities(data: $data, pool_id: $pool_id) {
      status
      pool_premium_amenity { ...PremiumAmenities }
    }
  }
  ${premiumAmenitiesFragment}
`;

/**
 * One entry makes one placeholder row, and the uneven widths stand for titles of different
 * lengths.
 */
const SKELETON_WIDTHS = ['45%', '30%', '55%', '35%', '40%', '50%', '30%'] as const;

/** Has the size of the first section. */
const AmenitiesSkeleton = () => (
  <View accessible aria-busy aria-label="Loading amenities">
    <SkeletonLoader width="40%" height={22} style={styles.words} />
    {SKELETON_WIDTHS.map((width, row) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the rows are all the same
      <View key={row} style={styles.row}>
        <SkeletonLoader width={40} height={40} style={styles.round} />
        <View style={styles.title}>
          <SkeletonLoader width={width} height={16} style={styles.words} />
        </View>
        <SkeletonLoader width={68} height={32} style={styles.round} />
      </View>
    ))}
  </View>
);

/**
 * Rows are 64 high, the least height of a real row, so the list moves little when it replaces the
 * skeleton.
 */
const styles = StyleSheet.create({
  row: { height: 64, flexDirection: 'row', alignItems: 'center', gap: presets[3] },
  title: { flex: 1 },
  words: { borderRadius: radius.sm },
  round: { borderRadius: radius.full },
});
