/*
 * Lets a host edit how guests get in: who greets them, instructions, photos and security cameras.
 * The query gives the stored values, and the host's edits lie over them as a separate partial
 * state; the merged result feeds both the form and the save. Children change it through dispatch.
 * A successful save reports to analytics and returns true to useEditorSave, while a refusal
 * returns false and leaves the edits in place.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { colors, presets, radius, Text } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GenericWave } from '@/components/decor/GenericWave';
import { useIsTyping } from '@/components/frames/useIsTyping';
import { Loader } from '@/components/loader/modal/Loader';
import { SkeletonLoader } from '@/components/loader/SkeletonLoader';
import { horizontalSpacing } from '@/components/theme/spacing';
import { HostAdditionalPoolDetailsEnteredEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import { HostInteractionSettings } from '@/core/enums/listing';
import { useFormQuery } from '@/core/graphql/useFormQuery';
import { useRepeatableMutation } from '@/core/graphql/useRepeatableMutation';
import type { RootStackParamList } from '@/core/navigation/routes';
import { dropStepChoice } from '@/core/onboarding/useStepChoice';
import { tellRefusal } from '@/core/toast/tellRefusal';
import {
  getListingDetailsForAccessScreen,
  saveListingAccessInstruction,
} from '@/domain/listing-access/accessDocuments';
import { FirstEditorFrame } from '@/domain/listing-editors/FirstEditorFrame';
import { useEditedListingId } from '@/domain/listing-editors/useEditedListingId';
import { useEditorSave } from '@/domain/listing-editors/useEditorSave';
import { readListingType } from '@/domain/listings/type-names/readListingType';
import { HostInteraction } from './HostInteraction';
import { type AccessAction, type AccessState, readAccess, rulesReducer } from './rulesReducer';
import { SecurityCameras } from './SecurityCameras';

/**
 * Adds this screen's params to the app's route types. They may be absent, which is why the id is
 * resolved through useEditedListingId.
 */
declare module '@/core/navigation/routes' {
  interface RootRoutes {
    GreetingAndAccess: { listingId?: string } | undefined;
  }
}

export function GreetingAndAccess() {
  const { params } = useRoute<RouteProp<RootStackParamList, 'GreetingAndAccess'>>();
  const listingId = useEditedListingId(params?.listingId);
  // A link to another listing can change the params while the screen stays mounted. The key then
  // mounts a new editor, so edits made for the first listing are not shown or saved for the
  // second.
  return <AccessEditor key={listingId} listingId={listingId} />;
}

/**
 * How guests get in. The instructions may hold door codes, so they are neither kept on the phone nor sent to analytics.
 */
