/**
 * Words for settings typed in a popup, looked up by field name. A name not listed gives undefined,
 * so whoever reads the record needs words to fall back on.
 */
type Copy = { title: string; placeholder: string; filledLabel: string };

/** By field name. */
export const POPUP_TEXT_AREA_COPY: Readonly<Record<string, Copy | undefined>> = {
  v2_privacy_description: {
    title: 'Add privacy description',
    placeholder: 'Describe how private your space feels...',
    filledLabel: 'Privacy description',
  },
  v2_add_rules: {
    title: 'Add additional context or rules',
    placeholder: 'Write a paragraph explaining your rules or sharing more context',
    filledLabel: 'Additional rules',
  },
};
