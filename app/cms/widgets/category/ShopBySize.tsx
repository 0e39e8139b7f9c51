/*
 * Shows two dropdowns, one for a category of the brand's menu and one for a size, and a button
 * that opens the product list with both prefilled. Picking a category sends a product search, from
 * whose answer just the size buckets are read; they fill the second dropdown. The size in use is
 * derived on each render from the shopper's pick or else the first size loaded, so no copy of it
 * has to be kept in step with the answer.
 */
import { type ComponentProps, useEffect, useState } from "react";
import { View } from "react-native";
import * as v from "valibot";
import { getCollectionProducts } from "../../../api/catalogueRequests";
import { listOf, recordOf, text as textField } from "../../../api/reading";
import { ButtonHighlight } from "../../../components/buttons/ButtonHighlight";
import { DropDown } from "../../../components/inputs/DropDown";
import { AppConstants } from "../../../config/appConstants";
import { PLP_CONSTANTS } from "../../../config/plpConstants";
import { shopDiscount } from "../../../config/selectionLists";
import { UIStrings } from "../../../config/uiStrings";
import { useBrandMenu } from "../../../navigation/menu";
import { openPLPScreen } from "../../../navigation/openers";
import { navigationRef } from "../../../navigation/service";
import { runRequest } from "../../../store/requests/request";
import { useOwnRequest } from "../../../store/requests/useOwnRequest";
import type { AppDispatch } from "../../../store/store";
import { themeFonts as f } from "../../../theme/fonts";
import { themeColors as c } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";
import type { AemComponent } from "../../../utils/cms";
import { showToast } from "../../../utils/device/toast";
import { usable } from "../../sections";
import { BannerText } from "../parts/BannerText";
import { button, centred, text } from "../parts/shapes";

/**
 * Describes the one path that is read from the answer. looseObject lets a bucket carry fields
 * besides key without failing the check.
 */
const sizesReader = recordOf({
  aggregations: recordOf({
    Sizes: recordOf({ Sizes: recordOf({ buckets: listOf(v.looseObject({ key: textField })) }) }),
  }),
});

/** The sizes that a category has in stock. */
const getSelectedSize = (categoryId?: number | string) => async (dispatch: AppDispatch) => {
  // Asks for one page of at most 10 products, which nothing here reads; the sizes come from the
  // aggregations of the same answer.
  const call = () =>
    getCollectionProducts<v.InferOutput<typeof sizesReader>>({
      categoryId,
      categoryName: "",
      sorting: AppConstants.POPULAR_ASC,
      pageNo: 1,
      searchWord: "",
      fp: "",
      limit: 10,
      offset: 0,
      isVisualSearch: 0,
      colorway: true,
    });
  const answer = await dispatch(
    runRequest({ slice: "ShopBySize", thunk: "getSelectedSize", reader: sizesReader, call }),
  );
  // A failure gives undefined, while a good answer without buckets gives an empty list, so a
  // caller can tell the two apart.
  if (!answer?.success) return undefined;
  return answer.results?.aggregations?.Sizes?.Sizes?.buckets?.map(({ key }) => key) ?? [];
};

type PickerProps = Pick<ComponentProps<typeof DropDown>, "data" | "value" | "onChange"> & {
  label?: string;
};

/**
 * An empty list of choices disables the dropdown, which keeps the size picker shut until sizes
 * have arrived. The line under it is drawn as one small view per entry of shopDiscount, whose
 * values serve here just as keys.
 */
function Picker({ label, ...choice }: PickerProps) {
  const s = shopBySize();
  return (
    <View style={s.row}>
      <View style={s.labelColumn}>
        <BannerText lines={1} style={s.pickerText}>
          {label}
        </BannerText>
      </View>
      <View style={s.pickerColumn}>
        <DropDown
          {...choice}
          placeholder={UIStrings.SELECT}
          disabled={choice.data.length === 0}
          style={s.picker}
          textStyle={s.pickerText}
          placeholderStyle={s.pickerText}
          activeColor={c.dv_old_gold}
        />
        <View style={s.dashes}>
          {shopDiscount.map((dash) => (
            <View key={dash} style={s.dash} />
          ))}
        </View>
      </View>
    </View>
  );
}

