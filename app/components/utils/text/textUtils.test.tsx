/*
 * Checks the text functions that screens use to fill templates, reword pool copy, strip markup,
 * find links and read promotions. Most cases are rows of an input and its expected result, and the
 * row itself forms the test's title. The promotion tests also set the clock, because the hours
 * left depend on it.
 */
import { Text } from 'react-native';
import { config } from '@/core/config';
import { parseFansMessage } from './parseFansMessage';
import { splitFansMessageParts } from './splitFansMessageParts';
import { template } from './template';
import { textUtils } from './textUtils';
import { wordForSpace } from './wordForSpace';

describe('template', () => {
  const hours = { one: '{{count}} hour', other: '{{ count }} hours' };

  // Only the number 1 chooses `one`; the string '1' gives "1 hours". Values go in literally, so
  // neither "$&" nor a placeholder inside a value is interpreted.
  test.each([
    [hours, { count: 1 }, '1 hour'],
    [hours, { count: 0 }, '0 hours'],
    [hours, { count: '1' }, '1 hours'],
    ['{{a}}{{b}}{{a}}', { a: '$&', b: '{{a}}' }, '$&{{a}}$&'],
    ['Hi {{constructor}}', {}, 'Hi {{constructor}}'],
    ['', {}, ''],
  ])('fills %j with %j', (source, values, text) => {
    expect(template(source, values)).toBe(text);
  });

  test('keeps elements, keyed by their placeholder', () => {
    // Keys count the placeholders, not the parts: `hours` is the second, so its key is 2. The
    // empty texts at both ends are dropped.
    expect(template('{{name}} gets {{hours}}', { name: 'Maya', hours: <Text>4</Text> })).toEqual([
      'Maya',
      ' gets ',
      <Text key={2}>4</Text>,
    ]);
  });
});

// Longer phrases win over "pool" alone. "Pools" becomes "Spaces" because just its first four
// letters are replaced. Without a listing type the text stays.
test.each([
  ['Dive into the pool area', 'tennisCourt', 'Dive into the space'],
  ['Pools for swimmers. Swimming!', 'home', 'Spaces for guests. Visiting!'],
  ['MultiDip, multidip, Pool And Space, POOL', 'home', 'MultiBook, multibook, Space, SPACE'],
  ['Your pool', 'pool', 'Your pool'],
  ['Your pool', undefined, 'Your pool'],
])('%j for a %s reads %j', (text, type, reworded) => {
  expect(textUtils.replacePoolWords(text, type)).toBe(reworded);
});

// Besides swapping words, `wordForSpace` drops those that would repeat or make no sense, and
// leaves "swimsuit" alone.
test.each([
  ['Your first swim? Swim with other swimmers!', 'Your first visit? Visit with other guests!'],
  ['Pool season: the next swim season', 'Season: the next season'],
  ['The pool gate of your space pool', 'The gate of your space'],
  ['Weekly swim routines on pool days. Bring a swimsuit', 'Weekly routines on visits. Bring a swimsuit'],
])('%j is for pools, and reads %j elsewhere', (text, reworded) => {
  expect(wordForSpace(text, 'pickleball')).toBe(reworded);
  expect(wordForSpace(text, 'pool')).toBe(text);
  expect(wordForSpace(text, undefined)).toBe(text);
});

// Entities are decoded once, so "&amp;lt;" ends as "&lt;" and not as a bracket. Unknown names and
// impossible code points vanish. Brackets around ordinary words stay, and a `<br />` with the line
// break after it makes one new line, not two.
test.each([
  ['<p>Don&#39;t run &amp; don&#X2019;t &quot;dive&QUOT;</p>', 'Don\'t run & don’t "dive"'],
  ['&lt;b&gt; is bold, and &amp;lt; is a &lt;', '<b> is bold, and &lt; is a <'],
  ['Tea&constructor;&#0;&#x110000;&#99999999999;&#b;&#;', 'Tea'],
  ['<p>&nbsp;&#160;</p>', ''],
  ['No glass & no diving; no dogs', 'No glass & no diving; no dogs'],
  ['<b>Kids</b> < 5&nbsp;free', 'Kids < 5 free'],
  [
    'Kids <12 years only with an adult. Nobody >250 lb.',
    'Kids <12 years only with an adult. Nobody >250 lb.',
  ],
  ['Ring <Maya>, <a dozen guests or >3 cars', 'Ring <Maya>, <a dozen guests or >3 cars'],
  ['<!-- x --><P class="a">Tea<br />at <A HREF="b.test?c=1">ours</A></P>', 'Tea\nat ours'],
  ['<p>No glass</p><p>Shower first</p><p>&nbsp;</p>', 'No glass\nShower first'],
  ['<h3>Bring</h3>\n  <ul><li>towels<li>water</li></ul><br>', 'Bring\ntowels\nwater'],
  ['<table><tr><td>Monday</td><td>9 to 5</td></tr></table>', 'Monday\n9 to 5'],
  ['No glass<div>Shower <b>first</b><br></div><div>Enjoy</div>', 'No glass\nShower first\nEnjoy'],
  ['No glass<br />\r\n<br />\r\nShower first\n\nEnjoy', 'No glass\n\nShower first\n\nEnjoy'],
  [null, ''],
])('%j is shown as %j', (text, plain) => {
  expect(textUtils.unescapeContent(text)).toBe(plain);
});

