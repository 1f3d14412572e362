import { AppState } from 'react-native';
import { holdRestart, restartAllowed } from './restartHold';

test('a restart waits for the last hold, and then for the next return to the app', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const change = async (state: 'active' | 'background') => {
    for (const [, listener] of listen.mock.calls) listener(state);
    await new Promise(setImmediate);
  };
  const restarted = jest.fn();
  await restartAllowed();

  const releases = [holdRestart(), holdRestart()];
  void restartAllowed().then(restarted);
  releases[0]?.();
  await change('active');
  releases[1]?.();
  await change('background');
  expect(restarted).not.toHaveBeenCalled();

  await change('active');
  expect(restarted).toHaveBeenCalledTimes(1);
});
