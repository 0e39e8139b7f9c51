import { useState } from "react";
import type { PickedImage } from "../../../platform/imagePicker";
import { contactUsSubmitApi, type SupportCaseRequest } from "../../../store/requests/supportCase";
import { useOnce } from "../../../utils/useOnce";
import { refusalOf } from "../state/cases";

/** By then the loader has closed: an iPhone opens or closes only one window at a time. */
const THANKS_AFTER = 1000;

export type Query = ReturnType<typeof useQuery>;

/** What the shopper writes to customer care for a reason, and its way there. */
export function useQuery(reason: string) {
  const [queryText, setQueryText] = useState("");
  const [productImage, setImage] = useState<PickedImage>();
  const [replyMessage, setReplyMessage] = useState("");
  const [isThanking, setThanking] = useState(false);
  const [once, isLocked] = useOnce();

  /** `checkedCase` gives nothing for a form with mistakes. */
  const send = (checkedCase: () => SupportCaseRequest | undefined, onPosted?: () => void) =>
    once(async () => {
      setReplyMessage("");
      const request = checkedCase();
      if (!request) return;
      const refusal = refusalOf(await contactUsSubmitApi({ ...request, productImage }));
      if (refusal) return setReplyMessage(refusal);
      onPosted?.();
      await new Promise((resolve) => setTimeout(resolve, THANKS_AFTER));
      setThanking(true);
    });

  const startAnew = () => {
    setQueryText("");
    setReplyMessage("");
  };

  return {
    reason,
    queryText,
    setQueryText,
    productImage,
    setImage,
    replyMessage,
    isLocked,
    isThanking,
    setThanking,
    send,
    startAnew,
  };
}
