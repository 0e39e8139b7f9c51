import { type ReactNode, useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { useCoreUserState, useProfileState } from "../../store/accessors";
import { themeColors } from "../../theme/palette";
import { ToolbarTitle } from "../toolbar/ToolbarTitle";
import type { PageReports } from "./pageReports";

type Props = {
  title: string;
  /** Left out by the pages that report nothing. */
  reports?: PageReports;
  children?: ReactNode;
};

/** The frame of the shopper's own pages: title, Back, and the reports of both. */
export function AccountPage({ title, reports, children }: Props) {
  const { isLoggedIn } = useCoreUserState();
  const { userInfo } = useProfileState();
  const visitor = reports?.followsSignIn && isLoggedIn;
  const viewedBy = reports?.followsUser && userInfo;
  // biome-ignore lint/correctness/useExhaustiveDependencies: a sign-in only triggers
  useEffect(() => void reports?.load(), [reports, visitor]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the user record only triggers
  useEffect(() => void reports?.view(), [reports, viewedBy]);
  return (
    <View style={styles.page}>
      <ToolbarTitle title={title} showBack analyticsPress={reports?.back} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: themeColors.screenBgGray } });
