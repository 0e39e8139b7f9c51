import type { ComponentProps } from "react";
import { Picture, type PictureFit, type PictureSource } from "./Picture";

type Props = Omit<ComponentProps<typeof Picture>, "source" | "fit"> & {
  imageSource: PictureSource;
  resizeMode?: PictureFit;
};

export const ImageView = ({ imageSource, resizeMode, ...rest }: Omit<Props, "children">) => (
  <Picture source={imageSource} fit={resizeMode} {...rest} />
);

/** The children stand on the picture, and on the style's own background when there is none. */
export const ImageBackgroundView = ({ imageSource, resizeMode, ...rest }: Props) => (
  <Picture source={imageSource} fit={resizeMode} {...rest} />
);
