/*
 * Draws the form for a wedding's story, for guests and signed-in customers alike. Texts, photo,
 * errors and the stage come from useStoryForm; this component turns the stage and the login into
 * what can be pressed, edited or seen. A picked photo goes to form.choose and the button calls
 * form.submit. For a guest the same buttons open the login, and a panel covers the fields.
 */
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { button, centred, text } from "../../../cms/widgets/parts/shapes";
import { ButtonHighlight } from "../../../components/buttons/ButtonHighlight";
import { Touch } from "../../../components/buttons/Touch";
import { Input } from "../../../components/inputs/Input";
import { Picture } from "../../../components/media/Picture";
import { SvgUriView } from "../../../components/media/SvgUriView";
import { ImagePickerModal } from "../../../components/overlays/ImagePickerModal";
import { SpokenText, SpokenView } from "../../../components/texts/Spoken";
import { UIStrings as T } from "../../../config/uiStrings";
import { useAppDispatch, useCoreUserState } from "../../../store/accessors";
import { showLoginModal } from "../../../store/signIn/loginSlice";
import { themeFonts as f } from "../../../theme/fonts";
import { themeColors as c } from "../../../theme/palette";
import { getIconSrc } from "../../../utils/catalogue/images";
import { useStoryForm } from "./useStoryForm";

/**
 * Limits the input and stands in the counter below it, so the two agree: "It rained." shows
 * 10/200.
 */
const LONGEST = 200;

/** A signed-in shopper shares a wedding's story and photo. Each customer starts with an empty form. */
export const BWPostStory = () => <StoryForm key={useCoreUserState().customerId} />;

/**
 * Apart from BWPostStory because a key works only from outside. When the customer changes, React
 * drops this component with all its state, an open picker included, and mounts a new one.
 */
function StoryForm() {
  const dispatch = useAppDispatch();
  const { isLoggedIn } = useCoreUserState();
  const form = useStoryForm();
  const [isPicking, setPicking] = useState(false);
  // Without a photoUri the box shows a placeholder, whole and with padding, and the picture has no
  // label. With one, the photo fills the box, cropped where its shape differs.
  const { photoUri, stage } = form;
  const signIn = () => dispatch(showLoginModal());
  // Shared by the box and the row below it, so both react alike. The photo can be changed only
  // while writing: once the story is on its way, another photo on show would no longer be the one
  // that was submitted.
  const upload = {
    disabled: stage !== "writing",
    onPress: isLoggedIn ? () => setPicking(true) : signIn,
  };
  // Both fields need a login and the writing stage. During sending and after acceptance the texts
  // stay in view but fixed, so the shopper sees what was sent.
  const input = {
    editable: isLoggedIn && stage === "writing",
    placeholderTextColor: c.bw_border,
  };
  // The guest's fields are made transparent and not left out, because they give the area its
  // height and the login panel on top fills just that area. Submit is disabled only during
  // sending; with fields missing it can still be pressed, and the message above it then says so.
  // After acceptance the thanks take its place and the upload row goes, while the photo stays.
  return (
    <View style={s.container}>
      <Text role="heading" style={s.titleText}>
        {T.BW_POST_STORY_TITLE}
      </Text>
      <Touch label={T.UPLOAD_PHOTO} {...upload} style={[s.imageBox, !photoUri && s.emptyBox]}>
        <Picture
          source={photoUri ?? getIconSrc("weddingStoryImage.png?auto=format")}
          fit={photoUri ? "cover" : "contain"}
          label={photoUri && T.BW_YOUR_PHOTO}
          style={s.uploadImage}
        />
      </Touch>
      {stage !== "accepted" && (
        <Touch {...upload} style={s.uploadTouchableView}>
          <SvgUriView uri={getIconSrc("imageUploadIcon.svg")} width={32} height={32} />
          <View>
            <Text style={s.picHead}>{photoUri ? T.CHANGE_PICTURE : T.UPLOAD_PICTURE}</Text>
            <Text style={s.label}>{T.BW_MAXIMUM_SIZE}</Text>
          </View>
        </Touch>
      )}
      {!!form.photoError && <SpokenText style={s.error}>{`*${form.photoError}`}</SpokenText>}

      <View style={s.txtInputCont}>
        {/* Nothing shines through the guest's texts. */}
        <View style={[s.fields, !isLoggedIn && s.covered]}>
          <Text style={s.label}>{T.BW_COUPLE_NAMES}</Text>
          <Input
            {...input}
            aria-label={T.BW_COUPLE_NAMES}
            placeholder={T.BW_COUPLE_NAMES_HINT}
            autoCapitalize="words"
            value={form.coupleNames}
            onChangeText={form.setCoupleNames}
            style={s.input}
          />
          <Text style={s.label}>{T.BW_JOURNEY}</Text>
          <Input
            {...input}
            aria-label={T.BW_JOURNEY}
            placeholder={T.BW_JOURNEY_HINT}
            multiline
            maxLength={LONGEST}
            value={form.story}
            onChangeText={form.setStory}
            style={[s.input, s.thoughtsTextInput]}
          />
          <Text style={s.thoughtsCountTxt}>{`${form.story.length}/${LONGEST} characters`}</Text>
        </View>
        {!isLoggedIn && (
          <View style={s.nonLoginContainer}>
            <Text style={s.surfaceTitle}>{T.BW_GUEST_TITLE}</Text>
            <Text style={s.surfaceContent}>{T.BW_GUEST_TEXT}</Text>
            <StoryButton label={T.BW_LOG_IN} onPress={signIn} />
          </View>
        )}
      </View>

      {form.lacksFields && <SpokenText style={s.error}>{T.BW_FIELDS_MISSING}</SpokenText>}
      {stage === "accepted" ? (
        <SpokenView style={s.bottomContFinal}>
          <Text style={s.surfaceTitle}>{T.BW_THANKS}</Text>
          <Text style={s.surfaceContent}>{T.BW_THANKS_TEXT}</Text>
        </SpokenView>
      ) : (
        <StoryButton
          label={T.BW_SUBMIT}
          disabled={stage === "sending"}
          onPress={isLoggedIn ? form.submit : signIn}
        />
      )}
      <ImagePickerModal
        visibility={isPicking}
        onChangeVisibility={setPicking}
        title={T.UPLOAD_PHOTO}
        onImageSelect={form.choose}
      />
    </View>
  );
}

