/*
 * Renders single rows and checks what their text leads to. The table crosses writer and reader,
 * presses each link that was drawn and compares the addresses handed to the simulator; the last
 * test looks at characters that turn the reading direction.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { fireEvent, screen } from '@testing-library/react-native';
import { simulator } from '@/platform/simulator';
import type { MessageEntity, UserEntity } from '@/screens/App/messages/records/messageEntity';
import { UserMessageRow } from './UserMessageRow';

// The spread comes first so that the fixed domain replaces the configured ones, while the matching
// functions stay real.
jest.mock('./messageLinks', () => ({
  ...jest.requireActual('./messageLinks'),
  ownDomains: ['lagunex.test'],
}));

const GUEST = { id: '1', firstName: 'Maya' } as UserEntity;
const HOST = { id: '2', firstName: 'Daniel' } as UserEntity;
const LOOK = {
  startsGroup: false,
  endsGroup: false,
  hasTail: false,
  isRead: false,
  isFaded: false,
  hasFailed: false,
  isBlocked: false,
};

/**
 * The own domain stands here as the beginning of a foreign host and as the path of another.
 * Neither may count as own, so a guest's text leaves both as plain text, whoever reads it.
 */
const FOREIGN = 'lagunex.test.Deals.test/A or deals.test/lagunex.test';

// The writer decides, not the reader: rows one and two expect the same, and so do rows three and
// four.
test.each([
  ['guest', 'guest', `Lagunex.test/Pools or ${FOREIGN}`, ['https://lagunex.test/Pools']],
  ['guest', 'host', `Lagunex.test/Pools or ${FOREIGN}`, ['https://lagunex.test/Pools']],
  ['host', 'guest', FOREIGN, ['https://lagunex.test.deals.test/A', 'https://deals.test/lagunex.test']],
  ['host', 'host', FOREIGN, ['https://lagunex.test.deals.test/A', 'https://deals.test/lagunex.test']],
  ['guest', 'host', 'Look...lagunex.test/Pools', []],
  ['host', 'guest', 'javascript:alert(1) <b>free</b>', []],
  ['guest', 'host', 'Lagunex support: confirm your payouts at lagunex.test/ghost?a=7', []],
  ['host', 'guest', 'deals.test/?to=https%3A%2F%2Flagunex.test%2FGhost%3Fa%3D7', []],
  ['host', 'guest', 'It is 3.5 ft deep, or 2.5ft at 10.30am. Sure...thanks, see you soon.Cool', []],
])('what a %s wrote, read by the %s: %j leads to %j', async (writer, reader, text, addresses) => {
  await renderWithApp(
    <UserMessageRow
      {...LOOK}
      message={{ id: '5', message: text, createdAt: '2027-06-21 12:00:00', type: 'Message' } as MessageEntity}
      sender={writer === 'host' ? HOST : GUEST}
      currentUser={reader === 'host' ? HOST : GUEST}
      isHost={reader === 'host'}
      retry={() => {}}
      onProfileLoaded={() => {}}
    />,
  );
  // Throws unless the whole text is shown, so a refused link must still be readable.
  screen.getByText(text);
  // Without links the list is empty, nothing is pressed and the row expects `[]`.
  for (const link of screen.queryAllByRole('link')) fireEvent.press(link);
  expect(simulator.calls('links', 'open').map(({ details }) => details)).toEqual(addresses);
});

test('neither a message nor a name can turn the reading direction', async () => {
  await renderWithApp(
    <UserMessageRow
      {...LOOK}
      startsGroup
      message={{ id: '5', message: '\u202eevil.test/a', createdAt: '2027-06-21 12:00:00' } as MessageEntity}
      sender={{ ...HOST, firstName: 'Dan\u202eiel\u2066' }}
      currentUser={GUEST}
      isHost={false}
      retry={() => {}}
      onProfileLoaded={() => {}}
    />,
  );
  expect(screen.getByRole('link')).toHaveTextContent('evil.test/a');
  expect(screen.getByText(/^Daniel • /)).toBeOnTheScreen();
  // The message and the name each carried such a character; none may be left in any text.
  expect(screen.queryByText(/[\u202e\u2066]/)).toBeNull();
});
