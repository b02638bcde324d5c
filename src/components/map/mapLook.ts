import { colors } from '@/themes/colors';

/**
 * Only the styles that the map's elements need: the package itself has 60 KB for controls that aren't used
 * here. The map isn't fully opaque, because Chromium omits the wrong part of a canvas that a card covers.
 */
const rules = `
.map-frame { position: absolute !important; inset: 0; overflow: hidden; opacity: 0.999 }
.map-frame canvas { position: absolute; inset: 0 auto auto 0 }
.map-frame .maplibregl-canvas-container { width: 100%; height: 100%; cursor: grab; user-select: none; touch-action: none }
.map-frame .maplibregl-canvas-container:active { cursor: grabbing }
.map-frame .maplibregl-ctrl-bottom-right { position: absolute; left: 0; bottom: calc(var(--covered) - 20px) }
.map-frame summary { display: none }
.map-frame .maplibregl-ctrl-attrib-inner {
  padding: 1px 5px; font: 0.75rem/1.35 Sarabun-Regular, sans-serif; color: ${colors.labelSecondary};
  background: ${colors.cardBackgroundPrimary}cc
}
.map-frame .maplibregl-boxzoom { position: absolute; top: 0; left: 0; border: 2px dotted ${colors.core3Standard} }
.map-pin { position: absolute; top: 0; left: 0; width: max-content }
.map-skip {
  position: absolute; z-index: 2; top: 8px; left: 8px; padding: 12px 16px; border: 0;
  font: 1rem Sarabun-Bold, sans-serif; color: ${colors.labelTertiary}; background: ${colors.buttonPrimary}
}
.map-skip:not(:focus) { clip-path: inset(50%) }
`;

document.head.append(Object.assign(document.createElement('style'), { textContent: rules }));
