// Runs in the measured page, before the page's own scripts.
const report = console.log;

globalThis.watchFirstScreen = ({ selector, text }) => {
  const scripts = [];
  let isLifted = false;

  const isThere = () =>
    !document.querySelector('#launch-screen:not([data-leaving]), [data-testid="screen-wait"]') &&
    [...document.querySelectorAll(selector)].some(
      (element) => element.textContent.includes(text) && !element.closest('[aria-hidden="true"]'),
    );

  const observer = new MutationObserver((changes) => {
    for (const { attributeName, addedNodes } of changes) {
      isLifted ||= attributeName === 'data-leaving';
      for (const node of addedNodes)
        if (!isLifted && node.nodeName === 'SCRIPT' && node.src) scripts.push(node.src);
    }
    if (!isThere()) return;
    observer.disconnect();
    // biome-ignore lint/suspicious/noDebugger: holds the page for countStart, and for nobody else
    debugger;
    // A message posted from a frame's callback arrives once that frame is painted.
    requestAnimationFrame(() => {
      const { port1, port2 } = new MessageChannel();
      port1.onmessage = () => report(`first-screen ${JSON.stringify({ ms: performance.now(), scripts })}`);
      port2.postMessage(null);
    });
  });
  observer.observe(document, {
    subtree: true,
    childList: true,
    characterData: true,
    attributeFilter: ['data-leaving'],
  });
};
