import { openIfPossible } from './openIfPossible';

const DIALOG = 'https://www.facebook.com/sharer/sharer.php';

/** Facebook's page for sharing a link, which needs no app. */
export const openFacebookDialog = (link: string, quote?: string) =>
  openIfPossible(
    `${DIALOG}?u=${encodeURIComponent(link)}${quote ? `&quote=${encodeURIComponent(quote)}` : ''}`,
  );
