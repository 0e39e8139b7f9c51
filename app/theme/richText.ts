import { themeColors } from "./palette";

const bare = { color: themeColors.white, margin: 0, padding: 0 } as const;

/** How the rich texts of dark banners are drawn. */
export const getDefaultUtlis = () => ({
  tagsStyles: {
    p: { ...bare, textAlign: "center" },
    b: bare,
    a: { ...bare, textDecorationColor: themeColors.white },
  } as const,
  classesStyles: {},
});
