import type { ServerResponse } from 'node:http';
import { sendPage } from './webPage';

/**
 * Where another site sends people back to the marketplace's own. The app closes its frame then, which the browser's
 * build only learns of by the message. Whoever came with a browser reads what to do.
 */
export const sendReturnPage = (response: ServerResponse): void =>
  sendPage(response, {
    title: 'Back to the app',
    body: '<p>You can close this page and go on in the Lagunex app.</p>',
    script: 'parent.postMessage({ opened: location.href }, location.origin)',
  });
