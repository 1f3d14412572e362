/*
 * Shows the content of whichever step the cancel flow is in, while `MembershipCancel` keeps the
 * step, the answers and the request. The texts about losing hours and money are drawn from the
 * pass and its `ChargeInfo`. Choices travel back up in two ways: the card through a callback, the
 * reason and note through refs.
 */
import { colors, Text } from 'korvane';
import type { RefObject } from 'react';
import { useWindowDimensions } from 'react-native';
import { horizontalSpacing, LagunexSvg, moderateScale } from '@/components';
import { Reasons } from '@/components/reasons/Reasons';
import { NoticeText, StepNotice } from '@/components/text/StepNotice';
import { useAnnouncement } from '@/components/useAnnouncement';
import type { CheckoutPaymentMethod } from '@/domain/bookings/checkoutRecords';
import { MembershipWarningCard } from '@/domain/passes/guest-pass/MembershipWarningCard';
import { PassCancelCharge } from '@/domain/passes/guest-pass/PassCancelCharge';
import { formatPassDay } from '@/domain/passes/guest-pass/passEnding';
import { isBetweenMonths } from '@/domain/passes/guest-pass/passStates';
import type { GuestPass } from '@/domain/passes/passFragments';
import type { ChargeInfo } from '@/domain/passes/useChargeInfo';
import { MembershipSingleCard } from '@/screens/App/passes/for-you/MembershipSingleCard';
import { describeLostHours } from '@/screens/App/passes/held-pass/describeRefund';
import { countHours, isFullyRefunded, useCancelInfo } from './useCancelInfo';

const passCancelReasons = [
  'I cannot find enough availability',
  'Did not meet my expectations',
  'I am uncomfortable with the host',
  'I purchased by accident',
  'I no longer need the Pass',
  'Other',
].map((label) => ({ label }));

/**
 * In the order in which they are passed. 'forfeit' is skipped when no hours are lost, and 'charge'
 * when cancelling costs nothing.
 */
export type CancelStep = 'intro' | 'forfeit' | 'reasons' | 'charge' | 'success';

type Props = {
  step: CancelStep;
  item: GuestPass;
  /**
   * Must belong to `item`: the steps combine the two to choose their words.
   */
  info: ChargeInfo;
  /** What comes back, once it is cancelled. */
  refund?: string;
  isCanceling: boolean;
  /** The card that pays, where cancelling costs something. */
  card?: CheckoutPaymentMethod;
  onChooseCard(card: CheckoutPaymentMethod): void;
  /**
   * Refs of the parent, so the answers outlive this step's unmounting and are there when the
   * request is sent.
   */
  reasonRef: RefObject<string | undefined>;
  noteRef: RefObject<string>;
};

export function CancelStepBody({
  step,
  item,
  info,
  refund,
  isCanceling,
  card,
  onChooseCard,
  reasonRef,
  noteRef,
}: Props) {
  // Has a case for each `CancelStep`. A new step needs one here and a button in
  // `cancelStepButtons`.
  switch (step) {
    case 'intro':
      return <Introduction item={item} info={info} />;
    case 'forfeit':
      return <Forfeit item={item} info={info} />;
    case 'reasons':
      return (
        <>
          <Text role="heading" preset="title-3" weight="bold">
            {REASONS_TITLE}
          </Text>
          <Reasons
            reasons={passCancelReasons}
            reasonRef={reasonRef}
            noteRef={noteRef}
            accessibilityLabel={REASONS_TITLE}
          />
        </>
      );
    // `MembershipCancel` comes here when the charge is above 0, so the fallback to 0 serves the
    // type.
    case 'charge':
      return (
        <PassCancelCharge
          amount={info.cancelCharges ?? 0}
          currency={item.pass.price.currencyCode}
          card={card}
          onChooseCard={onChooseCard}
          disabled={isCanceling}
        />
      );
    case 'success':
      return <Success refund={refund} />;
  }
}

/**
 * The card spans the window less a margin on both sides: with margins of 20, a window of 390
 * leaves 350.
 */
function Introduction({ item, info }: Pick<Props, 'item' | 'info'>) {
  const { width } = useWindowDimensions();
  const { mode, title, strings } = useCancelInfo(item, info);
  return (
    <>
      <Text role="heading" preset="title-3" weight="bold">
        Cancel Pass
      </Text>
      <MembershipSingleCard isFromCancel item={item} width={width - 2 * horizontalSpacing.midLarge} />
      <MembershipWarningCard mode={mode} title={title} strings={strings} />
    </>
  );
}

/**
 * Picks one of three explanations, and the order matters. A full refund comes first, even for a
 * pass that is between months. Between months, the pass ends today and the hours of the coming
 * month are lost. Otherwise the guest has until `item.end` to use what remains.
 */
function Forfeit({ item, info }: Pick<Props, 'item' | 'info'>) {
  // The step is entered with more than 0 hours, so the fallback isn't expected to show.
  const hours = info.cancelHoursForfeited ?? 0;
  const { title, text } = isFullyRefunded(item, info)
    ? describeLostHours(hours)
    : isBetweenMonths(item)
      ? {
          title: `You'll lose ${countHours(hours)}`,
          text: 'You could only use them in the next month. If you cancel your Pass, it ends today.',
        }
      : {
          title: `You'll have until ${formatPassDay(item.end)} to use your remaining hours`,
          text: `You have ${countHours(hours)} remaining this month. If you cancel your Pass, you'll forfeit these discounted hours when your Pass ends.`,
        };
  return (
    <StepNotice
      icon={<LagunexSvg icon="MembershipsErrorCard" width={PICTURE} height={PICTURE} />}
      title={title}
    >
      <NoticeText>{text}</NoticeText>
    </StepNotice>
  );
}

/**
 * The title is announced as well as shown, since the step changes without the guest moving to it.
 * Without a refund the title stands alone.
 */
function Success({ refund }: Pick<Props, 'refund'>) {
  useAnnouncement(SUCCESS_TITLE);
  return (
    <StepNotice
      icon={<LagunexSvg icon="CheckOutlined" width={CHECK} height={CHECK} color={colors['accent-500']} />}
      title={SUCCESS_TITLE}
    >
      {refund && <NoticeText>{refund}</NoticeText>}
    </StepNotice>
  );
}

/**
 * Both the visible heading and the label of the list of reasons, so the two stay the same.
 */
const REASONS_TITLE = 'Why are you canceling?';
const SUCCESS_TITLE = 'Your Pass has been canceled';
const PICTURE = moderateScale(100);
const CHECK = moderateScale(44);
