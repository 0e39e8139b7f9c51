import { loadAsync, useFonts } from "expo-font";
import { fontFiles } from "./fontFiles";
import { themeFonts } from "./fonts";

const files = Object.fromEntries(
  Object.entries(fontFiles).map(([name, file]) => [
    themeFonts[name as keyof typeof fontFiles],
    file,
  ]),
);

// Dozens of files, and no page shows before they are there: they come while the app still reads what it has stored.
loadAsync(files).catch(() => {}); // the hook tries again, and tells

/** True once text can be drawn; a face that can't be loaded leaves its texts in the system's own. */
export function useThemeFonts() {
  const [loaded, error] = useFonts(files);
  return loaded || Boolean(error);
}
