import { clickAnalytics } from "../analytics/appAnalytics";
import { shopper } from "../analytics/shopper";

/** A press on a control of the shell, as app analytics want it told. */
export function reportClick(link_page_name: string, click_name: string, more: object = {}) {
  clickAnalytics({ link_page_name, click_name, ...shopper(), ...more });
}
