/*
 * Checks, by exact output, how class rules in the definitions become attributes on the elements
 * that use them.
 */
import { inlineClassStyles } from './inlineClassStyles';

// In a grouped selector only the name next to the brace counts, so .b is inlined and .a keeps its
// class. A later rule for a name replaces the whole earlier one, which is why stroke is lost. The
// last case keeps $& as it is, though a replacement string would expand it.
test.each([
  ['.a{fill:#fff;stroke-width: 2}', '<g class="a" style="opacity:0"/>', '<g fill="#fff" strokeWidth="2"/>'],
  ['.a,.b {fill:red}', '<g class="a"/><g class="b"/>', '<g class="a"/><g fill="red"/>'],
  ['.a{stroke:red}.a{fill:red;fill:blue}', '<g class="a"/>', '<g fill="blue"/>'],
  [
    '.a{fill:red}',
    `<g class="a b"/><g class='a'/><defs><style>.b{}</style></defs>`,
    `<g class="a b"/><g class='a'/>`,
  ],
  ['.a{font-family:"A$&"}', '<g class="a"/>', '<g fontFamily="&quot;A$&&quot;"/>'],
])('the rules %s turn %s into %s', (rules, body, expected) => {
  // The line break checks that definitions left with only white space are removed too.
  expect(inlineClassStyles(`<svg><defs>\n<style>${rules}</style></defs>${body}</svg>`)).toBe(
    `<svg>${expected}</svg>`,
  );
});

// Style attributes are dropped outside the definitions but kept inside, where the stop has its
// colour.
test('gradients outlive the rules beside them', () => {
  const gradient = '<linearGradient id="sun"><stop style="stop-color:gold"/></linearGradient>';
  expect(inlineClassStyles(`<defs><style>.a{fill:url(#sun)}</style>${gradient}</defs><g class="a"/>`)).toBe(
    `<defs>${gradient}</defs><g fill="url(#sun)"/>`,
  );
});

// Without definitions the text is returned before any replacing starts.
test('a document without definitions keeps its styles', () => {
  const svg = '<svg><g style="fill:red"/></svg>';
  expect(inlineClassStyles(svg)).toBe(svg);
});
