/** Only Android has a question of its own for notifications; on iOS the push service asks. */
export async function requestNotificationPermission() {}