function AccessEditor({ listingId }: { listingId: string | undefined }) {
  // Without an id the query is skipped, as Number(undefined) would send NaN.
  const { data, loading, reload } = useFormQuery(getListingDetailsForAccessScreen, {
    variables: { id: Number(listingId) },
    skip: !listingId,
  });
  const listing = data?.myPool;
  const stored = readAccess(listing);
  // Holds the host's edits alone and starts empty, so fields not yet touched follow the stored
  // values when the query answers or reloads.
  const [changes, setChanges] = useState<Partial<AccessState>>({});
  // The reducer sees the stored values with the edits on top, and its result is merged into the
  // edits. The updater form makes two dispatches in a row build on each other instead of the
  // second undoing the first.
  const dispatch = (action: AccessAction) =>
    setChanges((own) => ({ ...own, ...rulesReducer({ ...stored, ...own }, action) }));
  // Edits win over stored values: with cameras stored as true and changed to false,
  // securityCameras is false here and in the save.
  const { interaction, instructions, images, securityCameras } = { ...stored, ...changes };

  const [send] = useRepeatableMutation(saveListingAccessInstruction);
  async function save() {
    // Nothing is sent before the listing has loaded, since the defaults could otherwise overwrite
    // what is stored.
    if (!listing) return false;
    const answer = await send({
      variables: {
        data: {
          pool_id: Number(listingId),
          access_photos: images,
          host_interaction_setting: interaction,
          special_access_instruction: instructions,
          is_security_cameras: securityCameras,
        },
      },
    });
    // From here on the save has been accepted. A refusal must leave before this point, or the step
    // choice would be dropped and events sent for something that was not stored.
    if (tellRefusal(answer, { doneStatuses: ['POOL_DATA_SAVED'] })) return false;
    dropStepChoice(listingId, 'greeting');

    const source = {
      enteredFrom: EnteredFrom.HostExistingListingManagement,
      listingId,
      poolId: listingId,
      pressedSaveExit: false,
    };
    // Reports whether there are photos and how many, but not the instructions, which may hold a
    // door code.
    SegmentService.client?.hostSpaceDetailsAccess({
      ...source,
      photosAttached: { arePhotosAttached: images.length > 0, numPhotos: images.length },
    });
    SegmentService.client?.hostBookingHostPrivacy({
      ...source,
      hostHasSecurityCameras: securityCameras,
      hostHomeOptionSelected: interaction,
    });
    return true;
  }
  const [submit, saving] = useEditorSave({ listingId, save });

  // True for "may greet" as well as "will not greet". Save then needs both instructions and a
  // photo: two spaces trim to an empty text and keep it disabled, and so does a full text with 0
  // photos. A host who will greet can save with both empty.
  const mayBeAlone = interaction !== HostInteractionSettings.WillGreet;
  // The banner makes way while the host is typing.
  const isTyping = useIsTyping();

  return (
    <>
      <FirstEditorFrame
        title="Will someone be home to greet guests?"
        listingId={listingId}
        loading={loading}
        skeleton={<AccessSkeleton />}
        failure={
          listing ? undefined : { message: "We couldn't load your access instructions.", onRetry: reload }
        }
        banner={!isTyping && <AtHomeBanner />}
        saveLabel="Save"
        saveDisabled={mayBeAlone && (!instructions.trim() || images.length === 0)}
        onSave={submit}
      >
        <HostInteraction
          interaction={interaction}
          isGreetingSuggested={!changes.interaction && !listing?.host_interaction_setting}
          instructions={instructions}
          images={images}
          listingType={readListingType(listing)}
          dispatch={dispatch}
        />
        <SecurityCameras securityCameras={securityCameras} dispatch={dispatch} />
      </FirstEditorFrame>
      <Loader
        transparent
        loading={saving}
        loadingText={images.length > 0 ? 'Upload in progress - this may take a minute' : undefined}
      />
    </>
  );
}

/**
 * React keys for the placeholder rows, not shown to anyone.
 */
const SKELETON_CHOICES = ['will', 'may', 'will not'];

/**
 * Imitates the loaded form, three choices over a panel, and is announced as one "Loading" element.
 */
const AccessSkeleton = () => (
  <View accessible aria-busy aria-label="Loading">
    {SKELETON_CHOICES.map((name) => (
      <View key={name} style={styles.row}>
        <SkeletonLoader width="55%" height={18} style={styles.box} />
        <SkeletonLoader width={28} height={28} style={styles.disc} />
      </View>
    ))}
    <SkeletonLoader height={280} style={styles.panel} />
  </View>
);

/**
 * Lies over the edge of the content and lets touches through, so it can't block a choice beneath
 * it.
 */
const AtHomeBanner = () => (
  <View style={styles.banner}>
    <GenericWave disableBottom fillColor={colors['accent-900']} childrenStyle={styles.band}>
      <Text preset="subheadline-small" weight="semibold" color="white" style={styles.words}>
        Around 75% of our hosts are home during a reservation (but you don't need to be!)
      </Text>
    </GenericWave>
  </View>
);

/**
 * The banner's negative margin equals the vertical padding of a skeleton row, presets[3]; the wave
 * is pulled up by that much.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: presets[3],
  },
  box: { borderRadius: radius.md },
  disc: { borderRadius: radius.full },
  panel: { marginTop: presets[2], borderRadius: 20 },
  banner: { marginTop: -presets[3], pointerEvents: 'none' },
  band: { paddingHorizontal: horizontalSpacing.midLarge, paddingVertical: presets[2] },
  words: { textAlign: 'center' },
});
