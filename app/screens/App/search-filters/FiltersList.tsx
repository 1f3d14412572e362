import { useDeferredValue, useEffect, useRef } from 'react';
import type { ScreenScrollHandle } from '@/components';
import { ScrollBody } from '@/components/frames/ScrollBody';
import { SEARCH_FOOTER_HEIGHT } from '@/domain/search/count/SearchFooter';
import type { SearchFilter } from '@/domain/search/filters/SearchFilter';
import type { SearchGeneration } from '@/domain/search/SearchGeneration';
import { CategoriesFilterSection } from './CategoriesFilterSection';
import type { FilterEdits } from './createFilterEdits';
import type { FiltersParams } from './FiltersParams';
import { isTinted } from './generations';

/** As many as a tall phone shows. */
const FIRST_SECTIONS = 3;
const SCROLL_DELAY_MS = 150;

type Props = Pick<FiltersParams, 'location' | 'histogramData'> & {
  generation: SearchGeneration;
  filters: SearchFilter[];
  spaceType?: string;
  onFilterChange: FilterEdits['change'];
};

export function FiltersList({ generation, filters, spaceType, onFilterChange, ...widgetProps }: Props) {
  const scroll = useRef<ScreenScrollHandle>(null);
  const spaceTypeTop = useRef<number>(undefined);
  // The rest follows in the background, so that the screen opens at once.
  const drawn = useDeferredValue(filters, filters.slice(0, FIRST_SECTIONS));

  const handledSpaceType = useRef(spaceType);
  useEffect(() => {
    if (spaceType === handledSpaceType.current) return;
    handledSpaceType.current = spaceType;
    if (!spaceType) return;
    // What belongs to the new space type stands below its section.
    const timer = setTimeout(() => {
      if (spaceTypeTop.current !== undefined) scroll.current?.scrollToPosition(0, spaceTypeTop.current);
    }, SCROLL_DELAY_MS);
    return () => clearTimeout(timer);
  }, [spaceType]);

  return (
    <ScrollBody
      handleRef={scroll}
      extraScrollHeight={SEARCH_FOOTER_HEIGHT}
      contentContainerStyle={{ paddingBottom: SEARCH_FOOTER_HEIGHT }}
    >
      {drawn.map((filter, index) => (
        <CategoriesFilterSection
          {...widgetProps}
          key={filter.filter_key}
          generation={generation}
          filter={filter}
          filters={filters}
          spaceType={spaceType}
          previousFilter={drawn[index - 1]}
          tintIcons={isTinted(generation, filters, index, spaceType)}
          onFilterChange={onFilterChange}
          onSpaceTypeSectionLayout={(top) => {
            spaceTypeTop.current = top;
          }}
        />
      ))}
    </ScrollBody>
  );
}
