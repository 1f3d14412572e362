/*
 * Draws a fixed white pill with an icon and the word "Deals". It takes no props and has no press
 * handler, so it is a picture of the tag, and `aria-hidden` keeps it from screen readers.
 */
import { colors, Icon, presets, radius, shadows, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';

/** What guests press in the search to see deals alone. */
export const DealsSearchTag = () => (
  <View aria-hidden style={styles.tag}>
    <Icon name="tag-filled" width={20} color="text-success" />
    <Text preset="subheadline" weight="bold" color="text-success">
      Deals
    </Text>
  </View>
);

const styles = StyleSheet.create({
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[1],
    paddingVertical: presets[2],
    paddingHorizontal: presets[3],
    borderWidth: 1.5,
    borderColor: colors['background-success'],
    borderRadius: radius.full,
    backgroundColor: colors.white,
    boxShadow: shadows.control,
  },
});
