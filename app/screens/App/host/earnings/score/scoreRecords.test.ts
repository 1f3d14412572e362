import type { BookabilityScoreStatus } from '@/core/enums/performance';
import { categoryScoresToScoreCategories } from './categoryScoresToScoreCategories';
import { improvementTipsFromBookabilityScore, improveTabsOf } from './improvementTips';
import type {
  BookabilityCategoryScore,
  BookabilityTodo,
  ListingBookabilityScore,
} from './ListingBookabilityScore';

const todo = (changes: Partial<BookabilityTodo> = {}) =>
  ({
    icon: 'TAG_TWO_TONE',
    title: 'Offer a discount',
    content: 'It fills hours.',
    ...changes,
  }) as BookabilityTodo;

const category = (changes: object = {}) =>
  ({
    category: 'PRICING',
    categoryLabel: 'Your price',
    categoryScoreDescription: 'It compares well.',
    icon: 'CalendarXTwoTone',
    statusCode: 'GOOD',
    statusLabel: 'Good',
    todos: [todo()],
    ...changes,
  }) as BookabilityCategoryScore;

// Covers the three bands in the table and the three ways to miss it, null among them.
test.each<[BookabilityScoreStatus | null, string]>([
  ['AT_RISK', 'NEEDS_WORK'],
  ['NEEDS_WORK', 'NEEDS_WORK'],
  ['GOOD', 'GOOD'],
  ['GREAT', 'GOOD'],
  ['EXCELLENT', 'EXCELLENT'],
  [null, 'NEEDS_WORK'],
])('a category of the band %s is shown as %s', (statusCode, status) => {
  expect(categoryScoresToScoreCategories([category({ statusCode })])).toMatchObject([{ status }]);
});

test.each([
  [{}, { title: 'Your price', icon: 'calendar-x-two-tone', description: 'It compares well.' }],
  [
    { categoryLabel: '  ', icon: null },
    { title: 'Pricing', icon: 'tag-two-tone' },
  ],
  [
    { icon: 'rocket', categoryScoreDescription: null },
    { icon: 'call-bell-two-tone', description: 'It fills hours.' },
  ],
  [{ categoryScoreDescription: null, todos: [] }, { description: 'Good' }],
])('a row says what the server leaves out: %j', (changes, row) => {
  expect(categoryScoresToScoreCategories([category(changes)])).toMatchObject([row]);
});

test('tips stand under their category, and those of one that the app does not know among all tips', () => {
  const score = {
    categories: [
      category(),
      category({ category: 'PARKING', todos: [todo({ title: 'Paint the bays', icon: 'rocket' })] }),
      category({ categoryLabel: 'Price again', todos: [todo({ title: 'Look at your price' })] }),
    ],
  } as ListingBookabilityScore;
  const tips = improvementTipsFromBookabilityScore(score);

  // `PARKING` gets no tab, and the second `PRICING` neither adds one nor changes the label.
  expect(improveTabsOf(score)).toEqual([
    { tab: 'all_tips', label: 'All tips' },
    { tab: 'pricing', label: 'Your price' },
  ]);
  // All three tips keep the order of their categories, and the unknown `rocket` becomes the
  // default icon of a tip.
  expect(tips.all_tips?.map(({ title, icon }) => [title, icon])).toEqual([
    ['Offer a discount', 'tag-two-tone'],
    ['Paint the bays', 'check-circle'],
    ['Look at your price', 'tag-two-tone'],
  ]);
  expect(tips.pricing).toMatchObject([
    { title: 'Look at your price', pts: null, cta: null, highImpact: false },
  ]);
});
