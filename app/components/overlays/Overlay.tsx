import type { ReactNode } from "react";
import { KeyboardAvoidingView, StyleSheet, View } from "react-native";
import { COLUMN } from "../../theme/metrics";
import { Backdrop } from "../layout/Backdrop";
import { WholeWindow } from "../layout/Framed";
import { ModalWindow } from "../layout/ModalWindow";
import { ToastHost } from "./ToastHost";

type Props = {
  visible: boolean;
  /** Called by a press beside the content, or by Back. The owner decides whether to close. */
  onClose: () => void;
  place?: "top" | "center" | "bottom" | "start" | "end";
  /** How dark the app behind gets. */
  dim?: number;
  /** A press beside the content doesn't call `onClose`. */
  isInsistent?: boolean;
  children: ReactNode;
};

/** The frame of everything that lies over the app. The content goes up with the keyboard. */
export const Overlay = ({
  visible,
  onClose,
  place = "center",
  dim = 0.5,
  isInsistent,
  children,
}: Props) => (
  <ModalWindow visible={visible} onRequestClose={onClose}>
    <WholeWindow>
      <View style={styles.fill}>
        <Backdrop
          onPress={isInsistent ? undefined : onClose}
          style={{ backgroundColor: `rgba(0, 0, 0, ${dim})` }}
        />
        <KeyboardAvoidingView
          behavior="padding"
          pointerEvents="box-none"
          style={[styles.column, styles[place]]}
        >
          {children}
        </KeyboardAvoidingView>
        <ToastHost />
      </View>
    </WholeWindow>
  </ModalWindow>
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  column: { flex: 1, width: "100%", maxWidth: COLUMN, alignSelf: "center" },
  top: { justifyContent: "flex-start", alignItems: "center" },
  center: { justifyContent: "center", alignItems: "center" },
  bottom: { justifyContent: "flex-end", alignItems: "center" },
  start: { alignItems: "flex-start" },
  end: { alignItems: "flex-end" },
});
