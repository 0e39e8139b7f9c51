/*
 * Draws a titled part below a divider that opens and closes on a tap. Whether it is open is held
 * in one of two places, the component's own state or, for a scanned product, the page's slice of
 * the store. The choice is made once for reading and once for writing, and the rendering knows
 * only isOpen.
 */
import { type ReactNode, useState } from "react";
import { Text, View } from "react-native";
import { Touch } from "../../../components/buttons/Touch";
import { Icon } from "../../../components/media/Icon";
import { useAppDispatch, usePDPState } from "../../../store/accessors";
import { usePdpTheme } from "../../../theme/brandTheme";
import { setPdpVisibility } from "../state/pdpSlice";
import { productDetailCollapsableStyle, productDetailListstyle } from "./styles";

type Props = {
  title: string;
  /**
   * Counts only on the first render, as the start value of the own state, and has no effect when
   * isQrProduct is set.
   */
  defaultVisibility?: boolean;
  /** On the page of a scanned product others can open it too: the page's state holds whether it is open. */
  isQrProduct?: boolean;
  /**
   * Mounted only while the part is open, so state inside them is lost on closing. What has to last
   * belongs to the parent, as isExpanded does in the attribute list.
   */
  children: ReactNode;
};

/** A part of the description that opens and closes. */
export function ProductDetailCollapsable({
  title,
  defaultVisibility = false,
  isQrProduct = false,
  children,
}: Props) {
  const dispatch = useAppDispatch();
  const { pdpDetailsVisibility } = usePDPState();
  const { pdp } = usePdpTheme().pdp_style;
  // Called even when the store decides, since hooks must run in the same order on every render.
  const [isOwnOpen, setOwnOpen] = useState(defaultVisibility);
  const isOpen = isQrProduct ? pdpDetailsVisibility : isOwnOpen;
  const toggle = () => (isQrProduct ? dispatch(setPdpVisibility(!isOpen)) : setOwnOpen(!isOpen));
  const styles = productDetailCollapsableStyle();
  return (
    <View>
      <View style={productDetailListstyle().divider} />
      <View style={styles.container}>
        <Touch aria-expanded={isOpen} onPress={toggle} style={styles.detailstyle}>
          <Text style={pdp.collapseSectionHeading}>{title}</Text>
          <Icon name={isOpen ? "IC_UP" : "IC_DOWN"} size={20} />
        </Touch>
        {isOpen && <View style={styles.body}>{children}</View>}
      </View>
    </View>
  );
}
