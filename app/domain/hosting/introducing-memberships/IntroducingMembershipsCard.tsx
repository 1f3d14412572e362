/*
 * Draws the introduction to passes as a card on a coloured band, or a plain gap where
 * usePassIntroduction turns it down. "Learn more" presents the sheet, which is mounted beside the
 * card, through a ref. "Close" writes a dismissed entry to the sheets store, under a name made
 * from the section and the user's id.
 */
import { Card, colors, presets, Text } from 'korvane';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { GenericWave } from '@/components/decor/GenericWave';
import { ChildlessGradient } from '@/components/decor/Gradient';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { horizontalSpacing } from '@/components/theme/spacing';
import { useSheetsStore } from '@/core/stores/sheetsStore';
import { userStore } from '@/core/stores/userStore';
import { useHostAnalyticsStore } from '@/domain/hosting/selected-listing/hostAnalyticsStore';
import { getKey, type IntroductionSection } from './getKey';
import { IntroducingMembershipsSheet } from './IntroducingMembershipsSheet';
import { MembershipBetaBadge } from './MembershipBetaBadge';
import { usePassIntroduction } from './usePassIntroduction';

/**
 * Shared by the wave and the fade, which have to match for the band to look like one piece.
 */
const BAND = colors['accent-100'];

type Props = {
  /** Where the card stands. Closing it hides it in that section only. */
  section?: IntroductionSection;
  /**
   * The listing for which the sheet sets up passes. By default the selected one, which also decides whether the card is
   * shown.
   */
  listingId?: string | number;
  /** The band grows out of the white above it, without a wave. */
  disableTop?: boolean;
};

/** Introduces passes to hosts who sell none yet. As wide as the screen. */
export function IntroducingMembershipsCard({ section = 'manage-listing', listingId, disableTop }: Props) {
  // This decides on the card even when `listingId` is given: with 3 selected and 5 given, the card
  // is judged by 3 and the sheet sets up 5.
  const selectedId = useHostAnalyticsStore((state) => state.selectedListingId);
  const isShown = usePassIntroduction(section, selectedId);
  const sheet = useRef<SheetHandle>(null);
  // The gap keeps some distance between the neighbours. The sheet is not mounted then either. This
  // return has to stay below the hooks, which must run in the same order on every render.
  if (!isShown) return <View style={styles.gap} />;

  // The user is read at the moment of the press, so the card needs no subscription to the user
  // store for it. With the id in the name, another host on the same device still gets the card.
  function close() {
    const name = getKey(section, userStore.getState().user?.id);
    useSheetsStore.getState().pushFirstTimeSheet({ name, isDismissed: true });
  }

  // The sheet gets a number or nothing: "12" becomes 12, while a missing id gives NaN and an empty
  // one 0, both of which turn into undefined. The sheet then looks for a listing itself.
  return (
    <>
      <GenericWave fillColor={BAND} disableTop={disableTop} childrenStyle={styles.band}>
        {disableTop && <ChildlessGradient colors={[BAND, colors.white]} overrideStyle={styles.fade} />}
        <Card style={styles.card}>
          <View style={styles.top}>
            <View style={styles.words}>
              <View style={styles.title}>
                <Text role="heading" preset="headline" weight="bold">
                  Introducing vedu zivues!
                </Text>
                <MembershipBetaBadge small />
              </View>
              <Text preset="subheadline" color="secondary">
                Unlock extra earnings and boost guest loyalty by offering Passes!
              </Text>
            </View>
            <LagunexSvg icon="PassesColored" width={32} />
          </View>
          <View style={styles.buttons}>
            <Button preset="smallPrimary" text="Learn more" onPress={() => sheet.current?.present()} />
            <Button preset="linkInline3" text="Close" onPress={close} />
          </View>
        </Card>
      </GenericWave>
      <IntroducingMembershipsSheet
        sheetRef={sheet}
        listingId={Number(listingId ?? selectedId) || undefined}
      />
    </>
  );
}

/**
 * `fade` is positioned absolutely, so it takes no room from the card, and `words` takes the width
 * that the picture leaves.
 */
const styles = StyleSheet.create({
  gap: { height: presets[4] },
  band: { paddingVertical: presets[2], paddingHorizontal: horizontalSpacing.midLarge },
  fade: { position: 'absolute', top: 0, left: 0, right: 0, height: presets[6] },
  card: { gap: presets[3] },
  top: { flexDirection: 'row', gap: presets[3] },
  words: { flex: 1, gap: presets[1] },
  title: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: presets[2] },
  buttons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: presets[2],
  },
});
