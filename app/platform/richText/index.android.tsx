import { useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import { createHTML, RichEditor } from 'react-native-pell-rich-editor';
import { device } from '@/platform/device';
import type { RichText, RichTextEditorProps } from './types';

type Look = Pick<RichTextEditorProps, 'backgroundColor' | 'color' | 'contentStyle'>;

/** The kit's page, in which only the kit's own script runs and nothing is loaded from anywhere. */
function createPage({ backgroundColor, color, contentStyle = '' }: Look) {
  const nonce = device.randomUuid();
  const policy = `default-src 'none'; img-src data:; style-src 'unsafe-inline'; script-src 'nonce-${nonce}'; form-action 'none'`;
  const page: string = createHTML({
    backgroundColor,
    color,
    contentCSSText: `padding: 0; ${contentStyle}`,
    pasteAsPlainText: true,
    autoCapitalize: 'sentences',
    autoCorrect: true,
    useContainer: false,
  });
  return page
    .replace('<head>', `<head><meta http-equiv="Content-Security-Policy" content="${policy}">`)
    .replace('<script>', `<script nonce="${nonce}">`);
}

/** Tells when the text begins or ceases to be longer than the view. */
const measureScript = `
  var isLong = false;
  function measure() {
    if (isLong === (editor.scrollHeight > editor.clientHeight)) return;
    isLong = !isLong;
    window.ReactNativeWebView.postMessage(JSON.stringify({ type: 'IS_LONG', data: isLong }));
  }
  new ResizeObserver(measure).observe(editor);
  new MutationObserver(measure).observe(editor, { childList: true, characterData: true, subtree: true });
`;

function Editor({
  ref,
  accessibilityLabel,
  initialContent,
  onChange,
  onFocusChange,
  script,
  height,
  ...look
}: RichTextEditorProps) {
  const editor = useRef<RichEditor>(null);
  const [html] = useState(() => createPage(look));
  const [life, setLife] = useState(0);
  const [isLong, setIsLong] = useState(false);
  // The kit starts with it, and starts anew after Android has ended the page's process.
  const [content, setContent] = useState(initialContent);

  useImperativeHandle(
    ref,
    () => ({
      setContent(next) {
        setContent(next);
        editor.current?.setContentHTML(next);
      },
      insert: (piece) => editor.current?.insertHTML(piece),
      blur: () => editor.current?.blurContentEditor(),
    }),
    [],
  );

  function prepare() {
    editor.current?.injectJavascript(`(function (editor) {
      editor.setAttribute('role', 'textbox');
      editor.setAttribute('aria-multiline', 'true');
      editor.setAttribute('aria-label', ${JSON.stringify(accessibilityLabel)});
      ${measureScript}
      ${script}
    })(document.getElementById('content')); true;`);
  }

  return (
    <View style={{ height }}>
      <RichEditor
        key={life}
        ref={editor}
        // The kit takes its page so, though its types don't say it.
        {...{ html }}
        useContainer={false}
        androidLayerType="hardware"
        setSupportMultipleWindows={false}
        // It would keep every drag to itself, and the page around it could not be scrolled by one.
        nestedScrollEnabled={isLong}
        initialContentHTML={content}
        editorInitializedCallback={prepare}
        onChange={(next) => {
          setContent(next);
          onChange(next);
        }}
        onMessage={({ type, data }) => {
          if (type === 'IS_LONG') setIsLong(data);
        }}
        onFocus={() => onFocusChange(true)}
        onBlur={() => onFocusChange(false)}
        onRenderProcessGone={() => {
          setIsLong(false);
          setLife((count) => count + 1);
        }}
      />
    </View>
  );
}

export const richText: RichText = { Editor };
