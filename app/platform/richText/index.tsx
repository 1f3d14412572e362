/*
 * Edits text in a content-editable element whose children React never renders. Content enters
 * through `keepPlain`, at mount and by the handle, and edits leave as `innerHTML` through
 * `onChange`. A listener on the document keeps the last caret, which `insert` uses after the focus
 * has gone elsewhere.
 */
import { type ClipboardEvent, useEffect, useImperativeHandle, useRef } from 'react';
import { keepPlain } from './keepPlain';
import type { RichText, RichTextEditorProps } from './types';

const LOOK = 'box-sizing: border-box; width: 100%; overflow-y: auto; overflow-wrap: anywhere; outline: 0;';

/**
 * `insertText` raises an input event, so `onChange` hears a paste like typing.
 */
function pasteAsText(event: ClipboardEvent) {
  event.preventDefault();
  document.execCommand('insertText', false, event.clipboardData.getData('text/plain'));
}

function Editor({
  ref,
  accessibilityLabel,
  initialContent,
  onChange,
  onFocusChange,
  script,
  height,
  backgroundColor,
  color,
  contentStyle = '',
}: RichTextEditorProps) {
  const element = useRef<HTMLDivElement>(null);
  const lastCaret = useRef<Range>(undefined);
  // Holds the first render's values for the effect that runs once; later changes of these props
  // have no effect.
  const start = useRef({ initialContent, script });

  useImperativeHandle(
    ref,
    () => ({
      // Replacing nodes raises no input event, so `onChange` stays silent.
      setContent(html) {
        element.current?.replaceChildren(keepPlain(html));
        // With its nodes removed, the old range would collapse to the start, and the next `insert`
        // would land there instead of at the end.
        lastCaret.current = undefined;
      },
      insert(html) {
        const editor = element.current;
        const selection = document.getSelection();
        if (!editor || !selection) return;
        // Focus comes first, then the end of the text as the default place. The `selectionchange`
        // event follows later, so these moves do not overwrite `lastCaret` before it is read
        // below.
        editor.focus();
        selection.selectAllChildren(editor);
        selection.collapseToEnd();
        if (lastCaret.current) {
          selection.removeAllRanges();
          selection.addRange(lastCaret.current);
        }
        // `insertHTML` takes a string, so the filtered nodes are serialized in a detached element.
        // Unlike `setContent`, this reaches `onChange`.
        const plain = document.createElement('div');
        plain.append(keepPlain(html));
        document.execCommand('insertHTML', false, plain.innerHTML);
      },
      blur: () => element.current?.blur(),
    }),
    [],
  );

  useEffect(() => {
    const editor = element.current;
    // Component tests have no page.
    if (!editor) return;
    editor.replaceChildren(keepPlain(start.current.initialContent));
    // Runs after the content is in place, so the script finds it; `editor` is the function's
    // parameter.
    new Function('editor', start.current.script)(editor);

    const rememberCaret = () => {
      const selection = document.getSelection();
      // A selection elsewhere on the page is ignored, which keeps the last caret while another
      // control is used. The clone does not move along with the selection.
      if (selection?.rangeCount && editor.contains(selection.anchorNode)) {
        lastCaret.current = selection.getRangeAt(0).cloneRange();
      }
    };
    document.addEventListener('selectionchange', rememberCaret);
    return () => document.removeEventListener('selectionchange', rememberCaret);
  }, []);

  useEffect(() => {
    if (!element.current) return;
    // Rewrites the whole style at each change. `contentStyle` comes last, so its declarations win
    // over those before it.
    element.current.style.cssText = `${LOOK} height: ${height}px; background: ${backgroundColor}; color: ${color}; ${contentStyle}`;
  }, [height, backgroundColor, color, contentStyle]);

  return (
    // biome-ignore lint/a11y/useSemanticElements: a text area holds no images
    <div
      ref={element}
      role="textbox"
      tabIndex={0}
      aria-multiline
      aria-label={accessibilityLabel}
      contentEditable
      suppressContentEditableWarning
      onInput={({ currentTarget }) => onChange(currentTarget.innerHTML)}
      onPaste={pasteAsText}
      onFocus={() => onFocusChange(true)}
      onBlur={() => onFocusChange(false)}
    />
  );
}

export const richText: RichText = { Editor };
