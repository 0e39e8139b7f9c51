/*
 * Follows the sign-up banner from a guest's first view, through the press that opens the login
 * modal, to its disappearance after login.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { show } from "../../../../test/show";
import { setUserLogin } from "../../../store/signIn/coreUserSlice";
import { HomeSignUpBannerBN } from "./SignUpBanners";

test("a guest is asked to sign in, a customer no more", () => {
  // A long title breaks between its words.
  const dataList = { title: "Brenvik Circle", signUp: "Join now", contentText: "ignore-empty" };
  const { store } = show(<HomeSignUpBannerBN dataList={dataList} />);
  // The pattern matches a text of one character or more, so the list also proves that the
  // contentText "ignore-empty" is not shown.
  expect(screen.getAllByText(/./).map(({ props }) => [props.children].flat().join(""))).toEqual([
    "Brenvik",
    "Circle",
    "Join now",
  ]);
  fireEvent.press(screen.getByText("Join now"));
  expect(store.getState().LoginReducer.loginModalVisible).toBe(true);
  // act lets the render caused by the dispatch finish before the query below, and void keeps the
  // callback from returning the action.
  act(() => void store.dispatch(setUserLogin({ data: { isLoggedIn: true, customerId: 12 } })));
  expect(screen.queryByText(/./)).toBeNull();
});
