/** A piece of the make-believe phone, which is drawn in plain DOM beside the app. */
export function element<Tag extends keyof HTMLElementTagNameMap>(
  tag: Tag,
  style: string,
  properties: Partial<HTMLElementTagNameMap[Tag]> = {},
  children: (Node | string)[] = [],
) {
  const made = document.createElement(tag);
  Object.assign(made, properties);
  made.style.cssText = style;
  made.append(...children);
  return made;
}
