import { type ReactNode, useState } from "react";
import { type LayoutChangeEvent, StyleSheet, Text, View } from "react-native";
import { Icon } from "../../../components/Icon";
import { Touch } from "../../../components/Touch";
import { useAppDispatch, usePDPState } from "../../../store/accessors";
import { usePdpTheme } from "../../../theme/brandTheme";
import { usePage } from "../page";
import { setPdpVisibility } from "../pdpSlice";
import { Part } from "./Part";

type Props = {
  title: string;
  defaultVisibility?: boolean;
  onLayout?: (event: LayoutChangeEvent) => void;
  children: ReactNode;
};

/** A part of the description that opens and closes. For a scanned product the page itself can open it, too. */
export function ProductDetailCollapsable({
  title,
  defaultVisibility = false,
  onLayout,
  children,
}: Props) {
  const dispatch = useAppDispatch();
  const { isScanned } = usePage();
  const { pdpDetailsVisibility } = usePDPState();
  const { pdp } = usePdpTheme().pdp_style;
  const [isOwnOpen, setOwnOpen] = useState(defaultVisibility);
  const isOpen = isScanned ? pdpDetailsVisibility : isOwnOpen;
  const toggle = () => (isScanned ? dispatch(setPdpVisibility(!isOpen)) : setOwnOpen(!isOpen));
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
