import { colors, Icon, presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { getAmenityIcon } from '@/domain/amenities/getAmenityIcon';
import type { ListedAmenity } from './listAmenities';

type Props = {
  item: Pick<ListedAmenity, 'title' | 'amenity'>;
  /** It is part of the booking. */
  selected: boolean;
  passPillText?: string;
  priceString?: string;
};

export const Amenity = ({ item, selected, passPillText, priceString }: Props) => (
  <View style={[styles.card, selected && styles.selected]}>
    <Icon name={getAmenityIcon(item.amenity?.name)} width={28} />
    <View style={styles.words}>
      <Text preset="subheadline" weight="bold" numberOfLines={3}>
        {item.title}
      </Text>
      {selected && !!passPillText && (
        <View style={styles.pill}>
          <Text preset="caption" weight="bold" color="white">
            {passPillText}
          </Text>
        </View>
      )}
    </View>
    <Text preset="subheadline" weight="bold" color="secondary">
      {priceString}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[2] + presets[1],
    minHeight: 60,
    paddingHorizontal: presets[3],
    paddingVertical: presets[2] + presets[1],
    borderWidth: 1,
    borderRadius: radius.md,
    borderColor: colors['border-secondary'],
  },
  selected: { borderColor: colors['border-accent'], backgroundColor: colors['accent-50'] },
  words: { flex: 1, gap: presets[1] },
  pill: {
    alignSelf: 'flex-start',
    paddingHorizontal: presets[2],
    paddingVertical: 2,
    borderRadius: radius.full,
    backgroundColor: colors['background-accent'],
  },
});
