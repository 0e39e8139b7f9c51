import { useSelector } from "react-redux";
import type { RootState } from "../store";

const isSigningIn = ({ LoginReducer, CoreUserReducer, BrandReducer }: RootState) =>
  LoginReducer.loginModalVisible &&
  !CoreUserReducer.customerId &&
  BrandReducer.selectedApp !== "znr";

/** Whether the sign-in is open, or about to. */
export const useIsSigningIn = () => useSelector(isSigningIn);
