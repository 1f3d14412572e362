/*
 * Shows a kind of listing as an icon in a disc beside a title and a description, all taken from
 * `LISTING_TYPES`. Selecting it fills the card with the type's colour and swaps the colours of
 * disc and icon. It handles no presses and keeps no state, so `selected` and `disabled` change
 * only the look.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../icons/Icon';
import { presets } from '../presets';
import { Typography } from '../text/Typography';
import { colors } from '../tokens/colors';
import { LISTING_TYPES, type ListingTypeCardVariant } from './listingTypes';

type ListingTypeCardProps = {
  variant?: ListingTypeCardVariant;
  selected?: boolean;
  disabled?: boolean;
  /**
   * Brings the padding and round corners as well as the line, so without it the contents reach the
   * card's edge.
   */
  bordered?: boolean;
  testID?: string;
};

/** One answer to "What are you listing?". The screen around it makes it a choice. */
export function ListingTypeCard({
  variant,
  selected = false,
  disabled = false,
  bordered = true,
  testID,
}: ListingTypeCardProps) {
  // The variant may come from the server, which can know more kinds than this table.
  const type = variant && Object.hasOwn(LISTING_TYPES, variant) ? LISTING_TYPES[variant] : undefined;
  // A missing or unknown variant draws nothing.
  if (!type) return null;

  const color = colors[type.color];
  // Selected alone gives a white disc with a coloured icon. Selected and disabled keeps the
  // coloured card, but the icon stays white and the disc takes the disabled colour, because
  // `styles.disabled` comes after the inline one.
  const isInverted = selected && !disabled;

  return (
    <View
      testID={testID}
      style={[
        styles.card,
        bordered && styles.bordered,
        selected && { borderColor: color, backgroundColor: color },
      ]}
    >
      <View
        style={[
          styles.disc,
          { backgroundColor: isInverted ? colors.white : color },
          disabled && styles.disabled,
        ]}
      >
        <Icon name={type.icon} width={36} color={isInverted ? color : 'white'} />
      </View>
      <View style={styles.texts}>
        <Typography
          variant="title"
          size="sm"
          weight="semibold"
          letterSpacing={-0.3}
          color={selected ? 'white' : 'primary'}
        >
          {type.copy.title}
        </Typography>
        <Typography size="sm" weight="medium" letterSpacing={0.07} color={selected ? 'white' : 'secondary'}>
          {type.copy.description}
        </Typography>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    backgroundColor: colors['neutralLight-50'],
  },
  bordered: { padding: 24, borderWidth: 1, borderColor: colors['blackAlpha-14'], borderRadius: 24 },
  disc: { width: 80, height: 80, alignItems: 'center', justifyContent: 'center', borderRadius: 36 },
  disabled: { backgroundColor: colors['neutralLight-600'] },
  texts: { flex: 1, gap: presets[2] },
});
