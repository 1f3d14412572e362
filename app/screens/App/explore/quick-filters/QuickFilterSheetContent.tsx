/*
 * Shows the fields of whichever quick filter is open, chosen by key from a table of components.
 * Each reads its values from the draft and sends changes to `edits`, holding no copy of its own.
 * Filters kept in `selectedFilters` go through `handleFilterChange` under their key, while guests
 * and use cases are draft fields of their own and go through `change`. Where the draft has no
 * value for a filter, the default from the definitions is shown without being written to the
 * draft.
 */
import { GuestsFilter, presets, Typography } from 'korvane';
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCategoryStore } from '@/domain/search/categories/categoryStore';
import { useDefinitionsFor } from '@/domain/search/filters/allSearchFiltersStore';
import {
  getDefaultDistanceValue,
  getDefaultMustAllowsValues,
  getDefaultMustHavesValues,
  getFilterByKey,
  getPriceFilterDisplayValues,
} from '@/domain/search/filters/filterDefaults';
import {
  FilterDistanceKey,
  FilterMustAllowsKey,
  FilterMustHavesKey,
  FilterPriceKey,
} from '@/domain/search/filters/filterKeys';
import type { HistogramData } from '@/domain/search/filters/HistogramData';
import type { SelectedFilterValue } from '@/domain/search/filters/SearchFilter';
import { hasMustAllowChildrenChoice, hasMustAllowPetsChoice } from '@/domain/search/quick-filters/mustAllow';
import type { QuickFilterSheetKey } from '@/domain/search/quick-filters/quickFilterDefinitions';
import { FilterHistogram } from '@/domain/search/widgets/FilterHistogram';
import { FilterMap } from '@/domain/search/widgets/FilterMap';
import { FilterMultiselectCards } from '@/domain/search/widgets/FilterMultiselectCards';
import { FilterMultiselectPills } from '@/domain/search/widgets/FilterMultiselectPills';
import type { QuickFilterDraft, QuickFilterEdits } from './createQuickFilterEdits';
import { QuickFilterTestIds } from './QuickFilterTestIds';
import { useQuickFilterLocation } from './useQuickFilterLocation';
import { VibesFilterGrid } from './VibesFilterGrid';

type ContentProps = {
  draft: QuickFilterDraft;
  edits: QuickFilterEdits;
  histogramData?: HistogramData | null;
};

/**
 * The `Record` type makes the compiler ask for an entry whenever a sheet key is added. The
 * components can be named here before they appear because function declarations are hoisted.
 */
const CONTENTS: Record<QuickFilterSheetKey, ComponentType<ContentProps>> = {
  guests: GuestsContent,
  price: PriceContent,
  distance: DistanceContent,
  mustHaves: MustHavesContent,
  vibes: VibesContent,
};

/** The fields of the open quick filter. */
export function QuickFilterSheetContent({
  activeKey,
  ...props
}: ContentProps & { activeKey: QuickFilterSheetKey }) {
  // Another key gives another component type, so React mounts it afresh and each may call its own
  // hooks.
  const Content = CONTENTS[activeKey];
  return <Content {...props} />;
}

/**
 * `contentKey` is the React key, so a new one remounts the filter and drops whatever state it held
 * inside.
 */
function GuestsContent({ draft, edits }: ContentProps) {
  const { selectedFilters: draftFilters, guests: draftGuests } = draft;
  // Looked up for the draft's filters, so the pets and children choices follow edits that are not
  // applied yet.
  const definitions = useDefinitionsFor(draftFilters);
  return (
    <GuestsFilter
      key={draft.contentKey}
      value={draftGuests}
      onChange={(value) => edits.change({ guests: value })}
      offersPets={hasMustAllowPetsChoice(definitions)}
      offersChildren={hasMustAllowChildrenChoice(definitions)}
      testID={QuickFilterTestIds.guests}
    />
  );
}

