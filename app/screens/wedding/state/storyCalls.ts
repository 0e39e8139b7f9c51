/*
 * Sends a wedding story in two calls: the photo goes first, and the story then carries the name
 * that the upload gave. Both run as customer requests of one slice and reduce the answer to what
 * the form has to know, a name or a yes or no.
 */
import * as v from "valibot";
import { API_CONSTANTS } from "../../../api/constants";
import { text } from "../../../api/reading";
import { postDataApi, postFormDataApi } from "../../../api/requests";
import { BrandConstants } from "../../../config/brandConstants";
import { appendFile, type PickedFile } from "../../../platform/fileParts";
import { customerRequest } from "../../../store/requests/customerRequest";
import type { AppThunk } from "../../../store/store";
import { showToast } from "../../../utils/device/toast";
import { parseErrfromList } from "../../../utils/text/messages";

const slice = "BWPostStory";
/**
 * An upload reported as a success but without a name, or with an empty one, doesn't pass, since a
 * story couldn't refer to it.
 */
const uploadReader = v.looseObject({ image: v.pipe(text, v.nonEmpty()) });

/** Gives the name under which a story can refer to the photo; nothing when it didn't arrive. */
export const postImageUploadApi =
  (photo: PickedFile, customerId: number): AppThunk<Promise<string | undefined>> =>
  async (dispatch) => {
    const call = async () => {
      const form = new FormData();
      // Has to be awaited, or the form could leave without its photo.
      await appendFile(form, "profileImage", photo);
      form.append("shopid", String(BrandConstants.BRAND_ID_ULMORA));
      form.append("customerId", String(customerId));
      // Without it the photo would become the profile picture.
      form.append("isBollywoodWeddingPage", "true");
      return postFormDataApi<{ image: string }>(API_CONSTANTS.USER_PROFILE_UPDATE_PIC, form);
    };
    const answer = await dispatch(
      customerRequest({ slice, thunk: "postImageUploadApi", reader: uploadReader, call }),
    );
    // No toast here, unlike for the story: the caller learns of the failure from the missing name.
    return answer?.success ? answer.results?.image : undefined;
  };

type Story = {
  coupleNames: string;
  story: string;
  weddingstoryImage: string;
  customerMobile?: string;
};

/** Whether the story was accepted. If not, the shopper is told. */
export const submitStoryApi =
  (story: Story): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const call = () => postDataApi(API_CONSTANTS.USER_WEDDING_STORY, story);
    const answer = await dispatch(customerRequest({ slice, thunk: "submitStoryApi", call }));
    // When no answer came there is no message to parse, so the parser is passed over.
    if (!answer?.success) showToast(answer && parseErrfromList(answer.msg), "error");
    return !!answer?.success;
  };
