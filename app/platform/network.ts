import NetInfo from "@react-native-community/netinfo";

// Only a definite "no" counts: while the phone is still finding out, requests may go.
let online = true;
NetInfo.addEventListener(({ isConnected }) => {
  online = isConnected !== false;
});

export const isOnline = () => online;

export const onConnectionChange = (listener: (online: boolean) => void) =>
  NetInfo.addEventListener(({ isConnected }) => listener(isConnected !== false));
