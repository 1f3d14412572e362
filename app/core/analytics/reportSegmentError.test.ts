/*
 * Feeds errors to the reporter and reads back what the simulated monitoring received. The cases
 * cover joined details, a JSON body left out, a missing kind with a message cut at 160 characters,
 * and a network error that sends nothing.
 */
import { simulator } from '@/platform/simulator';
import { reportSegmentError } from './reportSegmentError';

test.each([
  [{ kind: 'FlushError', message: 'Failed', innerMessage: 'Full' }, ['Segment FlushError: Failed | Full']],
  [{ kind: 'PluginError', message: '{"code":1}' }, ['Segment PluginError: No message']],
  [{ message: 'x'.repeat(200) }, [`Segment UnknownError: ${'x'.repeat(160)}`]],
  [{ message: 'Rejected', isNetworkError: true }, []],
])('error %# is reported in words that group well, or not at all', (error, messages) => {
  simulator.reset();
  reportSegmentError({ isNetworkError: false, cause: {}, ...error });

  expect(simulator.calls('monitoring', 'reportError')).toMatchObject(
    messages.map((message) => ({ details: { kind: 'Segment', message } })),
  );
});
