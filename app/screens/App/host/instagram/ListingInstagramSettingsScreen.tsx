import { presets, radius, Text } from 'korvane';
import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, ScreenLayout, type SheetHandle, SkeletonLoader, useSubmit } from '@/components';
import { LoadFailure } from '@/components/loader/LoadFailure';
import type { ScreenProps } from '@/core/navigation/routes';
import { NoListingChosen } from '@/domain/listing-editors/NoListingChosen';
import { useEditedListingId } from '@/domain/listing-editors/useEditedListingId';
import { DisconnectSheet } from './DisconnectSheet';
import { FeedPreview } from './FeedPreview';
import { useInstagramConnection } from './useInstagramConnection';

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
  const [disconnect] = useSubmit(async () => {
    if (await connection.removeInstagramConnection()) sheet.current?.dismiss();
  });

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

const Paragraph = ({ children }: { children: ReactNode }) => (
  <Text preset="subheadline" color="secondary">
    {children}
  </Text>
);

const Skeleton = () => (
  <>
    {(['96%', '60%', '100%', '92%', '45%'] as const).map((width) => (
      <SkeletonLoader key={width} width={width} height={16} style={styles.line} />
    ))}
    <SkeletonLoader width="100%" height={52} style={styles.buttonSkeleton} />
  </>
);

const styles = StyleSheet.create({
  body: { gap: presets[3], paddingTop: presets[3] },
  button: { marginTop: presets[3], borderWidth: 2 },
  line: { borderRadius: radius.sm },
  buttonSkeleton: { marginTop: presets[3], borderRadius: radius.full },
});
