/*
 * Lays out a sheet with a fixed header and footer and a body between them that scrolls when room
 * runs out. The height limit comes from `useMaxSheetHeight` and sits on the outer keyboard
 * avoider, so header, body and footer share it. The frame holds no state: closing and field focus
 * are handed on to the callbacks of its caller.
 */
import { colors, IconButton, presets, Typography } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { horizontalSpacing, useMaxSheetHeight } from '@/components';
import { KeyboardAvoider } from '@/components/frames/KeyboardAvoider';
import { ScrollBody } from '@/components/frames/ScrollBody';
import { QuickFilterTestIds } from './QuickFilterTestIds';

type Props = {
  title: string;
  footer: ReactNode;
  children: ReactNode;
  onClose(): void;
  /** For the fields in the content. */
  fieldHandlers: { onFocus(): void; onBlur(): void };
};

/** As high as its content, and the room that a keyboard takes below it; then the content scrolls. */
export function QuickFilterSheetFrame({ title, footer, children, onClose, fieldHandlers }: Props) {
  const { bottom } = useSafeAreaInsets();
  const maxHeight = useMaxSheetHeight();

  // The footer already pads by the bottom inset, so the avoider gets the same inset as a negative
  // offset; change the two together. With an inset of 34 the footer pads 34 plus `presets[3]`, and
  // the offset is -34.
  return (
    <KeyboardAvoider enabled offset={-bottom} style={{ maxHeight }}>
      <View style={styles.header}>
        <Typography role="heading" variant="title" size="sm" emphasized style={styles.title}>
          {title}
        </Typography>
        <IconButton icon="x" accessibilityLabel="Close" onPress={onClose} testID={QuickFilterTestIds.close} />
      </View>
      <ScrollBody {...fieldHandlers} style={styles.body} contentContainerStyle={styles.content}>
        {children}
      </ScrollBody>
      <View style={[styles.footer, { paddingBottom: bottom + presets[3] }]}>{footer}</View>
    </KeyboardAvoider>
  );
}

/**
 * In `body`, no growth keeps a short sheet from stretching, and shrinking lets a tall body give
 * way, so the footer stays in view.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    paddingTop: presets[4],
    paddingBottom: presets[2],
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  title: { flex: 1 },
  body: { flexGrow: 0, flexShrink: 1 },
  content: {
    paddingTop: presets[3],
    paddingBottom: presets[4],
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  footer: {
    paddingTop: presets[3],
    paddingHorizontal: horizontalSpacing.midLarge,
    borderTopWidth: 1,
    borderColor: colors['border-secondary'],
  },
});
