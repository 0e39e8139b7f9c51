import type { StyleProp, ViewStyle } from "react-native";
import { iconRegistry } from "../assets/icons/registry";

export type Point = { latitude: number; longitude: number };

export type MapViewProps = {
  /** Said by screen readers. */
  label: string;
  /** The map goes there whenever it changes; without one it shows India. */
  center?: Point;
  /** How close it goes then: 12 shows a town, 17 a street. */
  zoom: number;
  markers?: readonly (Point & { title: string })[];
  markerColor?: string;
  /** The shopper has moved the map, and it has come to rest. */
  onMoved?: (center: Point) => void;
  /** The phone's own button that leads to where it is. */
  showsMyLocationButton?: boolean;
  style?: StyleProp<ViewStyle>;
};

export const INDIA = { center: { latitude: 22, longitude: 79.5 }, zoom: 4 };

/** A store's marker, on a 24 × 24 grid; its tip is at the bottom. */
export const MARKER = { size: 40, path: iconRegistry.IC_MAP_MARKER.fill };

/** Alike to about ten centimetres. */
export const isSamePoint = (one?: Point, other?: Point) =>
  one?.latitude.toFixed(6) === other?.latitude.toFixed(6) &&
  one?.longitude.toFixed(6) === other?.longitude.toFixed(6);
