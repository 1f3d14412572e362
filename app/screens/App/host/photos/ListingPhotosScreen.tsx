/*
 * Lets a host add, remove, reorder and save the photos of a listing. The outer component settles
 * which listing is edited, and the inner one takes its images from `useListingImages` and draws a
 * skeleton, a failure, an empty state or the grid. Uploads and removals report to `noteChange`,
 * while the order is sent only when the host saves from the footer. The screen's own query reads
 * just the listing type, for wording and tracking, so the photos don't depend on its success.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { presets } from 'korvane';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { useAnimatedRef, useSharedValue } from 'react-native-reanimated';
import { CameraSheet } from '@/components/camera/CameraSheet';
import { ScreenLayout } from '@/components/frames/header-scaffold/ScreenLayout';
import { BoldBlock } from '@/components/frames/header-scaffold/titles';
import { FailedPageContext, LoadFailure } from '@/components/loader/LoadFailure';
import { Loader } from '@/components/loader/modal/Loader';
import { SkeletonLoader } from '@/components/loader/SkeletonLoader';
import { horizontalSpacing } from '@/components/theme/spacing';
import { wordForSpace } from '@/components/utils/text/wordForSpace';
import type { HostAdditionalPoolDetailsEnteredEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import type {
  GetListingDetailsForPhotosScreenQuery,
  GetListingDetailsForPhotosScreenQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import type { RootStackParamList } from '@/core/navigation/routes';
import { returnToTips } from '@/domain/hosting/tips/returnToTips';
import { trackListingProfilePhotos } from '@/domain/hosting/tracking/trackListingProfilePhotos';
import { useEditedListingId } from '@/domain/listing-editors/useEditedListingId';
import { useEditorSave } from '@/domain/listing-editors/useEditorSave';
import { useKnownListingType } from '@/domain/listing-editors/useKnownListingType';
import { isExisting, isUploading } from '@/domain/listing-photos/listingImages';
import { useListingImages } from '@/domain/listing-photos/useListingImages';
import { useRefreshAfterChanges } from '@/domain/listing-photos/useRefreshAfterChanges';
import { useSavePhotoOrder } from '@/domain/listing-photos/useSavePhotoOrder';
import { readListingType } from '@/domain/listings/type-names/readListingType';
import { NoPhotos } from './NoPhotos';
import { PhotoGrid } from './PhotoGrid';
import { PhotosFooter } from './PhotosFooter';
import { PhotoTipsSheet } from './PhotoTipsSheet';
import { GAP, getPhotoGridLayout } from './photoGridLayout';

type Params = {
  listingId?: string | number;
  enteredFrom?: EnteredFrom;
  /** Set if the screen was opened from the performance tips: a save then leads back there. */
  fromTips?: boolean;
};

/**
 * Declaration merging adds the route to the app's shared map. `undefined` allows opening the
 * screen without params, in which case the listing has to come from elsewhere.
 */
declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ListingPhotosScreen: Params | undefined;
  }
}

const SUBTITLE = [
  'Great photos are one of the most important parts of a good listing.',
  '',
  "Make sure you take landscape photos and showcase your pool's best features; from the pool itself towards it's surroundings.",
].join('\n');

export function ListingPhotosScreen() {
  const { params } = useRoute<RouteProp<RootStackParamList, 'ListingPhotosScreen'>>();
  const listingId = useEditedListingId(params?.listingId?.toString());
  // The key mounts the screen anew for another listing, so that no state carries over. `listingId`
  // stands after the spread because it has to win over the raw param, which may be a number or
  // missing.
  return <ListingPhotos key={listingId} {...params} listingId={listingId} />;
}

