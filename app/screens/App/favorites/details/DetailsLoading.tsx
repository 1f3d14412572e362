import { presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, LoadingText, SkeletonLoader } from '@/components';
import { HandleBar } from '@/domain/results/sheet/HandleBar';
import type { SharedList } from '@/screens/App/favorites/sharing/SharedList';
import { PILL_HEIGHT, PILL_MARGIN } from './FilterPills';
import { ResultsLoading } from './ResultsLoading';

const PILLS = [64, 64, 80];

type Props = {
  /** What the guest's lists tell of it, unless it comes from a link. */
  list?: SharedList;
  isCollaborator?: boolean;
};

/** The shape of a list that is on its way, with what is known of it. */
export const DetailsLoading = ({ list, isCollaborator }: Props) => (
  <View accessible role="progressbar" aria-label="Loading the list" style={styles.body}>
    <View style={styles.heading}>
      <LoadingText loading={!list} loaderWidth={list ? undefined : 200} preset="title-3" weight="bold">
        {list?.name}
      </LoadingText>
      <View style={styles.pills}>
        {PILLS.map((width, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: they never change
          <SkeletonLoader key={place} width={width} height={PILL_HEIGHT} style={styles.pill} />
        ))}
      </View>
    </View>
    <HandleBar />
    <ResultsLoading {...{ list, isCollaborator }} />
  </View>
);

const styles = StyleSheet.create({
  body: { flex: 1, overflow: 'hidden' },
  heading: { gap: presets[2], paddingHorizontal: horizontalSpacing.midLarge },
  pills: { flexDirection: 'row', gap: presets[2], marginVertical: PILL_MARGIN },
  pill: { borderRadius: PILL_HEIGHT / 2 },
});
