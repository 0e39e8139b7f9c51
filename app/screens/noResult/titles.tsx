/*
 * Holds the titles of the no-result page for the two brands that have their own, tlm and klv. Both
 * take the type to tell a fruitless search from an empty list, and both can be drawn without any
 * CMS data.
 */
import { Text, View } from "react-native";
import { sorry_image as SorryImage } from "../../assets/images/apologies";
import { BannerText } from "../../cms/widgets/parts/BannerText";
import { resultStyles } from "../../components/loading/NoResultTitle";
import { UIStrings } from "../../config/uiStrings";
import { useAppTheme } from "../../theme/brandTheme";
import type { AemComponent } from "../../utils/cms";

/** "" when a search found nothing, "empty" for a list without products. */
export type NoResultType = "" | "empty";

type Props = { componentData?: AemComponent; type: NoResultType };

/**
 * A search gets the picture, the large apology and its own description. An empty list gets no
 * picture, the plain apology and the same description that klv uses.
 */
export function NoResultTitleTLM({ type }: Props) {
  const { colors, fonts } = useAppTheme();
  const s = resultStyles(colors, fonts);
  const isSearch = type === "";
  return (
    <View>
      {isSearch && (
        <View style={s.sorryImageStyle}>
          <SorryImage width={200} height={100} />
        </View>
      )}
      <Text role="heading" style={isSearch ? s.sorryTLM : s.titleTLM}>
        {isSearch ? UIStrings.SORRY_TLM_TITLE : UIStrings.SORRY}
      </Text>
      <Text style={s.descriptionTLM}>
        {isSearch ? UIStrings.SORRY_TLM_CONTENT : UIStrings.SORRY_KLV_CONTENT}
      </Text>
    </View>
  );
}

/**
 * Heading and description are the same for both types. Only a search adds the CMS title, which is
 * undefined when the page didn't come and no component was passed.
 */
export function NoResultTitleKLV({ componentData, type }: Props) {
  const { colors, fonts } = useAppTheme();
  const s = resultStyles(colors, fonts);
  return (
    <View>
      <Text role="heading" style={s.sorryKLV}>
        {UIStrings.SORRY_TXT}
      </Text>
      <Text style={s.descriptionKLV}>{UIStrings.SORRY_KLV_CONTENT}</Text>
      {type === "" && <BannerText style={s.titleKLV}>{componentData?.title}</BannerText>}
    </View>
  );
}
