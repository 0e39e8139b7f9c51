import { BrandConstants } from "../../config/brandConstants";
import { useBrandState } from "../../store/accessors";
import type { LoaderType } from "../../store/requests/loaderSlice";
import { LoaderFrame, LoaderPicture } from "./LoaderFrame";

const LARGE: readonly unknown[] = [
  BrandConstants.BRAND_ID_DRAVEMONT,
  BrandConstants.BRAND_ID_QUILLAN,
];

type Props = {
  loading: boolean;
  type?: LoaderType;
  common?: boolean;
  /** Whose picture is shown; the selected brand's when left out. */
  brandShopId?: number | string | null;
  backOpacity?: number;
};

/** A screen's own waiting sign. */
export function Loader({ loading, type = "", common, brandShopId, backOpacity }: Props) {
  const { selectedStoreId } = useBrandState();
  return (
    <LoaderFrame
      isLoading={loading}
      type={type}
      isModal={type !== "nonmodal"}
      backOpacity={backOpacity}
    >
      <LoaderPicture
        shopId={brandShopId || selectedStoreId}
        common={common}
        isLarge={LARGE.includes(selectedStoreId)}
      />
    </LoaderFrame>
  );
}

/** Lies over a list while its products come. */
export const PLPLoader = ({ loading, common }: Pick<Props, "loading" | "common">) => (
  <Loader loading={loading} common={common} type="nonmodal" />
);
