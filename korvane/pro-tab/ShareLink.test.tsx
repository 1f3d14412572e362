/*
 * Runs two layouts through the same steps and checks their default texts, then that the copy
 * button and a share target each call their own callback.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ShareLink } from './ShareLink';

test.each([
  ['basic', 'Copy link: lagunex.com/palm', 'More ways to share your link'],
  ['alternate-mobile', 'Copy share link', 'More ways to share:'],
] as const)('the %s layout copies the link and leads to each target', (variant, copy, subtitle) => {
  const onCopy = jest.fn();
  const onPress = jest.fn();
  // The empty title and subtitle check that the default texts replace them.
  render(
    <ShareLink
      variant={variant}
      url="lagunex.com/palm"
      title=""
      subtitle=""
      onCopy={onCopy}
      shareItems={[{ title: 'Text', icon: 'chat', onPress }]}
    />,
  );
  expect(screen.getByRole('heading', { name: 'Share my link' })).toBeOnTheScreen();
  expect(screen.getByText(subtitle)).toBeOnTheScreen();

  fireEvent.press(screen.getByRole('button', { name: copy }));
  // Both counts are compared after each press, so a press that set off the other callback would
  // show.
  expect([onCopy, onPress].map(({ mock }) => mock.calls.length)).toEqual([1, 0]);
  fireEvent.press(screen.getByRole('button', { name: 'Text' }));
  expect([onCopy, onPress].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
});
