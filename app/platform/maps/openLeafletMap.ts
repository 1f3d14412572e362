import * as L from 'leaflet';
import type { LatLng, MapCircleProps, MapInsets, MapRegion, MapSettings, MapViewProps } from './types';

/** The closest zoom that tile servers draw. Closer up, its tiles are enlarged. */
const TILES_MAX_ZOOM = 19;
const TILE_RETRY_MS = 4000;
const LONGEST_ZOOM_MS = 500;
/** In windows. A farther move jumps, since a flight would show nothing but missing tiles. */
const LONGEST_FLIGHT = 4;
const NO_INSETS: MapInsets = { top: 0, right: 0, bottom: 0, left: 0 };

export type LeafletMap = ReturnType<typeof openLeafletMap>;

/** `props` is asked whenever they are needed, and gives the latest. */
export function openLeafletMap(
  parent: HTMLElement,
  firstRegion: MapRegion,
  props: () => MapViewProps & MapSettings,
) {
  const { tiles, minZoomLevel = 0, maxZoomLevel = 20, isStill } = props();
  const container = parent.appendChild(document.createElement('div'));
  container.style.cssText = 'position:absolute;inset:0';

  const map = L.map(container, {
    center: toLeaflet(firstRegion),
    zoom: minZoomLevel,
    minZoom: minZoomLevel,
    maxZoom: maxZoomLevel,
    zoomSnap: 0,
    bounceAtZoomLimits: false,
    trackResize: false,
    zoomControl: false,
    attributionControl: false,
    boxZoom: false,
    ...(isStill && { dragging: false, keyboard: false }),
  });
  if (!isStill) Object.assign(container, { role: 'group', ariaLabel: 'Map' });

  let isClosed = false;
  let isResizing = false;
  /** Whether the person moved the map last. Leaflet does not tell, so this notes who touched it. */
  let isGesture = false;
  /** Where to move once the map has a size, which it lacks in a hidden tab. */
  let waitingRegion: MapRegion | undefined;

  const hasSize = () => container.clientWidth > 0 && container.clientHeight > 0;

  function uncovered() {
    const { top, right, bottom, left } = props().insets ?? NO_INSETS;
    return L.bounds([left, top], map.getSize().subtract([right, bottom]));
  }

  const shiftOfCentre = () => map.getSize().divideBy(2).subtract(uncovered().getCenter());

  function shownRegion(): MapRegion {
    const centre = map.unproject(map.project(map.getCenter()).subtract(shiftOfCentre())).wrap();
    const northWest = map.containerPointToLatLng(uncovered().getTopLeft());
    const southEast = map.containerPointToLatLng(uncovered().getBottomRight());
    return {
      latitude: centre.lat,
      longitude: centre.lng,
      latitudeDelta: northWest.lat - southEast.lat,
      longitudeDelta: southEast.lng - northWest.lng,
    };
  }

  function moveTo(region: MapRegion, durationMs: number) {
    waitingRegion = hasSize() ? undefined : region;
    if (waitingRegion) return;

    const { latitude, longitude, latitudeDelta, longitudeDelta } = region;
    const bounds = L.latLngBounds(
      [latitude - latitudeDelta / 2, longitude - longitudeDelta / 2],
      [latitude + latitudeDelta / 2, longitude + longitudeDelta / 2],
    );
    const zoom = map.getBoundsZoom(bounds, false, map.getSize().subtract(uncovered().getSize()));
    const centre = map.unproject(map.project(toLeaflet(region), zoom).add(shiftOfCentre()), zoom);
    const way = map.project(centre).distanceTo(map.project(map.getCenter()));
    if (way < 1 && Math.abs(zoom - map.getZoom()) < 0.01 && durationMs > 0) return;

    isGesture = false;
    const flies =
      durationMs > 0 &&
      way < LONGEST_FLIGHT * map.getSize().y &&
      !matchMedia('(prefers-reduced-motion: reduce)').matches;
    map.flyTo(centre, zoom, { animate: flies, duration: durationMs / 1000 });
  }

  const byHand = () => {
    isGesture = true;
  };
  container.addEventListener('wheel', byHand, { passive: true });
  // Leaflet would zoom, and hold the page. A pinch on a touchpad is a wheel with Ctrl.
  const leaveToPage = (event: WheelEvent) =>
    !event.ctrlKey && liesInPage(container) && event.stopPropagation();
  container.addEventListener('wheel', leaveToPage, { capture: true, passive: true });
  container.addEventListener('dblclick', byHand);
  container.addEventListener('keydown', ({ target }) => target === container && byHand());
  container.addEventListener('touchstart', ({ touches }) => touches.length > 1 && byHand(), {
    passive: true,
  });
  map.on('drag', () => {
    byHand();
    props().onPanDrag?.();
  });
  map.on('click', () => props().onPress?.());
  map.on('moveend', () => {
    if (!isClosed && !isResizing) props().onRegionChangeComplete?.(shownRegion(), { isGesture });
  });

  const sizeWatcher = new ResizeObserver(() => {
    if (!hasSize()) return;
    isResizing = true;
    map.invalidateSize();
    isResizing = false;
    if (waitingRegion) moveTo(waitingRegion, 0);
  });
  sizeWatcher.observe(container);
  moveTo(firstRegion, 0);

  L.tileLayer(tiles.url, { maxZoom: maxZoomLevel, maxNativeZoom: TILES_MAX_ZOOM, updateWhenIdle: false })
    // Leaflet asks once, which would leave holes after a moment offline.
    .on('tileerror', ({ tile }) =>
      setTimeout(() => tile.isConnected && tile.setAttribute('src', tile.src), TILE_RETRY_MS),
    )
    .addTo(map);

  return {
    moveTo,

    addMarker(content: HTMLElement, onPress: () => void) {
      const icon = L.divIcon({ html: content, className: '', iconSize: [0, 0] });
      // Leaflet's click, since it knows the one that ends a drag.
      const marker = L.marker([0, 0], { icon, keyboard: false }).on('click', onPress);
      return {
        place: (coordinate: LatLng, zIndex: number) =>
          void marker.setLatLng(toLeaflet(coordinate)).setZIndexOffset(zIndex).addTo(map),
        bringIntoView() {
          isGesture = false;
          map.panInside(marker.getLatLng(), { padding: map.getSize().divideBy(5) });
        },
        remove: () => void marker.remove(),
      };
    },

    addCircle({ center, radiusMeters: radius, fillColor }: MapCircleProps) {
      const look = { fillColor, fillOpacity: 1, stroke: false, interactive: false };
      const circle = L.circle(toLeaflet(center), { radius, ...look }).addTo(map);
      return () => void circle.remove();
    },

    close() {
      isClosed = true;
      sizeWatcher.disconnect();
      container.remove();
      // A zoom under way has timers that throw on a removed map. On a busy page it may even begin only now.
      const removeLater = () => setTimeout(() => map.remove(), LONGEST_ZOOM_MS);
      let removal = removeLater();
      map.on('zoomanim', () => {
        clearTimeout(removal);
        removal = removeLater();
      });
    },
  };
}

