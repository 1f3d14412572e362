import { Component, type ReactNode, useEffect, useState } from 'react';
import { View, type ViewStyle } from 'react-native';
import { parse, SvgAst, type SvgProps, type XmlAST } from 'react-native-svg';
import { likeAView } from '@/components/icon/drawing';
import { fetchSvgXml } from './fetchSvgXml';
import { inlineClassStyles } from './inlineClassStyles';
import { getSvgAspectRatio } from './svgAspectRatio';

type Size = Pick<SvgProps, 'width' | 'height'>;
type Props = Size & { url: string; keepsRatio?: boolean };

export function RemoteSvg({ url, keepsRatio, ...size }: Props) {
  const document = useLoaded(url, loadDocument);
  const ratio = useLoaded(keepsRatio ? url : undefined, getSvgAspectRatio);
  // An empty box of the same size, so that nothing beside the drawing moves when it arrives.
  if (!document) return size.width && size.height ? <View style={size as ViewStyle} /> : null;

  const style = likeAView(document.tree.props.style as SvgProps['style']);
  return (
    <QuietBoundary key={document.url}>
      <SvgAst ast={document.tree} override={{ ...getLook(size, ratio), style, 'aria-hidden': true }} />
    </QuietBoundary>
  );
}

async function loadDocument(url: string) {
  return { url, tree: readSvg(inlineClassStyles(await fetchSvgXml(url))) };
}

function getLook({ width, height }: Size, ratio?: number): SvgProps {
  if (!ratio) return width && height ? { width, height } : {};
  if (!width) return { color: 'black' };
  // No height can be worked out for a width in percent.
  return { color: 'black', width, height: Number(width) * ratio || undefined };
}

const FOREIGN_TAGS = ['script', 'foreignObject'];
const TEXT_TAGS = ['text', 'tspan', 'textPath'];
// Attributes become props, so those that mean something to React go with the handlers.
const ACTIVE_ATTRIBUTE = /^(on.*|ref|forwardedRef|children|dangerouslySetInnerHTML)$/i;
const PICTURE_ADDRESS = /^(#|https?:|data:image\/)/i;
// Android reads a path outside JavaScript, where nothing catches what it throws.
const PATH_DATA = /^\s*(m[\d\s,.+\-emzlhvcsqta]*)?$/i;

const ID_OR_REFERENCE = /\sid=["']|href=["']#|url\(["']?#/g;

let documentsRead = 0;

function isHarmless(name: string, value: unknown) {
  if (/href$/i.test(name)) return PICTURE_ADDRESS.test(String(value));
  if (name === 'd') return PATH_DATA.test(String(value));
  return !ACTIVE_ATTRIBUTE.test(name);
}

function keepOnlyPicture(element: XmlAST): XmlAST {
  const props = Object.fromEntries(
    Object.entries(element.props).filter(([name, value]) => isHarmless(name, value)),
  );
  // A positioned document could lay itself over the whole page.
  if (typeof props.style === 'object') delete props.style.position;

  const children = element.children.flatMap<XmlAST | string>((child) => {
    if (typeof child === 'string') return TEXT_TAGS.includes(element.tag) ? child : [];
    return FOREIGN_TAGS.includes(child.tag) ? [] : keepOnlyPicture(child);
  });
  return { ...element, props, children };
}

/** A document from outside, ready to be drawn. Throws if it is no SVG. */
function readSvg(text: string) {
  // In the browser all documents share one page, where the first holder of an id would answer for all.
  documentsRead += 1;
  const document = parse(text.replace(ID_OR_REFERENCE, `$&drawing${documentsRead}-`), keepOnlyPicture);
  if (document?.tag !== 'svg') throw new Error('The document is no drawing');
  return document;
}

/** What `load` gave for the address. An answer stays until the next one comes; a failure leaves nothing. */
function useLoaded<Value>(url: string | undefined, load: (url: string) => Promise<Value>) {
  const [value, setValue] = useState<Value>();

  useEffect(() => {
    if (!url) return;
    let isCurrent = true;
    load(url)
      .catch(() => undefined)
      .then((answer) => isCurrent && setValue(answer));
    return () => {
      isCurrent = false;
    };
  }, [url, load]);

  return url ? value : undefined;
}

/** What throws while it is drawn leaves its place empty. A new `key` gives it another try. */
class QuietBoundary extends Component<{ children: ReactNode }, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}
