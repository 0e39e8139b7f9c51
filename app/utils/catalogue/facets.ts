import { UIStrings } from "../../config/uiStrings";
import { capitalizeFirstLetter } from "../text/texts";

// As the shops list them; a size that a list lacks comes before all others.
const sizes = (list: string) => list.trim().split(/,\s*/);

const SIZE_WEIGHTAGE = sizes(`
  OneSize,FreeSize,XXXS,XXS,XS,S,M,L,XL,XXL,XXXL,XXXXL,S/M,L/XL,0,2,2.5,3,3.5,4,4.5,5,5.5,6,6.5,7,
  7.5,8,9,10,11,12,14,16,18,20,22,24,25,26,27,28,29,30,31,32,33,34,35,36,37,38,39,40,41,42,43,44,
  46,48,50,52,54,6_M,9_M,12_M,18_M,24_M,1_2Y,2_3Y,3_4Y,4_5Y,5_6Y,6_7Y,7_8Y,8_9Y,9_10Y,10_11Y,
  11_12Y,13_14Y,14_15Y,15_16Y,7(USSize),10(USSize),O/S,26_x_28,28_x_28,28_x_30,28_x_32,28_X_34,
  29_x_30,29_x_32,29_x_34,30_x_30,30_x_32,30_x_34,31_x_30,31_x_32,31_x_34,32_x_30,32_x_32,32_x_34,
  33_x_30,33_x_32,33_x_34,34_x_30,34_x_32,34_x_34,34_x_36,36_x_30,36_x_32,36_x_34,38_x_30,38_x_32,
  38_x_34,40_x_32,40_x_34,42_x_32,42_x_34,44_x_32,44_x_34`);

const SIZE_WEIGHTAGE_KLV = sizes(`
  One Size,Free Size,XXXS,XXS,XSS,XS,S,SM,M1,M2,M,ML,L1,L2,L,LXL,XL,XXL,XXXL,XXXXL,XS/16,S/18,
  M/20,L/22,XL/24,XXL/26,0,0K,0.5,0.5K,1,1K,1.5,1.5K,2,2K,2.5,2.5K,3,3K,3.5,3.5K,4,4K,4.5,4.5K,
  4 (US Size),5,5K,5.5,5.5K,5 (US Size),6,6K,6.5,6.5K,6 (US Size),7,7K,7.5,7.5K,7 (US Size),8,8K,
  8.5,8.5K,8 (US Size),9,9K,9.5,9.5K,9 (US Size),10,10K,10.5,10.5K,10 (US Size),11,11K,11.5,11.5K,
  11 (US Size),12,12K,12.5,12.5K,12 (US Size),13,13K,13.5,13.5K,13 (US Size),14,14K,14.5,14.5K,
  14 (US Size),15,15K,16,16K,17,17K,18,18K,19,19K,20,20K,21,21K,22,22K,23,23K,24,24K,25,25K,26,
  26K,27,27K,28,28K,29,29K,30,30K,31,32,33,34,35,36,37,38,39,40,41,42,43,44,46,48,50,52,54,6_M,
  9_M,12_M,18_M,24_M,1_2Y,2_3Y,3_4Y,4_5Y,5_6Y,6_7Y,7_8Y,8_9Y,9_10Y,10_11Y,11_12Y,13_14Y,14_15Y,
  15_16Y`);

function inSizeOrder<Entry>(list: Entry[], sizeOf: (entry: Entry) => string, brandKey: string) {
  const order = brandKey === "klv" ? SIZE_WEIGHTAGE_KLV : SIZE_WEIGHTAGE;
  return list
    .filter((entry) => sizeOf(entry) !== "")
    .sort((a, b) => order.indexOf(sizeOf(a)) - order.indexOf(sizeOf(b)));
}

/** The buckets of a size filter in the brand's order, without the one for products that have no size. */
export const sortFilterSize = <Bucket extends { key: string }>(buckets: Bucket[], brandKey = "") =>
  inSizeOrder(buckets, ({ key }) => key, brandKey);

/** The same for the options of a picker. */
export const sortFilterDataSize = <Option extends { value: string }>(
  options: Option[],
  brandKey = "",
) => inSizeOrder(options, ({ value }) => value, brandKey);

export type Bucket = { key: string; [field: string]: unknown };

const { FREE_SIZE, ONE_SIZE } = UIStrings;
const inOneWord = (name: string) => name.toLowerCase().replace(" ", "");

/** The size of bags, belts and the like, which some brands write in one word. */
const sizelessName = (name = "") =>
  [FREE_SIZE, ONE_SIZE].find((one) => inOneWord(one) === inOneWord(name));

export const isSizeless = ({ Name }: { Name?: string } = {}) => !!sizelessName(Name);

/** "28_x_30" as "28 x 30", "XS_S_16" as "XS/16", "OneSize" as "One size". */
export const showSizeText = (key = "") =>
  capitalizeFirstLetter(sizelessName(key)) ||
  key
    .replace("_x_", " x ")
    .replace("_S_", "/")
    .replace("_P_", "+")
    .replace("_H_", "-")
    .replaceAll("_", "-");
