/*
 * Turns the icon name that the server sends for a row into the name of a `korvane` icon. A name
 * that is null, missing or not in the table gives `notebook-two-tone`, so the caller gets an icon
 * in every case.
 */
import type { IconName } from 'korvane';
import type { ManageItemIcon } from '@/core/enums/manage';

/**
 * The `?` lets the enum have members without an entry here; they compile and get the notebook.
 * Some names share a drawing, so the table cannot be read backwards: `Amenities` and
 * `SwimmingPool` both give `in-ground`, and `Users` gives the same as `UserCheckTwoTone`.
 */
const ICONS: { [Icon in ManageItemIcon]?: IconName } = {
  Amenities: 'in-ground',
  BookBookmarkTwoTone: 'book-bookmark-two-tone',
  CalendarCheck: 'calendar-check',
  CalendarHeart: 'calendar-heart',
  CalendarXTwoTone: 'calendar-x-two-tone',
  CallBellTwoTone: 'call-bell-two-tone',
  CarTwoTone: 'car-two-tone',
  ChatTeardropDotsTwoTone: 'chat-teardrop-dots-two-tone',
  ClockTwoTone: 'clock-two-tone',
  CourtBasketballTwoTone: 'court-basketball-two-tone',
  CurrencyTwoTone: 'currency-two-tone',
  DoorOpenTwoTone: 'door-open-two-tone',
  DownloadSimpleTwoTone: 'download-simple-two-tone',
  Feather: 'feather-two-tone',
  FeatherTwoTone: 'feather-two-tone',
  FlowerLotus: 'flower-lotus',
  HandShakeTwoTone: 'hand-shake-two-tone',
  IdCardTwoTone: 'id-card-two-tone',
  ImagesTwoTone: 'images-two-tone',
  PiggyBankTwoTone: 'piggy-bank-two-tone',
  PresentationTwoTone: 'presentation-two-tone',
  SealCheck: 'seal-check',
  SwimmingPool: 'in-ground',
  SwimmingPoolTwoTone: 'swimming-pool-two-tone',
  TagTwoTone: 'tag-two-tone',
  ToggleRightTwoTone: 'toggle-right-two-tone',
  ToiletTwoTone: 'toilet-two-tone',
  TreeEvergreenTwoTone: 'tree-evergreen-two-tone',
  UserCheckTwoTone: 'user-check-two-tone',
  Users: 'user-check-two-tone',
  VideoConferenceTwoTone: 'video-conference-two-tone',
  VideoTwoTone: 'video-two-tone',
  XCircle: 'x-circle',
};

/** A newer server may name icons that this app does not have. */
export const mapManageItemIcon = (icon?: ManageItemIcon | null): IconName =>
  (icon && ICONS[icon]) || 'notebook-two-tone';
