import { renderWithApp } from '@testing/renderWithApp';
import { fireEvent, screen } from '@testing-library/react-native';
import { ghostLogin } from '@/core/session/ghostLogin';
import { LagunexDebug } from './LagunexDebug';

jest.mock('@/core/session/ghostLogin');

async function submitToken(text: string) {
  jest.mocked(ghostLogin).mockClear();
  await renderWithApp(<LagunexDebug />);
  fireEvent.press(screen.getByRole('button', { name: 'Ghost login' }));
  fireEvent.changeText(screen.getByPlaceholderText('Access Token'), text);
  fireEvent.press(screen.getByRole('button', { name: 'Ghost login' }));
}

test('the ghost login decodes the token once', async () => {
  await submitToken('12%7Cab%2541');
  expect(ghostLogin).toHaveBeenCalledWith('12|ab%41');
});

test.each([
  ['', 'Please enter an access token'],
  ['12%7', 'This access token cannot be read'],
])('the text "%s" leaves the session alone', async (text, message) => {
  await submitToken(text);
  expect(await screen.findByText(message)).toBeOnTheScreen();
  expect(ghostLogin).not.toHaveBeenCalled();
});
