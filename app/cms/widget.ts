import { lazyWidget } from "../components/loading/lazyWidget";

/** The height that a widget takes until its code has come. Without it, a page would load all of them at once. */
const ROOM = 250;

/** A widget of a page, whose code is loaded when it first shows. */
export const widget: typeof lazyWidget = (load, name) => lazyWidget(load, name, ROOM);
