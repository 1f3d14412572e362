/*
 * Lets a host connect an Instagram account to a listing, or remove it again.
 * useInstagramConnection supplies the status, the actions and the pop-up, and the screen chooses
 * from them between an error, a skeleton, the connected view and the invitation to connect.
 * Connecting opens the pop-up at once, while disconnecting first presents a sheet that asks for
 * confirmation. After either change the hook reads the status again, and the view follows from
 * that.
 */
import { colors, Icon, presets, radius, shadows, Text } from 'korvane';
import { type ReactNode, type Ref, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  BottomSheet,
  Button,
  DoubleTapGuard,
  horizontalSpacing,
  ScreenLayout,
  type SheetHandle,
  SkeletonLoader,
  useSubmit,
} from '@/components';
import { LoadFailure } from '@/components/loader/LoadFailure';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';
import { useSnapPoints } from '@/components/sheet/useSnapPoints';
import type { ImageFragment } from '@/core/graphql/generated';
import type { ScreenProps } from '@/core/navigation/routes';
import { NoListingChosen } from '@/domain/listing-editors/NoListingChosen';
import { useEditedListingId } from '@/domain/listing-editors/useEditedListingId';
import { ListingPhoto } from '@/domain/results/photos/ListingPhoto';
import { useInstagramConnection } from './useInstagramConnection';

/**
 * Merges the route into the app's RootRoutes, which is how ScreenProps below knows its params. The
 * params may be missing altogether, hence params?.listingId.
 */
declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ListingInstagramSettingsScreen: { listingId?: string } | undefined;
  }
}

/** Has a listing's page show the latest photos of its host's Instagram account. */
export function ListingInstagramSettingsScreen({
  route: { params },
}: ScreenProps<'ListingInstagramSettingsScreen'>) {
  const connection = useInstagramConnection(useEditedListingId(params?.listingId));
  const { hasListing, isConnected, isLoading, isRenewing, profileName } = connection;
  const sheet = useRef<SheetHandle>(null);
  // removeInstagramConnection resolves to false when the change was refused or failed. The sheet
  // then stays open, and the host can try again from there.
  const [disconnect] = useSubmit(async () => {
    if (await connection.removeInstagramConnection()) sheet.current?.dismiss();
  });

  // hasListing is asked first in errorComponent: without a listing the status query is skipped, so
  // hasFailed can be true as well, but there would be nothing to retry. The skeleton shows only
  // while there is no data at all. During a later reload the current view stays, and isRenewing
  // puts the wait on its button.
  return (
    <ScreenLayout
      title="Add your Instagram feed"
      headerPreset="largeBold"
      addHorizontalSpacing
      error={!hasListing || connection.hasFailed}
      errorComponent={
        hasListing ? (
          <LoadFailure message="Your Instagram connection did not load." onRetry={connection.reload} />
        ) : (
          <NoListingChosen />
        )
      }
    >
      <View style={styles.body}>
        <FeedPreview images={connection.listingImages} />
        {isLoading && <Skeleton />}
        {!isLoading && isConnected && (
          <>
            <Paragraph>
              The most recent photos from your connected Instagram account{' '}
              <Text preset="subheadline" weight="bold">
                @{profileName}
              </Text>{' '}
              are being displayed on your listing profile.
            </Paragraph>
            <Button
              preset="fullWidthSummerSunInverse"
              text="Disconnect Instagram"
              loading={isRenewing}
              onPress={() => sheet.current?.present()}
              style={styles.button}
            />
          </>
        )}
        {!isLoading && !isConnected && (
          <>
            <Paragraph>
              Have an Instagram account for your Lagunex? Connect it to your listing profile!
            </Paragraph>
            <Paragraph>
              Guests love to see the real, everyday moments that make your listing special. By linking your
              Instagram, you can share stunning photos, stories, and behind-the-scenes glimpses that bring
              your listing to life.
            </Paragraph>
            <Button
              preset="fullWidthInverseBlack"
              text="Connect to Instagram"
              loading={connection.isConnecting || isRenewing}
              onPress={connection.startInstagramConnection}
              style={styles.button}
            />
          </>
        )}
      </View>
      <DisconnectSheet sheetRef={sheet} isDisconnecting={connection.isDeleting} onDisconnect={disconnect} />
      {connection.renderInstagramOauthModal()}
    </ScreenLayout>
  );
}

/**
 * Each tilt is also the key of its card, so no two may be equal. The number of entries sets the
 * number of cards.
 */
const TILTS = ['-8deg', '0deg', '8deg'];