describe('links', () => {
  // The capital in the domain shows that case doesn't matter.
  const options = { allowedDomains: ['Lagunex.test'], renderAsNodes: (link: string) => `<${link}>` };

  // Text and links alternate, so a link at either end has an empty text beside it. A domain must
  // match from a dot or the start of the host, which rules out "notlagunex.test"; one in the path
  // doesn't count.
  test.each([
    [
      'lagunex.test/a?b=1, lagunex.test/a?b=1',
      ['', '<lagunex.test/a?b=1>', ', ', '<lagunex.test/a?b=1>', ''],
    ],
    ['seeHTTPS://help.lagunex.test:8 now', ['see', '<HTTPS://help.lagunex.test:8>', ' now']],
    ['lagunex.test.evil.test notlagunex.test evil.test/lagunex.test', undefined],
    ['evil.test [link 0]', undefined],
  ])('in %j', (text, nodes) => {
    // A row without nodes expects the whole text back as a single one.
    expect(textUtils.extractLinksFromString(text, options).nodes).toEqual(nodes ?? [text]);
  });

  test('are all listed, and the caller has the last word', () => {
    // Turns the verdict round: "3.5" looks like a link and gets drawn, while the allowed domain
    // stays plain text.
    const shouldAllowLink = (_: string, isOnAllowedDomain: boolean) => !isOnAllowedDomain;
    expect(textUtils.extractLinksFromString('3.5 lagunex.test', { ...options, shouldAllowLink })).toEqual({
      links: ['3.5', 'lagunex.test'],
      nodes: ['', '<3.5>', ' lagunex.test'],
    });
  });
});

test('a hostile message does not stall the app', () => {
  const start = performance.now();
  textUtils.extractLinksFromString('a'.repeat(200_000));
  // Openings that never close, and a long run of spaces, would take quadratic time if each were
  // searched to the end of the text. The limit covers these four texts and the long word above.
  for (const text of ['<&', '<a ', '<a b=', ' ']) textUtils.unescapeContent(`a${text.repeat(200_000)}a`);
  expect(performance.now() - start).toBeLessThan(2000);
});

describe('a message to fans', () => {
  // Built from the configured address, since the splitter looks for exactly that after the blank
  // line.
  const link = `${config.ONELINK_URL}a1?listing_id=7`;

  // Runs after a failed test too, so that a fixed clock can't leak into the next one.
  afterEach(() => jest.useRealTimers());

  test.each(['', `\n\n${link}`, `\\n\\n${link}`])('gives its promotion when it ends with %j', (ending) => {
    // Months count from zero, so 6 is July. From 14:15 to 17:00 is 2 hours 45 minutes, which is
    // cut to 2 whole hours.
    jest.useFakeTimers({ now: new Date(2024, 6, 4, 14, 15), doNotFake: ['queueMicrotask', 'nextTick'] });
    const words = 'Come by! PROMOCODE: SUN20 20% off EXPIRES: 7/04/2024 5:00 PM';
    expect(splitFansMessageParts(words + ending)).toEqual([words, ending || undefined]);
    expect(parseFansMessage(words + ending)).toEqual({
      customMessage: 'Come by! ',
      code: 'SUN20',
      discount: '20%',
      expires: '7/04 @ 5:00 PM',
      differenceInHours: 2,
    });
  });

  // Without a code the message stays whole, its expiry words included. With a code but an
  // unreadable date, the expiry and the hours are left out.
  test.each([
    ['Summer EXPIRES: soon', { customMessage: 'Summer EXPIRES: soon' }],
    ['PROMOCODE: SUN20 $5 EXPIRES: soon', { customMessage: '', code: 'SUN20', discount: '$5' }],
  ])('gives what %j holds', (message, parsed) => {
    expect(parseFansMessage(message)).toEqual(parsed);
  });
});

test('names and guests are put into words', () => {
  // A name that ends in "s" gets just the apostrophe.
  expect(['Anna', 'James'].map(textUtils.toPossesive)).toEqual(["Anna's", "James'"]);
  expect(textUtils.getGuestsText({ pets: 1, children: 2, adults: 1 })).toBe('1 adult, 2 children, 1 pet');
  expect(textUtils.getGuestsText({ adults: 0 })).toBe('');
});
