import { LinkHandler } from '@/core/links/LinkHandler';
import { Logger } from '@/core/logging/Logger';
import { links } from '@/platform/links';
import { takeLinkBeforeRestart } from '@/platform/restart/restartPastLink';

let mustAskAgain = false;

/** Keeps the link that opened the app until the sign-in check is over. */
export function keepOpeningLink() {
  findOpeningLink().then(
    // One that was pressed since then goes before it.
    (link) => LinkHandler.pendingDeepLink || LinkHandler.storePendingDeepLink(link),
    (error) => {
      mustAskAgain = true;
      Logger.ddReport(error);
    },
  );
}

/** None where the app has restarted by itself: that link has had its turn, and its screen may be what broke. */
async function findOpeningLink() {
  const link = await links.getInitialLink();
  return link === (await takeLinkBeforeRestart()) ? null : link;
}

/** With nothing pending the handler asks the platform, which would give the same link to every new navigator. */
export function openPendingLink() {
  const isUnanswered = mustAskAgain;
  mustAskAgain = false;
  if (LinkHandler.pendingDeepLink) void LinkHandler.processPendingDeepLink();
  else if (isUnanswered) keepOpeningLink();
}
