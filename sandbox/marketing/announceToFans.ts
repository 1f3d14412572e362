import { refuse } from '../context';
import { areaState } from '../data/areaState';
import { isPublished, type Listing } from '../data/Listing';
import { dayIn, HOUR, shifted } from '../data/time';
import type { World } from '../data/World';
import { addMessage } from '../messages/addMessage';
import { FAN_GROUPS, type FanGroup, fansOf } from './fans';
import { codesOf, isValid } from './promoCodes';

interface Announcement {
  listingId: number;
  groups: FanGroup[];
  promoId: number;
  text: string;
  at: Date;
}

const announcementsOf = areaState((): Announcement[] => []);

/** Each group of a listing's fans hears from it once a week: every Monday, whatever the hour. */
const PAUSE_DAYS = 7;
const TEXT = { least: 3, most: 280 };

export interface AnnouncementInput {
  promo_code_id: string;
  message: string;
  group_types: string[];
}

const recentOf = (world: World, listing: Listing, now: Date) =>
  announcementsOf(world).filter(
    ({ listingId, at }) =>
      listingId === listing.id && dayIn(listing.timeZone, now) - dayIn(listing.timeZone, at) < PAUSE_DAYS,
  );

export const hasJustAnnounced = (world: World, listing: Listing, now: Date) =>
  recentOf(world, listing, now).length > 0;

/** Writes to them in the chat. Sent again within the hour, after an answer that got lost, it writes nothing twice. */
export function announceToFans(world: World, listing: Listing, input: AnnouncementInput, now: Date): void {
  const text = input.message.trim();
  const groups = FAN_GROUPS.filter((group) => input.group_types.includes(group));
  const promo = codesOf(world, listing).find(
    ({ id, guestId }) => id === Number(input.promo_code_id) && !guestId,
  );
  if (groups.length === 0) refuse('Choose who is to get your message.');
  if (!promo || !isValid(promo, now)) refuse('This promo code can no longer be used. Choose another one.');
  if (promo.percentOff < 10) refuse('Fans get 10% off or more.');
  if (text.length < TEXT.least || text.length > TEXT.most)
    refuse(`A message has ${TEXT.least} to ${TEXT.most} characters.`);

  const recent = recentOf(world, listing, now);
  const isSent = recent.some(
    (sent) =>
      sent.text === text &&
      sent.promoId === promo.id &&
      `${sent.groups}` === `${groups}` &&
      shifted(sent.at, HOUR) > now,
  );
  if (isSent) return;
  if (!isPublished(listing)) refuse("Your fans can't open your space until it is listed.");
  if (groups.some((group) => recent.some((sent) => sent.groups.includes(group))))
    refuse('You can message each group of fans once a week. Try again in a few days.');

  const fans = fansOf(world, listing, now);
  const receivers = groups.flatMap((group) => fans[group]);
  if (receivers.length === 0) refuse('There is nobody in these groups yet.');
  announcementsOf(world).push({ listingId: listing.id, groups, promoId: promo.id, text, at: now });
  for (const receiverId of receivers)
    addMessage(world, {
      senderId: listing.hostId,
      receiverId,
      kind: 'FansMessage',
      text,
      fansOffer: { promoId: promo.id, listingId: listing.id },
      at: now,
    });
}
