import { useFonts } from "expo-font";
import { fontFiles } from "./fontFiles";
import { themeFonts } from "./fonts";

const files = Object.fromEntries(
  Object.entries(fontFiles).map(([name, file]) => [
    themeFonts[name as keyof typeof fontFiles],
    file,
  ]),
);

/** True once text can be drawn; a face that can't be loaded leaves its texts in the system's own. */
export function useThemeFonts() {
  const [loaded, error] = useFonts(files);
  return loaded || Boolean(error);
}
