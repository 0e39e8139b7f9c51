/*
 * Lets a customer view and change their shopping preferences. The outer component starts the
 * loading and the inner one shows the form. What is displayed is the stored data with the
 * shopper's unsaved edits laid over it, and the sections report their changes back as such edits.
 * Saving checks the required fields, sends the result and leaves the page on success; after a
 * refusal the edits stay, so the shopper can try again.
 */
import { useNavigation } from "@react-navigation/native";
import { useState } from "react";
import { ScrollView, Text, View } from "react-native";
import { ListButton } from "../../components/buttons/ListButton";
import { DatePicker } from "../../components/inputs/DatePicker";
import { Icon } from "../../components/media/Icon";
import { AccountPage } from "../../components/shopperPage/AccountPage";
import { Loaded, useCustomerLoad } from "../../components/shopperPage/Loaded";
import { preferenceReports } from "../../components/shopperPage/pageReports";
import { Section } from "../../components/shopperPage/Section";
import { pageStyles } from "../../components/shopperPage/styles";
import { prefGenderList } from "../../config/selectionLists";
import { UIStrings } from "../../config/uiStrings";
import { NavigationService } from "../../navigation/service";
import {
  useAppDispatch,
  useCoreUserState,
  useProfileState,
  useUserPreferencesState,
} from "../../store/accessors";
import { themeColors } from "../../theme/palette";
import { showToast } from "../../utils/device/toast";
import { latestBirthday } from "../../utils/text/birthday";
import { parseErrfromList } from "../../utils/text/messages";
import { useOnce } from "../../utils/useOnce";
import { DateField } from "../account/details/DateField";
import { ensureUserInfo } from "../account/state/profileCalls";
import { RadioRow } from "../login/fields/GenderChoice";
import { PhotoCard } from "./sections/PhotoCard";
import { PreferredCategory } from "./sections/PreferredCategory";
import { PreferredColors } from "./sections/PreferredColors";
import { PreferredSize } from "./sections/PreferredSize";
import { ShopMySelfModal } from "./sections/ShopMySelfModal";
import {
  categoriesOf,
  changeOf,
  formOf,
  type PreferenceForm,
  stringToBoolean,
  toggled,
} from "./state/form";
import {
  getPreferedCategoryApi,
  getPreferedColorsApi,
  getUserPreferencesDataApi,
  savePreferencesApi,
} from "./state/preferencesCalls";

/**
 * The id stays exactly as listed, because it is what the form keeps and compares; just the label
 * changes. The entries at index 0 and 1 get a possessive ending, those from index 2 on are shown
 * as they are.
 */
const LINES = prefGenderList.map((id, at) => ({ id: id as string, name: at < 2 ? `${id}'s` : id }));

/** For whom and what the shopper likes to shop, the same in all brands. */
export function ShopPreferencesScreen() {
  const dispatch = useAppDispatch();
  const load = useCustomerLoad(async (customerId) => {
    // Started without waiting, so that it runs alongside the calls below. Its answer is awaited in
    // the return.
    const stored = dispatch(getUserPreferencesDataApi(customerId));
    dispatch(getPreferedColorsApi());
    dispatch(getPreferedCategoryApi(prefGenderList.join()));
    // Loading counts as successful when both the user info and the stored preferences have
    // arrived, since the form is built from these two. The colour and category lists aren't waited
    // for and don't affect the result. If the user info fails, the preferences are no longer
    // awaited.
    return (await dispatch(ensureUserInfo(customerId))) && !!(await stored)?.success;
  });
  return (
    <AccountPage title={UIStrings.SHOP_PREFERRENCES} reports={preferenceReports}>
      <Loaded load={load}>
        <PreferenceProfileAdd />
      </Loaded>
    </AccountPage>
  );
}

