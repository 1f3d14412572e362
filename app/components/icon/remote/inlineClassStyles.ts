const DEFS = /<defs>[\s\S]*?<\/defs>/;
const CLASS_RULE = /\.([\w-]+)\s*\{([^}]*)\}/g;
const STYLE_SHEET = /<style[\s\S]*?<\/style>/g;
const EMPTY_DEFS = /<defs>\s*<\/defs>/g;
// A gradient often has its colours in style attributes, so those of the definitions stay.
const DEFS_OR_STYLE_ATTRIBUTE = /(<defs>[\s\S]*?<\/defs>)|\sstyle="[^"]*"/g;

/** Drawing programs export colours as class rules, which the renderer does not read: they become attributes. */
export function inlineClassStyles(svg: string) {
  const defs = svg.match(DEFS)?.[0];
  if (!defs) return svg;

  const rules = new Map<string, string>();
  for (const [, name = '', declarations = ''] of defs.matchAll(CLASS_RULE)) {
    rules.set(name, toAttributes(declarations));
  }
  return svg
    .replace(STYLE_SHEET, '')
    .replace(EMPTY_DEFS, '')
    .replace(/class="([\w-]+)"/g, (attribute, name: string) => rules.get(name) ?? attribute)
    .replace(DEFS_OR_STYLE_ATTRIBUTE, '$1');
}

const DECLARATION = /([a-z-]+)\s*:([^;]*)/gi;

function toAttributes(declarations: string) {
  const values = new Map<string, string>();
  for (const [, name = '', value = ''] of declarations.matchAll(DECLARATION)) {
    values.set(toCamelCase(name), escapeValue(value.trim()));
  }
  return [...values].map(([name, value]) => `${name}="${value}"`).join(' ');
}

const toCamelCase = (name: string) => name.replace(/-([a-z])/g, (_, letter: string) => letter.toUpperCase());

const escapeValue = (value: string) =>
  value.replaceAll('"', '&quot;').replaceAll('<', '&lt;').replaceAll('>', '&gt;');
