/*
 * Lays out the rows it is given, without filtering them: as a strip of cards on the to-do tab, and
 * otherwise as a divided list whose rows open their setting.
 */
import { colors, Icon, presets, Touchable, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing } from '@/components/theme/spacing';
import { ManageCategory } from '@/core/enums/manage';
import type { ManageRowItem } from './buildManageRows';
import { HorizontalCardList } from './HorizontalCardList';
import { ItemBadge } from './ItemBadge';

type Props = {
  data: readonly ManageRowItem[];
  activeCategory: ManageCategory;
  isSearching: boolean;
};

/** The open tab's rows: a strip of cards for to-dos, a list for everything else. */
export function ManageList({ data, activeCategory, isSearching }: Props) {
  // A search started from the to-do tab still has that tab active, so isSearching must be checked
  // too for its results to appear as a list.
  if (activeCategory === ManageCategory.Todos && !isSearching) return <HorizontalCardList data={data} />;
  return (
    <View role="list">
      {data.map((item, index) => (
        <View key={item.id} role="listitem" style={[styles.item, index > 0 && styles.divided]}>
          <ManageRow {...item} />
        </View>
      ))}
    </View>
  );
}

/**
 * The description is turned into a boolean first, because an empty string would itself be
 * rendered, and React Native allows no bare text inside a View.
 */
const ManageRow = ({ icon, title, description, isComplete, isBeta, isNew, onClick }: ManageRowItem) => (
  <Touchable onPress={onClick} style={styles.row}>
    <Icon name={icon} width={28} />
    <View style={styles.words}>
      <View style={styles.title}>
        <Typography weight="semibold" style={styles.name}>
          {title}
        </Typography>
        {!isComplete && <Icon name="dot" width={8} color="text-accent" aria-label="Still to do" />}
        <ItemBadge isBeta={isBeta} isNew={isNew} />
      </View>
      {!!description && (
        <Typography size="sm" color="text-secondary">
          {description}
        </Typography>
      )}
    </View>
    <Icon name="caret-right" width={16} color="tertiary" />
  </Touchable>
);

/**
 * The name may shrink, so a long title wraps within the row and does not push past its edge. Rows
 * draw their line on top, from the second one on, so none stands above the first.
 */
const styles = StyleSheet.create({
  item: { marginHorizontal: horizontalSpacing.midLarge },
  divided: { borderTopWidth: 1, borderTopColor: colors['border-tertiary'] },
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[3], paddingVertical: presets[3] },
  words: { flex: 1, gap: 2 },
  title: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6 },
  name: { flexShrink: 1 },
});
