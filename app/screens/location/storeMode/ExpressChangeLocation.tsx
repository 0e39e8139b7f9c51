import { lazyWidget } from "../../../components/loading/lazyWidget";

const Sheet = lazyWidget(() => import("./ExpressLocationSheet"), "ExpressLocationSheet");

type Props = {
  visible: boolean;
  setVisible: (visible: boolean) => void;
  /** The route beneath, for reports. */
  from?: string;
};

/** Asks where express deliveries should go. Its code is loaded when it first opens. */
export const ExpressChangeLocation = ({ visible, setVisible, from }: Props) =>
  visible && <Sheet from={from} onClose={() => setVisible(false)} />;
