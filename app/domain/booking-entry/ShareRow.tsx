/*
 * Draws one way of sharing a message as a row to press. A press is reported first, then the kind
 * of row decides whether the share sheet or a text is opened, and the outcome goes to the caller's
 * callbacks.
 */
import { colors, presets, Text, Touchable } from 'korvane';
import { StyleSheet } from 'react-native';
import { LagunexSvg, useSubmit } from '@/components';
import { doShareLink } from '@/core/share/doShareLink';
import { sendTextMessage } from '@/core/share/sendTextMessage';
import type { ShareResult } from '@/platform/share/types';

const ROW_HEIGHT = 60;

/**
 * Its keys are the values that `shareType` may have, so a new kind starts here. `share` treats
 * whatever is not "link" as a text.
 */
const KINDS = {
  sms: { icon: 'ShareSms', title: 'Send a text' },
  link: { icon: 'ShareLink', title: 'Share invite link' },
} as const;

type Props = {
  /** "sms" opens the phone's app for texts, "link" its share sheet. */
  shareType: keyof typeof KINDS;
  /** Draws a rule below the row too. */
  isLast?: boolean;
  /** What is sent. */
  message: string;
  /** Hears every press, before anything is opened. */
  onPress?(): void;
  onSuccess?(): void;
  /**
   * Handed on for a link only. A text that was not sent ends without any call.
   */
  onError?(result: ShareResult): void;
};

export function ShareRow({ shareType, isLast, message, onPress, onSuccess, onError }: Props) {
  const { icon, title } = KINDS[shareType];

  const [share] = useSubmit(async () => {
    onPress?.();
    if (shareType === 'link') await doShareLink({ message, onSuccess, onError });
    else if (await sendTextMessage({ recipient: '', message })) onSuccess?.();
  });

  return (
    <Touchable onPress={share} style={[styles.row, isLast && styles.last]}>
      <LagunexSvg icon={icon} color={colors['accent-500']} />
      <Text weight="semibold" style={styles.title}>
        {title}
      </Text>
      <LagunexSvg icon="ChevronRight" color={colors['accent-500']} />
    </Touchable>
  );
}

/**
 * Each row has its rule above, so stacked rows show single lines between them and only the last
 * needs one below.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    minHeight: ROW_HEIGHT,
    borderTopWidth: 1,
    borderColor: colors['border-secondary'],
  },
  last: { borderBottomWidth: 1 },
  title: { flex: 1 },
});
