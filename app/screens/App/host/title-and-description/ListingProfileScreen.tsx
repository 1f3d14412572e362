/*
 * Lets a host change a listing's title and description in one form with one save. A field shows
 * the stored text until it is typed in, and from then on the typed one, so a query result that
 * arrives later can't replace the host's words. A save sends both texts together, and is tracked
 * only once it has not been refused.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { presets, radius } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { StaticTextAreaInput } from '@/components/form/text/StaticTextAreaInput';
import { SkeletonLoader } from '@/components/loader/SkeletonLoader';
import { wordForSpace } from '@/components/utils/text/wordForSpace';
import { HostAdditionalPoolDetailsEnteredEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import type {
  GetListingDetailsForProfileScreenQuery,
  GetListingDetailsForProfileScreenQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useFormQuery } from '@/core/graphql/useFormQuery';
import { useRepeatableMutation } from '@/core/graphql/useRepeatableMutation';
import type { RootStackParamList } from '@/core/navigation/routes';
import { tellRefusal } from '@/core/toast/tellRefusal';
import { trackListingProfile } from '@/domain/hosting/tracking/trackListingProfile';
import { FirstEditorFrame } from '@/domain/listing-editors/FirstEditorFrame';
import { useEditedListingId } from '@/domain/listing-editors/useEditedListingId';
import { useEditorSave } from '@/domain/listing-editors/useEditorSave';
import { useKnownListingType } from '@/domain/listing-editors/useKnownListingType';
import { savePoolInfo } from '@/domain/listing-texts/listingTextDocuments';
import { readListingType } from '@/domain/listings/type-names/readListingType';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ListingProfileScreen: { listingId?: string } | undefined;
  }
}

const SUBTITLE =
  "Make your pool stand out from the rest with a unique title and an informative description about your listing and the experience you're offering.";
/**
 * The usual limits of the two fields, not absolute ones: longest raises them for a text that is
 * already over.
 */
const MAX_TITLE_LENGTH = 42;
const MAX_DESCRIPTION_LENGTH = 3000;

export function ListingProfileScreen() {
  const { params } = useRoute<RouteProp<RootStackParamList, 'ListingProfileScreen'>>();
  const listingId = useEditedListingId(params?.listingId);
  // The key builds the form anew when the listing changes, so words typed for one listing can't be
  // saved to another.
  return <ListingProfile key={listingId} listingId={listingId} />;
}

function ListingProfile({ listingId }: { listingId: string | undefined }) {
  // Without an id the query is skipped, as Number(undefined) is NaN. The listing then stays
  // undefined, which also holds back the save.
  const { data, loading, reload } = useFormQuery(getListingDetailsForProfileScreen, {
    variables: { id: Number(listingId) },
    skip: !listingId,
  });
  const listing = data?.myPool;
  const knownType = useKnownListingType(listingId);
  const [typed, setTyped] = useState<{ title?: string; description?: string }>({});
  // An empty string is a typed text too and ?? keeps it, so a cleared description stays empty
  // instead of turning back into the stored one. A null from the server is shown as an empty
  // field.
  const title = typed.title ?? listing?.title ?? '';
  const description = typed.description ?? listing?.description ?? '';

  const [send] = useRepeatableMutation(savePoolInfo);
  const [submit, saving] = useEditorSave({
    listingId,
    async save() {
      // Before the listing has loaded, a field that wasn't typed in is an empty string, and
      // sending it would overwrite the stored text.
      if (!listingId || !listing) return false;
      const answer = await send({ variables: { data: { pool_id: listingId, name: title, description } } });
      // A refused save ends here, before it is tracked.
      if (tellRefusal(answer, { doneStatuses: ['POOL_DATA_SAVED'] })) return false;
      trackListingProfile({
        listingId,
        listingType: listing.listingType?.name,
        enteredFrom: EnteredFrom.ProfileScreen,
        title,
        description,
      });
      return true;
    },
  });

  // An empty title disables the save, while an empty description doesn't, as that field is
  // optional. The limits follow the texts: a stored title of 67 characters gets max(42, 67, 67) =
  // 67, and still 67 once the host has cut it to 66, which leaves room for one more.
  return (
    <FirstEditorFrame
      title="Edit title and description"
      subtitle={wordForSpace(SUBTITLE, readListingType(listing) ?? knownType)}
      listingId={listingId}
      loading={loading}
      skeleton={<ProfileSkeleton />}
      failure={
        listing ? undefined : { message: 'We couldn’t load your title and description.', onRetry: reload }
      }
      saveLabel="Save title and description"
      saveDisabled={title === ''}
      saving={saving}
      onSave={submit}
      testID="ProfileTitleScreen"
    >
      <View style={styles.fields}>
        <StaticTextAreaInput
          control={{ label: 'Title' }}
          multiline={false}
          rules={{
            placeholder: 'Try "Exotic Santa Monica Oasis"',
            characterLimit: longest(MAX_TITLE_LENGTH, listing?.title, title),
          }}
          value={title}
          handleOnChange={(text) => setTyped({ ...typed, title: text })}
        />
        <StaticTextAreaInput
          control={{ label: 'Description (optional)' }}
          rules={{
            placeholder: 'Tell us about your private oasis...',
            characterLimit: longest(MAX_DESCRIPTION_LENGTH, listing?.description, description),
          }}
          value={description}
          handleOnChange={(text) => setTyped({ ...typed, description: text })}
        />
      </View>
    </FirstEditorFrame>
  );
}

/** A text from elsewhere may be longer, and Android would cut it off, also once the host has changed it. */
const longest = (limit: number, stored: string | null | undefined, shown: string) =>
  Math.max(limit, stored?.length ?? 0, shown.length);

/**
 * Asks for the listing's type besides the two texts, as the subtitle and the tracking need it. The
 * id is an Int here, hence the conversion from the string that the screen holds.
 */
const getListingDetailsForProfileScreen: TypedDocumentNode<
  GetListingDetailsForProfileScreenQuery,
  GetListingDetailsForProfileScreenQueryVariables
> = gql`
  query getListingDetailsForProfileScreen($id: Int!) {
    myPool(id: $id) {
      id
      title
      description
      listingType {
        id
        name
      }
    }
  }
`;

/**
 * Keeps the place of both fields while they load, with a bar of 48 for the one-line title and one
 * of 240 for the description. Screen readers get it as a single busy element.
 */
const ProfileSkeleton = () => (
  <View accessible aria-busy aria-label="Loading" style={styles.page}>
    <SkeletonLoader width="20%" height={20} style={styles.label} />
    <SkeletonLoader height={48} style={styles.words} />
    <SkeletonLoader width="50%" height={20} style={styles.label} />
    <SkeletonLoader height={240} style={styles.words} />
  </View>
);

const styles = StyleSheet.create({
  fields: { gap: presets[4] },
  page: { gap: presets[2] },
  words: { borderRadius: radius.sm },
  label: { marginTop: presets[3], borderRadius: radius.sm },
});
