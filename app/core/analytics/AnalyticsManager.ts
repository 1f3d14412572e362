/*
 * Adds the event's group, the signed-in user's id and the local time to each app event, then hands
 * it to every back end. The popup and screen methods all go through `sendEvent`, and send nothing
 * without a name.
 */
import type { User } from '@/core/stores/userStore';
import { appEvents } from '@/platform/appEvents';

type Params = Record<string, unknown>;
type Analytics = { sendEvent(name: string, params: Params): void };

const FirebaseAnalytics: Analytics = { sendEvent: (name, params) => appEvents.log(name, params) };

const SCREEN_GROUPS = new Map<unknown, string>([
  ['Multidip', 'multi_booking'],
  ['Review Booking', 'multi_booking'],
  ['Multidip Checkout', 'multi_booking'],
  ['Multidip Rules', 'multi_booking'],
]);

const EVENT_GROUPS = new Map([['select_booking_type', 'multi_booking']]);

class AppEventAnalytics {
  private _userId: User['id'] | null = null;

  constructor(private readonly backEnds: Analytics[]) {}

  initializeUser(user: User) {
    this._userId = user.id;
  }

  clearUser() {
    this._userId = null;
  }

  sendEvent(name = '', params: Params = {}, group = '') {
    // The first that isn't empty wins: the caller's group, then the screen's, then the event's.
    const event_group = group || SCREEN_GROUPS.get(params.screen_name) || EVENT_GROUPS.get(name);
    // The user and date come last, so `params` can't replace them. An empty group adds no key.
    const allParams = {
      ...params,
      ...(event_group && { event_group }),
      user_id: this._userId,
      date: formatLocalIsoTime(new Date()),
    };
    for (const backEnd of this.backEnds) backEnd.sendEvent(name, allParams);
  }

  openPopup(popup_name = '', event_group = '') {
    if (popup_name) this.sendEvent('open_popup', { popup_name, event_group });
  }

  closePopup(popup_name = '', event_group = '', method = '') {
    if (popup_name) this.sendEvent('close_popup', { popup_name, event_group, method });
  }

  viewScreen(screen_name = '', extra: Params = {}) {
    if (screen_name) this.sendEvent('view_screen', { screen_name, ...extra });
  }

  leaveScreen(screen_name = '', method = '', extra: Params = {}) {
    if (screen_name) this.sendEvent('leave_screen', { screen_name, method, ...extra });
  }
}

const twoDigits = (value: number) => String(value).padStart(2, '0');

/** "2025-07-04T15:30:00-07:00". By hand, because the first screen sends events and date-fns would slow it. */
function formatLocalIsoTime(date: Date) {
  const minutesAhead = -date.getTimezoneOffset();
  // Shifting the time lets the UTC text show local digits: 22:30Z at -420 minutes reads 15:30. The
  // slice drops the milliseconds and the "Z".
  const clock = new Date(date.getTime() + minutesAhead * 60_000).toISOString().slice(0, 19);
  // The sign is taken off before dividing, since `Math.floor` would turn -3.5 hours into -4.
  const offset = Math.abs(minutesAhead);
  return `${clock}${minutesAhead < 0 ? '-' : '+'}${twoDigits(Math.floor(offset / 60))}:${twoDigits(offset % 60)}`;
}

export const AnalyticsManager = new AppEventAnalytics([FirebaseAnalytics]);
