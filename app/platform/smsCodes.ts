import { NativeEventEmitter, NativeModules } from "react-native";

/** Android hands over messages that end with the app's own hash, without a permission to read the others. */
type Reader = {
  getHash: () => Promise<string[]>;
  /** Waits for one message, for five minutes at most. */
  getOtp: () => Promise<boolean>;
  addListener: (event: string) => void;
  removeListeners: (count: number) => void;
};
const reader: Reader | undefined = NativeModules.OtpVerify;
const RECEIVED = "com.faizalshap.otpVerify:otpReceived";

/** The app's hash, with which the message of a one-time password has to end. Undefined where messages can't be read. */
export const getSmsHash = async (): Promise<string | undefined> => (await reader?.getHash())?.[0];

/** Passes on the text of the next message that is meant for the app. */
export function onSms(listener: (text: string) => void): () => void {
  if (!reader) return () => {};
  const subscription = new NativeEventEmitter(reader).addListener(RECEIVED, listener);
  reader.getOtp().catch(() => {}); // then the shopper types it
  return () => subscription.remove();
}
