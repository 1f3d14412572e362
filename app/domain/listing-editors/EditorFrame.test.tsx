/*
 * Checks that the editor frame holds back its children while the request for the screen's texts is
 * stalled, and shows them with a heading once it is let go.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { EditorFrame } from './EditorFrame';

function Editor() {
  const [isOpen, setIsOpen] = useState(false);
  if (!isOpen) return <Text onPress={() => setIsOpen(true)}>Open</Text>;
  return (
    <EditorFrame screen="VideoTour" title="Video" onSave={() => {}}>
      <Text>The form</Text>
    </EditorFrame>
  );
}

test('a form waits for the words above it, which would push it down later', async () => {
  const { marketplace } = await renderWithApp(<Editor />, { as: 'host' });
  // The stall must precede the press, since the frame mounts, and asks for its texts, only when
  // the editor is opened.
  marketplace.faults.stall({ operation: 'ScreenProperties' });
  await act(async () => void fireEvent.press(screen.getByText('Open')));
  expect(screen.queryByText('The form')).toBeNull();

  marketplace.faults.clear();
  await screen.findByText('The form');
  expect(screen.getByRole('heading')).toBeOnTheScreen();
});
