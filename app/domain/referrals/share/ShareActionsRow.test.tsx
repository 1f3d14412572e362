/*
 * Presses the share buttons in a rendered app, with a simulator standing in for the phone, and
 * checks what each channel hands over. Each test begins with open, which renders the row for a
 * guest and returns the watched analytics events. Between presses, tests change the simulator or
 * the user store to take away an app or the user's code. The QR test goes furthest: it redraws the
 * rendered code as pixels and decodes it, so it proves where a scan leads and not just which prop
 * was passed.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import jsQR from 'jsqr';
import { Image } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { config } from '@/core/config';
import { userStore } from '@/core/stores/userStore';
import { InviteFriendsV2Provider } from '@/domain/referrals/InviteFriendsV2Context';
import { simulator } from '@/platform/simulator';
import { ShareActionsRow } from './ShareActionsRow';

// The deletion of a shared file would outlive the test.
jest.mock('@/core/share/removeLater', () => ({ keepFile() {}, removeLater() {} }));

/**
 * The source is "link" in texts too, because the hook builds one link for all its channels.
 */
const LINK = /\/referral\?ref=MAYA1&r=g&utm_source=link&utm_medium=referral&utm_campaign=1$/;
/**
 * The closing $ of LINK comes along with its source, so the message has to end with the link.
 */
const MESSAGE = new RegExp(`^Use my link below to get \\$12\\.50 in Lagunex credit!\\nhttp.+${LINK.source}`);

const INVITES = {
  inviteFriends() {},
  inviteHosts() {},
  inviteMode: 'friends' as const,
  isHostView: false,
  isUnlocked: true,
  referredPayoutAmount: 12.5,
};

async function open() {
  const events = watchEvents();
  await renderWithApp(
    <InviteFriendsV2Provider value={INVITES}>
      <ShareActionsRow />
    </InviteFriendsV2Provider>,
    { as: 'guest' },
  );
  return events;
}

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('a text carries the link; a phone without an app for texts offers its others', async () => {
  const events = await open();
  press('Send a text');
  await waitFor(() =>
    expect(simulator.calls('share')).toMatchObject([
      { action: 'textMessage', details: { recipient: '', message: expect.stringMatching(MESSAGE) } },
    ]),
  );

  simulator.set({ hasTextApp: false });
  press('Send a text');
  await waitFor(() =>
    expect(simulator.calls('share', 'open')).toMatchObject([
      { details: { message: expect.stringMatching(MESSAGE) } },
    ]),
  );
  // The second press counts twice: once as a text, and once as a link when the fallback opens the
  // share sheet.
  expect(events.mock.calls.map(([name]) => name)).toEqual([
    'userPressedInviteViaText',
    'userPressedInviteViaText',
    'userPressedShareReferralViaLink',
  ]);
});

test.each(['Send a text', 'Share to your story', 'Share your link', 'Show your QR code'])(
  'without a code of one’s own, "%s" sends nothing and says so',
  async (name) => {
    const events = await open();
    // The code is taken away after the row has rendered, so this also covers a link that
    // disappears while the buttons are on screen.
    act(() => userStore.getState().updateUser({ referral_token: '' }));
    press(name);
    expect(await screen.findByText(/link isn’t ready/)).toBeTruthy();
    expect(simulator.calls('share')).toEqual([]);
    expect(events).not.toHaveBeenCalled();
    // The QR card has a button of this name, so its absence shows that the card did not open.
    expect(screen.queryByRole('button', { name: 'Close' })).toBeNull();
  },
);

test('the code that a friend scans leads to the link', async () => {
  await open();
  press('Show your QR code');
  const code = await screen.findByRole('img', { name: 'QR code of your link' });
  expect(scan(code)).toMatch(LINK);
  // What the user earns is not known here.
  expect(screen.getByText('$12.50')).toBeTruthy();
  expect(screen.queryByText(/scan this QR code/)).toBeNull();

  press('Close');
  await waitFor(() => expect(screen.queryByRole('img', { name: 'QR code of your link' })).toBeNull());
});

test('a story takes the link along; without Instagram it stays open and says so', async () => {
  // Without an app id, the story would go to the system's share sheet and not reach Instagram.
  jest.replaceProperty(config, 'FB_APP_ID', '1');
  await open();
  const post = async () => {
    fireEvent.press(await screen.findByRole('button', { name: 'Share to Instagram' }));
    fireEvent.press(await screen.findByRole('button', { name: 'Copy link and continue' }));
    // No picture loads by itself in a test, and the story card waits for its background and its
    // gift card. Both events are fired so that a picture is served whichever of the two it listens
    // for.
    for (const picture of screen.UNSAFE_getAllByType(Image)) {
      fireEvent(picture, 'load');
      fireEvent(picture, 'loadEnd');
    }
  };
  press('Share to your story');
  simulator.set({ hasInstagram: false });
  await post();
  expect(await screen.findByText('Instagram could not be opened on this phone')).toBeTruthy();

  simulator.set({ hasInstagram: true });
  await post();
  const stories = () => simulator.calls('share', 'instagramStories');
  // The failed attempt is recorded as well, so the successful one is the second call, at index 1.
  await waitFor(() => expect(stories()).toHaveLength(2));
  expect(stories()[1]?.details).toMatchObject({
    attributionURL: expect.stringMatching(LINK),
    backgroundImage: expect.stringMatching(/^file:.+composed\.png$/),
  });
});

const PIXELS_A_CELL = 4;
/**
 * Counted in cells, not pixels: the QR standard asks for a quiet zone four cells wide.
 */
const EDGE = 4;

/** Draws the code's rows of dark cells as pixels, with a white edge around them, and reads these. */
function scan(code: ReactTestInstance) {
  // Each run of dark cells is a horizontal stroke as thick as one cell, so the stroke's width
  // gives the size of a cell.
  const { d, strokeWidth: cell } = code.find(({ type }) => `${type}` === 'RNSVGPath').props;
  // With cells of 6, a start of 12 gives 2 and a middle line of 15 gives 2.5, cut to 2; the edge
  // then makes both 6. The 0.01 keeps a quotient such as 1.9999 from falling into the cell before.
  const toCells = (points: string | undefined) => Math.floor(Number(points) / cell + 0.01) + EDGE;
  const rows = Array.from((d as string).matchAll(/M(\S+) (\S+) L(\S+)/g), ([, from, middle, to]) => ({
    from: toCells(from),
    line: toCells(middle),
    to: toCells(to),
  }));
  // The finder pattern at the top right makes the last column partly dark, so the furthest end is
  // the code's full width. A code of 25 cells gives (29 + 4) * 4 = 132 pixels, and as it is
  // square, the height is the same.
  const side = (Math.max(...rows.map(({ to }) => to)) + EDGE) * PIXELS_A_CELL;

  const pixels = new Uint8ClampedArray(side * side * 4).fill(255);
  for (const { from, line, to } of rows) {
    for (let y = line * PIXELS_A_CELL; y < (line + 1) * PIXELS_A_CELL; y++) {
      for (let x = from * PIXELS_A_CELL; x < to * PIXELS_A_CELL; x++) {
        const at = (y * side + x) * 4;
        // Only red, green and blue go to 0; the fourth byte, alpha, stays at 255.
        pixels.fill(0, at, at + 3);
      }
    }
  }
  return jsQR(pixels, side, side)?.data;
}
