/*
 * Builds the drawing and label of each step that an order can show. A drawing is the path of a
 * thing joined to the path of a sign, so a few strings cover many steps: the same truck is in
 * transit with one arrow and going back with the other. STEP_ICONS adds entries that reuse a
 * finished drawing under another label. Other modules refer to the steps by their keys, so
 * renaming a key touches them too.
 */
import type { ControlDrawing } from "../../../components/media/BannerVideo";
import { Path, Svg } from "../../../platform/svg";

// A step's drawing is a thing, and a sign at its lower end that tells what became of it.
const SHEET = "M12 19H4V2.5h12V12M7 7h6M7 10.5h6M7 14h3";
/**
 * Like the other things, the outline stops short at the lower right, here at 16.5,12 and 12,16.3,
 * to leave that corner free for the sign.
 */
const PARCEL = "M9.5 2.5l7 3.5v6M9.5 2.5L2.5 6v8l7 3.5v-8M2.5 6l7 3.5 7-3.5M9.5 17.5l2.5-1.2";
const TRUCK = "M4 14H2V4h10v10H8M12 7h3.5l3 3.5V12M6 12.2a1.8 1.8 0 1 1 0 3.6 1.8 1.8 0 0 1 0-3.6z";
const HOUSE = "M2 9.5L10 3l8 6.5M4 8v9h8M16 8v4M8 17v-5h4";
const RUPEE = "M4 3h10M4 7h10M6 3c6.5 0 6.5 8-1 8l7 7";
const CARD = "M12 15H2V4h17v8M2 8h17M5 12h3";
const BACK = "M7 2.5l-4 4 4 4M3 6.5h9a4.5 4.5 0 0 1 4.3 5.5M12 16H6";
const SWAP = "M3 6h13M13 3l3 3-3 3M13 13H3M6 10l-3 3 3 3";

/**
 * Signs start with a capital M, an absolute move. A small m would count from where the thing's
 * path ended and shift the sign from one drawing to the next.
 */
const TICK = "M15 18.5l2.3 2.3 4.4-5";
const CROSS = "M15.5 15.5L21 21M21 15.5L15.5 21";
/**
 * The circle takes two half arcs, from 14.5 down to 21.9 and back, because an SVG arc that ends
 * where it starts draws nothing.
 */
const CLOCK = "M18.2 14.5a3.7 3.7 0 1 1 0 7.4 3.7 3.7 0 0 1 0-7.4zM18.2 16.6v1.8l1.2.8";
/**
 * The dot is a line of 0.2 that shows as a dot through the round caps of the stroke.
 */
const ALERT = "M18.5 14.5v4M18.5 21.2v.2";
const QUERY = "M16.3 16.2a2.1 2.1 0 1 1 3 1.9c-.6.3-.9.6-.9 1.2M18.4 21.6v.2";
const PLUS = "M18.2 15v6.5M15 18.2h6.5";
const MINUS = "M15 18.2h6.5";
/**
 * Mirrors HOMEWARD: both shafts run between 14.5 and 21.5, and the head alone tells the direction.
 */
const ONWARD = "M14.5 18.5h7M19 16l2.5 2.5L19 21";
const HOMEWARD = "M21.5 18.5h-7M17 16l-2.5 2.5L17 21";
const UP = "M18.2 22v-7M15.7 17.5l2.5-2.5 2.5 2.5";
const PIN = "M18.2 22c-2-2.1-3-3.4-3-4.7a3 3 0 0 1 6 0c0 1.3-1 2.6-3 4.7z";

export type TrackingStepIcon = { icon: ControlDrawing; label: string };

/**
 * Turns two paths into a component that is sized and coloured where it is used, so one entry
 * serves at any size.
 */
const step = (label: string, thing: string, sign: string): TrackingStepIcon => ({
  label,
  // The caller's fill becomes the stroke colour, since the drawings are lines and filling them
  // would blot out the details. The view box adds 2 units or more around the paths; at a width of
  // 30 its 28 units make the 1.6 stroke about 1.7 wide.
  icon: ({ width, height, fill }) => (
    <Svg width={width} height={height} viewBox="-2 -2 28 28" fill="none">
      <Path
        d={thing + sign}
        stroke={fill}
        strokeWidth={1.6}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  ),
});

