import { type ReactNode, useEffect, useEffectEvent, useState } from "react";
import { ActivityIndicator, StyleSheet, Text, View } from "react-native";
import { ListButton } from "../../../components/buttons/ListButton";
import { errScreen } from "../../../components/loading/ErrScreen";
import { UIStrings } from "../../../config/uiStrings";
import { useAppDispatch, useCoreUserState } from "../../../store/accessors";
import { showLoginModal } from "../../../store/signIn/loginSlice";
import { themeColors } from "../../../theme/palette";
import { pageStyles } from "../styles";

export type Load = { status: "guest" | "loading" | "ready" | "failed"; reload: () => void };

/**
 * Loads something of the customer's: at first, for another customer or `query`, and on `reload`. Never for a guest.
 * `load` tells whether it succeeded.
 */
export function useCustomerLoad(
  load: (customerId: number) => Promise<boolean>,
  query: string | number = "",
): Load {
  const { isLoggedIn, customerId } = useCoreUserState();
  const [attempt, setAttempt] = useState(0);
  const [outcome, setOutcome] = useState<{ of: string; isLoaded: boolean }>();
  const asked = isLoggedIn ? [customerId, query, attempt].join("|") : "";
  const run = useEffectEvent(() => load(customerId));
  useEffect(() => {
    if (!asked) return;
    let isCurrent = true;
    run().then((isLoaded) => isCurrent && setOutcome({ of: asked, isLoaded }));
    return () => {
      isCurrent = false;
      setOutcome(undefined);
    };
  }, [asked]);

  const reload = () => setAttempt((before) => before + 1);
  if (!asked) return { status: "guest", reload };
  if (outcome?.of !== asked) return { status: "loading", reload };
  return { status: outcome.isLoaded ? "ready" : "failed", reload };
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

/** Shows its content only once that is true: never zeros or an empty list in place of an answer that didn't come. */
export function Loaded({ load: { status, reload }, isKnown, isCovered, children }: Props) {
  if (status === "guest") return <LoginFirst />;
  if (status === "ready" || isKnown) return children;
  if (status === "failed") return errScreen(reload);
  return isCovered ? null : <Waiting />;
}

/** Links lead guests here too. */
function LoginFirst() {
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
