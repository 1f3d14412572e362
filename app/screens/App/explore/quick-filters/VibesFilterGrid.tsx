/*
 * Shows the use cases as a grid in which several can be chosen. It keeps no selection itself: a
 * press reports the whole new list, and the cards change only when the parent passes that list
 * back.
 */
import { presets, VibesItem, vibesFilter } from 'korvane';
import { StyleSheet } from 'react-native';
import type { SearchUseCase } from '@/domain/search/categories/categories';
import { ChoiceGrid } from '@/domain/search/widgets/ChoiceGrid';
import { QuickFilterTestIds } from './QuickFilterTestIds';
import { getUseCaseEmoji } from './useCaseEmojis';

type Props = {
  useCases: readonly SearchUseCase[];
  selectedUseCases: readonly SearchUseCase[];
  onSelectionChange(selection: SearchUseCase[]): void;
};

export function VibesFilterGrid({ useCases, selectedUseCases, onSelectionChange }: Props) {
  function toggle(entry: SearchUseCase) {
    // A shorter list means the entry was selected. With [a, b], pressing b leaves [a], which is
    // reported; pressing c removes nothing, so [a, b, c] is. Slugs are compared because equal
    // entries may be different objects.
    const others = selectedUseCases.filter(({ use_case }) => use_case.slug !== entry.use_case.slug);
    onSelectionChange(others.length < selectedUseCases.length ? others : [...others, entry]);
  }

  return (
    <ChoiceGrid label={vibesFilter.title} columns={2} testID={QuickFilterTestIds.vibes}>
      {useCases.map((entry) => {
        const { slug, name } = entry.use_case;
        return (
          <VibesItem
            key={slug}
            label={name}
            emoji={getUseCaseEmoji(slug)}
            selected={selectedUseCases.some(({ use_case }) => use_case.slug === slug)}
            onChange={() => toggle(entry)}
            style={styles.card}
            testID={QuickFilterTestIds.vibe(slug)}
          />
        );
      })}
    </ChoiceGrid>
  );
}

const styles = StyleSheet.create({
  card: { flexGrow: 1, paddingHorizontal: presets[1] },
});
