/*
 * Draws the support card and carries out the user's choice. Its body is either empty or shows the
 * options, a loading placeholder or a failure message. The exits go through `close`, which calls
 * `onDismiss` and keeps the next step, a chat or a page, until the caller has turned `visible` off
 * and the closing delay has passed. The caller must therefore answer `onDismiss` by setting
 * `visible` to false, or the chosen action never runs.
 */
import { Button, colors, Icon, isIconName, presets, radius, shadows, Text, Touchable } from 'korvane';
import { useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { LoadingText, ModalView, SkeletonLoader, useAppNavigation } from '@/components';
import { DoubleTapGuard } from '@/components/controls/DoubleTapGuard';
import { Logger } from '@/core/logging/Logger';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import type { ContactOption, ContactOptions } from './contactOptions';
import { useZendesk } from './useZendesk';

/** Keeps room for the usual ways until the real ones are known, so that the card seldom grows. */
const USUAL_OPTIONS = ['chat', 'call', 'meeting'];

type GetInTouchProps = {
  visible: boolean;
  title: string;
  contactOptions: ContactOptions | null;
  loading: boolean;
  /**
   * Options win over this flag: `drawBody` looks at it last, when there are no options and nothing
   * is loading.
   */
  fetchError: boolean;
  onRetryFetch(): void;
  onDismiss(): void;
};

/** The card with the ways to reach support. `useGetInTouchModal` gives what it draws. */
export function GetInTouch({
  visible,
  title,
  contactOptions,
  loading,
  fetchError,
  onRetryFetch,
  onDismiss,
}: GetInTouchProps) {
  const navigation = useAppNavigation();
  const { openZendesk } = useZendesk();
  const close = useActionAfterClosing(visible, onDismiss);
  const closeAndChat = () => close(openZendesk);

  const isScreenFocused = useIsScreenFocused();
  // Visible and focused are both required, so an answer that arrives while another screen is in
  // front doesn't open the chat over it. Closing turns this false again, which arms it for the
  // next opening.
  const goesStraightToChat = visible && isScreenFocused && Boolean(contactOptions?.open_chat_directly);
  // An effect event reads the current `close` without being a dependency, so the effect runs when
  // the flag changes and not on each render.
  const goToChat = useEffectEvent(closeAndChat);
  useEffect(() => {
    if (goesStraightToChat) goToChat();
  }, [goesStraightToChat]);

  // `CHAT` is checked first, so it opens the chat even if it comes with a `url`. An option with
  // neither is reported, and the card stays open for another choice.
  function choose({ type, url }: ContactOption) {
    if (type === 'CHAT') return closeAndChat();
    if (url) return close(() => navigation.navigate('WebViewComponent', { url }));
    const message = 'Unhandled lagunex contact option without url';
    // Of a report's details, only `stacktrace` reaches the log.
    Logger.ddReport({ name: message, message, stacktrace: { optionType: type } });
  }

  // The order matters: options already known stay on screen during a refetch or after a failed
  // one, and a retry shows the placeholder in place of the failure. While the card closes for a
  // direct chat, the body is empty.
  function drawBody() {
    if (contactOptions?.open_chat_directly) return null;
    if (contactOptions) {
      return (
        // The rows may appear right where "Contact support" has just been pressed.
        <DoubleTapGuard>
          <View style={styles.options}>
            {contactOptions.options?.map((option, index) => (
              <ContactOptionRow
                // biome-ignore lint/suspicious/noArrayIndexKey: a type may come twice, and the rows keep their order
                key={`${option.type}-${index}`}
                option={option}
                onPress={() => choose(option)}
              />
            ))}
          </View>
        </DoubleTapGuard>
      );
    }
    if (loading) {
      return (
        <View accessible role="progressbar" accessibilityLabel="Loading" style={styles.options}>
          {USUAL_OPTIONS.map((option) => (
            <ContactOptionLoading key={option} />
          ))}
        </View>
      );
    }
    return fetchError && <ContactOptionsFailure onRetry={onRetryFetch} onOpenChat={closeAndChat} />;
  }

  return (
    <ModalView
      isVisible={visible}
      accessibilityLabel={title}
      onBackdropPress={() => close()}
      style={styles.frame}
    >
      <View style={styles.card}>
        <View style={styles.header}>
          <Text role="heading" preset="title-4" weight="bold" style={styles.title}>
            {title}
          </Text>
          <Icon name="x" accessibilityLabel="Close" onPress={() => close()} />
        </View>
        <ScrollView contentContainerStyle={styles.body}>{drawBody()}</ScrollView>
      </View>
    </ModalView>
  );
}

const CLOSING_MS = 350;

type Action = () => unknown;

/**
 * Gives the way to close a modal, with an action to run once it has gone: whatever opened sooner would open
 * beneath it. The action is dropped if the modal shows again or leaves the screen first.
 */
function useActionAfterClosing(visible: boolean, onDismiss: () => void) {
  const pendingAction = useRef<Action>(undefined);

  useEffect(() => {
    const action = pendingAction.current;
    if (visible || !action) return;
    // Taken out before the timer starts, so that a later closing without a choice can't run it
    // again.
    pendingAction.current = undefined;
    const timer = setTimeout(() => action(), CLOSING_MS);
    // Runs when `visible` changes or the component unmounts, so reopening within 350 ms cancels
    // the action.
    return () => clearTimeout(timer);
  }, [visible]);

  return (action?: Action) => {
    // While the modal fades out, a key can still reach the control that has the focus.
    if (!visible) return;
    // Stored before `onDismiss`, so that the effect finds it when `visible` turns false. A plain
    // close stores undefined, which also clears any earlier action.
    pendingAction.current = action;
    onDismiss();
  };
}

type ContactOptionRowProps = { option: ContactOption; onPress(): void };

/**
 * An icon name unknown to the set becomes `chat`, so a new kind of option from the server still
 * gets a picture.
 */
function ContactOptionRow({ option: { icon, title, subtitle }, onPress }: ContactOptionRowProps) {
  return (
    <Touchable onPress={onPress} style={styles.row}>
      <Icon name={isIconName(icon) ? icon : 'chat'} width={32} height={32} color="blue" />
      <View style={styles.words}>
        <Text preset="headline" weight="semibold">
          {title.text}
        </Text>
        {subtitle && (
          <Text preset="subheadline-small" color={subtitle.color ?? undefined}>
            {subtitle.text}
          </Text>
        )}
      </View>
      <Icon name="caret-right" width={18} color="secondary" />
    </Touchable>
  );
}

/** Keeps a row's place until the server has named the ways. */
const ContactOptionLoading = () => (
  <View aria-hidden style={styles.row}>
    <SkeletonLoader width={32} height={32} style={styles.icon} />
    <View style={styles.words}>
      <LoadingText loading loaderWidth={110} preset="headline" weight="semibold">
        …
      </LoadingText>
      <LoadingText loading loaderWidth={90} preset="subheadline-small">
        …
      </LoadingText>
    </View>
  </View>
);

type ContactOptionsFailureProps = { onRetry(): void; onOpenChat(): void };

/**
 * `onRetry` is called without arguments, so that the press event isn't handed on to the caller's
 * refetch.
 */
function ContactOptionsFailure({ onRetry, onOpenChat }: ContactOptionsFailureProps) {
  return (
    <View>
      <Text role="alert" color="secondary" style={styles.message}>
        Something went wrong. Please try again or open support chat.
      </Text>
      <Button variant="ghost" labelColor="blue" fullWidth onPress={() => onRetry()}>
        Try again
      </Button>
      <Button variant="ghost" labelColor="blue" fullWidth onPress={onOpenChat}>
        Open support chat
      </Button>
    </View>
  );
}

/**
 * `flexShrink` lets the card give way on a short screen, so that its `ScrollView` scrolls instead
 * of running off.
 */
const styles = StyleSheet.create({
  frame: { paddingHorizontal: presets[4], paddingVertical: presets[6] },
  card: {
    width: '100%',
    maxWidth: 440,
    flexShrink: 1,
    overflow: 'hidden',
    borderRadius: radius.xl,
    backgroundColor: colors['background-elevated'],
    boxShadow: shadows.floating,
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    paddingHorizontal: presets[4],
    paddingVertical: presets[3],
    borderBottomWidth: 1,
    borderBottomColor: colors['border-secondary'],
  },
  title: { flex: 1 },
  body: { padding: presets[3] },
  options: { gap: presets[2] },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: presets[3],
    borderWidth: 1,
    borderColor: colors['border-secondary'],
    borderRadius: radius.lg,
    backgroundColor: colors['accent-50'],
  },
  icon: { borderRadius: radius.full },
  words: { flex: 1 },
  message: { margin: presets[2], marginBottom: presets[3], textAlign: 'center' },
});
