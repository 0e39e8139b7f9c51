import { clickAnalytics, screenViewAnalytics } from "../../analytics/appAnalytics";
import { buttonClick } from "../../analytics/pages/clicks";
import { adobeLoadCommon } from "../../analytics/pages/loads";
import { ADOBE_PAGE_CHANNEL, ADOBE_PAGE_NAME } from "../../analytics/pages/vocabulary";
import { userBlock, viewer } from "../../analytics/shopper";

const CHANNEL = ADOBE_PAGE_CHANNEL.MY_ACCOUNT;

type Row = {
  /** What page analytics call the page. */
  page: string;
  pageType?: string;
  /** What app analytics call it in its view and in its clicks. */
  view: { page_type: string } | { page_name: string };
  click: { link_page_name: string } | { page_name: string };
  /** The click name of Back. */
  back: "back" | "back cta";
  /** Page analytics don't hear of Back. */
  isBackSilent?: boolean;
  /** Page analytics hear of the page again when the shopper signs in or out. */
  followsSignIn?: boolean;
  /** The view goes out again with each new user record. */
  followsUser?: boolean;
};

/** The reporters of one of the shopper's own pages. */
function pageReports({ page, pageType, view, click, back, ...row }: Row) {
  const analyticsPress = (click_name = "cta") =>
    clickAnalytics({ ...click, click_name, ...userBlock() });
  const adobeClick = (linkName: string, context: Record<string, unknown> = {}) =>
    buttonClick(linkName, page, CHANNEL, context);
  return {
    followsSignIn: row.followsSignIn,
    followsUser: row.followsUser,
    analyticsPress,
    adobeClick,
    /** Tells app and page analytics. `linkName`: what stands before "cta" when left out, blank included. */
    press(clickName: string, linkName = clickName.replace(/cta.*/, "")) {
      analyticsPress(clickName);
      adobeClick(linkName);
    },
    back() {
      analyticsPress(back);
      if (!row.isBackSilent) adobeClick("back");
    },
    load: () => adobeLoadCommon(page, CHANNEL, pageType ? { pageType } : {}),
    view: () => screenViewAnalytics({ ...viewer(), ...view, previous_page_name: "profile menu" }),
  };
}

export type PageReports = ReturnType<typeof pageReports>;

const named = (page_name: string) => ({ view: { page_name }, click: { page_name } });
const typed = (name: string) => ({ view: { page_type: name }, click: { link_page_name: name } });

export const accountReports = pageReports({
  page: ADOBE_PAGE_NAME.MY_ACCOUNT,
  pageType: `${CHANNEL}-${ADOBE_PAGE_NAME.MY_ACCOUNT}`,
  view: { page_type: "account page" },
  click: { link_page_name: "profile page" },
  back: "back cta",
  isBackSilent: true,
  followsSignIn: true,
});

export const addressBookReports = pageReports({
  page: ADOBE_PAGE_NAME.ADDRESS_PAGE,
  view: { page_type: "address page" },
  click: { page_name: "addressbook page" },
  back: "back cta",
  followsUser: true,
});

export const creditReports = pageReports({
  page: ADOBE_PAGE_NAME.CREDITS_PAGE,
  pageType: `${CHANNEL} - ${ADOBE_PAGE_NAME.CREDITS_PAGE}`,
  ...typed("credits page"),
  back: "back cta",
});

export const loyaltyReports = pageReports({
  page: ADOBE_PAGE_NAME.LOYALTY_PAGE,
  ...typed("loyalty page"),
  back: "back cta",
});

export const savedCardReports = pageReports({
  page: ADOBE_PAGE_NAME.SAVED_CARD_PAGE,
  view: { page_name: "saved card page" },
  click: { page_name: "saved cards page" },
  back: "back",
  followsUser: true,
});

export const wishlistReports = pageReports({
  page: ADOBE_PAGE_NAME.WISHLIST_PAGE,
  ...named("wishlist page"),
  back: "back cta",
  followsUser: true,
});

export const myReviewsReports = pageReports({
  page: ADOBE_PAGE_NAME.REVIEW_PAGE,
  ...named("my reviews page"),
  back: "back",
});

export const writeReviewReports = pageReports({
  page: ADOBE_PAGE_NAME.WRITE_REVIEW,
  ...named("write review page"),
  back: "back",
});

export const preferenceReports = pageReports({
  page: ADOBE_PAGE_NAME.SHOP_PREFERENCES,
  pageType: `${CHANNEL} - ${ADOBE_PAGE_NAME.SHOP_PREFERENCES}`,
  ...named("shopping preferences page"),
  back: "back cta",
  followsUser: true,
});
