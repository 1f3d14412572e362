/*
 * Renders two tips and follows both links, to check where a link stands in the text and what
 * pressing it does.
 */
import { renderListingSteps } from '@testing/renderListingSteps';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { clipboard } from '@/platform/clipboard';
import { InformationTip } from './InformationTip';

/**
 * Shared by both tips, so that a single call at the end proves that the one with a web page didn't
 * use it.
 */
const linkAction = jest.fn();
const linkUrl = 'https://lagunex.test/guide';
/**
 * The first description says where its link goes. The second doesn't, so its link comes last,
 * after an added space.
 */
const TIPS = [
  { step: 1, title: 'Share', description: 'Send {linkInline} to friends.', linkString: 'a link', linkAction },
  { step: 2, title: 'Read', description: 'More is in', linkString: 'the guide', linkAction, linkUrl },
];
const Tips = () => <InformationTip tips={TIPS} />;

test('the link of a tip stands where its description says; a web page is copied and opened', async () => {
  // Replaces the real clipboard and records what would be copied.
  const copy = jest.spyOn(clipboard, 'copy').mockResolvedValue();
  const { goTo, navigation } = await renderListingSteps({ AllSet: Tips, WebViewComponent: () => null });
  await goTo('AllSet');
  screen.getByText('Send a link to friends.');
  screen.getByText('More is in the guide');

  fireEvent.press(screen.getByRole('link', { name: 'a link' }));
  // The async `act` lets the copying and the navigation finish before the checks.
  await act(async () => void fireEvent.press(screen.getByRole('link', { name: 'the guide' })));
  expect(linkAction).toHaveBeenCalledTimes(1);
  expect(copy).toHaveBeenCalledWith(linkUrl);
  expect(navigation.getCurrentRoute()).toMatchObject({ name: 'WebViewComponent', params: { url: linkUrl } });
});
