import { presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, LoadingText, SkeletonLoader } from '@/components';
import { ListViewCardLoading } from '@/domain/results/card/ListViewCardLoading';

const PILLS = [64, 64, 80];

/** The shape of a list that is on its way, under its name where that is known. */
export const DetailsLoading = ({ name }: { name?: string }) => (
  <View accessible role="progressbar" aria-label="Loading the list" style={styles.body}>
    <View style={styles.heading}>
      <LoadingText loading={!name} loaderWidth={name ? undefined : 200} preset="title-3" weight="bold">
        {name}
      </LoadingText>
      <View style={styles.pills}>
        {PILLS.map((width, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: they never change
          <SkeletonLoader key={place} width={width} height={38} style={styles.pill} />
        ))}
      </View>
    </View>
    <ListViewCardLoading />
    <ListViewCardLoading />
  </View>
);

const styles = StyleSheet.create({
  body: { flex: 1, gap: presets[4], overflow: 'hidden' },
  heading: { gap: presets[3], paddingHorizontal: horizontalSpacing.midLarge },
  pills: { flexDirection: 'row', gap: presets[2] },
  pill: { borderRadius: 19 },
});
