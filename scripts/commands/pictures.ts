import { readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { chromium } from 'playwright-core';
import { chromiumOptions, refuseToLaunch } from '../lib/chromium';
import { root } from '../lib/workspace';
import { lighten } from '../pictures/lighten';
import { type Picture, pictureTable } from '../pictures/pictureTable';

const DENSITY = 3;

/** For drawings with words, wherever they are rendered. */
const LETTERS = readFileSync(
  path.join(root, 'node_modules/@expo-google-fonts/nunito/800ExtraBold/Nunito_800ExtraBold.ttf'),
  'base64',
);

/** Renders the PNG files from their drawings. They are committed, so run it after changing one. */
export async function pictures() {
  const browser = await chromium.launch(await chromiumOptions()).catch(refuseToLaunch);
  const page = await browser.newPage({ deviceScaleFactor: DENSITY });

  for (const picture of pictureTable) {
    const [width, height] = picture.size;
    await page.setViewportSize({ width, height });
    await page.setContent(pageFor(picture));
    await page.evaluate('document.fonts.ready');
    const png = await page.screenshot({ omitBackground: true });
    writeFileSync(path.join(root, 'app/assets', `${picture.file}.png`), lighten(png));
  }
  await browser.close();
  console.log(`Rendered ${pictureTable.length} pictures.`);
}

function pageFor({ source, ink = 'black', struck }: Picture) {
  const drawing = readFileSync(path.join(root, source), 'utf8');
  return `<style>@font-face { font-family: Nunito; src: url("data:font/ttf;base64,${LETTERS}") }
    body > svg { position: fixed; inset: 0; width: 100%; height: 100%; color: ${ink} }</style>
    ${struck ? strikeThrough(drawing) : drawing}`;
}

/** A slash with a gap cut beside it, as the icon family crosses things out. */
const strikeThrough = (drawing: string) => `
  <svg viewBox="0 0 256 256">
    <mask id="gap">
      <path d="M0 0h256v256H0Z" fill="white"/>
      <path d="M30 8l220 220" stroke="black" stroke-width="20"/>
    </mask>
    <g mask="url(#gap)">${drawing}</g>
    <path d="M32 32l192 192" stroke="currentColor" stroke-width="16" stroke-linecap="round"/>
  </svg>`;
