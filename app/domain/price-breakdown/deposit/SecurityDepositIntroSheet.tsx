/*
 * Explains the deposit in numbered cards inside a DepositSheet, in one of two versions. With
 * guestMode the steps are built from the amount and the threshold, and there is no footer; without
 * it the steps are a fixed list, and the footer offers the setup unless hideCta is set. An
 * introduction above the cards is chosen by the same flag, so a change to one version has to be
 * made in the introduction, the steps and the footer together.
 */
import { Button, colors, presets, radius, Text } from 'korvane';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg, type LagunexSvgProps, type SheetHandle } from '@/components';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';
import { DAYS_TO_REFUND } from '@/domain/refunds/refundTexts';
import { DepositSheet } from './DepositSheet';

type Props = {
  sheetRef: Ref<SheetHandle>;
  /** The sheet has gone, however it was closed. */
  onClose?(): void;
  /** Explains what happens to a guest's money; without it, how a host asks for a deposit. */
  guestMode?: boolean;
  /** For guests: the deposit, as it is shown. */
  amount?: string;
  /** From how many people on it is asked, once that is known. For hosts, the least that they can set. */
  threshold?: number | null;
  onSetup?(): void;
  /** For hosts: only the explanation. */
  hideCta?: boolean;
};

export function SecurityDepositIntroSheet({
  sheetRef,
  onClose,
  guestMode = false,
  amount = '',
  threshold,
  onSetup,
  hideCta = false,
}: Props) {
  // The caller's ref goes through this hook, and the result serves both DepositSheet and the
  // second button of the footer, which closes the sheet from within.
  const sheet = useSheetHandle(sheetRef);
  // False for guests and with hideCta, so that DepositSheet gets no buttons to draw. The first
  // button just calls onSetup and leaves the sheet open: closing it is up to the handler.
  const footer = !guestMode && !hideCta && (
    <>
      <Button
        size="lg"
        buttonStyle="capsule"
        fullWidth
        onPress={onSetup}
        typographyProps={{ weight: 'bold' }}
      >
        Set up security deposit
      </Button>
      <Button variant="ghost" labelColor="secondary" onPress={() => sheet.current?.dismiss()}>
        Nevermind
      </Button>
    </>
  );

  // The number on a card is its place in the list plus one, so reordering the steps renumbers
  // them. The description is the key and must therefore differ between the steps of a list.
  return (
    <DepositSheet
      sheetRef={sheet}
      title="How security deposit works"
      exit="Close"
      onClose={onClose}
      footer={footer}
    >
      <Introduction guestMode={guestMode} threshold={threshold} />
      <View style={styles.steps}>
        {(guestMode ? getGuestSteps(amount, threshold) : HOST_STEPS).map((step, index) => (
          <DepositStepCard key={step.description} number={index + 1} step={step} />
        ))}
      </View>
    </DepositSheet>
  );
}

/**
 * The threshold is worded for hosts alone. Null, undefined and 0 lead to the sentence without a
 * number; 15 gives "at least 15 guests" in bold.
 */
function Introduction({ guestMode, threshold }: Pick<Props, 'guestMode' | 'threshold'>) {
  return (
    <Text color="secondary">
      {guestMode &&
        'A refundable security deposit is required for large bookings to ensure a worry-free experience.'}
      {!guestMode &&
        (threshold ? (
          <>
            Security deposits can provide you with extra peace of mind on large bookings with{' '}
            <Text weight="bold" color="secondary">
              at least {threshold} guests
            </Text>
          </>
        ) : (
          'Security deposits can provide you with extra peace of mind on large bookings.'
        ))}
    </Text>
  );
}

/**
 * Hosts' steps have titles and guests' steps go without, so the card has to look right either way.
 */
type DepositStep = {
  icon: LagunexSvgProps['icon'];
  title?: string;
  description: string;
  /** Ends the description. */
  emphasis?: string;
};

const HOST_STEPS: DepositStep[] = [
  {
    icon: 'SecurityDepositStep1',
    title: 'Set a guest minimum & deposit amount',
    description: 'Set the minimum number of guests and your security deposit amount',
  },
  {
    icon: 'SecurityDepositStep2',
    title: 'File a claim',
    description:
      'After a booking, you will have 24 hours to file a claim with Lagunex’s customer support if you encounter an issue.',
    emphasis: 'The claim must be filed using the claim from on reservation details.',
  },
  {
    icon: 'SecurityDepositStep3',
    title: 'Talk to support',
    description: 'Customer support will reach out to you to resolve the claim',
  },
];

/**
 * With '$200' and 15 the first step ends in "at the time of booking if your booking has 15+
 * guests". Without a threshold, or with 0, the sentence stops after "booking", so that no
 * condition is claimed before it is known.
 */
const getGuestSteps = (amount: string, threshold: Props['threshold']): DepositStep[] => [
  {
    icon: 'SecurityDepositStep1',
    description: `The ${amount} deposit will be collected at the time of booking${threshold ? ` if your booking has ${threshold}+ guests` : ''}`,
  },
  {
    icon: 'SecurityDepositStep2',
    description: `If there are no damages or other issues, your deposit will be returned 24 hours after your booking ends. Please allow ${DAYS_TO_REFUND} for the deposit to reflect on your payment method`,
  },
  {
    icon: 'SecurityDepositStep3',
    description:
      'If damages occur during the booking or if another issue arises (extra guests, stayed too long, etc), the host may deduct funds from your deposit. Lagunex’s Customer Support will review their claim and inform you of any amount determined to be deducted.',
  },
];

const PICTURE_HEIGHT = 80;
/**
 * Used as a negative offset from the top and from the left, so the badge sticks out of the panel's
 * corner by the same distance both ways.
 */
const BADGE_OVERLAP = presets[2];

/**
 * The double negation turns an empty title into false: a bare string directly inside a View, even
 * an empty one, can make React Native throw. The emphasis sits inside the description's Text,
 * after an explicit space, so that it runs on as part of the same paragraph.
 */
function DepositStepCard({ number, step }: { number: number; step: DepositStep }) {
  return (
    <View style={styles.step}>
      <View style={styles.panel}>
        <LagunexSvg icon={step.icon} height={PICTURE_HEIGHT} />
        <View style={styles.badge}>
          <Text preset="caption" weight="bold" color="white">
            Step {number}
          </Text>
        </View>
      </View>
      {!!step.title && (
        <Text weight="bold" style={styles.centred}>
          {step.title}
        </Text>
      )}
      <Text preset="subheadline" color="secondary" style={styles.centred}>
        {step.description}
        {!!step.emphasis && (
          <Text preset="subheadline" weight="bold" color="secondary">
            {' '}
            {step.emphasis}
          </Text>
        )}
      </Text>
    </View>
  );
}

/**
 * The badge is positioned absolutely against the panel, so it takes no room there and the picture
 * stays centred.
 */
const styles = StyleSheet.create({
  steps: { gap: presets[5], marginTop: presets[4] },
  step: { gap: presets[2] },
  panel: {
    alignItems: 'center',
    paddingVertical: presets[3],
    borderRadius: radius.md,
    backgroundColor: colors['accent-50'],
  },
  badge: {
    position: 'absolute',
    top: -BADGE_OVERLAP,
    left: -BADGE_OVERLAP,
    paddingVertical: presets[1],
    paddingHorizontal: presets[2] + presets[1],
    borderRadius: radius.full,
    backgroundColor: colors['background-accent'],
  },
  centred: { textAlign: 'center' },
});
