/*
 * Checks the plugin's trimming from outside, through execute: parameters, user properties, dropped
 * session events and the uniqueness of the plan's shortened names.
 */
import { guestEvents } from '@/core/analytics/plan/guestEvents';
import { hostEvents } from '@/core/analytics/plan/hostEvents';
import { otherEvents } from '@/core/analytics/plan/otherEvents';
import { userEvents } from '@/core/analytics/plan/userEvents';
import type { Properties } from '@/platform/analytics/types';
import { FirebaseTrimmingPlugin } from './FirebaseTrimmingPlugin';

/**
 * Shared by the tests, as it keeps nothing between calls.
 */
const plugin = new FirebaseTrimmingPlugin();
const track = (event: string, properties?: Properties) =>
  plugin.execute({ type: 'track', event, properties });
const numbered = (count: number) => Object.fromEntries(Array.from({ length: count }, (_, n) => [`p${n}`, n]));

// Each row holds a title, the given properties and the expected ones. In the names row
// "google_ad-id" loses its prefix, and "360" has no letter left and disappears. In the last row
// the null takes up no place, so p0 to p24 remain of thirty.
test.each<[string, Properties, Properties]>([
  ['nesting', { utm: { source: 'mail', term: null } }, { utm_source: 'mail' }],
  [
    'types',
    { ids: [1, 2], isHost: false, price: 0, gap: Number.NaN },
    { ids: '1,2', isHost: 'false', price: 0 },
  ],
  ['names', { 'google_ad-id': 1, '360': 2 }, { ad_id: 1 }],
  ['lengths', { ['n'.repeat(50)]: 'v'.repeat(150) }, { ['n'.repeat(40)]: 'v'.repeat(100) }],
  ['number', { empty: null, ...numbered(30) }, numbered(25)],
])('parameters are trimmed in their %s', (_, given, properties) => {
  expect(track('Install Attributed', given)).toEqual({
    type: 'track',
    event: 'Install_Attributed',
    properties,
  });
});

test('user properties have tighter limits', () => {
  expect(plugin.execute({ type: 'identify', traits: { ['n'.repeat(30)]: 'v'.repeat(50) } })).toEqual({
    type: 'identify',
    traits: { ['n'.repeat(24)]: 'v'.repeat(36) },
  });
});

test("Amplitude's session events stay out", () => {
  expect(track('session_start')).toBeUndefined();
});

// Events are tracked without properties, so their results differ by name alone. Two names alike
// after the cut would make the set smaller than the plan.
test('no two events of the plan fall together when their names are cut', () => {
  const plan = [...guestEvents, ...hostEvents, ...userEvents, ...otherEvents];

  expect(new Set(plan.map((name) => JSON.stringify(track(name)))).size).toBe(plan.length);
});
