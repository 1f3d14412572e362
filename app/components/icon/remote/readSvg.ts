import { parse, type XmlAST } from 'react-native-svg';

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
export function readSvg(text: string) {
  // In the browser all documents share one page, where the first holder of an id would answer for all.
  documentsRead += 1;
  const document = parse(text.replace(ID_OR_REFERENCE, `$&drawing${documentsRead}-`), keepOnlyPicture);
  if (document?.tag !== 'svg') throw new Error('The document is no drawing');
  return document;
}