function PreferenceProfileAdd() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { customerId } = useCoreUserState();
  const { userInfo } = useProfileState();
  const { userPreferencesData: stored, categoryList, colorList } = useUserPreferencesState();
  // Holds just the fields the shopper has touched. Untouched ones keep following the store, also
  // when its data changes while the page is open.
  const [edits, setEdits] = useState<Partial<PreferenceForm>>({});
  const [isChoosingBrand, setChoosingBrand] = useState(false);
  const [once, isSaving] = useOnce();

  // The merge is shallow: an edited field replaces the stored one as a whole, so an edit to a list
  // must carry the complete new list.
  const form = { ...formOf(stored, userInfo), ...edits };
  // Builds on the latest edits rather than those of this render, so two changes in quick
  // succession are both kept.
  const edit = (change: Partial<PreferenceForm>) =>
    setEdits((before) => ({ ...before, ...change }));
  // A list of one, so a new choice replaces the earlier one.
  const handleGenderCatClick = (line: string) => edit({ inputGenders: [line] });
  // An empty list gives an empty string, which the save below treats as nothing chosen.
  const [gender = ""] = form.inputGenders;
  // The chosen categories of the current line alone. Pressing one toggles it in this list, and the
  // edit then holds a single entry made of this line and the result.
  const categories = categoriesOf(form.inputCategories, gender);
  // Once this flag is set, the date picker is disabled and the stored date can't be edited here.
  const isLocked = stringToBoolean(userInfo.dob_updated);

  // The press is reported even if a check then stops the save. The date of birth is checked before
  // the line, so with both missing the shopper is told of the date first. Callers go through once,
  // whose isSaving disables the button meanwhile.
  async function updatePreferenceClick() {
    preferenceReports.press("update preferences cta");
    if (!form.dateOfBirth) return showToast(UIStrings.ENTER_DOB, "error");
    if (!gender) return showToast(UIStrings.SELECT_PRODUCT_USED, "error");
    const answer = await dispatch(savePreferencesApi({ customerId, ...changeOf(form, stored) }));
    // The answer may come after the shopper has left. Going back then would close whatever page
    // they have moved on to, so it happens just while this one is in focus.
    if (!answer?.success) showToast(parseErrfromList(answer?.msg), "error");
    else if (navigation.isFocused()) NavigationService.goBack(navigation);
  }

  return (
    <ScrollView contentContainerStyle={pageStyles.content}>
      <PhotoCard />
      <Section title={UIStrings.ABOUT_YOURSELF}>
        <Text style={pageStyles.label}>{UIStrings.DOB}</Text>
        <DatePicker
          label={UIStrings.DOB}
          value={form.dateOfBirth}
          maximum={latestBirthday()}
          disabled={isLocked}
          onChange={(dateOfBirth) => edit({ dateOfBirth })}
        >
          <DateField value={form.dateOfBirth} isLocked={isLocked} />
        </DatePicker>
        <View style={pageStyles.row}>
          <Icon name="IC_GIFT" size={18} color={themeColors.textGray2} />
          <Text style={pageStyles.hint}>{`${UIStrings.RECIEVE_SURPRISE}!`}</Text>
        </View>
        <View>
          <Text style={pageStyles.label}>{UIStrings.PRODUCT_USE}</Text>
          <RadioRow
            label={UIStrings.PRODUCT_USE}
            choices={LINES}
            chosen={form.inputGenders}
            onChange={handleGenderCatClick}
          />
        </View>
      </Section>
      <PreferredCategory
        gender={gender}
        offered={categoriesOf(categoryList, gender)}
        chosen={categories}
        onCategorySelect={(name) =>
          edit({ inputCategories: [{ gender, categories: toggled(categories, name) }] })
        }
      />
      <PreferredSize
        gender={gender}
        selectedSize={form.selectedSize}
        setSelectedSize={(selectedSize) => edit({ selectedSize })}
      />
      <PreferredColors
        colorList={colorList}
        selectedColors={form.selectedColors}
        onColorSelect={(name) => edit({ selectedColors: toggled(form.selectedColors, name) })}
      />
      <View style={pageStyles.buttons}>
        <ListButton
          mode="filled"
          buttonText={UIStrings.MYSELF_SHOP}
          onPress={() => {
            preferenceReports.press("shop for myself cta");
            setChoosingBrand(true);
          }}
        />
        <ListButton
          buttonText={UIStrings.UPDATE_PREFERRENCE}
          disabled={isSaving}
          onPress={() => once(updatePreferenceClick)}
        />
      </View>
      <ShopMySelfModal visibility={isChoosingBrand} onChangeVisibility={setChoosingBrand} />
    </ScrollView>
  );
}
