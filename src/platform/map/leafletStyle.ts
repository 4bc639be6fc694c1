import { calloutColors, surfaceColor } from './appearance';

export const pinSvg =
  '<svg viewBox="0 0 30 38" aria-hidden="true"><path d="M15 36.5C9 28 2 22 2 14.5a13 13 0 0 1 26 0C28 22 21 28 15 36.5z"/><circle cx="15" cy="14.5" r="4.5"/></svg>';

const colors = (isDark: boolean) =>
  `--surface: ${surfaceColor(isDark)}; --panel: ${calloutColors(isDark).background}; --text: ${calloutColors(isDark).text};`;

/** `isolation` keeps Leaflet's layers, whose z-indexes reach 1000, below the sheets. */
export const css = `
.map { position: absolute; inset: 0; isolation: isolate; ${colors(false)} --pin: #0f6dbe; --active-pin: #c2410c; }
.map.is-dark { ${colors(true)} --pin: #1387ec; --active-pin: #f97316; }
.map .leaflet-container { height: 100%; background: var(--surface); font-family: OpenSans, sans-serif; outline-offset: -2px; }
.map .leaflet-bottom { bottom: var(--bottom-padding, 0); }
.map .leaflet-bar a, .map .leaflet-container .leaflet-control-attribution { background: var(--panel); color: var(--text); }
.map .leaflet-touch .leaflet-bar { border: 0; box-shadow: 0 1px 4px #0005; }
.map .leaflet-touch .leaflet-bar a { width: 36px; height: 36px; line-height: 36px; }
.map .leaflet-control-attribution { font-size: 10px; }
.map .leaflet-control-attribution a { color: inherit; text-decoration: underline; }
.map-pin svg { fill: var(--pin); transform-origin: bottom; transition: transform 120ms; }
.map-pin path { stroke: #fff; stroke-width: 1.5; }
.map-pin circle { fill: #fff; }
.map-pin.is-active svg { fill: var(--active-pin); transform: scale(1.26); }
.map .leaflet-tooltip { max-width: 216px; padding: 4px 8px; border: 0; overflow: hidden; text-overflow: ellipsis;
  background: var(--panel); color: var(--text); font-size: 13px; font-weight: 700; line-height: 18px; }
@media (prefers-reduced-motion: reduce) { .map-pin svg { transition: none; } }
`;
