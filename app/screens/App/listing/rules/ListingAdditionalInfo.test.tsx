/*
 * Tests the "Things to know" section of a listing page against faked answers. `show` is the common
 * start: it stubs the detail context, answers `poolPublic`, renders the section and lets it
 * settle. The fixture is a listing with a deposit and little else, so a test adds just what it is
 * about. Timers are fake, which is why the tests settle again after a press or a new visit.
 */
import { comeToFront } from '@testing/comeToFront';
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { type ListingDetail, ListingDetailContext } from '@/domain/listing-detail/ListingDetailContext';
import { ListingAdditionalInfo } from './ListingAdditionalInfo';

/**
 * Active and allowed unless a test says otherwise; the id and name are added at each use.
 */
const RULE = { slug: 'x', icon: 'X', description: '', active: true, is_allowed: true };
/**
 * The deposit applies here: 250 is above 0, and the 30 guests it starts from do not exceed the 30
 * that fit. Alone, it must not bring up the section.
 */
const LISTING = {
  id: '7',
  country_code: 'AU',
  listingType: { id: '3', name: 'pool' },
  additional_rules: null,
  is_security_cameras: false,
  max_guests: 30,
  security_deposit_min_guests: 30,
  security_deposit_minor: 250,
  rule_settings: [],
};

// Microtasks and `nextTick` stay real, so that promises still resolve while the timers stand
// still.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

/**
 * Set anew at each render of `Visit`, so that a test can start a visit from outside.
 */
let visitAgain: () => void;

function Visit() {
  const [visit, setVisit] = useState(1);
  visitAgain = () => setVisit(visit + 1);
  // A new key unmounts the section and mounts a fresh one, while the app around it stays, as when
  // a guest leaves the page and returns.
  return <ListingAdditionalInfo key={visit} listingId="7" />;
}

async function show(listing: object | (() => object), additionalDetails: object = {}) {
  // Carries just the id of the listing, as the rules come from the query; the cast covers the
  // fields left out.
  const context = { loading: false, listing: { id: '7' }, additionalDetails } as ListingDetail;
  jest.spyOn(ListingDetailContext, 'useListingDetailContext').mockReturnValue(context);
  // A function is passed on as it is, so its answer can change or throw from one request to the
  // next. An object is laid over `LISTING`.
  await renderWithApp(<Visit />, {
    answers: { poolPublic: typeof listing === 'function' ? listing : { ...LISTING, ...listing } },
  });
  await settleSheets();
}

const TITLE = 'Things to know';

// Each row holds a name, the changes to the listing, the additional details of the context, and
// whether the section is expected.
test.each([
  ['a deposit alone', {}, {}, false],
  ['a privacy without description', {}, { privacy: { value: 'Private', description: '' } }, false],
  [
    'rules that are switched off',
    { rule_settings: [{ ...RULE, id: '1', name: 'Smoking', active: false }] },
    {},
    false,
  ],
  ['cameras', { is_security_cameras: true }, {}, true],
  ['a step-free way in', {}, { isAdaFriendly: true }, true],
])('%s: the section shows %#', async (_case, listing, details, shows) => {
  await show(listing, details);
  expect(screen.queryAllByText(TITLE)).toHaveLength(shows ? 1 : 0);
});

test('a custom space goes by what its host calls it', async () => {
  // The type 'other' says nothing to a guest, so the sentence on cameras must use the custom name.
  const treehouse = { listingType: { id: '9', name: 'other' }, custom_listing_type: 'Treehouse' };
  await show({ ...treehouse, is_security_cameras: true });
  expect(screen.getByText(/in sight of the Treehouse\.$/)).toBeOnTheScreen();
});

test('rules that are neither allowed nor forbidden are left out', async () => {
  await show({
    rule_settings: [
      { ...RULE, id: '1', name: 'Parties' },
      { ...RULE, id: '2', name: 'Smoking', is_allowed: false },
      { ...RULE, id: '3', name: 'Alcohol', active: false },
    ],
  });
  // The switched-off rule is missing even though its `is_allowed` is true: `active` decides first.
  expect(screen.getByLabelText('Parties: allowed')).toBeOnTheScreen();
  expect(screen.getByLabelText('Smoking: not allowed')).toBeOnTheScreen();
  expect(screen.queryByText('Alcohol')).toBeNull();
});

test('a second visit shows the rules of the first, and then those that hold now', async () => {
  // Read when a request is answered, so each answer carries the value of that moment.
  let is_allowed = true;
  await show(() => ({ ...LISTING, rule_settings: [{ ...RULE, id: '2', name: 'Smoking', is_allowed }] }));
  is_allowed = false;
  act(() => visitAgain());
  // Checked before settling: the server would already say otherwise, but the earlier answer is
  // still on show.
  expect(screen.getByLabelText('Smoking: allowed')).toBeOnTheScreen();
  await settleSheets();
  expect(screen.getByLabelText('Smoking: not allowed')).toBeOnTheScreen();

  // The page has stayed open behind another app.
  is_allowed = true;
  // No new visit this time: the same mounted section must load again when the app returns.
  await comeToFront();
  await settleSheets();
  expect(screen.getByLabelText('Smoking: allowed')).toBeOnTheScreen();
});

test('long additional rules open in a sheet, as plain text', async () => {
  // " at the water" has 13 characters, so 20 of them make 260, and the closing "thanks" lies
  // beyond what the section shows at first.
  const rules = `<b>No glass</b>${' at the water'.repeat(20)}, thanks`;
  await show({ additional_rules: rules });
  expect(screen.queryByText(/thanks/)).toBeNull();

  fireEvent.press(screen.getByText('See all'));
  await settleSheets();
  // Anchored at "No glass", so a tag left in front would fail the match.
  expect(screen.getByText(/^No glass at the water.*, thanks$/)).toBeOnTheScreen();
});

test('a deposit for larger parties than the space holds is not told of', async () => {
  // The deposit starts at 30 guests but only 29 fit. The cameras are there to bring up the
  // section, so that the missing deposit means something.
  await show({ is_security_cameras: true, max_guests: 29 });
  expect(screen.getByText('Security cameras')).toBeOnTheScreen();
  expect(screen.queryByText('Security Deposit')).toBeNull();
});

test('explains the deposit, in the money of the listing', async () => {
  const track = watchEvents();
  await show({ is_security_cameras: true });
  // 250 minor units are 2.50; the pattern leaves room for a country prefix before the dollar sign.
  expect(screen.getByText(/^A .*\$2\.5.* deposit .* with 30 or more guests$/)).toBeOnTheScreen();

  fireEvent.press(screen.getByText('Learn how security deposit work'));
  await settleSheets();
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  await settleSheets();
  // Opening and closing send the same report. Comparing the whole list of calls also fixes their
  // order and rules out further events.
  const report = { enteredFrom: 'PDP', listingId: '7' };
  expect(track.mock.calls).toEqual([
    ['guestPressedSecurityDepositLearnMore', report],
    ['guestPressedSecurityDepositLearnMoreExit', report],
  ]);
});

test('rules that did not load can be asked for again, so that nobody books without having seen them', async () => {
  let isBusy = true;
  await show(() => {
    if (isBusy) throw new Error('The rules are lost.');
    return { ...LISTING, is_security_cameras: true };
  });
  // The title stays so that guests notice something is missing, while the raw message of the error
  // is kept from them.
  expect(screen.getByText(TITLE)).toBeOnTheScreen();
  expect(screen.queryByText('The rules are lost.')).toBeNull();

  isBusy = false;
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  await settleSheets();
  expect(screen.getByText('Security cameras')).toBeOnTheScreen();
});
