import { useRef, useState } from "react";
import { UIStrings } from "../../../config/uiStrings";
import { useAppDispatch } from "../../../store/accessors";
import { type FieldError, profileValidation } from "../../../store/signIn/profileValidation";
import { isEmail, isName, typedEmail, typedName } from "../../../utils/text/inputs";

export type Person = { firstName: string; lastName: string; email: string };
export type Mistakes = Partial<Record<keyof Person, string>>;

const SHORTEST_NAME = 3;

const nameMistake = (name: string, notAName: string, tooShort: string) => {
  if (!name) return notAName;
  if (name.length < SHORTEST_NAME) return tooShort;
  return isName(name) ? undefined : notAName;
};

export const emailMistake = (email: string) => {
  if (!email) return UIStrings.NOTIFY_EMAIL;
  return isEmail(email) ? undefined : UIStrings.EMAIL_ERROR;
};

export function checkValidaion({ firstName, lastName, email }: Person): Mistakes {
  const { ENTER_FIRST_NAME, FIRST_NAME_ERROR_MIN_CHAR } = UIStrings;
  const { ENTER_LAST_NAME, LAST_NAME_ERROR_MIN_CHAR } = UIStrings;
  return {
    firstName: nameMistake(firstName, ENTER_FIRST_NAME, FIRST_NAME_ERROR_MIN_CHAR),
    lastName: nameMistake(lastName, ENTER_LAST_NAME, LAST_NAME_ERROR_MIN_CHAR),
    email: emailMistake(email),
  };
}

const FIELDS: Record<string, keyof Person> = {
  "/firstname": "firstName",
  "/lastname": "lastName",
  "/email": "email",
};

/** What the back end finds wrong, by field. It also judges fields that no form shows. */
const mistakesOf = (errors: FieldError[] | null): Mistakes =>
  Object.fromEntries(
    (errors ?? []).flatMap(({ instancePath, message }) => {
      const field = FIELDS[instancePath];
      return field ? [[field, message]] : [];
    }),
  );

const CLEANED = { firstName: typedName, lastName: typedName, email: typedEmail };

/** Whose details they are; a newcomer has only a number. */
type Owner = { mobileNo?: string; custId?: number; cartId?: number };

/** `wrong` is the first field with a mistake. Without an answer from the back end it isn't known whether there are more. */
export type Verdict = { wrong?: keyof Person; isKnown: boolean };

const firstOf = (mistakes: Mistakes) =>
  (["firstName", "lastName", "email"] as const).find((field) => mistakes[field]);

/** Name and address of the shopper, for every form that asks for them. Untouched fields follow what is `known`. */
export function usePersonForm(known: Person) {
  const dispatch = useAppDispatch();
  const [typed, setTyped] = useState<Partial<Person>>({});
  const person = { ...known, ...typed };
  const [mistakes, setMistakes] = useState<Mistakes>({});
  const typedSince = useRef(new Set<keyof Person>());

  /** Asks only the back end. What it finds wrong with fields that were changed meanwhile is dropped. */
  const ask = async (owner: Owner, { firstName, lastName, email }: Person): Promise<Verdict> => {
    typedSince.current.clear();
    const fields = { firstname: firstName, lastname: lastName, email };
    const errors = await dispatch(profileValidation({ ...owner, ...fields }));
    const found = mistakesOf(errors);
    for (const field of typedSince.current) delete found[field];
    setMistakes(found);
    return { wrong: firstOf(found), isKnown: errors !== null };
  };

  return {
    person,
    mistakes,
    setMistakes,
    ask,
    type: (field: keyof Person) => (text: string) => {
      typedSince.current.add(field);
      setTyped((before) => ({ ...before, [field]: CLEANED[field](text) }));
      setMistakes((before) => ({ ...before, [field]: undefined }));
    },
    /** Asks the back end only about what looks right here. */
    async check(owner: Owner, judged = person): Promise<Verdict> {
      const found = checkValidaion(judged);
      setMistakes(found);
      const wrong = firstOf(found);
      return wrong ? { wrong, isKnown: true } : ask(owner, judged);
    },
  };
}
