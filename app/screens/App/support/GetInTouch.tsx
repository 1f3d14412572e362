import { colors, Icon, presets, radius, shadows, Text } from 'korvane';
import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ModalView, useAppNavigation } from '@/components';
import { DoubleTapGuard } from '@/components/controls/DoubleTapGuard';
import { Logger } from '@/core/logging/Logger';
import { ContactOptionLoading, ContactOptionRow } from './ContactOptionRow';
import { ContactOptionsFailure } from './ContactOptionsFailure';
import type { ContactOption, ContactOptions } from './contactOptions';
import { useActionAfterClosing } from './useActionAfterClosing';
import { useZendesk } from './useZendesk';

/** So many ways have room before they are known, and the card seldom grows. */
const USUAL_OPTIONS = ['chat', 'call', 'meeting'];

type GetInTouchProps = {
  visible: boolean;
  title: string;
  contactOptions: ContactOptions | null;
  loading: boolean;
  fetchError: boolean;
  onRetryFetch(): void;
  onDismiss(): void;
};

/** The card of the ways to reach support. `useGetInTouchModal` gives what it draws. */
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

  const goesStraightToChat = visible && Boolean(contactOptions?.open_chat_directly);
  const goToChat = useEffectEvent(closeAndChat);
  useEffect(() => {
    if (goesStraightToChat) goToChat();
  }, [goesStraightToChat]);

  function choose({ type, url }: ContactOption) {
    if (type === 'CHAT') return closeAndChat();
    if (url) return close(() => navigation.navigate('WebViewComponent', { url }));
    const message = 'Unhandled lagunex contact option without url';
    // Of a report's details, only `stacktrace` reaches the log.
    Logger.ddReport({ name: message, message, stacktrace: { optionType: type } });
  }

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
});
