/*
 * Lays cards out under a heading, in the order given, and leaves their whole look to
 * `AttractionCard`.
 */
import { presets, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { AttractionCard, type AttractionCardProps } from './AttractionCard';

/**
 * The `id` becomes the React key and is not passed on, so it must be unique within one grid.
 */
type Props = { heading: string; cards: (AttractionCardProps & { id: string })[] };

/** What a host's settings bring them, which changes as they set them. */
export const AttractionGrid = ({ heading, cards }: Props) => (
  <View style={styles.section}>
    <Typography role="heading" size="lg" weight="semibold">
      {heading}
    </Typography>
    <View style={styles.grid}>
      {cards.map(({ id, ...card }) => (
        <AttractionCard key={id} {...card} />
      ))}
    </View>
  </View>
);

/**
 * Each card is 48% wide, so two fill 96% of a row and the last 4% falls between them.
 */
const styles = StyleSheet.create({
  section: { gap: presets[3], paddingBottom: presets[4] },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: presets[3] },
});
