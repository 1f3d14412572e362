const IMAGE_ATTRIBUTES = ['src', 'alt', 'style'];

function copyImage(source: Element) {
  if (!source.getAttribute('src')?.startsWith('data:image/svg+xml,')) return [];
  const image = document.createElement('img');
  for (const { name, value } of source.attributes) {
    if (IMAGE_ATTRIBUTES.includes(name) || name.startsWith('data-')) image.setAttribute(name, value);
  }
  return [image];
}

function copyPlain(node: Node): Node[] {
  if (node instanceof Text) return [document.createTextNode(node.data)];
  if (node.nodeName === 'BR') return [document.createElement('br')];
  if (node instanceof HTMLImageElement) return copyImage(node);
  return [...node.childNodes].flatMap(copyPlain);
}

/** Of HTML, only the text, its line breaks and drawings that come with it. Nothing of the rest ever runs. */
export function keepPlain(html: string) {
  const plain = document.createDocumentFragment();
  plain.append(...copyPlain(new DOMParser().parseFromString(html, 'text/html').body));
  return plain;
}
