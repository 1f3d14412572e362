/*
 * Puts together the management screen of one listing: its texts, rows, tabs, to-dos and notices.
 * Rows and notices come from tables whose entries may carry functions; those decide whether an
 * entry is shown or done, and are taken out before the rest goes into the answer. Tabs, to-dos and
 * percentage all derive from the same open rows, so they agree with each other.
 */
import type { Listing } from '../data/Listing';
import { userById } from '../data/lookups';
import { speakOf } from '../data/speakOf';
import type { World } from '../data/World';
import { hubNotices } from './hubNotices';
import { manageCategories, manageItems } from './manageItems';
import { isRecorded } from './recordedKeys';
import { scoreListing } from './scoreListing';

const COPY = {
  'manage_screen.mobile-title': 'Manage your {space}',
  'manage_screen.search-placeholder': 'Search all settings',
  'manage_screen.bookability-title': 'Bookability score',
  'manage_screen.bookability-description': 'How easily guests find and book your {space}',
};

/**
 * Descriptions leave here with {space} still in them. `describeHub` fills it in for the
 * description alone, so a notice's title cannot use it.
 */
function describeNotices(world: World, listing: Listing, now: Date) {
  const host = userById(world, listing.hostId);
  const score = scoreListing(world, listing, now);
  const notices = Object.entries(hubNotices)
    .filter(([, { suits }]) => suits?.(listing) ?? true)
    // What has opened by itself for one listing is no news for the next.
    .filter(([key, { auto }]) => !isRecorded(world, host, key, auto ? undefined : listing.id))
    .map(([key, { suits, ...notice }]) => ({
      ...notice,
      id: key,
      autoIdempotencyKey: notice.auto ? key : null,
    }));
  // Built even without a score, when its title is undefined; the return below then leaves it out.
  const scoreNotice = {
    id: 'score',
    visual: 'VextaScore',
    title: score?.bookabilityScoreLabel,
    description: 'See what would bring more guests to your {space}.',
    target: 'Earnings',
    auto: false,
    autoIdempotencyKey: null,
  };
  return score ? [...notices, scoreNotice] : notices;
}

/** The schema's `ManageListingResult`: what is set for a listing, and what is still to do. */
export function describeHub(world: World, listing: Listing, now: Date) {
  const speak = (text: string) => speakOf(listing.type, text);
  const manageList = Object.entries(manageItems)
    .filter(([, { suits }]) => suits?.(listing, world) ?? true)
    .map(([id, { isComplete, suits, badge, ...row }]) => ({
      ...row,
      id,
      title: speak(row.title),
      description: speak(row.description),
      isComplete: isComplete?.(listing, world) ?? true,
      isNew: badge === 'new',
      isBeta: badge === 'beta',
    }));
  // A row without `isComplete` counts as done and so raises the percentage: with 25 rows and 5 of
  // them open, 100 * (1 - 5 / 25) gives 80. Some rows have no `suits`, which keeps the list from
  // being empty and the division from failing.
  const open = manageList.filter(({ isComplete }) => !isComplete);

  return {
    copy: Object.entries(COPY).map(([key, value]) => ({ key, value: speak(value) })),
    categories: [
      { category: 'Todos', title: 'To do', isComplete: open.length === 0 },
      ...Object.entries(manageCategories).map(([category, title]) => ({
        category,
        title: speak(title),
        isComplete: !open.some((item) => item.category === category),
      })),
    ],
    emptyTodosTabCopy: speak('All done! Your {space} is ready for its guests.'),
    manageList,
    notifications: describeNotices(world, listing, now).map((notice) => ({
      ...notice,
      description: speak(notice.description),
    })),
    percentageCompletion: Math.round(100 * (1 - open.length / manageList.length)),
    todos: open.map((item) => ({ ...item, category: 'Todos' })),
  };
}
