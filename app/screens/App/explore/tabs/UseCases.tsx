/*
 * Shows the use cases as a row of checkbox pills that scrolls sideways beside the folded category
 * tab. The offered and selected ones come from the category store; a press goes through
 * pressUseCase back to that store, and the row renders again from it. When the latest choice gets
 * another place in the row, a short timer scrolls to it.
 */
import { colors, LinearGradient, Touchable, useReducedMotion } from 'korvane';
import { useEffect, useRef } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { LagunexSvg, mouseDragProps } from '@/components';
import type { SearchUseCase } from '@/domain/search/categories/categories';
import { useCategoryStore } from '@/domain/search/categories/categoryStore';
import { pressUseCase } from './categoryChoices';
import { PillLabel } from './PillLabel';
import { pillStyles } from './pillStyles';
import { FOLDED_TAB_WIDTH, PILL_GAP, PILL_ICON_SIZE, QUICK_MS, SLIDE_MS, STRIP_INSET } from './stripLook';
import { usePillTransition } from './usePillTransition';

const SCROLL_DELAY_MS = 100;
// The folded tab is drawn a little larger than it measures.
const TAB_SWELL = 2;

const slugOf = ({ use_case }: SearchUseCase) => use_case.slug;

/** Lies over the faded tabs: on Android a list scrolls only where its parent reaches. */
export function UseCases({ color }: { color?: string | null }) {
  const offered = useCategoryStore((state) => state.useCases);
  const selected = useCategoryStore((state) => state.selectedUseCases);
  const reducedMotion = useReducedMotion();
  const list = useRef<FlatList<SearchUseCase>>(null);

  // A chosen use case stays in sight, and can be dropped, even when it is no longer on offer.
  const offeredSlugs = offered.map(slugOf);
  // Selected [a, b] with [b, c] on offer gives [a, b, c]: a is put in front and b is not repeated,
  // so the slugs can serve as list keys.
  const chips = [...selected.filter((each) => !offeredSlugs.includes(slugOf(each))), ...offered];
  const selectedSlugs = selected.map(slugOf);

  // The last selected entry counts as the latest. With nothing selected, at(-1) is undefined, no
  // chip matches and the index is -1, which skips the scroll.
  const latestIndex = chips.findIndex((chip) => slugOf(chip) === selectedSlugs.at(-1));
  // viewOffset stops the list PILL_GAP short of the chip, to clear the fading edge of that same
  // width. If the chip is not measured yet, the failure handler below goes to an estimate: index 6
  // at an average of 90 is offset 540.
  useEffect(() => {
    if (latestIndex < 0) return;
    const timer = setTimeout(
      () => list.current?.scrollToIndex({ index: latestIndex, viewOffset: PILL_GAP }),
      SCROLL_DELAY_MS,
    );
    // Another change within 100 ms, or unmounting, drops the pending scroll.
    return () => clearTimeout(timer);
  }, [latestIndex]);

  return (
    <Animated.View style={[styles.room, !reducedMotion && motion.arrive]}>
      <FlatList
        ref={list}
        horizontal
        showsHorizontalScrollIndicator={false}
        {...mouseDragProps}
        data={chips}
        keyExtractor={slugOf}
        renderItem={({ item }) => (
          <UseCaseItem
            useCase={item}
            isSelected={selectedSlugs.includes(slugOf(item))}
            color={color ?? colors['accent-500']}
          />
        )}
        onScrollToIndexFailed={({ index, averageItemLength }) =>
          list.current?.scrollToOffset({ offset: index * averageItemLength })
        }
        contentContainerStyle={[pillStyles.row, styles.chips]}
      />
      <LinearGradient
        colors={[colors.white, `${colors.white}00`]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={styles.edge}
      />
    </Animated.View>
  );
}

/**
 * Starts 200 ms late and runs for 300. The backwards fill keeps the row transparent during the
 * delay; without it the row would show in place first and then jump.
 */
const motion = css.create({
  arrive: {
    animationName: { from: { opacity: 0, transform: [{ translateX: 24 }] } },
    animationDelay: QUICK_MS,
    animationDuration: SLIDE_MS,
    animationTimingFunction: 'ease-out',
    animationFillMode: 'backwards',
  },
});

type UseCaseItemProps = { useCase: SearchUseCase; isSelected: boolean; color: string };

function UseCaseItem({ useCase, isSelected, color }: UseCaseItemProps) {
  const ease = usePillTransition();
  const { slug, name } = useCase.use_case;

  return (
    <Touchable
      role="checkbox"
      aria-label={name}
      aria-checked={isSelected}
      onPress={() => pressUseCase(useCase)}
      style={pillStyles.target}
    >
      <Animated.View
        style={[
          pillStyles.fill,
          isSelected && { backgroundColor: color },
          ease({ backgroundColor: QUICK_MS / 2 }),
        ]}
      />
      <LagunexSvg
        icon={`use_case_${slug}`}
        width={PILL_ICON_SIZE}
        height={PILL_ICON_SIZE}
        color={isSelected ? colors.white : color}
      />
      <PillLabel isHighlighted={isSelected}>{name}</PillLabel>
    </Touchable>
  );
}

/**
 * In chips, paddingLeft replaces the left half of the row's paddingHorizontal, since the room
 * already starts past the strip's inset.
 */
const styles = StyleSheet.create({
  room: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: 0,
    left: STRIP_INSET + FOLDED_TAB_WIDTH + TAB_SWELL,
  },
  chips: { paddingLeft: PILL_GAP },
  edge: { position: 'absolute', top: 0, bottom: 0, left: 0, width: PILL_GAP, pointerEvents: 'none' },
});
