import type { Page } from 'playwright-core';

const POOL_WORD = /\b(?:pool|swim|dip|dive|diving)/i;

/** Where the words name something: a product, or what there is to choose from. */
const NAMES = [/Lagunex Pool Ball/g, /^Pools$|^(?:Heated|Indoor|Kiddie) pool$|^Pool hoop$|^Swimming lanes$/g];

/**
 * What the screen in front says of pools and swimming, to the eye or to a screen reader. For a space that is no pool it
 * should be nothing.
 */
export async function poolWords(page: Page) {
  const texts = await page.evaluate(readScreen);
  return texts.filter((text) => POOL_WORD.test(NAMES.reduce((rest, name) => rest.replace(name, ''), text)));
}

/** Runs in the page, so it can use nothing from outside itself. */
function readScreen() {
  const texts = new Set<string>();
  for (const element of document.querySelectorAll('body *')) {
    if (element.closest('[aria-hidden="true"]') || !element.checkVisibility({ visibilityProperty: true }))
      continue;
    const own = [...element.childNodes].filter(({ nodeType }) => nodeType === Node.TEXT_NODE);
    texts.add(own.map(({ nodeValue }) => nodeValue).join(''));
    for (const name of ['aria-label', 'placeholder']) texts.add(element.getAttribute(name) ?? '');
  }
  return [...texts];
}
