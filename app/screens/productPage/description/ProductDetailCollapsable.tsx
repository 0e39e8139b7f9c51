import { type ReactNode, useState } from "react";
import { type LayoutChangeEvent, StyleSheet, Text, View } from "react-native";
import { Icon } from "../../../components/Icon";
import { Touch } from "../../../components/Touch";
import { useAppDispatch, usePDPState } from "../../../store/accessors";
import { usePdpTheme } from "../../../theme/brandTheme";
import { setPdpVisibility } from "../pdpSlice";
import { Part } from "./Part";

type Props = {
  title: string;
  defaultVisibility?: boolean;
  /** Others can open it, too: whether it is open lies in the page's state. */
  isShared?: boolean;
  onLayout?: (event: LayoutChangeEvent) => void;
  children: ReactNode;
};

/** A part of the description that opens and closes. */
export function ProductDetailCollapsable({
  title,
  defaultVisibility = false,
  isShared = false,
  onLayout,
  children,
}: Props) {
  const dispatch = useAppDispatch();
  const { pdpDetailsVisibility } = usePDPState();
  const { pdp } = usePdpTheme().pdp_style;
  const [isOwnOpen, setOwnOpen] = useState(defaultVisibility);
  const isOpen = isShared ? pdpDetailsVisibility : isOwnOpen;
  const toggle = () => (isShared ? dispatch(setPdpVisibility(!isOpen)) : setOwnOpen(!isOpen));
  return (
    <Part onLayout={onLayout}>
      <Touch aria-expanded={isOpen} onPress={toggle} style={styles.head}>
        <Text style={pdp.collapseSectionHeading}>{title}</Text>
        <Icon name={isOpen ? "IC_UP" : "IC_DOWN"} size={20} />
      </Touch>
      {isOpen && <View style={styles.body}>{children}</View>}
    </Part>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  body: { paddingBottom: 14 },
});
