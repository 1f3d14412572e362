/*
 * Congratulates a host on a pass that is now on sale and lists what follows from that. The pass is
 * looked up in the store by listing and type, and its limit on active bookings adds a line to the
 * list. The button in the footer leads to the listing's passes, and confetti is tied to the screen
 * being in focus.
 */
import { colors, presets, Text } from 'korvane';
import pluralize from 'pluralize';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { GenericWave, horizontalSpacing, LagunexSvg, ScreenLayout } from '@/components';
import { Confetti } from '@/components/motion/Confetti';
import type { ScreenProps } from '@/core/navigation/routes';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { hostPassName } from '@/domain/passes/host/hostPassName';
import { passTypeConfig } from '@/domain/passes/kinds/passTypeConfig';
import { PassDetailPill } from '@/domain/passes/pills/PassDetailPill';
import { PassDetailsPillState } from '@/domain/passes/pills/usePassPills';
import { PassSetupFooterButton } from '@/screens/App/host/passes/PassSetupFooterButton';
import type { PassSetupParams } from '@/screens/App/host/passes/PassSetupStepParams';
import { usePassesStore } from '@/screens/App/host/passes/store/passesStore';

/**
 * The `config` of the set-up steps is left out, as this screen reads the pass from the store and
 * has no use for it.
 */
declare module '@/core/navigation/routes' {
  interface RootRoutes {
    PassSetupSuccess: Omit<PassSetupParams, 'config'>;
  }
}

/** A pass has gone on sale. */
export function PassSetupSuccessScreen({ navigation, route }: ScreenProps<'PassSetupSuccess'>) {
  const { listingID, passType } = route.params;
  // There may be no such pass in the store. The name is then made from the type alone, and the
  // line about the limit is missing.
  const pass = usePassesStore((state) => state.getStoredPass(listingID, passType));
  const { width } = useWindowDimensions();
  const isFocused = useIsScreenFocused();
  const most = pass?.maxActiveBookings;

  // With a limit of 1 the line reads "1 booking at once", with 3 "3 bookings at once". Null and
  // undefined both drop it, whereas 0 would be shown. The texts are also the React keys below, so
  // they must differ.
  const facts = [
    'Added to listing and search',
    'You’ll get notified of purchases',
    'Guests using passes still need to book',
    ...(most == null ? [] : [`Guests can only make ${pluralize('booking', most, true)} at once`]),
    'Deactivate pass sales at any time',
  ];

  // The confetti comes after the layout and outside it, so it lies over the whole page and does
  // not belong to the content.
  return (
    <View style={styles.page}>
      <ScreenLayout
        hideHeader
        safeAreaProps={EDGES}
        footer={
          <PassSetupFooterButton
            text="Manage Passes"
            onPress={() => navigation.navigate('PassSetup', { listingID })}
          />
        }
      >
        <GenericWave disableTop fillColor={colors['accent-100']} childrenStyle={styles.hero}>
          <View style={styles.party}>
            <LagunexSvg icon="ProHostConfetti" width={width} height={width / CONFETTI} />
          </View>
          <LagunexSvg icon={passTypeConfig[passType]?.icon} width={ICON} height={ICON} />
          <PassDetailPill text="Active" status={PassDetailsPillState.Active} />
        </GenericWave>
        <View style={styles.words}>
          <Text preset="headline" color="blue">
            Congrats!
          </Text>
          <Text role="heading" preset="title-2" weight="extrabold">
            You’ve activated the {hostPassName(passType, pass)}!
          </Text>
          <View role="list" style={styles.facts}>
            {facts.map((fact) => (
              <View key={fact} role="listitem" style={styles.fact}>
                <LagunexSvg icon="CheckBold" width={20} height={20} color={colors['text-accent']} />
                <Text style={styles.factWords}>{fact}</Text>
              </View>
            ))}
          </View>
        </View>
      </ScreenLayout>
      <Confetti isThrown={isFocused} />
    </View>
  );
}

/**
 * Top and bottom are left out, so that the coloured hero can reach the upper edge of the screen,
 * where the header is hidden.
 */
const EDGES = { edges: ['left', 'right'] } as const;
const ICON = 80;
/** Width to height. */
const CONFETTI = 390 / 220;

/**
 * `party` is positioned absolutely and takes no room among the icon and pill. Its picture is as
 * wide as the window and keeps its proportions: 390 wide gives 220 high, 780 gives 440.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  hero: { alignItems: 'center', gap: presets[3], paddingTop: presets[7], paddingBottom: presets[3] },
  party: { position: 'absolute', top: 0 },
  words: { gap: presets[2], paddingHorizontal: horizontalSpacing.midLarge, paddingTop: presets[4] },
  facts: { gap: presets[3], paddingTop: presets[3] },
  fact: { flexDirection: 'row', gap: presets[2] + presets[1] },
  factWords: { flex: 1 },
});
