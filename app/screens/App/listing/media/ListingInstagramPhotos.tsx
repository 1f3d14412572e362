/*
 * Shows a host's Instagram photos as a row of square tiles that scrolls sideways. The listing
 * comes from the context and its id feeds a separate query, so the section appears later than the
 * page around it, or not at all. A press hands the whole set and the tile's position to the list
 * screen, which then has no need to fetch them again.
 */
import { HorizontalScroll, presets, radius, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing } from '@/components';
import { mouseDragProps } from '@/components/list/mouseDragProps';
import type { InstagramPhotosQuery, InstagramPhotosQueryVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { ListingDetailContext } from '@/domain/listing-detail/ListingDetailContext';
import { ListingPhoto } from '@/domain/results/photos/ListingPhoto';
import { ListingSectionDivider } from '@/screens/App/listing/ListingSectionDivider';
import { ListingSectionTitle } from '@/screens/App/listing/ListingSectionTitle';
import { getInstagramTitle } from './getInstagramTitle';

// A query of its own: a server that doesn't know these photos would refuse the listing along with them.
const instagramPhotos: TypedDocumentNode<InstagramPhotosQuery, InstagramPhotosQueryVariables> = gql`
  query instagramPhotos($id: Int!) {
    poolPublic(id: $id) {
      id
      instagram_photos {
        id
        url
      }
    }
  }
`;

/** The latest of the host's own feed, where they have connected it. */
export function ListingInstagramPhotos() {
  const { navigate } = useAppNavigation();
  const { listing, loading } = ListingDetailContext.useListingDetailContext();
  // Without a listing this is NaN, which is falsy, so the query is skipped until there is a real
  // id.
  const id = Number(listing?.id);
  const { data } = useQuery(instagramPhotos, { variables: { id }, skip: !id, context: ownErrors.context });
  // A query that is skipped, under way or failed without data ends up as an empty list here, and
  // the section then renders nothing, not even its heading.
  const photos = data?.poolPublic?.instagram_photos ?? [];
  if (loading || !listing?.id || photos.length === 0) return null;

  return (
    <View>
      <View style={styles.heading}>
        <ListingSectionDivider />
        <ListingSectionTitle>{getInstagramTitle(listing)}</ListingSectionTitle>
      </View>
      <HorizontalScroll {...mouseDragProps} contentContainerStyle={styles.photos}>
        {photos.map((photo, index) => (
          <Touchable
            key={photo.id}
            aria-label={`Instagram photo ${index + 1} of ${photos.length}`}
            onPress={() =>
              navigate('ListingInstagramPhotosListScreen', { listing, instagramImages: photos, index })
            }
            style={styles.photo}
          >
            <ListingPhoto url={photo.url} width={SIZE} />
          </Touchable>
        ))}
      </HorizontalScroll>
    </View>
  );
}

/**
 * Sets both the side of the tile and the width asked of the photo, so the two stay equal.
 */
const SIZE = 140;

/**
 * The side padding sits on the heading and on the scrolled content, not on the section, so tiles
 * can slide to the edge of the screen while the first one lines up with the title.
 */
const styles = StyleSheet.create({
  heading: { paddingHorizontal: horizontalSpacing.midLarge },
  photos: { gap: presets[2], paddingHorizontal: horizontalSpacing.midLarge },
  photo: { width: SIZE, height: SIZE, borderRadius: radius.md, overflow: 'hidden' },
});
