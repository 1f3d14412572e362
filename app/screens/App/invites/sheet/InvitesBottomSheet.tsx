/*
 * Shows a preview of the invitation and offers two ways to send it, as a text message or through
 * the phone's share sheet. Whom it invites and which credit it names come from the invites
 * context. The parent opens the sheet through `ref`, and the same handle closes it from inside.
 * The preview and the text message both use `writeInviteText`, so what the user sees is what is
 * sent, apart from the link added at the end.
 */
import { Image } from 'expo-image';
import { colors, Icon, presets, radius, Text, Touchable } from 'korvane';
import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomSheet, OutlineGlyphIcon, type SheetHandle, useScreenHeight, useSubmit } from '@/components';
import { SheetCross } from '@/components/sheet/parts/SheetCross';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';
import { delay } from '@/core/delay';
import ChatBubble from '@/screens/App/invites/drawings/chat-bubble.svg';
import { useInvitesProvider } from '@/screens/App/invites/InvitesContext';
import { sendInviteText, shareLink } from './sendInvitation';
import { writeInviteText } from './writeInviteText';

/** Share of the screen's height. The sheet grows where its content needs more. */
const HEIGHT = 0.4;

/** The phone draws its own sheet once this one is on its way out. */
const CLOSING_MS = 150;

/**
 * Shared by both icons, so that the two rows look alike.
 */
const ICON_SIZE = 26;

type Props = { ref?: Ref<SheetHandle> };

/** Sends an invitation: as a text message with a picture, or as a link to any app. */
export function InvitesBottomSheet({ ref = null }: Props) {
  const invites = useInvitesProvider();
  // The parent's ref and the sheet's own dismissals go through this one handle, which also works
  // when no `ref` is passed.
  const sheet = useSheetHandle(ref);
  // On a screen 800 points high the content is at least 320 high.
  const minHeight = HEIGHT * useScreenHeight();
  // Serves as the visible heading and as the sheet's accessibility label. Any mode other than
  // `friends` is titled as an invitation to hosts.
  const title = invites.inviteMode === 'friends' ? 'Invite Friends' : 'Invite Hosts';

  // Takes the whole context because the message needs the mode and the amount, not just the link.
  // This sheet stays open behind the message.
  const [sendText] = useSubmit(() => sendInviteText(invites));
  // The order matters: this sheet is dismissed first, then the pause lets it get out of the way,
  // and then the phone's sheet is asked for.
  const [sendLink] = useSubmit(async () => {
    sheet.current?.dismiss();
    await delay(CLOSING_MS);
    // Not awaited, so the submit ends here and does not last as long as the phone's sheet is open.
    // With `failOnCancel`, closing that sheet is logged but brings up no error message.
    void shareLink(invites.inviteMode, { failOnCancel: true });
  });

  return (
    <BottomSheet isModal forwardRef={sheet} wavePreset="waveOnly" accessibilityLabel={title}>
      <View style={[styles.content, { minHeight }]}>
        <Header title={title} onClose={() => sheet.current?.dismiss()} />
        <Preview text={writeInviteText(invites)} />
        <View>
          <Method
            title="Send a text"
            picture={<ChatBubble width={ICON_SIZE} height={ICON_SIZE} />}
            onPress={sendText}
          />
          <View style={styles.line} />
          <Method
            title="Share link"
            picture={<Icon name="dots-horizontal" width={ICON_SIZE} color="accent-500" />}
            onPress={sendLink}
          />
        </View>
      </View>
    </BottomSheet>
  );
}

/**
 * The cross is positioned absolutely, so it does not push the title off centre. It comes before
 * the title and needs its `zIndex` to stay on top for presses.
 */
const Header = ({ title, onClose }: { title: string; onClose(): void }) => (
  <View style={styles.header}>
    <SheetCross onPress={onClose} style={styles.close} />
    <Text role="heading" preset="headline" style={styles.title}>
      {title}
    </Text>
  </View>
);

/** What a friend will get to see. */
const Preview = ({ text }: { text: string }) => (
  <View style={styles.preview}>
    <Image
      aria-hidden
      source={require('@/assets/images/sms-attachment.png')}
      contentFit="cover"
      style={styles.picture}
    />
    <Text preset="subheadline" weight="semibold" style={styles.words}>
      {text}
    </Text>
  </View>
);

/**
 * `picture` is a finished element, because one row uses an SVG drawing and the other a named icon.
 */
type MethodProps = { title: string; picture: ReactNode; onPress(): void };

/**
 * The label on the row gives screen readers the title, so the picture is hidden from them.
 */
const Method = ({ title, picture, onPress }: MethodProps) => (
  <Touchable aria-label={title} pressedOpacity={0.6} onPress={onPress} style={styles.method}>
    <View aria-hidden style={styles.icon}>
      {picture}
    </View>
    <Text weight="semibold" style={styles.words}>
      {title}
    </Text>
    <OutlineGlyphIcon name="right" size={18} color={colors['neutralLight-500']} />
  </Touchable>
);

/**
 * The title's margin of 44 on both sides keeps a long title clear of the cross and still centred.
 * `flex: 1` on the words makes them wrap beside the picture and pushes the arrow to the edge.
 */
const styles = StyleSheet.create({
  content: { gap: presets[2], paddingBottom: presets[3], paddingHorizontal: presets[3] },
  header: { minHeight: 56, justifyContent: 'center' },
  close: {
    position: 'absolute',
    zIndex: 1,
    left: 0,
  },
  title: { textAlign: 'center', marginHorizontal: 44 },
  preview: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    padding: presets[2],
    borderRadius: radius.lg,
    backgroundColor: colors['accent-50'],
  },
  picture: { width: 84, height: 63, borderRadius: radius.md },
  words: { flex: 1 },
  method: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    minHeight: 60,
    paddingVertical: presets[2],
  },
  icon: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
    backgroundColor: colors['accent-50'],
  },
  line: { height: 1, marginLeft: 60, backgroundColor: colors['border-secondary'] },
});
