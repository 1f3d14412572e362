/*
 * Checks the two directions between a stored message and the HTML of the editing view: text that
 * goes there and back must be unchanged, and HTML as a browser leaves it must read as the text
 * that was meant.
 */
import { createTokenImg } from './createTokenImg';
import { htmlToText, textToHtml } from './messageHtml';

/**
 * Holds all five characters that are escaped. `{{start_time}}` has no entry, so its pill shows the
 * token itself.
 */
const labels = { '{{guest}}': `Guest's "first" <name> & co` };

test.each([
  'Hi {{guest}},\n\nsee you at {{start_time}}!',
  'Hello  {{guest}},\n {{start_time}} it is, at https://pools.test/?at={{start_time}}',
  'Tom & Jerry <b>love</b> &amp; &lt; "pools"',
  'An open {{ stays, as do {{}} and {{a<b>"c"}}',
])('%j is the same after it was shown', (text) => {
  // In the last text the first token runs from the first "{{" to the nearest "}}", so "{{ stays,
  // as do {{}}" becomes one pill and must come back whole.
  expect(htmlToText(textToHtml(text, labels))).toBe(text);
});

test('text never becomes markup, and a variable is one pill with its label', () => {
  const html = textToHtml('<img src=x onerror=alert(1)> {{guest}} {{"><script>}}', labels);
  expect(html).toMatch(/^&lt;img src=x onerror=alert\(1\)&gt; <img /);
  expect(html).toContain('alt="Guest&apos;s &quot;first&quot; &lt;name&gt; &amp; co"');
  expect(html).not.toContain('<script>');
});

const PILL = createTokenImg('Name', '{{guest}}');

// As Chromium writes them while a person types, and adds details with a blank each.
test.each([
  [`Sun.&nbsp;${PILL}&nbsp;${PILL}`, 'Sun. {{guest}} {{guest}}'],
  [`Hi&nbsp;&nbsp;${PILL}`, 'Hi {{guest}}'],
  [`A<div>&nbsp;${PILL}</div>`, 'A\n{{guest}}'],
  // Another detail was added first, and taken out.
  [`at&nbsp;&nbsp;&nbsp;${PILL}&nbsp; swim`, 'at {{guest}}  swim'],
  ['A<div>B</div><div>C</div>', 'A\nB\nC'],
  ['<div>A<br></div><div><br></div><div>B</div>', 'A\n\nB'],
  ['<p>A</p><p><br></p><p><br></p><p><br></p><p>B</p>', 'A\n\nB'],
  ['<div>A<br>B</div><div><span style="color: red">C</span></div>', 'A\nB\nC'],
  ['<div>one&nbsp; two \u200B</div><div>&amp;lt; three&nbsp;</div>', 'one  two\n&lt; three'],
  ['<div> <br></div>', ''],
])('%j reads %j', (html, text) => {
  expect(htmlToText(html)).toBe(text);
});
