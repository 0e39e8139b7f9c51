import { useEffect, useEffectEvent, useState } from "react";
import { useNewest } from "../../../utils/newest";
import { getTNBProductZoomImage, type TnbPreviewRequest } from "../state/previewService";

/** The close-up for the newest request. It stays while there is none, or when that one fails. */
export function useZoomImage(request: TnbPreviewRequest | false) {
  const [image, setImage] = useState<string>();
  const begin = useNewest();
  const refresh = () => {
    if (!request) return;
    const isNewest = begin();
    getTNBProductZoomImage(request).then(
      (address) => isNewest() && setImage(address),
      () => {},
    );
  };
  const changed = useEffectEvent(refresh);
  const asked = JSON.stringify(request);
  // biome-ignore lint/correctness/useExhaustiveDependencies: only triggers
  useEffect(() => changed(), [asked]);
  return { image, refresh };
}