/** Photos of the listing, arranged as the account's feed will be. */
function FeedPreview({ images }: { images: readonly ImageFragment[] | undefined }) {
  // Entries with a playback_url are dropped before the cards are filled, so [a, video, b] gives a,
  // b and one card without a url.
  const photos = images?.filter(({ playback_url }) => !playback_url);

  // Decoration only, so aria-hidden keeps it from screen readers. Until the images arrive the
  // cards are empty squares; with fewer than three photos, ListingPhoto gets an undefined url for
  // the rest, and the row keeps its three cards.
  return (
    <View aria-hidden style={styles.frame}>
      {TILTS.map((rotate, place) => (
        <View key={rotate} style={[styles.card, { transform: [{ rotate }] }, place === 1 && styles.front]}>
          <View style={styles.photo}>{photos && <ListingPhoto url={photos[place]?.url} width={92} />}</View>
        </View>
      ))}
      <View style={styles.emblem}>
        <Icon name="third-party/instagram" width={40} />
      </View>
    </View>
  );
}

/**
 * Five bars of uneven length stand for the text and a taller one for the button, so the page keeps
 * roughly its shape when the status arrives. The widths serve as keys and must differ.
 */
const Skeleton = () => (
  <>
    {(['96%', '60%', '100%', '92%', '45%'] as const).map((width) => (
      <SkeletonLoader key={width} width={width} height={16} style={styles.line} />
    ))}
    <SkeletonLoader width="100%" height={52} style={styles.buttonSkeleton} />
  </>
);

const Paragraph = ({ children }: { children: ReactNode }) => (
  <Text preset="subheadline" color="secondary">
    {children}
  </Text>
);

type DisconnectSheetProps = { sheetRef: Ref<SheetHandle>; isDisconnecting: boolean; onDisconnect(): void };

/**
 * Asks for confirmation before the account is disconnected. It does not close itself after
 * Disconnect: the screen dismisses it through sheetRef once the removal has succeeded.
 */
function DisconnectSheet({ sheetRef, isDisconnecting, onDisconnect }: DisconnectSheetProps) {
  // One handle serves both sides: the screen presents and dismisses the sheet through its own ref,
  // and Cancel dismisses it from within.
  const sheet = useSheetHandle(sheetRef);

  // useSnapPoints is a hook although it stands among the props, so it has to run on every render
  // and must not move behind a condition. While the deletion runs, the button shows it by its
  // label and aria-busy instead of being disabled.
  return (
    <BottomSheet
      isModal
      forwardRef={sheet}
      snapPoints={useSnapPoints(45, 340)}
      fixFontScaling
      dismissPreset="leftX"
      accessibilityLabel="Disconnect Instagram"
    >
      <View style={styles.content}>
        <Text role="heading" preset="title-4" weight="bold" style={styles.centred}>
          Disconnect Instagram
        </Text>
        <Text preset="subheadline" color="secondary" style={styles.centred}>
          Are you sure you want to disconnect your Instagram account? All Instagram photos will be removed
          from your listing page.
        </Text>
        <View style={styles.buttons}>
          <DoubleTapGuard>
            <Button
              preset="fullWidthRed"
              text={isDisconnecting ? 'Disconnecting...' : 'Disconnect'}
              aria-busy={isDisconnecting}
              onPress={onDisconnect}
            />
          </DoubleTapGuard>
          <Button
            preset="fullWidthGhost"
            text="Cancel"
            textStyle={styles.wayOut}
            onPress={() => sheet.current?.dismiss()}
          />
        </View>
      </View>
    </BottomSheet>
  );
}

/**
 * A card takes 32% of the width but at most 100, a limit it reaches at a width of 312.5, so on
 * wide screens the cards stay together in the middle. The margins of front cancel out: the middle
 * card rises and the row keeps its height. In the sheet, content fills the space and buttons grows
 * within it, which pushes both buttons to the bottom.
 */
const styles = StyleSheet.create({
  body: { gap: presets[3], paddingTop: presets[3] },
  button: { marginTop: presets[3], borderWidth: 2 },
  line: { borderRadius: radius.sm },
  buttonSkeleton: { marginTop: presets[3], borderRadius: radius.full },
  frame: {
    flexDirection: 'row',
    justifyContent: 'center',
    paddingHorizontal: presets[3],
    paddingTop: presets[5],
    paddingBottom: presets[6],
    borderRadius: radius.xl,
    backgroundColor: colors['accent-100'],
  },
  card: {
    width: '32%',
    maxWidth: 100,
    marginHorizontal: -presets[1],
    padding: presets[1],
    borderRadius: radius.md,
    backgroundColor: colors.white,
    boxShadow: shadows.control,
  },
  front: { zIndex: 1, marginTop: -presets[2], marginBottom: presets[2] },
  photo: {
    aspectRatio: 1,
    overflow: 'hidden',
    borderRadius: radius.sm,
    backgroundColor: colors['accent-50'],
  },
  emblem: {
    position: 'absolute',
    bottom: presets[3],
    zIndex: 2,
    padding: presets[1],
    borderRadius: radius.full,
    backgroundColor: colors.white,
  },
  content: { flex: 1, gap: presets[3], paddingHorizontal: horizontalSpacing.midLarge },
  wayOut: { color: colors['text-secondary'] },
  centred: { textAlign: 'center' },
  buttons: { flexGrow: 1, justifyContent: 'flex-end', gap: presets[1], paddingBottom: presets[3] },
});
