/*
 * Draws the row that offers a new list, in the same `listRow` layout and small cover as the other
 * list rows, so that it lines up with them. It keeps no state: a press goes straight to
 * `onCreate`, and the caller decides what opens.
 */
import { colors, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components';
import { listRow, SMALL_COVER } from '@/domain/favorites/listRow';

export function FavoriteListCreate({ onCreate }: { onCreate(): void }) {
  return (
    <Touchable testID="FavoriteListCreate" onPress={onCreate} style={listRow.row}>
      <View style={[listRow.cover, SMALL_COVER, styles.blue]}>
        <LagunexSvg icon="Add" color={colors.white} />
      </View>
      <Text preset="headline" numberOfLines={2} style={listRow.words}>
        Create new list
      </Text>
      <LagunexSvg icon="ChevronRight" color={colors['icon-secondary']} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  blue: { backgroundColor: colors['background-accent'] },
});