/**
 * Kept apart from STEP_ICONS so that the entries there can spread these. Labels needn't be unique:
 * "Failed Delivery" occurs there with a crossed house and with a crossed truck.
 */
const drawn = {
  ORDER_PLACED_STEP_ICON: step("Order Placed", SHEET, TICK),
  ORDER_PROCESSING_STEP_ICON: step("Order Processing", PARCEL, CLOCK),
  ITEM_DISPATCHED_STEP_ICON: step("Item Dispatched", PARCEL, ONWARD),
  IN_TRANSIT_STEP_ICON: step("In-Transit", TRUCK, ONWARD),
  REACHED_DESTINATION_STEP_ICON: step("Reached Destination Hub", TRUCK, PIN),
  OUT_FOR_DELIVERY_STEP_ICON: step("Out For Delivery", HOUSE, CLOCK),
  DELIVERED_STEP_ICON: step("Delivered", HOUSE, TICK),
  DELIVERY_FAILED_STEP_ICON: step("Failed Delivery", HOUSE, CROSS),
  RETURNED_TO_SELLER_STEP_ICON: step("Returned To Seller", TRUCK, HOMEWARD),
  LOST_STEP_ICON: step("Lost", PARCEL, QUERY),
  REFUND_INITIATED_STEP_ICON: step("Refund Initiated", RUPEE, CLOCK),
  REFUNDED_STEP_ICON: step("Refund Completed", RUPEE, TICK),
  NO_REFUNDED_STEP_ICON: step("No Refund", RUPEE, CROSS),
  REFUND_FAILED_STEP_ICON: step("Refund Failed", RUPEE, ALERT),
  PAYMENT_FAILED_STEP_ICON: step("Payment Failed", CARD, CROSS),
  PAYMENT_PENDING_STEP_ICON: step("Payment Pending", CARD, CLOCK),
  CANCELLED_INITIATED_STEP_ICON: step("Cancel Initiated", SHEET, MINUS),
  CANCELLED_STEP_ICON: step("Cancelled", SHEET, CROSS),
  CANCELATION_FAILED_STEP_ICON: step("Cancellation Failed", SHEET, ALERT),
  RETURN_INITIATED_STEP_ICON: step("Return Initiated", BACK, PLUS),
  OUT_FOR_PICKUP_STEP_ICON: step("Out For Pickup", BACK, CLOCK),
  RETURN_PICKUP_SUCCESSFULL_STEP_ICON: step("Picked Up", BACK, TICK),
  FAILED_PICKUP_STEP_ICON: step("Failed Pickup", BACK, CROSS),
  RETURN_PICKUP_FAILURE_STEP_ICON: step("Return Pickup Failure", BACK, ALERT),
  EXCHANGE_INITIATED_STEP_ICON: step("Exchange Initiated", SWAP, PLUS),
  EXCHANGE_PICKUP_SUCCESSFULL_STEP_ICON: step("Exchange Picked Up Successful", SWAP, TICK),
  EXCHANGE_PICKED_UP: step("Exchange Picked up Successfully", SWAP, UP),
  EXCHANGE_PROCESSING_STEP_ICON: step("Exchange Processing", SWAP, CLOCK),
  NEW_ITEM_ORDERED_STEP_ICON: step("New Item Ordered", PARCEL, PLUS),
  EXCHANGE_FAILED_STEP_ICON: step("Exchange Failed", SWAP, CROSS),
  EXCHANGE_INITIATE_FAILED_STEP_ICON: step("Exchange Initiate Failed", SWAP, ALERT),
  EXCHANGE_PICKUP_FAILURE_STEP_ICON: step("Exchange Pickup Failure", TRUCK, CROSS),
};

/** The steps that an ordered item can pass. */
export const STEP_ICONS = {
  ...drawn,
  DELIVERY_FAILED_MONOGRAM_STEP_ICON: {
    ...drawn.DELIVERY_FAILED_STEP_ICON,
    label: "Delivery Failed",
  },
  DELIVERY_FAILED_RTO_STEP_ICON: {
    ...drawn.EXCHANGE_PICKUP_FAILURE_STEP_ICON,
    label: "Failed Delivery",
  },
  EXCHANGE_INTIATED: { ...drawn.EXCHANGE_PROCESSING_STEP_ICON, label: "Exchange Initiated" },
};
