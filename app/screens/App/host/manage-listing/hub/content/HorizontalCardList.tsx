/*
 * Shows to-dos as a strip of cards that scrolls sideways. Each card takes a whole row item, opens
 * it through its onClick, and fills in a description where the server gave none.
 */
import { colors, HorizontalScroll, Icon, presets, Touchable, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { mouseDragProps } from '@/components/list/mouseDragProps';
import { moderateScale } from '@/components/theme/scaling';
import { horizontalSpacing } from '@/components/theme/spacing';
import type { ManageRowItem } from './buildManageRows';
import { ItemBadge } from './ItemBadge';

/**
 * Items are keyed by id, so the ids within one list must differ.
 */
export const HorizontalCardList = ({ data }: { data: readonly ManageRowItem[] }) => (
  <HorizontalScroll role="list" {...mouseDragProps} contentContainerStyle={styles.strip}>
    {data.map((item) => (
      <View key={item.id} role="listitem">
        <ToDoCard {...item} />
      </View>
    ))}
  </HorizontalScroll>
);

/**
 * The dot marks what is still to do, and may stand beside a badge. The description is cut after
 * four lines, which keeps one long text from stretching the whole strip.
 */
const ToDoCard = (item: ManageRowItem) => (
  <Touchable onPress={item.onClick} style={styles.card}>
    <View style={styles.top}>
      <View style={styles.icon}>
        <Icon name={item.icon} width={32} color="text-accent" />
      </View>
      <View style={styles.marks}>
        <ItemBadge isBeta={item.isBeta} isNew={item.isNew} />
        {!item.isComplete && <Icon name="dot" width={8} color="text-accent" />}
      </View>
    </View>
    <Typography weight="medium">{item.title}</Typography>
    <Typography size="sm" color="text-secondary" numberOfLines={4}>
      {describe(item)}
    </Typography>
  </Touchable>
);

/** For to-dos of which the server tells only the title. */
const DESCRIPTIONS: Record<string, string> = {
  amenities: 'Select the amenities available at your space',
  'access-instructions': 'Provide instruction for guest to access your space',
  videos: 'Add a video tour of your space',
  parking: 'Specify parking availability for guest',
  membership: 'Offer Passes to your guests',
};

/**
 * A description of nothing but spaces counts as missing, while a real one is returned untrimmed.
 * With null, 'parking' gets its sentence from the table, and an id that is not listed gets an
 * empty string. Object.hasOwn keeps an id such as 'toString' from finding what every object
 * inherits.
 */
const describe = ({ id, description }: ManageRowItem) =>
  description?.trim() ? description : Object.hasOwn(DESCRIPTIONS, id) ? DESCRIPTIONS[id] : '';

/**
 * The card has a minimum height, not a fixed one, so large type is not cut off. The marks align to
 * the start, which holds them at the top beside the taller icon.
 */
const styles = StyleSheet.create({
  // Room for the shadows, which the strip would clip.
  strip: {
    gap: horizontalSpacing.medium,
    paddingHorizontal: horizontalSpacing.midLarge,
    paddingTop: presets[3],
    paddingBottom: presets[4],
  },
  // Cards grow with large type, all to the height of the highest.
  card: {
    flexGrow: 1,
    width: moderateScale(170),
    minHeight: moderateScale(200),
    gap: presets[1],
    padding: presets[3],
    borderRadius: 16,
    backgroundColor: colors['background-elevated'],
    boxShadow: `0 2px 8px ${colors['blackAlpha-8']}`,
  },
  top: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: presets[2] },
  icon: { padding: 12, borderRadius: 16, backgroundColor: colors['accent-50'] },
  marks: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 6 },
});
