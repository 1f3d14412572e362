import { links } from '@/platform/links';
import { secureStore } from '@/platform/secureStore';

// Not in the app's storage, which is emptied when a session expires. And a support link holds a token.
const KEY = 'link-before-restart';

/** The phone hands the link that has opened the app to the restarted app as well. So the next start is told of it. */
export async function restartPastLink(restart: () => Promise<void>) {
  await noteLink().catch(() => {});
  try {
    await restart();
  } catch (error) {
    await takeLinkBeforeRestart();
    throw error;
  }
}

async function noteLink() {
  const link = await links.getInitialLink();
  if (link) await secureStore.setItem(KEY, link);
}

/** The link that stood there when the app restarted. Only the first to ask gets it. Never rejects. */
export async function takeLinkBeforeRestart() {
  const link = await secureStore.getItem(KEY).catch(() => null);
  if (link) await secureStore.removeItem(KEY).catch(() => {});
  return link;
}
