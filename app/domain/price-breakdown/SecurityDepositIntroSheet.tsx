/*
 * Explains deposits step by step in a tall modal sheet, in one of two versions. A guest gets steps
 * built from the amount and the threshold; a host gets a fixed list, the threshold in the
 * introduction and, unless hidden, buttons to set a deposit up or leave. The cross and the second
 * button both dismiss through the handle, and the sheet's own dismissal then tells the parent.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { Button, colors, presets, Text, Touchable } from 'korvane';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CustomSheet, horizontalSpacing, LagunexSvg, moderateScale, type SheetHandle } from '@/components';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';
import { DepositStepCard } from './DepositStepCard';
import { getGuestSteps, HOST_STEPS } from './depositSteps';

const TITLE = 'How security deposit works';
const SNAP_POINTS = ['95%'];
/** While the server has not said how many people a deposit is for. */
const USUAL_THRESHOLD = 30;
const CROSS_SIZE = moderateScale(32);

type Props = {
  sheetRef: Ref<SheetHandle>;
  /** The sheet has gone, however it was closed. */
  onClose?(): void;
  /** Explains what happens to a guest's money; without it, how a host asks for a deposit. */
  guestMode?: boolean;
  /** For guests: the deposit, as it is shown. */
  amount?: string;
  /** From how many people on it is asked. For hosts, the least that they can set. */
  threshold?: number;
  /**
   * Runs on the main button, which does not dismiss the sheet; that is left to whoever passes
   * this.
   */
  onSetup?(): void;
  /** For hosts: only the explanation. */
  hideCta?: boolean;
};

/**
 * The defaults replace undefined alone: a threshold of 0 stays 0 and does not become 30.
 */
export function SecurityDepositIntroSheet({
  sheetRef,
  onClose,
  guestMode = false,
  amount = '',
  threshold = USUAL_THRESHOLD,
  onSetup,
  hideCta = false,
}: Props) {
  // The ref passed in may be a function, which has no current to read. The hook gives one that
  // this component can dismiss through and the sheet can fill.
  const sheet = useSheetHandle(sheetRef);
  const { bottom } = useSafeAreaInsets();
  // Does not call onClose, since onDismiss already does; calling it here too would report one
  // closing twice.
  const dismiss = () => sheet.current?.dismiss();
  // A guest gets no buttons, whatever hideCta says.
  const hasButtons = !guestMode && !hideCta;
  // Goes to whichever part is lowest: the footer if there are buttons, otherwise the scrolling
  // content, where it comes last in the style list and so overrides the padding set there.
  const roomBelow = { paddingBottom: Math.max(bottom, presets[3]) };

  return (
    <CustomSheet
      isModal
      customContent
      customStyle={styles.sheet}
      sheetRef={sheet}
      snapPoints={SNAP_POINTS}
      handleComponent={null}
      accessibilityLabel={TITLE}
      onDismiss={onClose}
    >
      <Touchable aria-label="Close" pressedOpacity={0.5} onPress={dismiss} style={styles.close}>
        <LagunexSvg icon="Close" width={CROSS_SIZE} height={CROSS_SIZE} />
      </Touchable>
      <BottomSheetScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, !hasButtons && roomBelow]}
      >
        <Text role="heading" preset="title-3" weight="bold">
          {TITLE}
        </Text>
        <Introduction guestMode={guestMode} threshold={threshold} />
        <View style={styles.steps}>
          {(guestMode ? getGuestSteps(amount, threshold) : HOST_STEPS).map((step, index) => (
            <DepositStepCard key={step.description} number={index + 1} step={step} />
          ))}
        </View>
      </BottomSheetScrollView>
      {hasButtons && (
        <View style={[styles.footer, roomBelow]}>
          <Button
            size="lg"
            buttonStyle="capsule"
            fullWidth
            onPress={onSetup}
            typographyProps={{ weight: 'bold' }}
          >
            Set up security deposit
          </Button>
          <Button variant="ghost" labelColor="secondary" onPress={dismiss}>
            Nevermind
          </Button>
        </View>
      )}
    </CustomSheet>
  );
}

function Introduction({ guestMode, threshold }: { guestMode: boolean; threshold: number }) {
  // JSX drops the line break before the bold words, so the space in front of them is written out.
  return (
    <Text color="secondary">
      {guestMode ? (
        'A refundable security deposit is required for large bookings to ensure a worry-free experience.'
      ) : (
        <>
          Security deposits can provide you with extra peace of mind on large bookings with{' '}
          <Text weight="bold" color="secondary">
            at least {threshold} guests
          </Text>
        </>
      )}
    </Text>
  );
}

/**
 * The cross gives back in padding what its side margin lacks, so the icon lines up with the text
 * while the area to press is larger. The footer's shadow has a negative offset and so falls
 * upwards, over what scrolls beneath it.
 */
const styles = StyleSheet.create({
  // The footer and the scrolling part reach down to the edge themselves.
  sheet: { paddingBottom: 0 },
  close: {
    alignSelf: 'flex-start',
    marginTop: presets[2] + presets[1],
    marginHorizontal: horizontalSpacing.midLarge - presets[2],
    padding: presets[2],
  },
  content: {
    gap: presets[2],
    paddingTop: presets[2],
    paddingBottom: presets[4],
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  steps: { gap: presets[5], marginTop: presets[4] },
  footer: {
    gap: presets[1],
    paddingTop: presets[3],
    paddingHorizontal: horizontalSpacing.midLarge,
    backgroundColor: colors.white,
    boxShadow: `0 -4px 16px ${colors['blackAlpha-8']}`,
  },
});
