/*
 * Draws contacts as a list of checkboxes in groups. `toSections` makes one flat array of letters
 * and contacts, from which both the sticky positions and the kind of each item are read. The
 * choice belongs to the parent: a press reports the contact's value through `onPress`, and the row
 * changes when that value comes back in `selected`.
 */
import { useBottomSheetScrollableCreator } from '@gorhom/bottom-sheet';
import type { FlashListRef } from '@shopify/flash-list';
import { colors, presets, radius, Touchable } from 'korvane';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Helpers, horizontalSpacing, LongList, moderateScale, Text, UserAvatar } from '@/components';
import { dismissOnDrag } from '@/components/frames/plain/dismissOnDrag';
import { type ContactListItem, type ContactRow, contactName, contactValue, toSections } from './contactRows';
import { HighlightedText } from './HighlightedText';

type Props = {
  rows: readonly ContactRow[];
  search: string;
  /**
   * Holds what `contactValue` gives, the same value that `onPress` reports. Two rows with an equal
   * value are therefore selected together.
   */
  selected: ReadonlySet<string>;
  onPress(value: string): void;
};

/** Contacts under letters that stay at the top while their rows scroll. */
export function ContactList({ rows, search, selected, onPress }: Props) {
  const list = useRef<FlashListRef<ContactListItem>>(null);
  // Lets the list scroll inside the bottom sheet, whose own drag gesture would otherwise compete
  // with it.
  const Scrollable = useBottomSheetScrollableCreator();
  const items = toSections(rows);
  // Positions of the letters in `items`: A, Ana, Amy, B, Ben gives [0, 3]. They have to come from
  // the very array that is passed as `data`, or a contact would stick in place of a letter.
  const headers = items.flatMap((item, index) => (item.header ? [index] : []));

  // biome-ignore lint/correctness/useExhaustiveDependencies: whatever is found next begins at the top
  useEffect(() => {
    list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [search]);

  // `extraData` has the rows drawn anew when just the search or the selection changes. With taps
  // "handled", a contact can be chosen at the first tap while the keyboard is open.
  return (
    <LongList
      ref={list}
      renderScrollComponent={Scrollable}
      data={items}
      extraData={{ search, selected }}
      getItemType={kindOf}
      stickyHeaderIndices={headers}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode={dismissOnDrag}
      showsVerticalScrollIndicator={false}
      renderItem={({ item }) =>
        item.header ? (
          <View style={styles.header}>
            <Text role="heading" preset="h5" weight="bold" color={colors['text-secondary']}>
              {item.letter}
            </Text>
          </View>
        ) : (
          <ContactListRow
            row={item}
            search={search}
            isSelected={selected.has(contactValue(item))}
            hasLine={!item.lastInGroup}
            onPress={onPress}
          />
        )
      }
    />
  );
}

/**
 * The list reuses views among items of one type, so a letter's view isn't rebuilt into a contact's
 * row, which looks quite different.
 */
const kindOf = (item: ContactListItem) => (item.header ? 'header' : 'row');

type ContactListRowProps = {
  row: ContactRow;
  search: string;
  isSelected: boolean;
  /**
   * False for the last contact of a group, which the next letter follows.
   */
  hasLine: boolean;
  onPress(value: string): void;
};

function ContactListRow({ row, search, isSelected, hasLine, onPress }: ContactListRowProps) {
  const value = contactValue(row);
  // A name of nothing but spaces becomes empty; then the value stands alone, in the label as in
  // the row.
  const name = contactName(row).trim();

  // The whole row is the checkbox. The "+ Invite" pill has no press of its own and just mirrors
  // `isSelected`.
  return (
    <Touchable
      role="checkbox"
      aria-checked={isSelected}
      aria-label={name ? `${name}, ${value}` : value}
      monitored-as="A contact"
      pressedOpacity={0.7}
      onPress={() => onPress(value)}
      style={styles.row}
    >
      <UserAvatar profileImg={Helpers.getAvatar(row.thumbnailPath)} config={{ showContacts: true }} />
      <View style={[styles.body, hasLine && styles.line]}>
        <View style={styles.words}>
          {!!name && <HighlightedText search={search} text={name} weight="bold" />}
          <HighlightedText search={search} text={value} textColor={colors['text-secondary']} />
        </View>
        <View style={[styles.button, isSelected && styles.selected]}>
          <Text preset="h5" weight="bold" color={isSelected ? colors.white : colors['accent-500']}>
            {isSelected ? 'Selected' : '+ Invite'}
          </Text>
        </View>
      </View>
    </Touchable>
  );
}

/**
 * The header needs its background, as rows pass beneath it while it sticks. The line belongs to
 * the body, not the row, so it begins after the avatar.
 */
const styles = StyleSheet.create({
  header: {
    paddingVertical: presets[1],
    paddingHorizontal: horizontalSpacing.midLarge,
    backgroundColor: colors['gray-3'],
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    paddingLeft: horizontalSpacing.midLarge,
  },
  body: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[2],
    minHeight: 72,
    paddingVertical: presets[2],
    paddingRight: horizontalSpacing.midLarge,
  },
  line: { borderBottomWidth: 1, borderBottomColor: colors['border-secondary'] },
  words: { flex: 1, gap: 2 },
  button: {
    minWidth: moderateScale(90),
    paddingHorizontal: presets[2],
    minHeight: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors['border-accent'],
    borderRadius: radius.full,
  },
  selected: { backgroundColor: colors['background-accent'] },
});
