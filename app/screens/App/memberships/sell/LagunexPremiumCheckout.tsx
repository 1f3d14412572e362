/*
 * Shows the full-height offer on which a guest picks one of two passes and goes on to buy it. The
 * picked pass lives in the inner component's state; the background, the header, the benefits and
 * the buy button all follow from it. Nothing is paid here: the buy button is handed `onConfirm`,
 * through which the pass and the kind of action go back to the owner of the sheet.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { colors, LinearGradient, presets } from 'korvane';
import { type RefObject, useState } from 'react';
import { type DimensionValue, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CustomSheet, LagunexSvg, type SheetHandle } from '@/components';
import type { Premium } from '@/domain/memberships/membershipDocuments';
import type { PremiumActionType } from '@/screens/App/memberships/purchase/usePurchasePremium';
import { LagunexPremiumBenefits } from './LagunexPremiumBenefits';
import { LagunexPremiumBuyButton } from './LagunexPremiumBuyButton';
import { LagunexPremiumHeader } from './LagunexPremiumHeader';
import { LagunexPremiumStickyHeader } from './LagunexPremiumStickyHeader';
import { LagunexPremiumToggleButton } from './LagunexPremiumToggleButton';
import { offerBackground } from './passStyles';
import type { PassOption, TouchpointScreen } from './TouchpointScreen';

type Props = {
  sheetRef: RefObject<SheetHandle | null>;
  touchpointScreen?: TouchpointScreen;
  /** Of the booking that is being checked out, in currency units. */
  savings?: number;
  /** Of its listing. */
  countryCode?: string;
  /** What the offer opens on. */
  clickedPass?: PassOption;
  showToggle?: boolean;
  mostRecentPass?: Premium | null;
  /**
   * `nivloMode` is true for the Nivlo pass. Closing this sheet is left to the receiver.
   */
  onConfirm(nivloMode: boolean, actionType: PremiumActionType): void;
};

/** The offer of the monthly membership and of the Nivlo pass. */
export function LagunexPremiumCheckout(props: Props) {
  // The gradient inside paints the whole sheet, so the sheet's own background is transparent and
  // its bottom padding is zero.
  return (
    <CustomSheet
      sheetRef={props.sheetRef}
      isModal
      accessibilityLabel="Membership offer"
      snapPoints={['100%']}
      handleComponent={null}
      borderRadius={14}
      sheetBackgroundColor={colors.transparent}
      customContent
      customStyle={styles.sheet}
    >
      <Offer {...props} />
    </CustomSheet>
  );
}

/** Built anew each time the sheet opens. */
function Offer({
  sheetRef,
  touchpointScreen = 'checkout',
  savings,
  countryCode,
  clickedPass = 'Premium',
  showToggle = true,
  mostRecentPass,
  onConfirm,
}: Props) {
  // `clickedPass` is just the starting value: a change of that prop while the offer is mounted
  // does not move the toggle, but the next opening takes it up.
  const [toggleOption, setToggleOption] = useState(clickedPass);
  const { bottom } = useSafeAreaInsets();
  const nivloMode = toggleOption === 'Nivlo';

  // The waves come first and are positioned absolutely, so they lie behind the content and take no
  // room from it. The footer stands outside the scroll view, which keeps the buy button in place
  // while the benefits scroll. Its bottom padding is the larger of the device's inset and
  // `presets[3]`, so it does not vanish where the inset is 0.
  return (
    <LinearGradient
      colors={nivloMode ? offerBackground.nivlo : offerBackground.premium}
      start={{ x: 0.63, y: -0.27 }}
      end={{ x: 0.97, y: 0.67 }}
      style={styles.offer}
    >
      <Water height="24%" />
      <Water height="18%" isMirrored />
      <LagunexPremiumStickyHeader sheetRef={sheetRef} />
      <BottomSheetScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.body}>
        {showToggle && (
          <LagunexPremiumToggleButton toggleOption={toggleOption} onSelected={setToggleOption} />
        )}
        <LagunexPremiumHeader {...{ touchpointScreen, savings, countryCode, nivloMode }} />
        <LagunexPremiumBenefits isNivlo={nivloMode} hideDescription />
      </BottomSheetScrollView>
      <View style={[styles.footer, { paddingBottom: Math.max(bottom, presets[3]) }]}>
        <LagunexPremiumBuyButton {...{ touchpointScreen, nivloMode, mostRecentPass, onConfirm }} />
      </View>
    </LinearGradient>
  );
}

/**
 * Two hex digits of opacity are appended, 1F being 31 of 255 or about 12%, so the accent colour
 * has to be in six-digit hex form.
 */
const WATER = `${colors['accent-400']}1F`;

/**
 * The two waves overlap: the lowest 18% of the offer is tinted by both and looks deeper than the
 * band between 18% and 24%. Mirroring one of them keeps the crests from running in step.
 */
const Water = ({ height, isMirrored }: { height: DimensionValue; isMirrored?: boolean }) => (
  <View aria-hidden style={[styles.water, { height }, isMirrored && styles.mirrored]}>
    <LagunexSvg icon="Wave" width="100%" height={20} color={WATER} />
    <View style={styles.depth} />
  </View>
);

const styles = StyleSheet.create({
  sheet: { paddingBottom: 0 },
  offer: { flex: 1 },
  water: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  mirrored: { transform: [{ scaleX: -1 }] },
  depth: { flex: 1, backgroundColor: WATER },
  body: { gap: presets[3], paddingHorizontal: presets[4], paddingBottom: presets[4] },
  footer: {
    paddingHorizontal: presets[4],
    paddingTop: presets[3],
    borderTopWidth: 2,
    borderColor: '#00000020',
  },
});
