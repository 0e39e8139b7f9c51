const AGE = 18;

/** The last day on which today's shoppers can have been born. */
export function latestBirthday(today = new Date()) {
  const [year, month, day] = [today.getFullYear() - AGE, today.getMonth(), today.getDate()];
  // 29 February isn't in every year.
  const lastOfMonth = new Date(Date.UTC(year, month + 1, 0)).getUTCDate();
  return new Date(Date.UTC(year, month, Math.min(day, lastOfMonth))).toISOString().slice(0, 10);
}

/** The day as "YYYY-MM-DD". Back ends write a missing one as zeros. */
export const getDOB = (date?: string) => /^[1-9]\d{3}-\d\d-\d\d/.exec(date ?? "")?.[0] ?? "";

/** The day as the shopper reads it; nothing when it is unknown. */
export const renderDobFormat = (date?: string) => getDOB(date).split("-").reverse().join("/");
