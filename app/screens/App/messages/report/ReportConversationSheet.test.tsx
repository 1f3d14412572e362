/*
 * Walks through blocking somebody from the report sheet: a refused try, one that is lost on the
 * way, the closing step, and a reopened sheet. The timers are fake, so `press` has to settle the
 * sheets and move the clock on before the next step.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useRef } from 'react';
import { Button, type SheetHandle } from '@/components';
import { userStore } from '@/core/stores/userStore';
import { pressBackButton } from '@/platform/backButton';
import { ReportConversationSheet } from './ReportConversationSheet';

// These two stay real, so work queued through them runs without the clock being moved.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

function Conversation() {
  const sheet = useRef<SheetHandle>(null);
  return (
    <>
      <Button text="Report" onPress={() => sheet.current?.present()} />
      <ReportConversationSheet forwardRef={sheet} otherParticipant={{ id: '2', firstName: 'Daniel' }} />
    </>
  );
}

async function press(name: string) {
  // Two steps can be mounted at once, both with a "Block user" button, so the last match is taken
  // as the one on top.
  fireEvent.press(screen.getAllByRole('button', { name }).at(-1) as never);
  await settleSheets();
  // As long as no button takes a double tap.
  await act(() => jest.advanceTimersByTimeAsync(100));
}

const sees = (text: string) => !!screen.queryByText(text);

test('blocks once the server has done it, and begins anew the next time', async () => {
  const { marketplace } = await renderWithApp(<Conversation />, { as: 'guest' });
  await press('Report');
  await press('Block user');
  marketplace.faults.fail({ operation: 'blockUser', times: 1, message: 'Not now.' });
  await press('Block user');
  expect([sees('Not now.'), sees('Block Daniel?')]).toEqual([true, true]);
  // A refused block must leave the stored list untouched.
  expect(userStore.getState().user?.blocked_user_ids).toEqual([]);

  // Even with one call lost, the step has to end in success and the store has to hold the id.
  marketplace.faults.lose({ operation: 'blockUser', times: 1 });
  await press('Block user');
  await settleSheets();
  expect(sees("You've blocked Daniel")).toBe(true);
  expect(userStore.getState().user?.blocked_user_ids).toContain(2);
  const sent = marketplace.requests.filter(({ operationName }) => operationName === 'blockUser');
  // The participant's id is the text '2', but the request must carry the number 2.
  expect(sent.at(-1)?.variables).toEqual({ data: { block_user_id: 2 } });

  // There is no way back to the question.
  pressBackButton();
  await settleSheets();
  expect(sees("You've blocked Daniel")).toBe(false);
  await press('Report');
  expect(sees("We're here to help")).toBe(true);
});
