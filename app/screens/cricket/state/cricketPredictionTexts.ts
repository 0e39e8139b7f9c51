/*
 * Keeps the campaign's words and image names in one place. The letters of PREDICT all differ,
 * which lets the game use them as React keys. The question for two matches is cut into pieces
 * whose spaces count: joined, they end in "TOMORROW'S 1st match ?**".
 */
import { webRoot } from "../../../config/hosts";
import { getCDNImage } from "../../../utils/catalogue/images";

/** The campaign's own texts and files. They end with it, so they stand apart from the app's. */
export const cricketPredictionTexts = {
  PREDICT_ARRAY: [..."PREDICT"],
  HOW_MANY_SIXES: "HOW MANY\nSIXES WILL BE HIT IN\nTOMORROW'S MATCH ?**",
  HOW_MANY_SIXES_2: "HOW MANY\nSIXES WILL BE HIT IN\nTOMORROW'S ",
  SUPERSCRIPT_ST: "st",
  SUPERSCRIPT_ND: "nd",
  MATCH: " match ?**",
  SUBMIT: "SUBMIT",
  LOGIN: "LOGIN",
  CLOSE: "Close",
  REGISTERED: "RESPONSES REGISTERED ",
  UPDATE_ON_CONTACT: "We will update you on your registered contact details.",
  SUBMIT_YOUR_PRED: "Submit your prediction by 11:59pm.**",
  BOTH_INNINGS: "**Total number of sixes across both the innings",
  TNC_APPLY: "*T&C Apply",
  PREDICT_LATER: "SOMETHING WENT WRONG.PLEASE PREDICT LATER",
  PREDICTION_MANDATORY: "CUSTOMER PREDICTION MANDATORY",
  BALL_HEADING_IMAGE: "ball-heading.png",
  BAT_RIGHT_WHITE_IMAGE: "bat-right-white.svg",
  HALVIK_LEAGUE_CATEGORY_LINK: `${webRoot("nq")}c/halvik-league-collection`,
} as const;

/**
 * Takes the bare file name; the campaign's folder is put before it here.
 */
export const campaignImage = (file: string) => getCDNImage(`/NQ_Cricket/${file}`);
