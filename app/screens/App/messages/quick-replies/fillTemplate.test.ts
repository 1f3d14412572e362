/*
 * Checks that variables in double braces are filled from a booking's data, and that one without a
 * value goes together with the space or little word before it.
 */
import { fillTemplate } from './fillTemplate';

/**
 * Times are UTC without a zone mark: 01:30 on July 4 is 6:30 PM on July 3 in the listing's zone,
 * seven hours behind.
 */
const SOURCE = {
  guestName: 'Maya',
  hostName: 'Daniel',
  start: '2027-07-04 01:30:00',
  end: '2027-07-04 04:00:00',
  listing: {
    title: 'Oak Tree Pool',
    time_zone: 'America/Los_Angeles',
    full_address: '12 Elm St, Austin',
    special_access_instruction: null,
  },
};

// `constructor` is inherited by plain objects, so a lookup not limited to own keys would find it;
// the last row guards against that and against a name broken over two lines.
test.each([
  ['Hi {{guest_first_name}}!', 'Hi Maya!'],
  ['{{ listing_title }}, {{address}}. {{host_first_name}}', 'Oak Tree Pool, 12 Elm St, Austin. Daniel'],
  // The listing's evening before, whatever the day in UTC.
  ['{{booking_date}}, {{start_time}} to {{end_time}}', 'Saturday, July 3, 6:30 PM to 9:00 PM'],
  ['Come in. {{access_instructions}}', 'Come in.'],
  ['Hi {{nickname}}, welcome', 'Hi, welcome'],
  ['Park by the house, at {{gate}}.', 'Park by the house.'],
  ['Hi {{constructor}}{{guest\nname}} there', 'Hi there'],
])('%j reads %j', (text, filled) => {
  expect(fillTemplate(text, SOURCE)).toBe(filled);
});

test('the way in goes out as its host wrote it, without markup', () => {
  const special_access_instruction = '<p>Ring twice.</p><p>Tom &amp; Ida open.</p>';
  const source = { listing: { ...SOURCE.listing, special_access_instruction } };
  expect(fillTemplate('{{access_instructions}}', source)).toBe('Ring twice.\nTom & Ida open.');
});

test('without a booking there are still no braces', () => {
  expect(fillTemplate('Hi {{guest_first_name}}, see you at {{start_time}}!', {})).toBe('Hi, see you!');
});
