/*
 * The browser's counterpart of the native map, built on Leaflet with the same props. One effect
 * makes the map, a second moves it to center and a third draws the markers; they run in this
 * order, so the later two find map.current filled. The app's own moves go through lead, which
 * keeps rest from reporting them. shown holds the last point set by either side, so a point passed
 * back by the parent isn't set again.
 */
import * as leaflet from "leaflet";
import { useEffect, useEffectEvent, useRef } from "react";
import { View } from "react-native";
import { MAP_TILES } from "../config/hosts";
import { INDIA, isSamePoint, MARKER, type MapViewProps, type Point } from "./mapShapes";

// What the map needs of its library's style sheet, which would else be loaded with every start.
const CSS = `
.leaflet-container { position: absolute; inset: 0; z-index: 0; overflow: hidden; background: #e8e6e1; touch-action: none; cursor: grab; outline: 0 }
.leaflet-pane, .leaflet-tile, .leaflet-marker-icon, .leaflet-tile-container, .leaflet-layer { position: absolute; left: 0; top: 0; user-select: none }
.leaflet-tile { visibility: hidden; pointer-events: none }
.leaflet-tile-loaded { visibility: inherit }
.leaflet-zoom-animated { transform-origin: 0 0 }
.leaflet-marker-pane { z-index: 600 }
.leaflet-tooltip-pane { z-index: 650 }
.leaflet-tooltip { position: absolute; width: 180px; padding: 6px 8px; border-radius: 4px; background: #fff; font: 12px sans-serif; box-shadow: 0 1px 3px #0006 }`;

const { size, path } = MARKER;
/**
 * The anchor is the middle of the lower edge, so the pin stands on its point. currentColor takes
 * the colour of the surrounding box, so a new markerColor needs no new markers.
 */
const icon = leaflet.divIcon({
  html: `<svg width="${size}" height="${size}" viewBox="0 0 24 24"><path d="${path}" fill="currentColor" fill-rule="evenodd"/></svg>`,
  iconSize: [size, size],
  iconAnchor: [size / 2, size],
});

const latLng = ({ latitude, longitude }: Point) => leaflet.latLng(latitude, longitude);

export function MapView(props: MapViewProps) {
  const { label, center, zoom, markers, markerColor, onMoved, style } = props;
  const box = useRef<HTMLDivElement>(null);
  const map = useRef<leaflet.Map>(undefined);
  const shown = useRef<Point>(undefined);
  /** The map doesn't tell who has moved it. */
  const isLed = useRef(false);
  // Works because Leaflet fires moveend within the call for a move without animation, while isLed
  // is still true. An animated move would end after the flag has dropped and be reported as the
  // shopper's.
  const lead = useEffectEvent((move: () => void) => {
    isLed.current = true;
    move();
    isLed.current = false;
  });
  const rest = useEffectEvent(() => {
    if (isLed.current || !map.current) return;
    // wrap brings the longitude back between -180 and 180 after the map was dragged around the
    // world: 432.83 becomes 72.83.
    const { lat: latitude, lng: longitude } = map.current.getCenter().wrap();
    if (isSamePoint({ latitude, longitude }, shown.current)) return;
    shown.current = { latitude, longitude };
    onMoved?.(shown.current);
  });

  /** A map that is only looked at lets the wheel scroll the page. */
  const takesWheel = !!onMoved;
  // Depends on whether onMoved is given and not on the function itself, so a new callback at each
  // render doesn't rebuild the map; rest calls the latest one.
  useEffect(() => {
    if (!box.current) return;
    const made = leaflet.map(box.current, {
      center: latLng(INDIA.center),
      zoom: INDIA.zoom,
      minZoom: 3,
      zoomControl: false,
      attributionControl: false,
      zoomAnimation: false,
      trackResize: false,
      touchZoom: "center",
      scrollWheelZoom: takesWheel && "center",
    });
    leaflet.tileLayer(MAP_TILES, { maxZoom: 19 }).addTo(made);
    made.on("moveend", () => rest());
    map.current = made;
    // Takes the place of Leaflet's own tracking, which follows the window and not this box. A new
    // size can shift the map, hence lead.
    const sizes = new ResizeObserver(() => lead(() => made.invalidateSize()));
    sizes.observe(box.current);
    return () => {
      sizes.disconnect();
      made.remove();
      shown.current = undefined;
    };
  }, [takesWheel]);

  // The map is made over INDIA, so this effect also brings it to its first center.
  useEffect(() => {
    if (!center || isSamePoint(center, shown.current)) return;
    shown.current = center;
    lead(() => map.current?.setView(latLng(center), zoom, { animate: false }));
  }, [center, zoom]);

  // Redraws the whole layer whenever markers is another array, even one with equal contents, so
  // callers do well to keep the same array between renders.
  useEffect(() => {
    if (!map.current || !markers) return;
    const drawn = markers.map(({ title, ...point }) =>
      // A text would be taken for HTML.
      leaflet
        .marker(latLng(point), { icon, title })
        .bindTooltip(Object.assign(document.createElement("span"), { textContent: title }), {
          direction: "top",
          offset: [0, -size],
        }),
    );
    const layer = leaflet.layerGroup(drawn).addTo(map.current);
    return () => void layer.remove();
  }, [markers]);

  return (
    <View aria-label={label} style={style}>
      <style>{CSS}</style>
      <div ref={box} style={{ color: markerColor }} />
    </View>
  );
}
