/** Only iOS asks before an app may recognise the phone in other apps. */
export async function requestTrackingPermission() {}
