/*
 * Draws what stands above a list of passholders: a wave-shaped band with the pass's card, then the
 * heading and the switch between active and expired holders. The chosen segment belongs to the
 * parent, which hands it in and gets each change back through setSegment. Pressing the card
 * reports the press, drops the pass's pending changes and then opens the confirmation step.
 */
import { colors, presets, Text } from 'korvane';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { AnimatedSwitch, GenericWave, horizontalSpacing, useAppNavigation } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import type { HostPassV2 } from '@/domain/passes/passFragments';
import { getHostPassTrackingAttributesForCurrentHost } from '@/domain/passes/tracking/passAttributes';
import type { PassSetupParams } from '@/screens/App/host/passes/PassSetupStepParams';
import { passesStore, usePassesStore } from '@/screens/App/host/passes/store/passesStore';
import { PassManageCard } from './PassManageCard';
import type { HoldersSegment } from './usePassHolders';

type Props = PassSetupParams & {
  totalPassHolderCount?: number;
  segment: HoldersSegment;
  setSegment(segment: HoldersSegment): void;
};

/** Above a pass's holders: the pass, and the choice which of them to list. */
export function PassSummaryHead({ segment, setSegment, totalPassHolderCount, ...params }: Props) {
  // What is left in params after the destructuring goes on to the next screen, so a prop added to
  // Props travels along as a route param unless it is taken out by name.
  const { listingID, passType } = params;
  const navigation = useAppNavigation();
  // The switch wants its width as a number, so it is worked out from the window less the padding
  // on both sides: a window of 390 with a padding of 20 gives 350.
  const { width } = useWindowDimensions();
  const pass = usePassesStore((state) => state.getPassByType(listingID, passType));

  function change(changed: HostPassV2) {
    SegmentService.client?.hostPressedManagePassFromPassOverview(
      getHostPassTrackingAttributesForCurrentHost(changed),
    );
    // Has to come before the navigation, so that the confirmation step opens without edits left
    // from an earlier visit.
    passesStore.getState().resetPendingPassChanges(changed.id);
    navigation.navigate('PassSetupConfirmation', { ...params, isSummary: true, totalPassHolderCount });
  }

  return (
    <View style={styles.head}>
      <GenericWave disableTop fillColor={colors['accent-100']} childrenStyle={styles.band}>
        {pass && (
          <PassManageCard
            passType={passType}
            pass={pass}
            action="Make changes"
            onPress={() => change(pass)}
          />
        )}
      </GenericWave>
      <View style={styles.choice}>
        <Text role="heading" preset="title-3" weight="extrabold">
          Passholders
        </Text>
        <AnimatedSwitch<HoldersSegment>
          accessibilityLabel="Passholders to show"
          values={SEGMENTS}
          active={segment}
          width={width - 2 * horizontalSpacing.midLarge}
          height={60}
          onChange={setSegment}
        />
      </View>
    </View>
  );
}

const SEGMENTS = ['Active', 'Expired'] as const;

const styles = StyleSheet.create({
  head: { gap: presets[3], paddingBottom: presets[2] },
  band: { paddingHorizontal: horizontalSpacing.midLarge, paddingVertical: presets[3] },
  choice: { gap: presets[3], paddingHorizontal: horizontalSpacing.midLarge },
});
