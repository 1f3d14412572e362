/*
 * Renders Icon and checks which props reach the drawing and its box. In the first test, 40 is the
 * only numeric side and so becomes the width too.
 */
import { render, screen } from '@testing-library/react-native';
import Svg from 'react-native-svg';
import { Icon } from './Icon';
import type { IconKey } from './icons';

test('takes its ink from the style, and stays square when given one side', () => {
  render(<Icon icon="locationPin" style={[{ height: 40 }, { tintColor: 'red' }]} />);
  expect(screen.UNSAFE_getByType(Svg).props.color).toBe('red');
  expect(screen.toJSON()).toMatchObject({
    children: [{ props: { style: [{}, { width: 40, height: 40 }] } }],
  });
});

// Every object inherits constructor, so this key is unknown only because Icon asks for the table's
// own keys.
test.each(['lifeguard', 'constructor'])('leaves its box empty for the unknown key %p', (key) => {
  render(<Icon icon={key as IconKey} />);
  expect(screen.toJSON()).toMatchObject({ type: 'View', children: null });
});
