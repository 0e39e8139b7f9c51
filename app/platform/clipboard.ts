/** Loaded when something is first copied. */
export const copyText = async (text: string) =>
  (await import("expo-clipboard")).setStringAsync(text);
