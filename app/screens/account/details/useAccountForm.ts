/*
 * Holds the form for editing the shopper's details and saves it. Names and e-mail live in the
 * shared person form, gender and birthday in local state, and whatever is untouched comes from the
 * user record. A new record starts a check by the back end, and `save` passes through local
 * checks, then the back end's, before it sends the update.
 */
import { useEffect, useEffectEvent, useState } from "react";
import { UIStrings } from "../../../config/uiStrings";
import {
  useAccountDetailsState,
  useAppDispatch,
  useCoreUserState,
  useProfileState,
} from "../../../store/accessors";
import { showToast } from "../../../utils/device/toast";
import { toId } from "../../../utils/ids";
import { getDOB } from "../../../utils/text/birthday";
import { parseErrfromList } from "../../../utils/text/messages";
import {
  emailMistake,
  type Mistakes,
  type Person,
  usePersonForm,
} from "../../login/state/personForm";
import { updateUserProfileApi } from "../state/accountDetailsCalls";

/**
 * Counted after trimming: "Jo" is refused and "Joy " passes.
 */
const SHORTEST_FIRST_NAME = 3;

/** Milder than the sign-up's checks: the rest is for the back end to judge. */
const checkValidaion = ({ firstName, lastName, email }: Person): Mistakes => ({
  firstName:
    firstName.length < SHORTEST_FIRST_NAME ? UIStrings.FIRST_NAME_ERROR_MIN_CHAR : undefined,
  lastName: lastName ? undefined : UIStrings.LAST_NAME_ERROR_MIN_CHAR,
  email: emailMistake(email),
});

/** The shopper's details. What they haven't touched follows the user record. */
export function useAccountForm() {
  const dispatch = useAppDispatch();
  const { customerId, cartId } = useCoreUserState();
  const { userInfo } = useProfileState();
  const { updateEmail } = useAccountDetailsState();
  // An address changed in this session wins over the one in the user record, which may still hold
  // the old one.
  const names = usePersonForm({
    firstName: userInfo.firstname ?? "",
    lastName: userInfo.lastname ?? "",
    email: updateEmail || userInfo.email || "",
  });
  // The state stays undefined until the shopper chooses, and the default then reads the record
  // afresh on each render. Copying the record into the state instead would freeze the first one
  // loaded.
  const [gender = toId(userInfo.id_gender), setGender] = useState<number>();
  const [dateOfBirth = getDOB(userInfo.birthday), setDateOfBirth] = useState<string>();
  const [wasTried, setTried] = useState(false);
  const mobileNo = userInfo.customer_mobile ?? "";
  const { firstName, lastName, email } = names.person;
  const person = { firstName: firstName.trim(), lastName: lastName.trim(), email };
  const owner = { custId: customerId, cartId };

  // An effect event sees the latest names and ids without being a dependency, so typing doesn't
  // set off the check.
  const fetchValidateProfile = useEffectEvent(() => names.ask(owner, person));
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new record only triggers
  useEffect(() => {
    fetchValidateProfile();
  }, [userInfo]);

  /** Tells whether the details were saved. */
  async function save() {
    // Set before any check can end the run, since the messages for gender and mobile number wait
    // for it.
    setTried(true);
    const found = checkValidaion(person);
    names.setMistakes(found);
    // Gender and mobile number aren't among the person form's mistakes, so they are tested here
    // separately.
    if (Object.values(found).some(Boolean) || !gender || !mobileNo) return false;
    const { wrong, isKnown } = await names.ask({ ...owner, mobileNo }, person);
    // Saving needs a definite yes: it stops at a mistake found and also when the check brought no
    // verdict.
    if (wrong || !isKnown) return false;
    // The address changes by one-time passwords only.
    const change = { ...person, email: "", customerId, gender, dateOfBirth, profileVerified: 1 };
    const answer = await dispatch(updateUserProfileApi(change));
    if (answer?.success) return true;
    showToast(parseErrfromList(answer?.msg) || UIStrings.PROFILE_UPDATE_ERROR, "error");
    return false;
  }

  // Gender and mobile number are worked out on each render, so their messages vanish once a value
  // is there.
  const mistakes = {
    ...names.mistakes,
    gender: wasTried && !gender ? UIStrings.GENDER_ERROR : undefined,
    mobile: wasTried && !mobileNo ? UIStrings.MOBILE_MISSING : undefined,
  };
  return { names, gender, setGender, dateOfBirth, setDateOfBirth, mobileNo, mistakes, save };
}
