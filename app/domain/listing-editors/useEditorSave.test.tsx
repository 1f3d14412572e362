/*
 * Renders a small editor over the host's listings and takes `useEditorSave` through three endings:
 * a save that succeeds, one that signs the host out on its way, and one still pending when the
 * session expires. Each test judges the hook by what is left on the screen.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { useQuery } from '@/core/graphql/hooks';
import { handleInvalidAuth } from '@/core/session/handleInvalidAuth';
import { handleLogout } from '@/core/session/handleLogout';
import { showToast } from '@/core/toast/showToast';
import { myPools } from '@/domain/hosting/my-listings/hostListingDocuments';
import { listingById } from '../../../sandbox/data/lookups';
import { useEditorSave } from './useEditorSave';

/** Shows the host's listings, as the screens beneath an editor do. */
function Editor({ save }: { save(): Promise<boolean> }) {
  const { data } = useQuery(myPools);
  const [submit] = useEditorSave({ listingId: 1, save, leave() {} });
  return <Text onPress={submit}>{`Yours: ${data?.myPoolsQuery?.map(({ title }) => title)}`}</Text>;
}

test('the host’s other screens show what an editor has saved', async () => {
  const { marketplace } = await renderWithApp(
    <Editor
      save={async () => {
        // The title changes in the sandbox's record of listing 1. The text on the screen follows
        // because the hook, once told true, refreshes that listing.
        listingById(marketplace.world, 1).title = 'Lemon pool';
        return true;
      }}
    />,
    { as: 'host' },
  );
  fireEvent.press(await screen.findByText(/^Yours: \w+ /));
  await screen.findByText(/Lemon pool/);
});

test('what a save says after a sign-out does not greet the next user', async () => {
  async function save() {
    // By the time this save resolves, `hasSignedOut()` is true in the hook, which then neither
    // refreshes nor leaves, although the answer is true.
    handleLogout();
    showToast({ type: 'apiSuccess', text1: 'Successfully saved' });
    return true;
  }
  await renderWithApp(<Editor save={save} />, { as: 'host' });
  const editor = await screen.findByText(/^Yours: \w+ /);
  await act(async () => fireEvent.press(editor));
  expect(screen.queryByRole('alert')).toBeNull();
});

test('a save that ends only then does not hide why the session is over', async () => {
  let finish = () => {};
  const save = () => new Promise<boolean>((resolve) => (finish = () => resolve(false)));
  await renderWithApp(<Editor save={save} />, { as: 'host' });
  fireEvent.press(await screen.findByText(/^Yours: \w+ /));
  handleInvalidAuth({ errors: [{ message: 'Unauthenticated.' }] });
  await screen.findByText('Session expired, please login again.');
  // The hook hides toasts before it calls `save`, not after, so a late false leaves the message
  // about the session standing.
  await act(async () => finish());
  expect(screen.getByRole('alert')).toBeOnTheScreen();
});
