/*
 * Crashes a screen inside the boundary and checks what follows: the error passes through, or it is
 * reported and the fallback takes the screen's place. `crash` sets the shared `broken` flag and
 * the store's switch before it renders, so a test that wants the screen to recover must clear the
 * flag afterwards.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'korvane';
import { appStore } from '@/core/stores/appStore';
import { monitoring } from '@/platform/monitoring';
import { restart } from '@/platform/restart';
import { simulator } from '@/platform/simulator';
import { ErrorBoundary } from './ErrorBoundary';

jest.mock('@/platform/restart', () => ({ restart: jest.fn() }));

let broken = true;

/**
 * Nests itself 40 deep before it throws, so that the component stack is longer than the 25 lines
 * that a report keeps.
 */
function Screen({ depth = 40 }) {
  if (depth > 0) return <Screen depth={depth - 1} />;
  if (broken) throw new Error('Pump failure');
  return <Text>All is well</Text>;
}

function crash(errorBoundaryActive: boolean) {
  broken = true;
  appStore.setState({ errorBoundaryActive });
  render(
    <ErrorBoundary>
      <Screen />
    </ErrorBoundary>,
  );
}

/**
 * The async `act` lets the handler's awaited steps settle before the test goes on.
 */
const pressRestart = () =>
  act(async () => fireEvent.press(screen.getByRole('button', { name: 'Restart App' })));

beforeEach(() => {
  simulator.reset();
  jest.mocked(restart).mockReset();
  jest.spyOn(console, 'error').mockImplementation(() => {});
});

test('switched off, it lets the error through unreported', () => {
  expect(() => crash(false)).toThrow('Pump failure');
  expect(simulator.calls('monitoring', 'trackError')).toEqual([]);
});

test('reports a crash with the top of its stack, and keeps the details off the screen', () => {
  crash(true);

  expect(screen.getByText('Well, this is awkward')).toBeOnTheScreen();
  expect(screen.queryByText(/Pump failure/)).toBeNull();
  expect(simulator.calls('monitoring', 'trackError').map((call) => call.details)).toEqual([
    {
      message: 'Pump failure',
      source: 'error-boundary',
      attributes: { is_fatal: true, component_stack: expect.stringMatching(/^(.*\n){24}.*$/) },
    },
  ]);
});

test('restarts once, even when monitoring is down', async () => {
  jest.spyOn(monitoring, 'trackAction').mockRejectedValueOnce(new Error('Down'));
  crash(true);

  await pressRestart();
  await pressRestart();
  expect(restart).toHaveBeenCalledTimes(1);
});

// `broken` is cleared between the crash and the press, or the reset would only draw the same error
// again.
test('draws the app again when it cannot be restarted', async () => {
  jest.mocked(restart).mockRejectedValue(new Error('No restart'));
  crash(true);

  broken = false;
  await pressRestart();
  expect(screen.getByText('All is well')).toBeOnTheScreen();
});
