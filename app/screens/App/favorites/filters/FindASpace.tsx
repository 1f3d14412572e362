import { useNavigation } from '@react-navigation/native';
import { presets } from 'korvane';
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { horizontalSpacing, palette, ScreenLayout } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { createPendingCalls } from '@/core/debounce';
import { PendingCallsContext } from '@/core/useDebouncedCall';
import { getCollectionTrackAttributes, type TrackedList } from '@/domain/favorites/favoriteTracking';
import { SEARCH_FOOTER_HEIGHT } from '@/domain/search/count/SearchFooter';
import {
  type Panels,
  parseSearchFiltersToPlpParams,
  useFindSpaceStore,
} from '@/domain/search/findSpaceStore';
import { BottomSheets } from './BottomSheets';
import { Content } from './Content';
import { Footer } from './Footer';

const FIELD_CLEARANCE = { extraScrollHeight: SEARCH_FOOTER_HEIGHT };

type Props = {
  /** From top to bottom. */
  panels: readonly Panels[];
  defaultPanel?: Panels;
  /** The list that the form narrows, if it belongs to one. */
  collection?: TrackedList;
};

/** A form over the find-a-space store. Only its main button takes the choice over. */
export function FindASpace({ panels, defaultPanel, collection }: Props) {
  const navigation = useNavigation();
  const [openPanel, setOpenPanel] = useState(defaultPanel);
  const [pendingEdits] = useState(createPendingCalls);

  function show() {
    // The screen still takes presses while it leaves.
    if (!navigation.isFocused()) return;
    pendingEdits.flush();
    if (collection) trackSubmission(collection);
    useFindSpaceStore.getState().promoteFilters();
    navigation.goBack();
  }

  function clear() {
    pendingEdits.cancel();
    Keyboard.dismiss();
    useFindSpaceStore.getState().clear();
  }

  return (
    <PendingCallsContext value={pendingEdits}>
      <ScreenLayout
        title="Find a space"
        leftType="close"
        onLeftPress={navigation.goBack}
        backgroundColor={palette.grayBackground}
        keyboardAwareScrollViewProps={FIELD_CLEARANCE}
        ignorePaddingBottom
        androidBottomSpacerStyle={styles.footerEdge}
        footer={<Footer pendingEdits={pendingEdits} onClear={clear} onShow={show} />}
      >
        <View style={styles.panels}>
          <Content panels={panels} openPanel={openPanel} setOpenPanel={setOpenPanel} />
        </View>
      </ScreenLayout>
      <BottomSheets />
    </PendingCallsContext>
  );
}

function trackSubmission(collection: TrackedList) {
  const { selectedDate, selectedGuests, selectedTimes } = useFindSpaceStore.getState();
  const choice = parseSearchFiltersToPlpParams(selectedDate, selectedGuests, selectedTimes);
  SegmentService.client?.userSubmittedBookingDetailsToFL({
    adultGuests: choice.adults,
    childGuests: choice.children,
    infantCount: choice.infants,
    petCount: choice.pets,
    date: choice.selectedDate ?? null,
    ...(choice.startTime !== undefined && { startTime: choice.startTime }),
    ...(choice.endTime !== undefined && { endTime: choice.endTime }),
    ...getCollectionTrackAttributes(collection),
  });
}

const styles = StyleSheet.create({
  panels: {
    gap: presets[2],
    paddingTop: presets[2],
    paddingHorizontal: horizontalSpacing.medium,
    paddingBottom: SEARCH_FOOTER_HEIGHT,
  },
  footerEdge: { backgroundColor: palette.white },
});
