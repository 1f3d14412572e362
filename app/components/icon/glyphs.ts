/*
 * Maps glyph names to a spoken label and a loader, in three tables that each serve one component:
 * OutlineGlyphIcon, StrokeGlyphIcon and SystemGlyphIcon. Those components take their allowed names
 * from the keys here, so renaming a key changes their props. Each require sits inside a function,
 * so building the tables loads no drawing. The paths must stay literal strings in single quotes,
 * because drawingFiles.test.ts finds them by that pattern to check that the files exist.
 */
import type { Drawing } from './drawing';

/** `label` is what a screen reader calls the glyph when it is a button without a name of its own. */
export type GlyphEntry = { label: string; load: () => { default: Drawing } };

const glyph = (label: string, load: GlyphEntry['load']): GlyphEntry => ({ label, load });

/**
 * Entries used in more than one table are made once, so a new label or file here shows under each
 * of their names.
 */
const calendar = glyph('Calendar', () => require('@phosphor-icons/core/regular/calendar-blank.svg'));
const search = glyph('Search', () => require('@phosphor-icons/core/regular/magnifying-glass.svg'));
const sunny = glyph('Daytime', () => require('@phosphor-icons/core/fill/sun-fill.svg'));

/**
 * Labels tell what a button does, not what it looks like: left is read as Back. The names
 * exclamationcircle and exclamationcircleo share a label and differ only in being filled or
 * outlined.
 */
export const outlineGlyphs = {
  calendar,
  camera: glyph('Camera', () => require('@phosphor-icons/core/regular/camera.svg')),
  checkcircle: glyph('Done', () => require('@phosphor-icons/core/fill/check-circle-fill.svg')),
  close: glyph('Close', () => require('@phosphor-icons/core/regular/x.svg')),
  down: glyph('Expand', () => require('@phosphor-icons/core/regular/caret-down.svg')),
  exclamationcircle: glyph('Warning', () => require('@phosphor-icons/core/fill/warning-circle-fill.svg')),
  exclamationcircleo: glyph('Warning', () => require('@phosphor-icons/core/regular/warning-circle.svg')),
  frowno: glyph('Unhappy', () => require('@phosphor-icons/core/regular/smiley-sad.svg')),
  left: glyph('Back', () => require('@phosphor-icons/core/regular/caret-left.svg')),
  minus: glyph('Decrease', () => require('@phosphor-icons/core/regular/minus.svg')),
  plus: glyph('Increase', () => require('@phosphor-icons/core/regular/plus.svg')),
  profile: glyph('Details', () => require('@phosphor-icons/core/regular/article.svg')),
  questioncircleo: glyph('Help', () => require('@phosphor-icons/core/regular/question.svg')),
  right: glyph('Next', () => require('@phosphor-icons/core/regular/caret-right.svg')),
  search1: search,
};

/**
 * These are bold drawings, except for the shared calendar and search, which are regular.
 */
export const strokeGlyphs = {
  calendar,
  check: glyph('Done', () => require('@phosphor-icons/core/bold/check-bold.svg')),
  'chevron-down': glyph('Expand', () => require('@phosphor-icons/core/bold/caret-down-bold.svg')),
  'chevron-left': glyph('Back', () => require('@phosphor-icons/core/bold/caret-left-bold.svg')),
  'chevron-right': glyph('Next', () => require('@phosphor-icons/core/bold/caret-right-bold.svg')),
  minus: glyph('Decrease', () => require('@phosphor-icons/core/bold/minus-bold.svg')),
  'more-vertical': glyph('More', () => require('@phosphor-icons/core/bold/dots-three-vertical-bold.svg')),
  plus: glyph('Increase', () => require('@phosphor-icons/core/bold/plus-bold.svg')),
  'rotate-cw': glyph('Rotate', () => require('@phosphor-icons/core/bold/arrow-clockwise-bold.svg')),
  search,
  x: glyph('Close', () => require('@phosphor-icons/core/bold/x-bold.svg')),
};

/**
 * Both ios-sunny and sunny lead to the same entry.
 */
export const systemGlyphs = {
  'calendar-outline': calendar,
  'ios-search': search,
  'ios-sunny': sunny,
  map: glyph('Map', () => require('@phosphor-icons/core/fill/map-trifold-fill.svg')),
  'menu-outline': glyph('Menu', () => require('@phosphor-icons/core/regular/list.svg')),
  person: glyph('Profile', () => require('@phosphor-icons/core/fill/user-fill.svg')),
  sunny,
  trash: glyph('Delete', () => require('@phosphor-icons/core/fill/trash-fill.svg')),
};
