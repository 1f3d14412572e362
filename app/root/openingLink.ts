import { LinkHandler } from '@/core/links/LinkHandler';
import { Logger } from '@/core/logging/Logger';
import { links } from '@/platform/links';

let mustAskAgain = false;

/** Keeps the link that opened the app until the sign-in check is over. */
export function keepOpeningLink() {
  links.getInitialLink().then(
    // One that was pressed since then goes before it.
    (link) => LinkHandler.pendingDeepLink || LinkHandler.storePendingDeepLink(link),
    (error) => {
      mustAskAgain = true;
      Logger.ddReport(error);
    },
  );
}

/** With nothing pending the handler asks the platform, which would give the same link to every new navigator. */
export function openPendingLink() {
  if (!LinkHandler.pendingDeepLink && !mustAskAgain) return;
  mustAskAgain = false;
  void LinkHandler.processPendingDeepLink();
}
