/*
 * Wraps the notification question in a modal that slides up and fills its page from the top. The
 * parent owns the visibility.
 */
import { colors } from 'korvane';
import { StyleSheet } from 'react-native';
import { ModalView } from '@/components';
import { NotificationRequest } from './NotificationRequest';

type Props = { visible: boolean; setVisible(visible: boolean): void };

/** Asks to turn on push notifications. */
export function PostBookingNotificationRequestModal({ visible, setVisible }: Props) {
  // Shared by the modal's own close request and the question inside, so both ways out reach the
  // parent alike.
  const close = () => setVisible(false);
  return (
    <ModalView
      isVisible={visible}
      animation="slideUp"
      duration={300}
      onRequestClose={close}
      accessibilityLabel="Notifications"
      style={styles.page}
    >
      <NotificationRequest close={close} />
    </ModalView>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'stretch', justifyContent: 'flex-start', backgroundColor: colors.white },
});