/**
 * Shows nothing when the definitions have no price filter.
 */
function PriceContent({ draft, edits, histogramData }: ContentProps) {
  const definitions = useDefinitionsFor(draft.selectedFilters);
  const filter = getFilterByKey(definitions, FilterPriceKey);
  // An array is turned into numbers, so ['50', '200'] becomes [50, 200]. Anything else, such as
  // undefined when no price is chosen, falls back to the display values worked out from the
  // definitions and the histogram.
  const values = draft.selectedFilters[FilterPriceKey];
  return (
    filter && (
      <FilterHistogram
        filter={filter}
        values={
          Array.isArray(values) ? values.map(Number) : getPriceFilterDisplayValues(definitions, histogramData)
        }
        onValueUpdated={(price) => edits.handleFilterChange(FilterPriceKey, price)}
        histogramData={histogramData}
        omitContainerPadding
      />
    )
  );
}

function DistanceContent({ draft, edits }: ContentProps) {
  const definitions = useDefinitionsFor(draft.selectedFilters);
  const location = useQuickFilterLocation();
  const filter = getFilterByKey(definitions, FilterDistanceKey);
  // `??` falls back only on null or undefined, so a chosen 0 would be kept and passed on as '0'.
  // If there is no default either, the map gets undefined, not the text 'undefined'.
  const value = draft.selectedFilters[FilterDistanceKey] ?? getDefaultDistanceValue(definitions);
  return (
    filter && (
      <FilterMap
        filter={filter}
        value={value == null ? undefined : String(value)}
        location={location}
        onValueUpdated={(key) => edits.handleFilterChange(FilterDistanceKey, key)}
      />
    )
  );
}

/**
 * Either filter may be missing. The heading appears only when both are there, to part the pills
 * from the cards above; pills on their own go without it.
 */
function MustHavesContent({ draft, edits }: ContentProps) {
  const definitions = useDefinitionsFor(draft.selectedFilters);
  const mustHave = getFilterByKey(definitions, FilterMustHavesKey);
  const mustAllow = getFilterByKey(definitions, FilterMustAllowsKey);
  return (
    <View style={styles.column}>
      {mustHave && (
        <FilterMultiselectCards
          filter={mustHave}
          columns={2}
          values={readChoices(
            draft.selectedFilters[FilterMustHavesKey],
            getDefaultMustHavesValues(definitions),
          )}
          onValuesUpdated={(values) => edits.handleFilterChange(FilterMustHavesKey, values)}
        />
      )}
      {mustHave && mustAllow && (
        <Typography role="heading" size="lg" emphasized>
          {mustAllow.label}
        </Typography>
      )}
      {mustAllow && (
        <FilterMultiselectPills
          filter={mustAllow}
          values={readChoices(
            draft.selectedFilters[FilterMustAllowsKey],
            getDefaultMustAllowsValues(definitions),
          )}
          onValuesUpdated={(values) => edits.handleFilterChange(FilterMustAllowsKey, values)}
        />
      )}
    </View>
  );
}

/**
 * An array wins even when it is empty, so clearing the last choice gives [] and does not bring the
 * defaults back. Empty strings are dropped from choices and defaults alike: ['a', ''] becomes
 * ['a'].
 */
const readChoices = (value: SelectedFilterValue, defaults: string[]) =>
  (Array.isArray(value) ? value.map(String) : defaults).filter(Boolean);

function VibesContent({ draft: { selectedUseCases: draftUseCases }, edits }: ContentProps) {
  // The use cases on offer come from the live store; only the selection belongs to the draft.
  const useCases = useCategoryStore((state) => state.useCases);
  return (
    <VibesFilterGrid
      useCases={useCases}
      selectedUseCases={draftUseCases}
      onSelectionChange={(selection) => edits.change({ selectedUseCases: selection })}
    />
  );
}

const styles = StyleSheet.create({
  column: { gap: presets[4] },
});
