import { renderWithApp } from '@testing/renderWithApp';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { links } from '@/platform/links';
import { simulator } from '@/platform/simulator';
import { StripeButton } from './StripeButton';

test.each([
  ['no answer', null, []],
  ['a link that the phone does not open', { url: 'https://pay.test/login?key=secret' }, [expect.anything()]],
])('after %s, the button can be pressed again, and no report names the link', async (_, link, reports) => {
  const setLoading = jest.fn();
  jest.spyOn(links, 'open').mockImplementation((url) => Promise.reject(new Error(`Could not open ${url}`)));
  await renderWithApp(
    <StripeButton setLoading={setLoading}>
      <Text>Connect</Text>
    </StripeButton>,
    { as: 'host', answers: { getStripeExpressLink: link, createConnectAccount: link } },
  );
  fireEvent.press(screen.getByRole('button', { name: 'Connect' }));
  await waitFor(() => expect(setLoading.mock.calls).toEqual([[true], [false]]));

  const told = simulator.calls('monitoring', 'reportError');
  expect(told).toEqual(reports);
  expect(JSON.stringify(told)).not.toContain('secret');
  await waitFor(() => expect(screen.queryAllByText('Something went wrong')).toHaveLength(link ? 0 : 1));
});
