/*
 * Checks that the forecast in the shared store belongs to the listing shown last. A probe
 * component runs the hook, and the mocked fetch keeps its resolvers in a list, so the test decides
 * which request is answered first.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { act, screen } from '@testing-library/react-native';
import { useFindSpaceStore } from '@/domain/search/findSpaceStore';
import { fetchForecast } from '@/domain/weather/fetchForecast';
import { searchListing } from '@/screens/App/debug/gallery/searchListing';
import { useListForecast } from './useListForecast';

jest.mock('@/domain/weather/fetchForecast');

function Probe({ latitude }: { latitude: number }) {
  useListForecast(searchListing({ latitude_rounded: latitude }) as never);
  return null;
}

test('only the weather at the first listing counts, and it goes with that listing', async () => {
  const answers: ((degrees: number) => void)[] = [];
  jest.mocked(fetchForecast).mockImplementation(
    () =>
      new Promise((resolve) => {
        answers.push((degrees) => resolve([{ degrees, icon: { name: 'sunny' } as never }]));
      }),
  );
  await renderWithApp(<Probe latitude={34} />);
  await screen.rerenderAsync(<Probe latitude={43} />);
  // The newer request answers first; the older one then comes late with 90, which must not replace
  // the 60.
  await act(async () => answers[1]?.(60));
  await act(async () => answers[0]?.(90));
  expect(useFindSpaceStore.getState().forecast?.[0]?.value).toBe('60°F');

  // This request gets no answer, so the empty forecast comes from the effect's cleanup alone.
  await screen.rerenderAsync(<Probe latitude={25} />);
  expect(useFindSpaceStore.getState().forecast).toEqual([]);
});
