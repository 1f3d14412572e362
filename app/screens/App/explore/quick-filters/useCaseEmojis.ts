/**
 * Finds the emoji for a use case's slug, with this one for a slug that the table lacks. The table
 * is written by emoji, for reading, and turned round once when the module loads.
 */
export const DEFAULT_USE_CASE_EMOJI = '💎';

// biome-ignore format: a table reads best one row a line
const SLUGS_BY_EMOJI = {
  '🌊': ['all'],
  '🎂': ['birthday', 'kids_birthday'],
  '💕': ['date'],
  '👧🏼': ['family', 'family_fun'],
  '🎬': ['film'],
  '🎉': ['party', 'party_time'],
  '📸': ['photo_shoot'],
  '🏊': ['swim'],
  '💪': ['workout'],
  '🧘': ['yoga'],
  '🍔': ['bbq_chill', 'bbq_and_chill', 'grill'],
  '🧖': ['spa_day', 'hot_tub'],
  '☀️': ['sunbathing'],
  '🥂': ['events'],
  '🐶': ['pet', 'pet_dates', 'pets', 'pet_park', 'pet_friendly', 'pet_friendly_pool'],
  '💎': ['luxury', 'luxe'],
  '📅': ['today'],
  '🔥': ['heated', 'sauna'],
  '❄️': ['cold_plunge'],
  '🌙': ['night'],
  '🌿': ['privacy_plus'],
  '🐚': ['salt_water'],
  '💰': ['budget'],
  '✨': ['new'],
};

/**
 * One row gives several entries: 'date' leads to 💕, 'swim' to 🏊. A slug listed under two emojis
 * would keep the later one.
 */
const EMOJI_BY_SLUG = new Map(
  Object.entries(SLUGS_BY_EMOJI).flatMap(([emoji, slugs]) => slugs.map((slug) => [slug, emoji] as const)),
);

export const getUseCaseEmoji = (slug?: string | null) =>
  EMOJI_BY_SLUG.get(slug ?? '') ?? DEFAULT_USE_CASE_EMOJI;
