/*
 * Checks that the alert and the input's invalid state come and go together.
 */
import { render, screen } from '@testing-library/react-native';
import { FormText } from './FormText';

test('is invalid only while there is a message', () => {
  render(<FormText label="Code name" prefix="H-" value="OASIS20" errorMessage="That code is taken" />);
  expect(screen.getByRole('alert')).toHaveTextContent('That code is taken');
  expect(screen.getByLabelText('Code name')).toHaveProp('aria-invalid', true);

  // An empty message counts as none: the alert leaves the tree, and the attribute is absent, not
  // merely false.
  screen.rerender(<FormText label="Code name" prefix="H-" value="OASIS21" errorMessage="" />);
  expect(screen.queryByRole('alert')).toBeNull();
  expect(screen.getByLabelText('Code name')).not.toHaveProp('aria-invalid');
});
