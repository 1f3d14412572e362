/*
 * Checks the Android variant, imported by its full name, with two sheets over one screen. Each
 * step opens or closes a sheet, lets it settle and then reads which texts can still be found.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { act, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Text } from 'react-native';
import { BottomSheet, type SheetHandle } from '@/components';
import { BehindSheets } from './BehindSheets.android';

const lower = createRef<SheetHandle>();
const upper = createRef<SheetHandle>();

/**
 * Relies on text queries leaving out hidden elements: covered text is still rendered but not
 * found.
 */
const readable = () => ['Screen', 'Lower', 'Upper'].filter((text) => screen.queryByText(text));

async function move(sheet: typeof lower, operation: 'present' | 'dismiss') {
  act(() => sheet.current?.[operation]());
  await settleSheets();
}

test("a phone's screen reader finds only the top sheet, and the screen again when all have gone", async () => {
  // Sheets move on fake time. Microtasks and ticks stay real, so that awaited promises can still
  // settle.
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });
  await renderWithApp(
    <BehindSheets>
      <Text>Screen</Text>
      <BottomSheet isModal forwardRef={lower} snapPoints={['80%']}>
        <Text>Lower</Text>
      </BottomSheet>
      <BottomSheet isModal forwardRef={upper} snapPoints={['50%']}>
        <Text>Upper</Text>
      </BottomSheet>
    </BehindSheets>,
  );
  expect(readable()).toEqual(['Screen']);

  await move(lower, 'present');
  expect(readable()).toEqual(['Lower']);
  await move(upper, 'present');
  expect(readable()).toEqual(['Upper']);

  await move(upper, 'dismiss');
  expect(readable()).toEqual(['Lower']);
  await move(lower, 'dismiss');
  expect(readable()).toEqual(['Screen']);
  jest.useRealTimers();
});
