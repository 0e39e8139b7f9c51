// Device services that tests can't have, replaced by plain ones in memory.
const memoryStore = () => {
  // Each call closes over a Map of its own, so the plain and the secure storage can hold the same
  // key without mixing their values.
  const texts = new Map();
  return {
    // A key that was never written reads as null, not as the Map's undefined.
    read: async (key) => texts.get(key) ?? null,
    write: async (key, text) => void texts.set(key, text),
    remove: async (key) => void texts.delete(key),
    keys: async () => [...texts.keys()],
  };
};
jest.mock("../app/platform/storage", () => ({ storage: memoryStore() }));
jest.mock("../app/platform/secureStorage", () => ({ secureStorage: memoryStore() }));
// The subscription returns a function that does nothing, so callers can still unsubscribe.
jest.mock("../app/platform/network", () => ({
  isOnline: jest.fn(() => true),
  onConnectionChange: jest.fn(() => () => {}),
}));
jest.mock("../app/platform/device", () => ({
  PLATFORM: globalThis.PHONE ?? "android",
  // These fixed values keep whatever is derived from the device the same on every computer.
  getBundleId: () => "com.mallora.qelmallora",
  getAppVersion: () => "1.0.0",
  getUniqueId: async () => "test-device",
}));
jest.mock("../app/platform/links", () => ({
  getLaunchLink: jest.fn(async () => null),
  onLink: jest.fn(() => () => {}),
  canOpenUrl: jest.fn(async () => true),
  openUrl: jest.fn(async () => {}),
  openSettings: jest.fn(),
}));
jest.mock("../app/platform/picture", () => ({ fetchPicture: jest.fn() }));
jest.mock("../app/platform/fileParts", () => ({
  // The blob holds the text of the URI itself, so the form gets a named part without any file
  // being read.
  appendFile: async (form, field, { uri, type, fileName }) =>
    form.append(field, new Blob([uri], { type }), fileName),
}));
jest.mock("../app/platform/toast", () => ({ toast: jest.fn() }));
jest.mock("../app/platform/alert", () => ({ systemAlert: jest.fn() }));
jest.mock("../app/platform/clipboard", () => ({ copyText: jest.fn(async () => true) }));
jest.mock("../app/platform/share", () => ({ share: jest.fn(async () => true) }));
jest.mock("../app/platform/location", () => ({ hasLocationPermission: jest.fn(async () => true) }));
jest.mock("../app/platform/credentialBridge", () => {
  // One store serves both functions under the same key, so stored credentials can be read back;
  // before the first write the answer is null.
  const shared = memoryStore();
  return {
    readCredentials: () => shared.read("userData"),
    storeCredentials: (text) => shared.write("userData", text),
  };
});
// Sign-in is reported as unavailable, and a request made anyway resolves with a refusal instead of
// throwing.
jest.mock("../app/platform/googleAccount", () => ({
  hasGoogleSignIn: jest.fn(() => false),
  requestGoogleAccount: jest.fn(async () => ({ refusal: "cancelled" })),
  leaveGoogle: jest.fn(async () => {}),
}));
jest.mock("../app/platform/appleAccount", () => ({
  hasAppleSignIn: jest.fn(() => false),
  requestAppleAccount: jest.fn(async () => undefined),
}));
jest.mock("../app/platform/smsCodes", () => ({
  getSmsHash: jest.fn(async () => undefined),
  onSms: jest.fn(() => () => {}),
}));
// The `__esModule` mark makes a default import receive the string, which React then draws as a
// plain element of that name.
jest.mock("@react-native-community/datetimepicker", () => ({
  __esModule: true,
  default: "DateTimePicker",
}));
jest.mock("expo-video", () => ({
  // The player has just enough methods for callers to start it, pause it and remove a listener.
  useVideoPlayer: () => ({
    play: () => {},
    pause: () => {},
    addListener: () => ({ remove: () => {} }),
  }),
  VideoView: () => null,
}));
