import { Asset } from "expo-asset";
import { fontFiles } from "./fontFiles";
import { themeFonts } from "./fonts";

// Declared, not loaded: the browser fetches a face when a text first needs it, and shows the text meanwhile.
const style = document.createElement("style");
style.textContent = Object.entries(fontFiles)
  .map(([name, file]) => {
    const [family] = themeFonts[name as keyof typeof fontFiles].split(",");
    const { uri } = Asset.fromModule(file);
    return `@font-face{font-family:${family};src:url("${uri}");font-display:swap}`;
  })
  .join("");
document.head.append(style);

export const useThemeFonts = () => true;
