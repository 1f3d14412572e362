/*
 * Turns the server's share cards into items for a share menu and ties each press to one of the
 * caller's handlers. Cards not marked for mobile are dropped, and the rest keep their order. The
 * card's `target` is looked at only on a press, and handlers that take a card get the very object
 * that came in, with the caller's own fields.
 */
import { isIconName, type ShareItem } from 'korvane';
import { ProMarketingShareTarget } from '@/core/enums/marketing';

type ShareCard = {
  /** The others are for the web site. */
  isMobile?: boolean | null;
  /** The icon is a disc of its own. */
  isFull?: boolean | null;
  /**
   * A missing or unknown name, such as `unheard-of`, is drawn as `qr-code`.
   */
  icon?: string | null;
  title?: string | null;
  target?: string | null;
};

export type MarketingShareHandlers<Card> = {
  onFacebook(card: Card): void;
  onInstagram(card: Card): void;
  onStories(card: Card): void;
  onEmail(card: Card): void;
  onText(card: Card): void;
  onQrCode(): void;
  onShareTo(): void;
};

/** The ways to share a listing that the server offers. */
export const buildMarketingShareLinkItems = <Card extends ShareCard>(
  cards: readonly Card[] | null | undefined,
  handlers: MarketingShareHandlers<Card>,
): ShareItem[] =>
  (cards ?? [])
    .filter(({ isMobile }) => isMobile)
    .map((card) => ({
      title: card.title ?? '',
      icon: card.icon && isIconName(card.icon) ? card.icon : 'qr-code',
      ...(card.isFull ? { isIconFullCircle: true } : { iconBackground: 'background-accent' }),
      onPress: () => share(card, handlers),
    }));

function share<Card extends ShareCard>(card: Card, handlers: MarketingShareHandlers<Card>) {
  switch (card.target) {
    case ProMarketingShareTarget.Facebook:
      return handlers.onFacebook(card);
    case ProMarketingShareTarget.Instagram:
      return handlers.onInstagram(card);
    case ProMarketingShareTarget.Stories:
      return handlers.onStories(card);
    case ProMarketingShareTarget.Email:
      return handlers.onEmail(card);
    case ProMarketingShareTarget.Text:
      return handlers.onText(card);
    case ProMarketingShareTarget.QrCode:
      return handlers.onQrCode();
    // `ShareTo` lands here together with null and targets this switch does not know, so each
    // button calls some handler.
    default:
      return handlers.onShareTo();
  }
}
