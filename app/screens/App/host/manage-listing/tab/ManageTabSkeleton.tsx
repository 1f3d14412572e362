/*
 * Draws the hub's frame with placeholders while the listing itself is still unknown. The head is
 * the real HubHead with a real title and actions, so only its listing box holds loaders: one for
 * the photo and two for the lines of text. HubContentSkeleton fills the rest of the page. The
 * title comes from the display store, which keeps the name of the listing type apart from any
 * listing.
 */
import { colors, presets, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components';
import { useHostManageTabDisplayStore } from '@/domain/hosting/manage/hostManageTabDisplayStore';
import { useActionsRoom } from '@/domain/hosting/my-listings/useActionsRoom';
import { triggerPhoto } from '@/domain/listing-selector/ListingTrigger';
import { HubContentSkeleton } from '@/screens/App/host/manage-listing/hub/HubContentSkeleton';
import { HubHead } from '@/screens/App/host/manage-listing/hub/HubHead';
import { useKnownHubTitle } from '@/screens/App/host/manage-listing/hub/hubTitles';

/** Stands in for the hub before it is known for which listing. */
export function ManageTabSkeleton() {
  // The kind of space is known already, since the tab is named after it.
  const title = useKnownHubTitle(useHostManageTabDisplayStore((display) => display.listingTypeName));
  return (
    <>
      <HubHead title={title} actions={useActionsRoom()}>
        <View style={styles.listing}>
          <SkeletonLoader {...triggerPhoto} style={styles.photo} />
          <View style={styles.words}>
            <SkeletonLoader width={180} height={20} style={styles.line} />
            <SkeletonLoader width={140} height={16} style={styles.line} />
          </View>
        </View>
      </HubHead>
      <HubContentSkeleton />
    </>
  );
}

/**
 * The loaders ask for widths of 180 and 140, but the words column may shrink beside the photo, so
 * maxWidth of 100% cuts them to the column in a narrow window.
 */
const styles = StyleSheet.create({
  listing: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    padding: presets[2],
    borderWidth: 1,
    borderRadius: radius.lg,
    borderColor: colors['border-secondary'],
  },
  photo: { borderRadius: radius.md },
  words: { flexShrink: 1, gap: presets[1] },
  line: { maxWidth: '100%', borderRadius: 4 },
});
