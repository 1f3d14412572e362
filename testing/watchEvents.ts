import { SegmentService } from '@/core/analytics/SegmentService';
import { atTestEnd } from './atTestEnd';

/** From now until the test's end, each analytics event is a call `(name, payload)` of the function returned. */
export function watchEvents() {
  const track = jest.fn<void, [name: string, payload?: object]>();
  // Every request asks the client who is using the app.
  const userInfo = { get: () => ({}) };
  SegmentService.client = new Proxy({} as never, {
    get: (_client, name: string) =>
      name === 'userInfo' ? userInfo : (payload?: object) => track(name, payload),
  });
  return track;
}

atTestEnd(() => {
  SegmentService.client = undefined;
});
