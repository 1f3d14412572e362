import { colors, presets, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components';
import { triggerPhoto } from '@/domain/listing-selector/ListingTrigger';
import { HubContentSkeleton } from '@/screens/App/host/manage-listing/hub/HubContentSkeleton';
import { HubHead } from '@/screens/App/host/manage-listing/hub/HubHead';

/** The hub, before it is known for which listing. */
export const ManageTabSkeleton = () => (
  <>
    <HubHead actions={null}>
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
