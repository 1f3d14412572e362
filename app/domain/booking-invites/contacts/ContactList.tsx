import { useBottomSheetScrollableCreator } from '@gorhom/bottom-sheet';
import type { FlashListRef } from '@shopify/flash-list';
import { colors, presets } from 'korvane';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, LongList, Text } from '@/components';
import { dismissOnDrag } from '@/components/frames/plain/dismissOnDrag';
import { ContactListRow } from './ContactListRow';
import { type ContactListItem, type ContactRow, contactValue, toSections } from './contactRows';

type Props = {
  rows: readonly ContactRow[];
  search: string;
  selected: ReadonlySet<string>;
  onPress(value: string): void;
};

/** Contacts under letters that stay at the top while their rows scroll. */
export function ContactList({ rows, search, selected, onPress }: Props) {
  const list = useRef<FlashListRef<ContactListItem>>(null);
  const Scrollable = useBottomSheetScrollableCreator();
  const items = toSections(rows);
  const headers = items.flatMap((item, index) => (item.header ? [index] : []));

  // biome-ignore lint/correctness/useExhaustiveDependencies: whatever is found next begins at the top
  useEffect(() => {
    list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [search]);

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

const kindOf = (item: ContactListItem) => (item.header ? 'header' : 'row');

const styles = StyleSheet.create({
  header: {
    paddingVertical: presets[1],
    paddingHorizontal: horizontalSpacing.midLarge,
    backgroundColor: colors['gray-3'],
  },
});
