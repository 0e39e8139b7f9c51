import { SERVER } from "../../config/hosts";
import { SETTINGS } from "../../config/settings";

/** The try-on looks the same in every brand. */
export const vtrConfig = {
  primary_color: "#ff3f6c",
  secondary_color: "#d4d5d9",
  text_color: "#282c3f",
  text_color_2: "#a9abb3",
  text_color_3: "#696e79",
  text_color_4: "#93959e",
  orange: "#ff905a",
  white: "#ffffff",

  BASE_URL: SETTINGS.tryOnUrl || `${SERVER}/try-on`,
  PLUGIN_URL: SETTINGS.tryOnPluginUrl || `${SERVER}/try-on/plugin`,

  // Events as the service's log knows them.
  PERSONALISE_LOAD: "Personalise screen load",
  HEIGHT_INPUT: "User inputs height",
  WEIGHT_INPUT: "User inputs weight",
  BAND_SIZE_PILL: "Click on band size pill",
  CUP_SIZE_PILL: "Click on cup size pill",
  WAIST_SELECTION: "Click on waist selection drop down",
  HIP_SELECTION: "Click on Hip selection drop down",
  BODY_SHAPE_SELECTION: "Click on body shape selection",
  DONE_CLICKED_PERSONALISE: 'Click on "Done"',
  CLOSE_ICON_CLICKED_PERSONALISE: "Click on close button on top right - cancel",
  ADD_TO_BAG: "Click on Add To Bag",
  ADD_TO_WISHLIST: "Click on Add To Wishlist",
} as const;
