import { MAP_AREA, useHasMapMoved } from '@/domain/search/defaultSearch/mapStart';
import type { SearchGeneration } from '@/domain/search/SearchGeneration';
import type { FindASpaceParams } from './FindASpaceParams';
import { FindASpaceProvider } from './FindASpaceProvider';
import { FindASpaceScreenImpl } from './FindASpaceScreenImpl';

type Props = FindASpaceParams & { generation: SearchGeneration };

/** One visit: its search lives as long as the screen. */
export function FindASpace({ input, extraParams, location, ...rest }: Props) {
  const hasMapMoved = useHasMapMoved();
  // Left from a former visit, it would pass for a choice made on this one.
  const opening = { ...input, isFromFilter: undefined };

  return (
    <FindASpaceProvider
      input={opening}
      extraParams={extraParams}
      location={location}
      mapLocation={hasMapMoved ? MAP_AREA : undefined}
    >
      <FindASpaceScreenImpl {...rest} />
    </FindASpaceProvider>
  );
}
