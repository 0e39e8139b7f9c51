const NO_ADDRESS = "*****@mail.example";

/** Enough of an address for its owner to know it. */
export function maskedEmail(email = "") {
  const [name, domain] = email.split("@");
  if (!name || !domain) return NO_ADDRESS;
  const kept = name.slice(0, Math.min(3, Math.floor(name.length / 2)));
  return `${kept.padEnd(name.length, "*")}@${domain}`;
}

/** Never more than the last four digits, however the service wrote the number. */
export const maskedCardNumber = (number = "") =>
  `************${number.slice(number.lastIndexOf("-") + 1).slice(-4)}`;
