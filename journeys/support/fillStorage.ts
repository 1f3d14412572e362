/**
 * Runs in the page, so it can use nothing from outside itself. Gives the phone what it holds at its first start.
 * Playwright would do it from a second page in a window of its own.
 */
export function fillStorage(entries: [key: string, value: string][]) {
  const BEGUN = 'journey.begun';
  if (window !== window.top || sessionStorage.getItem(BEGUN)) return;
  sessionStorage.setItem(BEGUN, 'yes');
  for (const [key, value] of entries) localStorage.setItem(key, value);
}
