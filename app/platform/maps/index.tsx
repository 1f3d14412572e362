/*
 * Draws the browser's map with Leaflet, whose code is fetched by a dynamic import after the view
 * has mounted. The mount effect opens a map inside the frame and puts it in state; the children,
 * the location dot and the credit render after that and reach the map through context. Props go to
 * the map through a ref that it reads when it needs them, so new props do not reopen it.
 */
import { type CSSProperties, useEffect, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { Circle, LeafletMapContext, Marker, UserLocation } from './leafletFeatures';
import type { LeafletMap } from './openLeafletMap';
import { DEFAULT_MOVE_MS, type MapSettings, type Maps, type MapViewProps } from './types';

const RETRY_MS = 3000;

// A stack of its own, or a raised marker would lie above the sheets.
const FRAME: CSSProperties = { position: 'relative', display: 'flex', flex: 1, isolation: 'isolate' };

const CREDIT: CSSProperties = {
  position: 'absolute',
  padding: '1px 6px',
  font: '10px system-ui, sans-serif',
  color: '#444',
  background: '#FFFFFFB3',
  pointerEvents: 'none',
};

const loadLeaflet = () => import('./openLeafletMap');

function MapView({ ref, ...props }: MapViewProps & MapSettings) {
  const { initialRegion, isStill, insets, showsUserLocation, tiles, renderNotice, children } = props;
  const frame = useRef<HTMLDivElement>(null);
  const firstRegion = useRef(initialRegion);
  const latestProps = useRef(props);
  // At hand a moment before the drawing that the state brings, in which a move would be lost.
  const openMap = useRef<LeafletMap>(undefined);
  const [map, setMap] = useState<LeafletMap>();
  // Stays true after a later success; the notice goes because `map` is then set.
  const [hasFailed, setHasFailed] = useState(false);

  useLayoutEffect(() => {
    // Written after the commit and not while rendering, so the map's callbacks never see props of
    // a render that React threw away.
    latestProps.current = props;
  });

  useImperativeHandle(ref, () => ({
    animateToRegion(region, durationMs = DEFAULT_MOVE_MS) {
      // Read only when the map opens: a call made while the script still loads decides where the
      // map starts.
      firstRegion.current = region;
      openMap.current?.moveTo(region, durationMs);
    },
  }));

  useEffect(() => {
    let isGone = false;
    let opened: LeafletMap | undefined;

    function open() {
      if (isGone) return;
      loadLeaflet().then(
        ({ openLeafletMap }) => {
          // An import cannot be cancelled. Without this check, an unmount during the load would
          // open a map that the cleanup has already missed.
          if (isGone || !frame.current) return;
          opened = openLeafletMap(frame.current, firstRegion.current, () => latestProps.current);
          openMap.current = opened;
          setMap(opened);
        },
        () => {
          setHasFailed(true);
          // Unmounting does not clear this timer; the check at the top of `open` ends the chain.
          setTimeout(open, RETRY_MS);
        },
      );
    }

    open();
    return () => {
      isGone = true;
      openMap.current = undefined;
      opened?.close();
    };
  }, []);

  return (
    <div ref={frame} style={{ ...FRAME, pointerEvents: isStill ? 'none' : undefined }}>
      {hasFailed && !map && renderNotice('failed')}
      {map && (
        <LeafletMapContext value={map}>
          {children}
          {showsUserLocation && <UserLocation />}
          {tiles.credit && (
            <small style={{ ...CREDIT, right: insets?.right ?? 0, bottom: insets?.bottom ?? 0 }}>
              {tiles.credit}
            </small>
          )}
        </LeafletMapContext>
      )}
    </div>
  );
}

export const maps: Maps = { MapView, Marker, Circle };
