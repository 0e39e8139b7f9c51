import { useEffect, useEffectEvent, useRef, useState } from "react";
import { getTNBProductZoomImage, type TnbPreviewRequest } from "../state/previewService";

/** The close-up for the newest request. It stays while there is none, or when that one fails. */
export function useZoomImage(request: TnbPreviewRequest | false) {
  const [image, setImage] = useState<string>();
  const newest = useRef(0);
  const refresh = () => {
    if (!request) return;
    const turn = ++newest.current;
    getTNBProductZoomImage(request).then(
      (address) => turn === newest.current && setImage(address),
      () => {},
    );
  };
  const changed = useEffectEvent(refresh);
  const asked = JSON.stringify(request);
  // biome-ignore lint/correctness/useExhaustiveDependencies: only triggers
  useEffect(() => changed(), [asked]);
  return { image, refresh };
}
