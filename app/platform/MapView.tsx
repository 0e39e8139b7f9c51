/*
 * Shows the native map and keeps it in step with center, while telling the parent where the
 * shopper moves it. Both directions meet in shown, the last point that either side has set. A new
 * center animates the map there once it is ready; a finished move is reported only if it came from
 * a gesture or a touch and ended elsewhere than shown.
 */
import { useEffect, useRef, useState } from "react";
import NativeMap, { Marker, PROVIDER_GOOGLE } from "react-native-maps";
import { SETTINGS } from "../config/settings";
import { PLATFORM } from "./device";
import { INDIA, isSamePoint, MARKER, type MapViewProps, type Point } from "./mapShapes";
import { Path, Svg } from "./svg";

function regionAround(center: Point, zoom: number) {
  // Each zoom step halves the span: zoom 4 gives 33.75 degrees, zoom 16 about 0.008.
  const span = 540 / 2 ** zoom;
  return { ...center, latitudeDelta: span, longitudeDelta: span };
}

// Without a key of its own an iPhone shows the system's map.
const provider = PLATFORM === "android" || SETTINGS.iosMapKey ? PROVIDER_GOOGLE : undefined;

export function MapView(props: MapViewProps) {
  const { label, center, zoom, markers = [], markerColor, onMoved, style } = props;
  const map = useRef<NativeMap>(null);
  const shown = useRef(center);
  /**
   * Whether the shopper has touched the map since the app moved it. In react-native-maps 1.27 Apple's map doesn't tell
   * whose move has ended.
   */
  const isTouched = useRef(false);
  const [isReady, setReady] = useState(false);

  useEffect(() => {
    // A center that arrives early waits here, and isReady runs the effect again. A change of zoom
    // alone moves nothing, since the point is still the same.
    if (!isReady || !center || isSamePoint(center, shown.current)) return;
    shown.current = center;
    isTouched.current = false;
    map.current?.animateToRegion(regionAround(center, zoom), 1000);
  }, [isReady, center, zoom]);

  return (
    <NativeMap
      ref={map}
      aria-label={label}
      provider={provider}
      style={style}
      initialRegion={center ? regionAround(center, zoom) : regionAround(INDIA.center, INDIA.zoom)}
      showsUserLocation
      showsCompass
      showsMyLocationButton={props.showsMyLocationButton ?? false}
      onMapReady={() => setReady(true)}
      onTouchStart={() => {
        isTouched.current = true;
      }}
      onRegionChangeComplete={({ latitude, longitude }, { isGesture }) => {
        const point = { latitude, longitude };
        if (!(isGesture || isTouched.current) || isSamePoint(point, shown.current)) return;
        // Set before reporting: when the parent passes this point back as center, the effect finds
        // it already shown and starts no animation.
        shown.current = point;
        onMoved?.(point);
      }}
    >
      {markers.map(({ title, ...coordinate }, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: stores without an address share their title
        <Marker key={place} coordinate={coordinate} title={title}>
          <Svg width={MARKER.size} height={MARKER.size} viewBox="0 0 24 24">
            <Path d={MARKER.path} fill={markerColor} fillRule="evenodd" />
          </Svg>
        </Marker>
      ))}
    </NativeMap>
  );
}
