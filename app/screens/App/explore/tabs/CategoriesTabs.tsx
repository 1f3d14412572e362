/*
 * Shows the categories as a horizontal strip of tabs whose chosen one is read from the category
 * store, so a choice made elsewhere shows up here too. Each tab reports its offset after layout,
 * and those offsets place the chosen tab. In the default form a choice folds that tab, slides it
 * to the start and brings in its use cases. The entry form has no tab for all spaces, never folds,
 * and scrolls to the chosen tab instead. A category named by a link waits in the store until the
 * list has arrived.
 */
import { colors, presets } from 'korvane';
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated, { Easing, useSharedValue, withSequence, withTiming } from 'react-native-reanimated';
import { useShallow } from 'zustand/react/shallow';
import { mouseDragProps } from '@/components';
import type { SearchSpaceType } from '@/domain/search/categories/categories';
import { DefaultSpaceTypeSlug } from '@/domain/search/categories/categoriesConstants';
import { useCategoryStore } from '@/domain/search/categories/categoryStore';
import { CategoryItem } from './CategoryItem';
import { chooseCategory, pressCategory } from './categoryChoices';
import { pillStyles } from './pillStyles';
import { STRIP_HEIGHT, STRIP_INSET } from './stripLook';
import { UseCases } from './UseCases';

/**
 * Built once, because the strip recognises this tab by object identity when it decides on the
 * default highlight.
 */
const ALL_SPACES_CATEGORY: SearchSpaceType = {
  listing_count: 0,
  space_type: {
    id: -1,
    name: 'All',
    slug: 'all',
    icon: 'ALL_not-selected',
    color: colors['accent-500'],
    listing_type: 'all',
  },
};

/** How much of the row stays in sight before the entry form's chosen tab. */
const LEAD_IN = STRIP_INSET + 2 * presets[7];

export function CategoriesTabs({ variant = 'default' }: { variant?: 'default' | 'entry' }) {
  const showUseCases = variant === 'default';
  const { categories, selection } = useCategorySelection();
  const [offsets, setOffsets] = useState<Record<number, number>>({});
  const strip = useRef<ScrollView>(null);

  const tabs = showUseCases ? [ALL_SPACES_CATEGORY, ...categories] : categories;
  const slug = selection?.space_type.slug;
  const isFolded = showUseCases && !!selection;
  // The selection is one of the very objects in the tabs, so indexOf finds it. Offsets go by
  // position in the row, with the tab for all spaces at 0 when it is shown.
  const [start, chosenOffset] = [offsets[0], selection && offsets[tabs.indexOf(selection)]];
  // Negative for a tab further along: a start of 16 and a chosen offset of 216 give -200, a move
  // to the left. Until both are measured the tab stays where it is.
  const slideDistance = start === undefined || chosenOffset === undefined ? 0 : start - chosenOffset;

  // The default form goes back to 0, where the folded tab lands. In the entry form an offset of
  // 300 with a lead-in of 80 would give 220, and tabs near the start stop at 0.
  const scrollOffset = showUseCases ? 0 : Math.max(0, (chosenOffset ?? 0) - LEAD_IN);
  const isPlaced = useRef(false);
  useEffect(() => {
    // The strip opens at the chosen tab, and glides only from there.
    if (slug) strip.current?.scrollTo({ x: scrollOffset, animated: isPlaced.current });
    // While the chosen tab is unmeasured this stays false, so the correction to its real offset is
    // a jump too. With nothing chosen there is no place to open at, and the first pick may glide.
    isPlaced.current = chosenOffset !== undefined || !slug;
  }, [slug, scrollOffset, chosenOffset]);

  const handlePress = (pressed: string) => pressCategory(pressed, { keepsUseCases: showUseCases });
  // Several tabs can report before the next render, so each adds to the latest offsets rather than
  // to those of this render.
  const handleLayout = (index: number, offset: number) =>
    setOffsets((known) => ({ ...known, [index]: offset }));

  return (
    <View style={styles.strip}>
      <ScrollView
        ref={strip}
        role="tablist"
        aria-label="Categories"
        horizontal
        showsHorizontalScrollIndicator={false}
        {...mouseDragProps}
        scrollEnabled={!isFolded}
        contentContainerStyle={pillStyles.row}
      >
        {tabs.map((category, index) => (
          <CategoryItem
            // A browser reports a new size but not a new place, so a tab that moves is measured afresh.
            // biome-ignore lint/suspicious/noArrayIndexKey: see above
            key={`${category.space_type.slug}-${index}`}
            category={category}
            index={index}
            isSelected={category === selection}
            shouldFadeOut={isFolded && category !== selection}
            slideDistance={isFolded && category === selection ? slideDistance : 0}
            showUseCases={showUseCases}
            highlightAllAsDefault={category === ALL_SPACES_CATEGORY && !selection}
            onPress={handlePress}
            onLayout={handleLayout}
          />
        ))}
      </ScrollView>
      {isFolded && <UseCases key={slug} color={selection.space_type.color} />}
      <SelectionFlash slug={slug} />
    </View>
  );
}

const withoutAllSpaces = (list: SearchSpaceType[]) =>
  list.filter(({ space_type }) => space_type.slug !== DefaultSpaceTypeSlug);
const findBySlug = (list: SearchSpaceType[], slug?: string) =>
  list.find(({ space_type }) => space_type.slug === slug);

/** The categories on offer and the chosen one, wherever it was chosen: here, by a link or on another screen. */
function useCategorySelection() {
  const [spaceTypes, selectedSpaceType, deepLinkSpaceType] = useCategoryStore(
    useShallow((state) => [state.spaceTypes, state.selectedSpaceType, state.deepLinkSpaceType] as const),
  );
  const categories = withoutAllSpaces(spaceTypes);

  useEffect(() => {
    if (spaceTypes.length === 0 || !deepLinkSpaceType) return;
    // The link is used up before it is applied, so a later list of categories cannot bring it back
    // over the guest's own choice. A slug that is not on offer is dropped here too, and the
    // present choice stays.
    useCategoryStore.getState().setDeepLinkSpaceType(undefined);
    if (findBySlug(withoutAllSpaces(spaceTypes), deepLinkSpaceType)) chooseCategory(deepLinkSpaceType);
  }, [spaceTypes, deepLinkSpaceType]);

  // Matched by slug, since the stored selection may be another object than the one in the list; a
  // category that is no longer listed counts as no selection.
  return { categories, selection: findBySlug(categories, selectedSpaceType?.space_type.slug) };
}

const HALF_MS = 100;

/** Tints the strip for a moment whenever another category is chosen. */
function SelectionFlash({ slug }: { slug?: string }) {
  const opacity = useSharedValue(0);
  // Starts at the present slug, so a strip that mounts with a chosen category does not flash.
  const shown = useRef(slug);

  useEffect(() => {
    if (shown.current === slug) return;
    shown.current = slug;
    opacity.set(
      slug
        ? withSequence(
            withTiming(1, { duration: HALF_MS, easing: Easing.out(Easing.cubic) }),
            withTiming(0, { duration: HALF_MS, easing: Easing.in(Easing.cubic) }),
          )
        : 0,
    );
  }, [slug, opacity]);

  return <Animated.View style={[StyleSheet.absoluteFill, styles.tint, { opacity }]} />;
}

const styles = StyleSheet.create({
  strip: { height: STRIP_HEIGHT, overflow: 'hidden' },
  tint: { backgroundColor: `${colors['accent-500']}20`, pointerEvents: 'none' },
});
