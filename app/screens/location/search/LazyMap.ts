import { lazyWidget } from "../../../components/loading/lazyWidget";

/** The map; its library is loaded when one first shows. It fills the box that it is given. */
export const LazyMap = lazyWidget(() => import("../../../platform/MapView"), "MapView");
