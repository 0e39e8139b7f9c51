/** Fetches a picture that will soon be shown. */
export function fetchPicture(address: string) {
  // Unlike an image's, this request leaves at once, even in the midst of drawing.
  const link = document.createElement("link");
  Object.assign(link, { rel: "preload", as: "image", fetchPriority: "high", href: address });
  document.head.append(link);
  link.onload = link.onerror = () => link.remove();
}
