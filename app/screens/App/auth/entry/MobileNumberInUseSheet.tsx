/*
 * Says that a number is verified on another account and lets the person change it. Both the action
 * and the close button run closeModal. Dragging down to close is off by default, but a caller's
 * enablePanDownToClose wins through the later spread.
 */
import { Text } from 'korvane';
import { InUseSheet, type InUseSheetProps } from './InUseSheet';

type Props = InUseSheetProps & {
  /** Formatted for people. */
  phoneNumber: string;
};

export function MobileNumberInUseSheet({ phoneNumber, ...sheet }: Props) {
  return (
    <InUseSheet
      title="This number is associated with another account"
      action="Change phone number"
      onAction={sheet.closeModal}
      enablePanDownToClose={false}
      {...sheet}
    >
      <Text weight="semibold">Cannot verify {phoneNumber}</Text>
      <Text color="secondary">
        Because this number has been verified on another account, it cannot be added to your account.
      </Text>
    </InUseSheet>
  );
}
