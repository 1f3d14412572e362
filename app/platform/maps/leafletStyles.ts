/** As much of Leaflet's style sheet as our maps use. It travels in the map's script, not with the page. */
export const LEAFLET_STYLES = `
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
