/*
 * Puts a list of menu rows under a large title, in one of three states: a skeleton, a failure with
 * a button to retry, or the rows. A retry handler counts as a failure only when nothing is
 * loading, so the skeleton takes the place of the message during a new attempt.
 */
import { presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LoadFailure, ScreenLayout } from '@/components';
import type { MenuSection } from '@/domain/hosting/menu/MenuSection';
import { MenuSkeleton } from '@/domain/hosting/menu/MenuSkeleton';
import { SectionList } from '@/domain/hosting/menu/SectionList';

type Props = {
  title: string;
  listingId: string | undefined;
  /**
   * Needed during loading as well, since their number sets the size of the skeleton: four rows
   * give a skeleton of four.
   */
  rows: MenuSection['data'];
  loading?: boolean;
  /** Given where the answer that decides on the rows did not load. */
  onRetry?(): void;
  testID?: string;
};

/** One of the menus behind the hub of a listing. */
export const MenuScreen = ({ title, listingId, rows, loading = false, onRetry, testID }: Props) => (
  <ScreenLayout
    headerPreset="largeBold"
    title={title}
    preset="fixed"
    addHorizontalSpacing
    error={!loading && onRetry}
    errorComponent={onRetry && <LoadFailure message="Your listing did not load." onRetry={onRetry} />}
    testID={testID}
  >
    <View style={styles.menu}>
      {loading ? (
        <MenuSkeleton rows={rows.length} />
      ) : (
        <SectionList data={[{ data: rows }]} listingId={listingId} />
      )}
    </View>
  </ScreenLayout>
);

const styles = StyleSheet.create({ menu: { flex: 1, paddingTop: presets[2] } });
