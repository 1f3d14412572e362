import { colors } from 'korvane';

const FAMILIES = {
  Accent: /^accent-/,
  Neutrals: /^neutral/,
  Status: /^(red|green|yellow|blue)-\d/,
  'Black tints': /^blackAlpha-/,
  'White tints': /^whiteAlpha-/,
  Backgrounds: /^(background|bg)-/,
  Borders: /^border-/,
  Text: /^text-/,
  'Other roles': /^(icon|stateLayer|card)-/,
  Passes: /pass|dinker/,
  // Last, and takes whatever is left: a new token cannot go missing.
  'Plain names and brand': /./,
};

const getFamily = (token: string) => Object.entries(FAMILIES).find(([, pattern]) => pattern.test(token))?.[0];

export function getColorFamilies() {
  return Object.keys(FAMILIES).map((family) => ({
    family,
    swatches: Object.entries(colors).filter(([token]) => getFamily(token) === family),
  }));
}

/** What a named table adds to the tokens, or reads differently. */
export function getOwnColors(table: Record<string, string>) {
  const tokens: Record<string, string> = colors;
  return Object.entries(table).filter(([name, color]) => tokens[name] !== color);
}
