import { NativeModules } from "react-native";
import { PLATFORM } from "./device";
import { secureStorage } from "./secureStorage";

/** What the native shells offer: one encrypted text that all the maker's apps on the phone can read. */
type Answer = { userIdentity?: string } | "No value found" | null;
type Bridge = { read: () => Promise<Answer>; store: (text: string) => Promise<unknown> };

function nativeBridge(): Bridge | undefined {
  const { CredentialBridge, CredentialBridgeIos } = NativeModules;
  if (PLATFORM === "ios" && CredentialBridgeIos) {
    return { read: CredentialBridgeIos.toReadNative, store: CredentialBridgeIos.toStoreNative };
  }
  if (PLATFORM === "android" && CredentialBridge) {
    return { read: CredentialBridge.readFromAllApps, store: CredentialBridge.storeCredentials };
  }
}

// A shell without the bridge remembers the text for this app alone.
const KEY = "userData";
const ownBridge: Bridge = {
  read: async () => ({ userIdentity: (await secureStorage.read(KEY)) ?? undefined }),
  store: (text) => secureStorage.write(KEY, text),
};

const bridge = () => nativeBridge() ?? ownBridge;

export async function readCredentials(): Promise<string | undefined> {
  const answer = await bridge().read();
  return typeof answer === "object" ? answer?.userIdentity : undefined;
}

export const storeCredentials = (text: string) => bridge().store(text);
