/*
 * Turns one entry of the marketplace into a row. The message type picks the view: a warning, a
 * refund, a refund request, or otherwise a booking step with an icon and perhaps an action. The
 * action is worked out from the message and the reader's role, and pressing it passes it with the
 * message id to navigateToCTA; the parent then marks this row as loading by that id.
 */
import { colors, Text, Touchable } from 'korvane';
import { memo } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { horizontalSpacing, type IconName, LagunexSvg, verticalSpacing } from '@/components';
import { CentredText } from '@/components/text/CentredText';
import { TypeMessage, TypeSystemMessage } from '@/core/enums/messages';
import {
  conversationBookingUtils,
  type MessageCTA,
} from '@/screens/App/messages/booking/conversationBookingUtils';
import { CircumventionWarningMessage } from '@/screens/App/messages/conversation/views/CircumventionWarningMessage';
import { keepNumbers } from '@/screens/App/messages/conversation/views/keepNumbers';
import { RefundSystemMessage } from '@/screens/App/messages/conversation/views/RefundSystemMessage';
import { RequestRefundSystemMessage } from '@/screens/App/messages/conversation/views/RequestRefundSystemMessage';
import type { MessageEntity } from '@/screens/App/messages/records/messageEntity';
import { rowMargins } from './rowMargins';

/**
 * The Record type demands an entry for each kind, so a kind added to the enum does not compile
 * until it has a tone here.
 */
const TONES: Record<TypeSystemMessage, { icon: IconName; color: string }> = {
  [TypeSystemMessage.Action]: { icon: 'Info', color: colors['text-tertiary'] },
  [TypeSystemMessage.Negative]: { icon: 'Declined', color: colors['red-500'] },
  [TypeSystemMessage.Positive]: { icon: 'CheckFilled', color: colors['text-tertiary'] },
};

type Props = {
  message: MessageEntity;
  isHost: boolean;
  /** Its action is being looked up. */
  isLoading: boolean;
  navigateToCTA(cta: MessageCTA, messageId: string): void;
};

/** What the marketplace has written: a step of the booking, a refund, a warning. */
export const SystemMessageRow = memo(function SystemMessageRow(props: Props) {
  // The margins are set here once, so each view below gets the same ones. Being memoised, the row
  // is drawn again only when a prop changes, which a new navigateToCTA on each render would
  // defeat.
  return (
    <View style={rowMargins}>
      <SystemMessage {...props} />
    </View>
  );
});

function SystemMessage({ message, isHost, isLoading, navigateToCTA }: Props) {
  // Messages without a kind have no tone, and are then drawn without an icon.
  const tone = message.typeSystemMessage ? TONES[message.typeSystemMessage] : undefined;
  const action = conversationBookingUtils.mapMessageToMessageCTA(message, isHost);

  // Each case returns, so only types not named here reach the booking step below.
  switch (message.type) {
    case TypeMessage.CircumventionWarning:
      return (
        <CircumventionWarningMessage
          message={message.message}
          createdAt={message.createdAt}
          isCurrentUserHost={isHost}
        />
      );
    // Both refunds look alike. Only the icon of the tone is passed on, not its colour, and an
    // action is not offered.
    case TypeMessage.PartialRefundMessage:
    case TypeMessage.FullRefundMessage:
      return <RefundSystemMessage icon={tone?.icon} message={message.message} />;
    // The link appears only if the action names a booking. The press handler checks the action
    // again, because it may be missing altogether.
    case TypeMessage.RequestRefundMessage:
      return (
        <RequestRefundSystemMessage
          icon={tone?.icon}
          message={message.message}
          link={action?.bookingId ? action.cta : undefined}
          isLoading={isLoading}
          onPress={() => action && navigateToCTA(action, message.id)}
        />
      );
  }

  // Without an action the step is just its line. While loading, the spinner replaces the label and
  // the button is disabled, so a second press cannot start the lookup twice; the aria-label still
  // names the action.
  return (
    <View style={styles.step}>
      <StepLine {...tone} message={message.message} />
      {action && (
        <Touchable
          disabled={isLoading}
          aria-busy={isLoading}
          aria-label={action.cta}
          pressedOpacity={0.5}
          onPress={() => navigateToCTA(action, message.id)}
          style={styles.action}
        >
          {isLoading ? (
            <ActivityIndicator size="small" color={colors['accent-500']} />
          ) : (
            <Text weight="semibold" color="blue">
              {action.cta}
            </Text>
          )}
        </Touchable>
      )}
    </View>
  );
}

/**
 * Icon and colour are optional because a missing tone spreads to nothing.
 */
type StepLineProps = { icon?: IconName; color?: string; message: string };

/** What has become of a booking. The icon stands in the text, so that it stays with the first word where that wraps. */
const StepLine = ({ icon, color, message }: StepLineProps) => (
  <CentredText preset="subheadline" color="dark-gray">
    {icon && (
      <View aria-hidden style={styles.icon}>
        <LagunexSvg icon={icon} width={ICON} height={ICON} color={color} />
      </View>
    )}
    {keepNumbers(message)}
  </CentredText>
);

/**
 * Must stand above the styles, which read it as the module loads; StepLine reads it later, when it
 * renders.
 */
const ICON = 18;

/**
 * The icon's box is 18 + 6 = 24 wide, which leaves a gap before the first word, and the shift of 4
 * lowers the icon within the line of text.
 */
const styles = StyleSheet.create({
  step: { alignItems: 'center', paddingTop: verticalSpacing.medium },
  action: { minHeight: 44, justifyContent: 'center', paddingHorizontal: horizontalSpacing.medium },
  icon: { width: ICON + 6, height: ICON, transform: [{ translateY: 4 }] },
});
