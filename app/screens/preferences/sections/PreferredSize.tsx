/*
 * Shows the shopper's size as a link that opens the size service for the current product line. An
 * answer goes two ways, to the product page's state and to the parent's form. The size itself is
 * not kept here; only whether the service is open is local state.
 */
import { useState } from "react";
import { Text } from "react-native";
import { Touch } from "../../../components/buttons/Touch";
import { Icon } from "../../../components/media/Icon";
import { Section } from "../../../components/shopperPage/Section";
import { pageStyles } from "../../../components/shopperPage/styles";
import { primeAiGenderProductList } from "../../../config/selectionLists";
import { UIStrings } from "../../../config/uiStrings";
import { useAppDispatch, useConfigState, useCoreUserState } from "../../../store/accessors";
import { showSizeText } from "../../../utils/catalogue/facets";
import { showToast } from "../../../utils/device/toast";
import { SizeServiceModal } from "../../productPage/sizes/SizeServiceModal";
import { setPrimeAiPreferredSize } from "../../productPage/state/adviceCalls";

const PAGE = "CUSTOMERS/dorvane_mallora/mobilewidget/size_recommendation_native.php";
const PRODUCTS: Partial<Record<string, string>> = primeAiGenderProductList;
/**
 * An answer with this size leaves the earlier choice untouched, just as an empty one does.
 */
const NO_ADVICE = "-1";

type Props = { gender: string; selectedSize: string; setSelectedSize: (size: string) => void };

/** The size that the service advises for a product line. */
export function PreferredSize({ gender, selectedSize, setSelectedSize }: Props) {
  const dispatch = useAppDispatch();
  const { customerId } = useCoreUserState();
  const { AppBrandConfig } = useConfigState();
  const [isOpen, setOpen] = useState(false);
  // The line is looked up in lower case, so "Women" is sought as "women". A line without an entry
  // gives undefined, and a press then shows a message instead of opening the service.
  const primeAiProduct = PRODUCTS[gender.toLowerCase()];
  const open = () => (primeAiProduct ? setOpen(true) : showToast(UIStrings.SELECT_PRODUCT_USED));
  return (
    <Section title={UIStrings.PREFERRED_SIZE}>
      <Touch hitSlop={12} onPress={open} style={pageStyles.row}>
        <Icon name="IC_SIZE_CHART" />
        <Text style={pageStyles.link}>
          {selectedSize
            ? `${UIStrings.MY_SIZE} ${showSizeText(selectedSize)} `
            : UIStrings.FIND_MY_SIZE}
        </Text>
      </Touch>
      <SizeServiceModal
        visibility={isOpen}
        onChangeVisibility={setOpen}
        path={PAGE}
        query={{
          customerid: customerId,
          lang: "EN",
          brand: AppBrandConfig?.primeAi_key ?? "",
          productid: primeAiProduct,
        }}
        onAnswer={({ size }) => {
          if (!size || size === NO_ADVICE) return;
          dispatch(setPrimeAiPreferredSize({ findSize: size }));
          // The size is passed on as it came; showSizeText changes only how the link displays it.
          setSelectedSize(size);
        }}
      />
    </Section>
  );
}
