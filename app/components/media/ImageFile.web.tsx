import type { CSSProperties } from "react";
import type { ImageFileProps } from "./ImageFile";

const whole: CSSProperties = { position: "absolute", inset: 0, width: "100%", height: "100%" };

export const ImageFile = ({
  address,
  fit,
  priority,
  label = "",
  onError,
  ...rest
}: ImageFileProps) => (
  <img
    {...rest}
    key={address} // a new picture never begins with the old one
    src={address}
    alt={label}
    decoding="async"
    draggable={false}
    fetchPriority={priority === "normal" ? "auto" : priority}
    onError={({ currentTarget }) => {
      currentTarget.style.visibility = "hidden"; // else browsers show their sign for a broken picture
      onError();
    }}
    style={{ ...whole, objectFit: fit }}
  />
);
