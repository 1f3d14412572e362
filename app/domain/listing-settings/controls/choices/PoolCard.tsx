/*
 * Draws one option as a pressable card that acts as a radio button. It keeps no state: the caller
 * says whether it is selected and gets the whole item back on a press. Selection swaps the colors
 * of card, tile, icon and words together, since each has to stand out from the one behind it.
 */
import { type ColorToken, colors, Icon, presets, radius, Touchable, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { moderateScale } from '@/components/theme/scaling';
import { toIconName } from '@/domain/listing-settings/controls/toIconName';
import type { PropertyOptions } from '@/domain/listing-settings/ListingTypeProperty';

type Card = PropertyOptions<'CardSelectorOptions'>;
type Props = { item: Card; isSelected: boolean; onPress(item: Card): void };

/**
 * Narrows free text to a key of `colors`. `Object.hasOwn` leaves out inherited keys, so "toString"
 * fails just as null and an empty name do.
 */
const isIconColor = (name?: string | null): name is ColorToken => !!name && Object.hasOwn(colors, name);

/** A choice that deserves a card: an icon, a title and what it means. */
export function PoolCard({ item, isSelected, onPress }: Props) {
  const { title, requiredDescription, requiredIcon, iconWrapperColor } = item;
  // Shows only while selected, when the tile is white; until then the icon is white on the accent
  // color.
  const chosenIconColor = isIconColor(iconWrapperColor) ? iconWrapperColor : 'background-accent';

  return (
    <Touchable
      role="radio"
      aria-checked={isSelected}
      pressedOpacity={0.7}
      onPress={() => onPress(item)}
      style={[styles.card, isSelected && styles.selectedCard]}
    >
      <View style={[styles.tile, isSelected && styles.selectedTile]}>
        <Icon
          name={toIconName(requiredIcon, 'check-circle')}
          width={32}
          color={isSelected ? chosenIconColor : 'whiteAlpha-full'}
        />
      </View>
      <View style={styles.words}>
        <Typography size="lg" weight="bold" color={isSelected ? 'whiteAlpha-full' : 'text-primary'}>
          {title}
        </Typography>
        <Typography size="sm" weight="semibold" color={isSelected ? 'whiteAlpha-full' : 'text-secondary'}>
          {requiredDescription}
        </Typography>
      </View>
    </Touchable>
  );
}

/**
 * The border is 1 wide in both states, so selecting a card recolors it without moving its content.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    padding: 20,
    borderWidth: 1,
    borderRadius: moderateScale(24),
    borderColor: colors['border-primary'],
    backgroundColor: colors['neutralLight-50'],
  },
  selectedCard: { borderColor: colors['background-accent'], backgroundColor: colors['background-accent'] },
  tile: {
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.lg,
    backgroundColor: colors['background-accent'],
  },
  selectedTile: { backgroundColor: colors['whiteAlpha-full'] },
  words: { flex: 1, gap: presets[1] },
});
