import { colors, FOCUS_RING, textPresets } from 'korvane';
import { type RefObject, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { richText } from '@/platform/richText';
import type { RichTextHandle } from '@/platform/richText/types';
import { htmlToText, type TokenLabels, textToHtml } from './messageHtml';
import { tokenGuardScript } from './tokenGuardScript';

const HEIGHT = 232;
const CONTENT_STYLE = `font-family: ${textPresets.proxima.body.fontFamily}, sans-serif; font-size: 18px; line-height: 28px;`;

type Props = {
  /** With the variables as "{{tokens}}". */
  value: string;
  onChange(text: string): void;
  /** Drives the view from outside. */
  focusRef?: RefObject<RichTextHandle | null>;
  tokenToLabeleMap: TokenLabels;
};

/** A message being written, with its variables as pills. */
export function AutomatedTextEditor({ value, onChange, focusRef, tokenToLabeleMap }: Props) {
  const ownRef = useRef<RichTextHandle>(null);
  const view = focusRef ?? ownRef;
  const [hasFocus, setHasFocus] = useState(false);
  const content = textToHtml(value, tokenToLabeleMap);
  const shown = useRef(content);

  // What the view itself has reported stays as it is there, with the caret where the host put it. A later effect
  // could come after the next report, and undo it.
  useLayoutEffect(() => {
    if (shown.current === content) return;
    shown.current = content;
    view.current?.setContent(content);
  }, [content, view]);

  function report(html: string) {
    const text = htmlToText(html);
    shown.current = textToHtml(text, tokenToLabeleMap);
    onChange(text);
  }

  return (
    <View style={[styles.box, hasFocus && FOCUS_RING]}>
      <richText.Editor
        ref={view}
        accessibilityLabel="Message"
        initialContent={content}
        onChange={report}
        onFocusChange={setHasFocus}
        script={tokenGuardScript}
        height={HEIGHT}
        backgroundColor={colors['background-primary']}
        color={colors['text-primary']}
        contentStyle={CONTENT_STYLE}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    overflow: 'hidden',
    padding: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: colors['border-primary'],
    backgroundColor: colors['background-primary'],
  },
});
