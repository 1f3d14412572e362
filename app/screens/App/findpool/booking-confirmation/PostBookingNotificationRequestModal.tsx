/*
 * Shows a full page that asks the guest to turn on push notifications. The outer component owns
 * the modal and turns setVisible into a plain close, while NotificationRequest holds the page and
 * the logic of the press. The visibility itself belongs to the parent, so closing is a request to
 * it. The words scroll, and the buttons stand outside the scroll view so that they stay in sight.
 */
import { colors, presets, Text } from 'korvane';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button, horizontalSpacing, ModalView, useSubmit } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { NotificationChannel } from '@/core/enums/account';
import { useNotificationSettings } from '@/domain/account/useNotificationSettings';
import Notifications from './assets/notifications.svg';

type Props = { visible: boolean; setVisible(visible: boolean): void };

/** Asks to turn on push notifications. */
export function PostBookingNotificationRequestModal({ visible, setVisible }: Props) {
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

/** The drawing's own proportions. */
const RATIO = 320 / 390;
/** Share of the window's height, so that the words stay in sight on a low one. */
const HIGHEST = 0.5;

function NotificationRequest({ close }: { close(): void }) {
  const { top, bottom } = useSafeAreaInsets();
  // The drawing takes the full width and the smaller of two heights. A window of 390 by 844 gives
  // min(320, 422), so 320; turned on its side it gives min(692, 195), so 195.
  const { width, height } = useWindowDimensions();
  // The callback closes the page when the permission is granted during the press, a case that
  // turnOn does not see for itself.
  const { isChannelEnabled, permissionStatus, toggleSetting } = useNotificationSettings({
    fetchPolicy: 'cache-first',
    onPermissionGrantedCallback: close,
  });

  // The press is tracked first, so it counts even where push is already on and nothing needs to be
  // sent.
  const [turnOn, isTurningOn] = useSubmit(async () => {
    SegmentService.client?.userPressedEnablePushNotificationsFromPopUp({});
    if (isChannelEnabled(NotificationChannel.PUSH)) return close();
    // A failure has been shown by now, and both buttons work again.
    const isDone = await toggleSetting(NotificationChannel.PUSH).then(
      () => permissionStatus === 'granted',
      () => false,
    );
    // permissionStatus is the value from the render in which the press was made. It is 'granted'
    // here only if it was so beforehand; a permission given meanwhile is left to the callback
    // above, which keeps close from being called twice. After a failure the page stays open for
    // another try.
    if (isDone) close();
  });

  return (
    <>
      <ScrollView bounces={false} contentContainerStyle={[styles.growing, { paddingTop: top }]}>
        <Notifications aria-hidden width="100%" height={Math.min(width * RATIO, height * HIGHEST)} />
        <View style={styles.words}>
          <Text role="heading" preset="title-2" weight="bold" style={styles.centred}>
            Don't miss a thing!
          </Text>
          <Text color="secondary" style={styles.centred}>
            Enable push notifications to get messages from your host, booking alerts, and special promotions.
          </Text>
        </View>
      </ScrollView>
      <View style={[styles.buttons, { paddingBottom: bottom + presets[3] }]}>
        <Button
          preset="fullWidthPrimary"
          text="Turn on notifications"
          loading={isTurningOn}
          onPress={turnOn}
        />
        <Button
          preset="fullWidthGhost"
          text="Don't enable notifications"
          textStyle={{ color: colors['text-secondary'] }}
          onPress={close}
        />
      </View>
    </>
  );
}

/**
 * Both the scroll content and the words grow, so on a high window the words are centred in the
 * room below the drawing.
 */
const styles = StyleSheet.create({
  page: { alignItems: 'stretch', justifyContent: 'flex-start', backgroundColor: colors.white },
  growing: { flexGrow: 1 },
  words: { flexGrow: 1, justifyContent: 'center', gap: presets[2], padding: horizontalSpacing.large },
  centred: { textAlign: 'center' },
  buttons: { gap: presets[1], paddingHorizontal: horizontalSpacing.midLarge },
});
