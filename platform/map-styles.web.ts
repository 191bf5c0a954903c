/** What the map's package expects of a page. Its own style sheet would be linked into every page of the app. */
export const mapStyles = `
.leaflet-container { overflow: hidden; background: #cde2ea; touch-action: none; }
.leaflet-pane, .leaflet-tile-container, .leaflet-tile, .leaflet-marker-icon { position: absolute; top: 0; left: 0; }
.leaflet-pane { z-index: 0; }
.leaflet-tile { visibility: hidden; user-select: none; }
.leaflet-tile-loaded { visibility: inherit; }
.leaflet-popup { position: absolute; }
.leaflet-popup-tip-container { display: none; }

.leaflet-zoom-animated { transform-origin: 0 0; }
.leaflet-zoom-anim .leaflet-zoom-animated { transition: transform 0.25s cubic-bezier(0, 0, 0.25, 1); }
.leaflet-zoom-anim .leaflet-tile, .leaflet-pan-anim .leaflet-tile { transition: none; }
.leaflet-zoom-anim .leaflet-zoom-hide { visibility: hidden; }

.leaflet-grab { cursor: grab; }
.leaflet-dragging .leaflet-grab { cursor: grabbing; }
.leaflet-interactive { cursor: pointer; }

.leaflet-control-zoom { position: absolute; right: 10px; bottom: 10px; box-shadow: 0 1px 4px #0006; }
.leaflet-control-zoom a { display: block; width: 40px; color: #333; background: white; font: 22px/40px sans-serif;
  text-align: center; text-decoration: none; }
.leaflet-control-zoom a[aria-disabled=true] { color: #aaa; }
`;
