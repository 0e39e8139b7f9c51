export type Instant = Date | string | number;

const SECOND = 1000;
export const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

/** Milliseconds since 1970, NaN when there is no telling. A text without a zone means the phone's time. */
export function toTime(value?: Instant | null): number {
  if (typeof value !== "string") return value == null ? Number.NaN : Number(value);
  const text = value.trim();
  // Engines disagree about a blank between date and time, and take a bare date for UTC.
  if (/^\d{4}-\d\d-\d\d$/.test(text)) return Date.parse(`${text}T00:00`);
  return Date.parse(text.replace(/^(\d{4}-\d\d-\d\d) +(?=\d)/, "$1T"));
}

export const isNowBetween = (start: Instant, end: Instant) =>
  toTime(start) < Date.now() && Date.now() < toTime(end);

export const numberPad = (value: number) => (value < 10 ? `0${value}` : value);

export const msToTime = (duration: number) => ({
  days: Math.floor(duration / DAY),
  hrs: Math.floor((duration % DAY) / HOUR),
  min: Math.floor((duration % HOUR) / MINUTE),
  sec: Math.floor((duration % MINUTE) / SECOND),
});

export const hoursBetweenDates = (first: Instant, second: Instant) =>
  (toTime(second) - toTime(first)) / HOUR;

export const isMinutesDifference = (first: number, second: number, minutes = 10) =>
  Math.abs(first - second) <= minutes * MINUTE;

/** Whole years since the date; empty when it is missing or unreadable. */
export function getAge(birthday?: Instant | null) {
  const elapsed = new Date(Date.now() - toTime(birthday));
  return birthday && !Number.isNaN(elapsed.getTime())
    ? Math.abs(elapsed.getUTCFullYear() - 1970)
    : "";
}

const MONTHS = "Jan Feb Mar Apr May Jun Jul Aug Sep Oct Nov Dec".split(" ");

/** "05 Dec"; empty when the date is missing or unreadable. */
export function getDateDDMMM(value?: Instant | null) {
  const date = new Date(toTime(value));
  const month = MONTHS[date.getMonth()];
  return month ? `${numberPad(date.getDate())} ${month}` : "";
}

/** "05 Dec 2026"; empty when the date is missing or unreadable. */
export function getDateDDMMMYYYY(value?: Instant | null) {
  const day = getDateDDMMM(value);
  return day && `${day} ${new Date(toTime(value)).getFullYear()}`;
}

/** "Dec 05, 2026"; empty when the date is missing or unreadable. */
export const renderMMMDDYYYY = (value?: Instant | null) =>
  getDateDDMMMYYYY(value).replace(/^(\d+) (\w+)/, "$2 $1,");

const dayOf = (value?: Instant | null) => new Date(toTime(value)).setHours(0, 0, 0, 0);

/** Both days count whole, in the phone's time. */
export const isTodayinRange = (from?: Instant | null, till?: Instant | null) =>
  dayOf(from) <= dayOf(Date.now()) && dayOf(Date.now()) <= dayOf(till);

/** Whether the date lies more than so many days away. One that is unreadable doesn't. */
export const isDayExpired = (date: Instant | null | undefined, days: number) =>
  Math.abs(Date.now() - toTime(date)) > days * DAY;

/** The same time of day, so many days from now. */
export function inDays(days: number) {
  const date = new Date();
  date.setDate(date.getDate() + days);
  return date;
}
