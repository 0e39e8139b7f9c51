/*
 * Fetches the account page's CMS components for the selected brand and turns each stored component
 * into a widget through a table keyed by component type. The loyalty block is loaded lazily and
 * gets the parent's position setter passed through, so its offset reaches the page without going
 * through the store.
 */
import { Fragment, useEffect } from "react";
import { AemConstants } from "../../../cms/aemConstants";
import { buildWidget, type PageTable } from "../../../cms/pageProvider";
import { lazyWidget } from "../../../components/loading/lazyWidget";
import { useAppDispatch, useBrandState, useProfileState } from "../../../store/accessors";
import { fetchAemAccount } from "../state/profileCalls";

const ProfileLoyaltyProgram = lazyWidget(
  () => import("./ProfileLoyaltyProgram"),
  "ProfileLoyaltyProgram",
);

type Props = { setLoyaltyPosition: (offset: number) => void };

/** What the CMS has on the selected brand's account page. */
export function ProfileProvider({ setLoyaltyPosition }: Props) {
  const dispatch = useAppDispatch();
  const { aem_key } = useBrandState().selectedBrandConfig;
  const { aemAccountData } = useProfileState();
  // Runs again when the brand's key changes, and sends nothing while there is no key.
  useEffect(() => {
    if (aem_key) dispatch(fetchAemAccount(aem_key));
  }, [dispatch, aem_key]);

  const table: PageTable = {
    [AemConstants.AEM_LOYALTY_PROGRAM]: ({ component }) => (
      <ProfileLoyaltyProgram data={component} setLoyaltyPosition={setLoyaltyPosition} />
    ),
  };
  return Object.entries(aemAccountData).map(([key, component]) => (
    <Fragment key={key}>{buildWidget(table, { component })}</Fragment>
  ));
}
