/*
 * Sends a mutation through `useRepeatableMutation` to a sandbox that can lose or stall its answer,
 * and counts how often it arrives. The hook is mounted as a screen would mount it, so that
 * unmounting plays the part of closing that screen.
 */
import { connectToSandbox } from '@testing/connectToSandbox';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { GraphQLProvider } from './GraphQLProvider';
import { gql } from './gql';
import { useRepeatableMutation } from './useRepeatableMutation';

const touch = gql`
  mutation touch {
    __typename
  }
`;

// The pause before a repetition depends on this number. The row that closes the screen during the
// pause raises it to 0.3.
beforeEach(() => void jest.spyOn(Math, 'random').mockReturnValue(0));
afterEach(() => jest.restoreAllMocks());

async function openScreen(options?: Parameters<typeof useRepeatableMutation>[1]) {
  const sandbox = await connectToSandbox();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <GraphQLProvider client={sandbox.client}>{children}</GraphQLProvider>
  );
  return { ...sandbox, ...renderHook(() => useRepeatableMutation(touch, options), { wrapper }) };
}

test.each([
  ['again', 'while its screen is open', undefined, 2],
  ['once', 'where its screen has closed, as something newer may be saved', 0, 1],
  ['once', 'where its screen closes in the pause before the repetition', 50, 1],
])('a change whose answer got lost is sent %s %s', async (_, _where, closesAfter, times) => {
  const { marketplace, sent, result, unmount } = await openScreen();
  if (closesAfter) jest.spyOn(Math, 'random').mockReturnValue(0.3);
  marketplace.faults.lose({ operation: 'touch', times: 1, hangUp: true });
  let answer: ReturnType<(typeof result.current)[0]> | undefined;
  // The promise is kept and not awaited here, so the screen can close while the request is on its
  // way.
  act(() => {
    answer = result.current[0]();
  });
  if (closesAfter) await new Promise((resolve) => setTimeout(resolve, closesAfter));
  // 0 skips the wait above but still closes the screen; only `undefined` leaves it open.
  if (closesAfter !== undefined) unmount();
  expect(!!(await act(async () => answer))?.error).toBe(times === 1);
  expect(sent('touch')).toHaveLength(times);
});

// The caller's `context` is merged with the hook's own, so `timeoutMs` must survive beside
// `mayRepeat`.
test("its caller's time limit holds", async () => {
  const { marketplace, result } = await openScreen({ context: { timeoutMs: 50 } });
  marketplace.faults.stall({ operation: 'touch' });
  expect((await act(() => result.current[0]())).error).toBeDefined();
});
