// Runs in the measured page, before the page's own scripts.
const report = console.log;

globalThis.watchFirstScreen = (text) => {
  const observer = new MutationObserver(() => {
    const isCovered = document.querySelector('#launch-screen:not([data-leaving])');
    if (isCovered || !document.getElementById('root')?.textContent.includes(text)) return;
    observer.disconnect();
    // A message posted from a frame's callback arrives once that frame is painted.
    requestAnimationFrame(() => {
      const { port1, port2 } = new MessageChannel();
      port1.onmessage = () => report(`first-screen ${performance.now()}`);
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
