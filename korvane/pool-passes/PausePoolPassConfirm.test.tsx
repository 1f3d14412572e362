/*
 * Checks the wording of the pause question and that each button reports its own answer.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { PassSelectionCardType } from './PassSelectionCardType';
import { PausePoolPassConfirm } from './PausePoolPassConfirm';

// The `$$` in the name guards the interpolation: used as a replacement string in `String.replace`,
// it would shrink to a single `$`. The second text has to carry the name in lower case.
test('asks about the pass by its name and reports either answer', () => {
  const answers: string[] = [];
  render(
    <PausePoolPassConfirm
      passName="VIP $$ Access"
      type={PassSelectionCardType.VIP_ACCESS}
      onNevermind={() => answers.push('keep')}
      onPause={() => answers.push('pause')}
    />,
  );
  expect(screen.getByText('Are you sure you would want to pause your VIP $$ Access?')).toBeOnTheScreen();
  expect(screen.getByText(/^This will hide your vip \$\$ access from your profile\./)).toBeOnTheScreen();

  fireEvent.press(screen.getByRole('button', { name: 'Nevermind' }));
  fireEvent.press(screen.getByRole('button', { name: 'Pause pass' }));
  expect(answers).toEqual(['keep', 'pause']);
});
