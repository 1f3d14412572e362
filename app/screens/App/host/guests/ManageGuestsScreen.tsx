import { useFocusEffect } from '@react-navigation/native';
import { Icon, MIN_TARGET, proTabManageGuests, radius, Touchable } from 'korvane';
import { useCallback, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { ScreenLayout, type SheetHandle } from '@/components';
import { HeaderDisc } from '@/components/frames/HeaderDisc';
import { ManageGuestsFilter, ManageGuestsSort } from '@/core/enums/manage';
import type { ScreenProps } from '@/core/navigation/routes';
import { ManageGuestsSortSheet } from './ManageGuestsSortSheet';
import { ManageGuestsTab } from './ManageGuestsTab';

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

  // Used up, so that it applies again when the same filter is asked for a second time.
  const takeFilter = useCallback(() => {
    if (!initialFilter) return;
    setFilter(initialFilter);
    navigation.setParams({ initialFilter: undefined });
  }, [initialFilter, navigation]);
  useFocusEffect(takeFilter);

  return (
    <ScreenLayout
      preset="fixed"
      safeAreaProps={EDGES}
      barStyle="dark-content"
      title={title}
      titleWeightOverride="bold"
      right={
        <Touchable
          aria-label={sortCopy.title}
          onPress={() => sortSheet.current?.present()}
          style={styles.target}
        >
          <HeaderDisc size={DISC}>
            <Icon name="arrows-down-up" width={20} color="text-primary" />
          </HeaderDisc>
        </Touchable>
      }
    >
      <ManageGuestsTab {...{ sorting, filter, setFilter, listingId }} />
      <ManageGuestsSortSheet {...{ sheetRef: sortSheet, sorting, setSorting }} />
    </ScreenLayout>
  );
}

const DISC = 36;

const styles = StyleSheet.create({
  target: {
    width: MIN_TARGET,
    height: MIN_TARGET,
    alignItems: 'center',
    justifyContent: 'center',
    // The disc, not its target, ends at the screen's margin.
    marginRight: (DISC - MIN_TARGET) / 2,
    borderRadius: radius.full,
  },
});
