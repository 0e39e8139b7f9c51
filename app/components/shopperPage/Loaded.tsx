import type { ReactNode } from "react";
import { ActivityIndicator, StyleSheet, Text, View } from "react-native";
import { UIStrings } from "../../config/uiStrings";
import { useAppDispatch, useCoreUserState } from "../../store/accessors";
import { useOwnRequest } from "../../store/requests/useOwnRequest";
import { showLoginModal } from "../../store/signIn/loginSlice";
import { themeColors } from "../../theme/palette";
import { ListButton } from "../buttons/ListButton";
import { errScreen } from "../loading/ErrScreen";
import { pageStyles } from "./styles";

export type Load = { status: "guest" | "loading" | "loaded" | "failed"; reload: () => void };

/**
 * Loads something of the customer's: at first, for another customer or `query`, and on `reload`. Never for a guest.
 * `load` tells whether it succeeded.
 */
export function useCustomerLoad(
  load: (customerId: number) => Promise<boolean>,
  query: string | number = "",
): Load {
  const { isLoggedIn, customerId } = useCoreUserState();
  const { status, retry } = useOwnRequest(isLoggedIn ? { customerId, query } : undefined, () =>
    load(customerId),
  );
  return { status: isLoggedIn ? status : "guest", reload: retry };
}

export const Waiting = () => (
  <ActivityIndicator size="large" color={themeColors.textGray2} style={styles.waiting} />
);

type Props = {
  load: Load;
  /** An earlier answer is at hand, and shows until there is a newer one. */
  isKnown?: boolean;
  /** The global loader shows meanwhile. */
  isCovered?: boolean;
  children: ReactNode;
};

/** Shows its content only once it is loaded: never zeros or an empty list in place of an answer that didn't come. */
export function Loaded({ load: { status, reload }, isKnown, isCovered, children }: Props) {
  if (status === "guest") return <LoginFirst />;
  if (status === "loaded" || isKnown) return children;
  if (status === "failed") return errScreen(reload);
  return isCovered ? null : <Waiting />;
}

/** Links lead guests here too, and a session may end on the page. */
export function LoginFirst() {
  const dispatch = useAppDispatch();
  return (
    <View style={pageStyles.buttons}>
      <Text style={pageStyles.nothing}>{UIStrings.WELCOME_DESC}</Text>
      <ListButton
        mode="filled"
        buttonText={UIStrings.LOG_IN_SIGN_UP}
        onPress={() => dispatch(showLoginModal({ page: "account" }))}
      />
    </View>
  );
}

const styles = StyleSheet.create({ waiting: { padding: 40 } });
