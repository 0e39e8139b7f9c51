/** Fetches a picture that will soon be shown. */
export function fetchPicture(address: string) {
  // Unlike an image's, this request leaves at once, even in the midst of drawing.
  const link = document.createElement("link");
  Object.assign(link, { rel: "preload", as: "image", fetchPriority: "high", href: address });
  document.head.append(link);
  link.onload = link.onerror = () => link.remove();
}

/** Width to height of a picture. Rejects when it can't be had. */
export async function measurePicture(address: string) {
  const picture = new Image();
  picture.src = address;
  await picture.decode();
  return picture.naturalWidth / picture.naturalHeight;
}