/**
 * Serves the login and the submit button. The styles come after the spread and aren't among the
 * props, so the two can't drift apart in looks.
 */
const StoryButton = (props: { label: string; disabled?: boolean; onPress: () => void }) => (
  <ButtonHighlight {...props} style={s.button} textStyle={s.btnTxt} underlayColor={c.bw_btn_Txt} />
);

/**
 * The photo box takes its height from its width: 150 wide makes 125 high. The login panel's margin
 * of -8 lets it reach beyond the fields on each side, which leaves 12 of the container's 20 to the
 * edge. Its own padding of 20 keeps the texts inside.
 */
const s = StyleSheet.create({
  container: {
    alignItems: "center",
    gap: 16,
    paddingVertical: 30,
    paddingHorizontal: 20,
    backgroundColor: c.bw_bg_green,
  },
  titleText: centred(f.cabin_bold, 16, c.textWhite),
  imageBox: {
    width: "45%",
    aspectRatio: 1.2,
    borderWidth: 2,
    borderStyle: "dotted",
    borderColor: c.bw_border,
  },
  emptyBox: { padding: 15 },
  uploadImage: { flex: 1, backgroundColor: c.fullTransparent },
  uploadTouchableView: { flexDirection: "row", alignItems: "center", gap: 10 },
  picHead: text(f.cabin_bold, 16, c.textWhite),
  label: text(f.cabin, 14, c.textWhite),
  // Red can't be read on the form's gold.
  error: centred(f.cabin, 12, c.textError, {
    paddingVertical: 6,
    paddingHorizontal: 10,
    backgroundColor: c.white,
  }),
  txtInputCont: { alignSelf: "stretch" },
  fields: { gap: 8 },
  covered: { opacity: 0 },
  input: text(f.cabin, 14, c.textWhite, {
    borderColor: c.bw_border,
    backgroundColor: c.fullTransparent,
  }),
  thoughtsTextInput: { height: 140, paddingTop: 12, textAlignVertical: "top" },
  thoughtsCountTxt: text(f.cabin, 12, c.textWhite, { textAlign: "right" }),
  nonLoginContainer: {
    ...StyleSheet.absoluteFill,
    justifyContent: "center",
    gap: 12,
    margin: -8,
    padding: 20,
    borderRadius: 8,
    backgroundColor: c.bw_bg_green_nonLogin,
  },
  surfaceTitle: centred(f.cabin_bold, 18, c.textWhite),
  surfaceContent: centred(f.cabin, 12, c.textWhite),
  bottomContFinal: { gap: 6 },
  button: { ...button(c.white, 5), alignSelf: "center", minHeight: 44 },
  btnTxt: centred(f.cabin_bold, 14, c.bw_btn_Txt),
});