const toLeaflet = ({ latitude, longitude }: LatLng) => L.latLng(latitude, longitude);

/** Whether the map is a part of a page that the wheel would scroll. */
function liesInPage(map: HTMLElement) {
  for (let outer = map.parentElement; outer; outer = outer.parentElement) {
    const scrolls = /auto|scroll/.test(getComputedStyle(outer).overflowY);
    if (scrolls && outer.scrollHeight > outer.clientHeight) return true;
  }
  return false;
}

/** As much of Leaflet's style sheet as our maps use. It travels in the map's script, not with the page. */
const LEAFLET_STYLES = `
.leaflet-container { overflow: hidden; outline-offset: -2px; -webkit-tap-highlight-color: transparent; user-select: none; }
.leaflet-touch-drag { touch-action: none; }
.leaflet-grab { cursor: grab; }
.leaflet-dragging .leaflet-grab { cursor: grabbing; }
.leaflet-pane, .leaflet-layer, .leaflet-tile-container, .leaflet-tile, .leaflet-marker-icon, .leaflet-pane > svg {
  position: absolute; left: 0; top: 0;
}
.leaflet-map-pane { z-index: 0; }
.leaflet-tile-pane { z-index: 1; }
.leaflet-overlay-pane { z-index: 2; }
.leaflet-marker-pane { z-index: 3; }
.leaflet-tile-container, .leaflet-pane > svg, .leaflet-marker-icon { pointer-events: none; }
.leaflet-tile { visibility: hidden; max-width: none; mix-blend-mode: plus-lighter; }
.leaflet-tile-loaded { visibility: inherit; }
.leaflet-zoom-animated { transform-origin: 0 0; }
.leaflet-zoom-anim .leaflet-zoom-animated { transition: transform 0.25s cubic-bezier(0, 0, 0.25, 1); }
.leaflet-zoom-anim .leaflet-zoom-hide { visibility: hidden; }
`;

document.head.append(Object.assign(document.createElement('style'), { textContent: LEAFLET_STYLES }));
