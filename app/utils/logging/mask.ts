const MASK = "******";

// Compared in lower case and without "_" and "-", as every service spells them its own way.
const SECRETS = new Set(
  `authorization cookie setcookie password key securekey apikey cpkey hash sessionid
  otp customerotp captcha socialauthcode authenticationcode authkey gcpin
  cardnumber bin cardbin cardinfo cardexpmonth cardexpyear cardsecuritycode cvv`.split(/\s+/),
);

function isSecret(name: string) {
  const plain = name.toLowerCase().replace(/[_-]/g, "");
  return SECRETS.has(plain) || plain.endsWith("token");
}

function maskedText(text: string): string {
  if (/^\s*[{[]/.test(text)) {
    try {
      return JSON.stringify(masked(JSON.parse(text)));
    } catch {
      // Not JSON after all.
    }
  }
  return text.replace(/([?&])([\w-]+)=([^&#\s"]+)/g, (all, mark: string, name: string) =>
    isSecret(name) ? `${mark}${name}=${MASK}` : all,
  );
}

/**
 * A plain copy for logs in which secrets are covered, however deep they lie: in records, lists, JSON texts and
 * the queries of URLs. It can always be written as JSON.
 */
export function masked<T>(value: T): T {
  return copy(value, []) as T;
}

function copy(value: unknown, above: object[]): unknown {
  if (typeof value === "string") return maskedText(value);
  if (typeof value === "function" || typeof value === "symbol") return undefined;
  if (typeof value !== "object" || value === null) return value;
  if (above.includes(value)) return "[Circular]";
  const path = [...above, value];
  if (Array.isArray(value)) return value.map((item) => copy(item, path));
  if (value instanceof Date) return value.toJSON();
  if (value instanceof Error) {
    const { name, message, stack } = value;
    return copyFields({ ...value, name, message, stack }, path);
  }
  const kind = value.constructor?.name ?? "Object";
  if (kind !== "Object") return `[${kind}]`;
  return copyFields(value, path);
}

const copyFields = (fields: object, path: object[]) =>
  Object.fromEntries(
    Object.entries(fields).map(([name, field]) => [
      name,
      field && isSecret(name) ? MASK : copy(field, path),
    ]),
  );
