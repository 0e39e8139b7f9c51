import { useEffect, useEffectEvent, useRef, useState } from "react";
import { UIStrings } from "../../../config/uiStrings";
import { useAppDispatch, useCoreState, useLoginState } from "../../../store/accessors";
import { hideLoader, showLoader } from "../../../store/requests/loaderSlice";
import { type Captcha, getCaptchaApi } from "../../../store/requests/sharedRequests";
import { setCaptchaError } from "../../../store/signIn/loginSlice";
import { useNewest } from "../../../utils/newest";
import { onlyDigits } from "../../../utils/text/inputs";
import { useOnce } from "../../../utils/useOnce";

const TRIES = 2;
const LENGTH = 4;

async function fetchCaptcha(): Promise<Captcha | undefined> {
  for (let tries = 0; tries < TRIES; tries++) {
    const answer = await getCaptchaApi();
    if (answer?.success) return answer.results;
  }
}

/** The picture whose digits only people read. What is wrong with them lies in the store: the back end may say it. */
export function useCaptcha() {
  const dispatch = useAppDispatch();
  const { captchaError } = useLoginState();
  const { deviceToken } = useCoreState().deviceData;
  const [captcha, setCaptcha] = useState<Captcha>();
  const [text, setText] = useState("");
  const [once, isLoading] = useOnce();
  const begin = useNewest();
  const newest = useRef<Promise<Captcha | undefined>>(undefined);

  const load = () =>
    once(async () => {
      setCaptcha(undefined);
      setText("");
      dispatch(setCaptchaError(""));
      const isWanted = begin();
      newest.current = fetchCaptcha();
      const loaded = await newest.current;
      setCaptcha(loaded);
      if (!loaded && isWanted()) dispatch(setCaptchaError(UIStrings.CAPTCHA_FAILED));
    });

  // The loader ends with the view, as it would else cover the next page. And a modal one would bar the way out.
  useEffect(() => {
    if (!isLoading) return;
    dispatch(showLoader({ type: "nonmodal" }));
    return () => void dispatch(hideLoader());
  }, [isLoading, dispatch]);

  // The back end knows a captcha only together with the device's token.
  const loadFirst = useEffectEvent(load);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the token only triggers
  useEffect(() => {
    loadFirst();
  }, [deviceToken]);

  return {
    image: captcha?.image,
    text,
    error: captchaError,
    load,
    type(typed: string) {
      setText(onlyDigits(typed).slice(0, LENGTH));
      if (captcha) dispatch(setCaptchaError(""));
    },
    /**
     * The captcha's fields of the request for a password. Waits until the picture has come. If the captcha `isNeeded`
     * and something is missing, it gives nothing and tells the shopper why.
     */
    async answer(isNeeded: boolean) {
      const loaded = await newest.current;
      if (!isNeeded || (loaded && text)) {
        return { captchaText: text, requestId: loaded?.requestId ?? "" };
      }
      const missing = loaded ? "Please enter the captcha to continue." : UIStrings.CAPTCHA_FAILED;
      dispatch(setCaptchaError(missing));
    },
  };
}
