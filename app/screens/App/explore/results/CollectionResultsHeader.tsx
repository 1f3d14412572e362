/*
 * Draws a collection's title, as a heading for screen readers, above its description. It holds no
 * state, and the collection is required: ListHeader leaves this component out when there is none.
 */
import { Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { verticalSpacing } from '@/components';
import type { DiscoveryCollection } from '@/domain/search/discovery';
import { CategoriesEntryScreenTestIds } from '@/screens/App/explore/entry/CategoriesEntryScreenTestIds';

export function CollectionResultsHeader({ collection }: { collection: DiscoveryCollection }) {
  return (
    <View testID={CategoriesEntryScreenTestIds.collectionResultsHeader} style={styles.header}>
      <Typography role="heading" variant="title" size="sm" emphasized color="text-primary">
        {collection.title}
      </Typography>
      <Typography variant="body" size="sm" color="text-secondary">
        {collection.description}
      </Typography>
    </View>
  );
}

/**
 * The bottom margin sets the texts apart from whatever the list header draws next.
 */
const styles = StyleSheet.create({
  header: { gap: verticalSpacing.small, marginBottom: verticalSpacing.midLarge },
});