/** A category of the menu and one of its sizes, which lead to a list that is filtered by both. */
export function ShopBySize({ data: texts }: { data: AemComponent }) {
  const s = shopBySize();
  // A menu without a PRODUCTS entry, or groups without itemsData, ends in an empty list, and the
  // widget then shows nothing.
  const groups = useBrandMenu().find(({ name }) => name === "PRODUCTS")?.groupData ?? [];
  const categories = groups.flatMap(({ itemsData = [] }) => itemsData);
  // Each pick counts, so that picking a category again asks again after a failure.
  const [pick, setPick] = useState<{ id: string; count: number }>();
  // Undefined until the shopper picks a size, and again after a category is picked. With sizes M
  // and XL, size is M at first and XL once that is picked; a new category starts at its own first
  // size.
  const [pickedSize, setSize] = useState<string>();
  // Ids are compared as strings, since the dropdown's values are made with the same template.
  const category = categories.find(({ categoryid }) => `${categoryid}` === pick?.id);
  const { answer: sizes = [], status } = useOwnRequest(pick, getSelectedSize(category?.categoryid));
  const size = pickedSize ?? sizes[0];
  // Depends on status, so other renders during one failure don't repeat the toast. It shows again
  // once status has left "failed" and come back to it.
  useEffect(() => {
    if (status === "failed") showToast();
  }, [status]);

  const ctaLabel = usable(texts.ctaLabel);
  // Has to stay below the hooks, because React needs the same hooks in the same order on each
  // render.
  if (!ctaLabel || categories.length === 0) return null;
  // The button is disabled until there are both a category and a size, so the empty fallbacks here
  // don't reach the list.
  const openList = () =>
    openPLPScreen(navigationRef, {
      prefillItems: [
        { label: PLP_CONSTANTS.SIZE_AVAILABLE, value: size ?? "" },
        { label: UIStrings.DEFAULT_CATEGORY, value: category?.categoryname ?? "" },
      ],
      category,
      cid: category?.categoryid,
      size,
    });
  return (
    <View style={s.container}>
      <BannerText isHeading style={s.heading}>
        {texts.title}
      </BannerText>
      <Picker
        label={usable(texts.filterLabelOne)}
        data={categories.map(({ name, categoryid }) => ({ label: name, value: `${categoryid}` }))}
        value={pick?.id}
        onChange={(id) => {
          // Picking the id "12" twice in a row gives the counts 1 and 2, so the second pick is a
          // different value although the id is the same.
          setPick({ id, count: (pick?.count ?? 0) + 1 });
          // Without this, a size picked for the former category would outrank the new one's first
          // size, even where the new category doesn't have it.
          setSize(undefined);
        }}
      />
      <Picker
        label={usable(texts.filterLabelTwo)}
        data={sizes.map((key) => ({ label: key, value: key }))}
        value={size}
        onChange={(key) => setSize(key)}
      />
      <ButtonHighlight
        label={ctaLabel}
        disabled={!category || !size}
        style={s.button}
        textStyle={s.buttonText}
        onPress={openList}
      />
    </View>
  );
}

const shopBySize = sheet(() => ({
  container: {
    gap: 12,
    paddingVertical: 30,
    paddingHorizontal: 20,
    backgroundColor: c.screenBgGray,
  },
  heading: centred(f.kaiseitokuminRegular, 18, c.textBlack3),
  row: { flexDirection: "row", alignItems: "center" },
  labelColumn: { flex: 1.8 },
  pickerColumn: { flex: 3 },
  picker: { borderWidth: 0, paddingHorizontal: 4, backgroundColor: c.fullTransparent },
  pickerText: text(f.kaiseitokuminRegular, 14, c.textBlack3),
  dashes: { flexDirection: "row", overflow: "hidden" },
  dash: { width: 10, height: 1, marginHorizontal: 1, backgroundColor: c.dv_old_gold },
  button: { ...button(undefined, 0), alignSelf: "center", marginTop: 14, borderWidth: 1 },
  buttonText: centred(f.openSansSemiBold, 12, c.textBlack3),
}));
