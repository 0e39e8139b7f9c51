import { useEffect, useState } from "react";
import { ScrollView } from "react-native";
import { API_CONSTANTS } from "../../../api/constants";
import { recommendationDataEngineApi } from "../../../api/engine";
import { ModalView } from "../../../components/ModalView";
import { UIStrings } from "../../../config/uiStrings";
import { useAppDispatch } from "../../../store/accessors";
import { runRequest } from "../../../store/request";
import { getBrandKeyById } from "../../../utils/brands";
import type { RecomWidget } from "../../../utils/recommendations";
import { PDPProductListCarousel } from "../PDPProductListCarousel";
import { sizeText } from "../sizes/sizeRules";
import { type Missed, NotifyForm } from "./NotifyForm";

/** What may do in place of a product that is sold out. */
function Instead({ productId, shopId, size }: Missed & { size: string }) {
  const dispatch = useAppDispatch();
  const [rail, setRail] = useState<RecomWidget>({});
  useEffect(() => {
    let isGone = false;
    const call = () =>
      recommendationDataEngineApi(
        {
          pageName: API_CONSTANTS.NOTIFY_ME,
          productId,
          productShopId: shopId,
          brand: getBrandKeyById(shopId),
        },
        { shopid: shopId },
      );
    const request = { slice: "NotifySizeModal", thunk: "similarProducts", call };
    dispatch(runRequest(request)).then((answer) => {
      const [first] = answer?.results?.products ?? [];
      if (first && !isGone) setRail(first);
    });
    return () => {
      isGone = true;
    };
  }, [dispatch, productId, shopId]);
  const strategyMessage = `${UIStrings.NOTIFY_SIMILAT_TXT}${sizeText(size)}`;
  return <PDPProductListCarousel productData={{ ...rail, strategyMessage }} />;
}

type Props = Missed & {
  visibility: boolean;
  onChangeVisibility: (visible: boolean) => void;
  /** Its name; without one no other products are proposed. */
  size?: string;
};

/** For a size that is sold out: the shopper is told when it is back. */
export const NotifySizeModal = ({ visibility, onChangeVisibility, size, ...missed }: Props) => (
  <ModalView
    visibility={visibility}
    onChangeVisibility={onChangeVisibility}
    title={UIStrings.NOTIFY_ME}
  >
    <ScrollView keyboardShouldPersistTaps="handled" showsVerticalScrollIndicator={false}>
      <NotifyForm {...missed} />
      {size && <Instead {...missed} size={size} />}
    </ScrollView>
  </ModalView>
);
