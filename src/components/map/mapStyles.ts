import { color } from '../theme';

/**
 * What the map needs of Leaflet's own style sheet. As a style sheet it would be loaded with the client's first page,
 * whether or not a map is ever opened.
 */
export const MAP_STYLES = `
.leaflet-container { overflow: hidden; background: ${color.line}; font: 12px/1.5 system-ui, sans-serif;
  touch-action: none; -webkit-tap-highlight-color: transparent; }
.leaflet-pane, .leaflet-layer, .leaflet-tile, .leaflet-tile-container, .leaflet-marker-icon, .leaflet-pane > svg {
  position: absolute; left: 0; top: 0; }
.leaflet-pane { z-index: 400; }
.leaflet-tile-pane { z-index: 200; }
.leaflet-marker-pane { z-index: 600; }
.leaflet-tooltip-pane { z-index: 650; }
.leaflet-tile { visibility: hidden; user-select: none; max-width: none; }
.leaflet-tile-loaded { visibility: inherit; }
.leaflet-marker-icon, .leaflet-tile-container, .leaflet-pane > svg path { pointer-events: none; }
.leaflet-pane > svg path.leaflet-interactive { pointer-events: auto; }
.leaflet-zoom-animated { transform-origin: 0 0; }
.leaflet-zoom-anim .leaflet-zoom-animated { transition: transform 0.25s cubic-bezier(0, 0, 0.25, 1); }
.leaflet-zoom-anim .leaflet-tile, .leaflet-pan-anim .leaflet-tile { transition: none; }
.leaflet-zoom-anim .leaflet-zoom-hide { visibility: hidden; }
.leaflet-top, .leaflet-bottom { position: absolute; z-index: 1000; pointer-events: none; }
.leaflet-top { top: 0; }
.leaflet-bottom { bottom: 0; }
.leaflet-left { left: 0; }
.leaflet-right { right: 0; }
.leaflet-control { float: left; clear: both; margin: 0 12px 12px; pointer-events: auto; }
.leaflet-right .leaflet-control { float: right; }
.leaflet-control-scale-line { padding: 0 4px; border: 2px solid ${color.label}; border-top: 0;
  color: ${color.text}; text-shadow: 0 0 2px ${color.surface}; }
.leaflet-right .leaflet-control-attribution { margin: 0; padding: 0 4px; background: ${color.surface};
  color: ${color.label}; }
.leaflet-tooltip { position: absolute; width: max-content; max-width: 240px; padding: 4px 8px; border-radius: 4px;
  background: ${color.surface}; color: ${color.text}; text-align: center; pointer-events: none; box-shadow: 0 1px 3px ${color.shade}; }
`;