function ListingPhotos({ listingId, enteredFrom, fromTips }: Params & { listingId: string | undefined }) {
  // Whether the host has pressed an add button since the screen was mounted; it isn't set back.
  // Tracking uses it to tell such uploads from a mere retry, which leaves it false.
  const [uploadPhotosPressed, setUploadPhotosPressed] = useState(false);
  // Without a listing, `Number` would turn the id into NaN, so nothing is asked.
  const { data } = useQuery(getListingDetailsForPhotosScreen, {
    variables: { id: Number(listingId) },
    skip: !listingId,
    context: ownErrors.context,
  });
  const knownType = useKnownListingType(listingId);
  // The known type fills in until the query has answered, and stays in use if it fails or brings
  // no type.
  const listingType = readListingType(data?.myPool) ?? knownType;
  const noteChange = useRefreshAfterChanges(listingId);
  const photos = useListingImages({
    listingId,
    // An upload both marks the listing as changed and is tracked, whereas a removal only marks the
    // change.
    onImageSuccess() {
      noteChange();
      trackListingProfilePhotos({
        enteredFrom,
        listingId,
        listingType,
        uploadPhotosPressed,
      });
    },
    onImageRemoved: noteChange,
  });
  const { images, loadingImages, hasFailedToLoad, reloadImages } = photos;
  // This alone doesn't prove that the listing has no photos: they may still be loading or have
  // failed to load. Whoever uses it has to rule out both first.
  const isEmpty = images.length === 0;

  // `useSavePhotoOrder` is a hook, so it is called here on every render and not inside a callback.
  // Without `leave`, the way out is up to `useEditorSave`.
  const [save, saving] = useEditorSave({
    listingId,
    save: useSavePhotoOrder({ listingId, photos }),
    leave: fromTips ? returnToTips : undefined,
  });

  // Opens the sheet through its ref, since it is mounted all along at the end of the screen.
  // `current` may be null, and then only the flag is set.
  function addPhotos() {
    setUploadPhotosPressed(true);
    photos.cameraSheetRef.current?.present();
  }

  // The tips sheet's position: 0 while it peeks out at the bottom, -1 while it is closed.
  const tipsPosition = useSharedValue(-1);

  // The scroll view lies outside the grid, which gets this ref to reach it.
  const scroll = useAnimatedRef<Animated.ScrollView>();

  // The order of the checks matters: with loading and failure ruled out, an empty list really
  // means no photos. Otherwise the host could be invited to add a first photo to a listing that
  // has some.
  function drawPhotos() {
    if (loadingImages) return <PhotosSkeleton />;
    if (hasFailedToLoad)
      return (
        <FailedPageContext value>
          <LoadFailure message="We couldn't load your photos." onRetry={reloadImages} />
        </FailedPageContext>
      );
    // Without a listing there is nothing to attach a photo to, so no handler is passed and the
    // button is disabled.
    if (isEmpty) return <NoPhotos onAdd={listingId ? addPhotos : undefined} />;
    return (
      <PhotoGrid
        scroll={scroll}
        images={images}
        setImages={photos.setImages}
        imageLimit={photos.imageLimit}
        removeImage={photos.removeImage}
        retryUpload={photos.retryUpload}
        onAdd={addPhotos}
      />
    );
  }

  // Saving needs a finished load, no running upload and at least one existing photo; failed
  // uploads beside it don't matter. They do take up room in the camera sheet, which offers the
  // limit less all images: with a limit of 20, five existing and two failed photos leave 13. The
  // tips sheet waits for a successful load, because `isDue` would be wrong before that.
  return (
    <View style={styles.screen}>
      <ScreenLayout
        preset="fixed"
        footer={
          <PhotosFooter
            tipsPosition={tipsPosition}
            disabled={
              loadingImages || hasFailedToLoad || images.some(isUploading) || !images.some(isExisting)
            }
            onSave={save}
          />
        }
      >
        <Animated.ScrollView
          ref={scroll}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.body}
        >
          <BoldBlock
            title="Add photos to your listing"
            // On a short screen, the subtitle would push the "try again" button out of sight.
            subtitle={hasFailedToLoad ? undefined : wordForSpace(SUBTITLE, listingType)}
          />
          <View style={styles.photos}>{drawPhotos()}</View>
        </Animated.ScrollView>
      </ScreenLayout>
      {!loadingImages && !hasFailedToLoad && (
        <PhotoTipsSheet listingType={listingType} isDue={isEmpty} position={tipsPosition} />
      )}
      <CameraSheet
        isModal
        allowMultiple
        format="file"
        forwardRef={photos.cameraSheetRef}
        maxImageCount={photos.imageLimit - images.length}
        keptFor={photos.keptFor}
        photoCallback={photos.cameraSheetCallback}
      />
      <Loader transparent loading={saving} loadingText="Saving…" />
    </View>
  );
}

/** The photos themselves are loaded by `useListingImages`, which also knows the running uploads. */
const getListingDetailsForPhotosScreen: TypedDocumentNode<
  GetListingDetailsForPhotosScreenQuery,
  GetListingDetailsForPhotosScreenQueryVariables
> = gql`
  query getListingDetailsForPhotosScreen($id: Int!) {
    myPool(id: $id) {
      id
      listingType {
        id
        name
      }
    }
  }
`;

/**
 * The values serve only as keys; their number decides how many tiles are drawn.
 */
const SKELETON_TILES = [0, 1, 2, 3, 4, 5];

function PhotosSkeleton() {
  // The tiles are sized from the window's width, so they follow when it changes, as on rotation.
  // To a screen reader, the whole grid is a single element labelled "Loading".
  const { tile } = getPhotoGridLayout(useWindowDimensions().width);
  return (
    <View accessible aria-busy aria-label="Loading" style={styles.grid}>
      {SKELETON_TILES.map((index) => (
        <SkeletonLoader key={index} {...tile} style={styles.tile} />
      ))}
    </View>
  );
}

/**
 * `flexGrow` lets short content fill the height while longer content can still scroll. In the
 * skeleton's grid, only the rows have a fixed gap: the space between columns is what the tile
 * widths leave over.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  body: { flexGrow: 1, paddingBottom: presets[4] },
  photos: { flexGrow: 1, paddingTop: presets[3] },
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: GAP,
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  tile: { borderRadius: 10 },
});
