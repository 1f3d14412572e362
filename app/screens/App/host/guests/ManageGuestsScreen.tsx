/*
 * Holds the chosen filter and order and hands them to the table and the sort sheet below it. The
 * header button opens that sheet through a shared ref. A filter can also arrive as a route param,
 * both at the first opening and while the screen is already there.
 */
import { useFocusEffect } from '@react-navigation/native';
import { proTabManageGuests } from 'korvane';
import { useCallback, useRef, useState } from 'react';
import { ScreenLayout, type SheetHandle } from '@/components';
import { HeaderSortButton } from '@/components/frames/HeaderSortButton';
import { ManageGuestsFilter, ManageGuestsSort } from '@/core/enums/manage';
import type { ScreenProps } from '@/core/navigation/routes';
import { ManageGuestsSortSheet } from './ManageGuestsSortSheet';
import { ManageGuestsTab } from './ManageGuestsTab';

/**
 * Adds the route to the shared interface by declaration merging, so its params are typed wherever
 * RootRoutes is used.
 */
declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ManageGuests: { initialFilter?: ManageGuestsFilter; listingId?: string } | undefined;
  }
}

const { title, sort: sortCopy } = proTabManageGuests.manageGuests;
const EDGES = { edges: ['top'] } as const;

/** The people who have booked the host's spaces. */
export function ManageGuestsScreen({ navigation, route: { params } }: ScreenProps<'ManageGuests'>) {
  const { initialFilter, listingId } = params ?? {};
  const [filter, setFilter] = useState(initialFilter ?? ManageGuestsFilter.All);
  const [sorting, setSorting] = useState<ManageGuestsSort>(ManageGuestsSort.MostBookings);
  const sortSheet = useRef<SheetHandle>(null);

  // Cleared once used, so that the same filter applies when it is asked for again.
  const takeFilter = useCallback(() => {
    // Clearing the param changes the callback, so the focus effect runs once more and ends here,
    // with the filter left as it is.
    if (!initialFilter) return;
    setFilter(initialFilter);
    navigation.setParams({ initialFilter: undefined });
  }, [initialFilter, navigation]);
  // The callback has to be memoized, or the effect would run again after every render.
  useFocusEffect(takeFilter);

  return (
    <ScreenLayout
      preset="fixed"
      safeAreaProps={EDGES}
      barStyle="dark-content"
      title={title}
      titleWeightOverride="bold"
      right={<HeaderSortButton aria-label={sortCopy.title} onPress={() => sortSheet.current?.present()} />}
    >
      <ManageGuestsTab {...{ sorting, filter, setFilter, listingId }} />
      <ManageGuestsSortSheet {...{ sheetRef: sortSheet, sorting, setSorting }} />
    </ScreenLayout>
  );
}
