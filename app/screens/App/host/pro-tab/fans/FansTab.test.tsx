/*
 * Renders FansTab with the sandbox's answer and checks what a host can reach from it: tools,
 * articles, the shop and the prompt towards it. Each test calls open, whose change function can
 * alter the fans data before it reaches the tab, and finds controls by role and name. Navigation
 * is replaced by a spy, so its calls are recorded and no screen opens.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { useQuery } from '@/core/graphql/hooks';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { storage } from '@/platform/storage';
import { getProTab, type ProFans, type ProToolCard } from '@/screens/App/host/pro-tab/getProTab';
import { FansTab } from './FansTab';

/** What the sandbox tells of the demo pool, with some of it changed. The tab can be left and opened again. */
function Pro({ change }: { change(fans: ProFans): ProFans }) {
  const { data } = useQuery(getProTab, { variables: { input: { listingId: '1' } } });
  const fans = data?.pro?.fans;
  return fans && <FansTab fans={change(fans)} listingId="1" />;
}

/**
 * Visit assigns this anew on each render, so it flips the latest isOpen; call it only after a
 * render, and inside act.
 */
let toggle: () => void;
function Visit(props: Parameters<typeof Pro>[0]) {
  const [isOpen, setOpen] = useState(true);
  toggle = () => setOpen(!isOpen);
  return isOpen && <Pro {...props} />;
}

async function open(change = (fans: ProFans) => fans) {
  const navigate = jest.spyOn(RootNavigation, 'navigate').mockImplementation();
  await renderWithApp(<Visit change={change} />, { as: 'host' });
  await screen.findByText(/^You have \d+ fans$/);
  return { navigate };
}

const press = (name: string, role = 'button') =>
  fireEvent.press(screen.getByRole(role as 'button', { name }));

afterEach(() => jest.restoreAllMocks());

test('a host reaches their fans, an article and the shop', async () => {
  const { navigate } = await open();
  press('Message my fans');
  expect(navigate).toHaveBeenLastCalledWith('FansChooseAudience', { listingId: '1' });
  press('Know your fans. Who they are, and what they like to hear from you.', 'link');
  press('Flamingo float, $28', 'link');
  press('Visit the Lagunex Shop');
  // The first call, to FansChooseAudience, was checked above; the three left must open addresses
  // that end in these names, in the order of the presses.
  expect(navigate.mock.calls.slice(1)).toEqual(
    ['Fans-Feature', 'flamingo-float', 'shop'].map((page) => [
      'WebViewComponent',
      { url: expect.stringMatching(new RegExp(`${page}$`)) },
    ]),
  );
  expect(await screen.findByRole('button', { name: /^Show all \d+ reviews/ })).toBeOnTheScreen();
});

/**
 * Gives every tool card the same changed fields and leaves the rest of the answer alone.
 */
const withTools = (change: Partial<ProToolCard>) => (fans: ProFans) => ({
  ...fans,
  tools: fans.tools && {
    ...fans.tools,
    cards: fans.tools.cards?.map((card) => ({ ...card, ...change })) ?? [],
  },
});

test('a tool that leads nowhere is no button', async () => {
  await open(withTools({ target: 'CreatePackage' }));
  for (const name of ['Message my fans', /^Manage guests/]) {
    expect(screen.getByText(name)).toBeOnTheScreen();
    expect(screen.queryByRole('button', { name })).toBeNull();
  }
});

test('a locked tool says what unlocks it, and opens nothing', async () => {
  const { navigate } = await open(withTools({ unlockCondition: 'After 3 stays' }));
  // The first name is that of the button shape, the second that of the row shape, which join the
  // condition in different ways.
  for (const name of ['Message my fans (After 3 stays)', 'Manage guests. New. After 3 stays']) {
    expect(screen.getByRole('button', { name })).toBeDisabled();
    press(name);
  }
  expect(navigate).not.toHaveBeenCalled();
});

test('the way to the shop stays away once it is closed, but not the shop', async () => {
  await open();
  await screen.findByText('Check out the Lagunex shop!');
  press('Dismiss');
  expect(screen.queryByText('Check out the Lagunex shop!')).toBeNull();
  // The first toggle unmounts the tab and the second mounts it anew, so its state is lost and only
  // the stored dismissal can keep the prompt away.
  for (const _step of ['leave', 'return']) await act(async () => toggle());
  await screen.findByText(/^Brand your space/);
  expect(screen.queryByText('Check out the Lagunex shop!')).toBeNull();
});

test('a phone that cannot say whether it was closed shows the way to the shop', async () => {
  jest.spyOn(storage, 'getItem').mockRejectedValue(new Error('The disk is asleep.'));
  await open();
  expect(await screen.findByText('Check out the Lagunex shop!')).toBeOnTheScreen();
});

test('without anything on sale there is neither the shop nor a way to it', async () => {
  await open((fans) => ({ ...fans, shop: fans.shop && { ...fans.shop, cards: [] } }));
  // Lets the storage read settle. Before that, FansTab shows nothing below the hero, and the check
  // would pass whatever the data.
  await act(async () => {});
  expect(screen.queryByText(/shop/i)).toBeNull();
});
