/*
 * Checks cuts at a limit of ten, where the three dots leave seven characters of the text as
 * written. "<b>Shade</b>" is thus cut after "<b>Shad". Each sun takes two code units, so the
 * seventh would be half of one and is dropped.
 */
import { shortenContent } from './shortenContent';

test.each([
  ['ten letters stay', 'Long table', 'Long table'],
  ['eleven do not', 'Long tables', 'Long ta...'],
  ['markup counts', '<b>Shade</b>', 'Shad...'],
  ['a tag is not broken', 'Shade <br> here', 'Shade...'],
  ['nor is an entity', 'Fish &amp; chips', 'Fish...'],
  ['a lone bracket is no tag', 'Kids < 5 are free', 'Kids <...'],
  ['nor are two that bracket words', 'Kids <12, adults >20', 'Kids <1...'],
  ['nor a lone ampersand an entity', 'Rock & roll; all night', 'Rock &...'],
  ['no line is begun for the dots', 'Tea<br>Cakes', 'Tea...'],
  ['an emoji is not halved', 'Sunny!🌞🌞🌞', 'Sunny!...'],
  ['markup alone is nothing', '<div class="gallery"></div>', ''],
  ['no text', null, ''],
])('cut at ten: %s', (_case, text, shortened) => {
  expect(shortenContent(text, 10)).toBe(shortened);
});
