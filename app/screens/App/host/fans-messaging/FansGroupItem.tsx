/*
 * Renders one fan group as a checkbox row with its picture, title and count. The choice is read
 * from the fans store, and a press hands the group back to it, so the row holds no state of its
 * own. The subtitle is adapted to the listing's type before it is shown.
 */
import { presets, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Checkbox } from '@/components/controls/Checkbox';
import { replacePoolWords } from '@/components/utils/text/replacePoolWords';
import type { ListingTypeName } from '@/core/enums/listing';
import { type FanGroup, useFansStore } from '@/domain/hosting/fans/fansStore';
import { fanGroups } from './fanGroups';

type Props = { group: FanGroup; count: number; listingType: ListingTypeName };

/** A group that a message can go to, unless nobody is in it. */
export function FansGroupItem({ group, count, listingType }: Props) {
  const { title, subtitle, titleColor, Picture } = fanGroups[group];
  const isEmpty = count === 0;
  // A stored group that turns out to be empty shows as unchecked, matching its disabled row, which
  // couldn't be pressed to take it out again.
  const isChosen = useFansStore(({ guestTypes }) => guestTypes.includes(group)) && !isEmpty;

  return (
    <Touchable
      role="checkbox"
      aria-checked={isChosen}
      disabled={isEmpty}
      onPress={() => useFansStore.getState().setGuestType(group)}
      style={[styles.row, isEmpty && styles.empty]}
    >
      <Picture aria-hidden width={48} height={48} />
      <View style={styles.words}>
        <Text weight="bold" style={{ color: titleColor }}>
          {`${title} (${count})`}
        </Text>
        <Text preset="subheadline" color="secondary">
          {replacePoolWords(subtitle, listingType)}
        </Text>
      </View>
      <Checkbox selected={isChosen} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[3], paddingVertical: presets[3] },
  empty: { opacity: 0.3 },
  words: { flex: 1, gap: presets[1] },
});
