import { lazyWidget } from "../components/loading/lazyWidget";

/** What a widget takes at least, so that a page loads no others than those near its visible part. */
const ROOM = 250;

/** A widget of a page, whose code is loaded when it first shows. */
export const widget: typeof lazyWidget = (load, name) => lazyWidget(load, name, ROOM);
