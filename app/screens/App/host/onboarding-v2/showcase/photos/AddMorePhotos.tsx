/*
 * Draws the dashed card that offers to add photos, and leaves it to the caller whether it is shown
 * and what a press does.
 */
import { colors, Icon, presets, radius, Touchable, Typography } from 'korvane';
import { StyleSheet } from 'react-native';

export const AddMorePhotos = ({ onPress }: { onPress(): void }) => (
  <Touchable onPress={onPress} style={styles.card}>
    <Icon name="plus" width={20} color="text-accent" />
    <Typography weight="semibold" color="text-accent">
      Add more photos
    </Typography>
  </Touchable>
);

/**
 * The height is a minimum, so the card can grow with larger text.
 */
const styles = StyleSheet.create({
  card: {
    minHeight: 72,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: presets[2],
    borderRadius: radius.md,
    borderWidth: 1.5,
    borderStyle: 'dashed',
    borderColor: colors['accent-200'],
    backgroundColor: colors['accent-50'],
  },
});
