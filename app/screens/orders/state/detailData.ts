import type { OrderDetailResponse, OrderListItem } from "./orderLine";

/** A `uniqueId` reads "1-item-shipment-reference"; the reference is a return's id or a tracking number. */
export function partsOf(uniqueId: number | string = "") {
  const [, item, shipment = "", reference] = String(uniqueId).split("-");
  return { item, shipment, reference };
}

/**
 * An order arranged around one of its lines. Each line is whole: what the order says of it, below what its shipment
 * says, below what its return says. The line is found also when it has been shipped or sent back since it was named.
 */
export function getOrderDetailsData(reply: OrderDetailResponse, uniqueId?: number | string) {
  const { orderLevel, shipmentLevel = {}, storeExpectedDeliveryDate } = reply;
  const { item, shipment, reference } = partsOf(uniqueId);
  const idOf = ({ orderItemId }: OrderListItem) => String(orderItemId);
  const isItem = (entry: OrderListItem) => idOf(entry) === item;

  const orderItems: Record<string, OrderListItem> = {};
  for (const line of orderLevel) orderItems[idOf(line)] ??= line;
  const whole = (entry: OrderListItem): OrderListItem => ({
    createdDate: entry.orderPlacedDate,
    ...orderItems[idOf(entry)],
    ...entry,
    ...(entry.returnId && entry.returnData),
  });

  const own = [shipment, ...Object.keys(shipmentLevel)].find((key) =>
    shipmentLevel[key]?.some(isItem),
  );
  const together = shipmentLevel[own ?? ""] ?? [];
  const selected =
    together.find((it) => isItem(it) && [it.returnId, it.trackingNumber].includes(reference)) ??
    together.find(isItem) ??
    orderLevel.find(isItem);

  const shipped = new Set(Object.values(shipmentLevel).flat().map(idOf));
  const unshipped = orderLevel.filter((line) => !shipped.has(idOf(line)) && line !== selected);
  const others: [string, OrderListItem[]][] = [["0", unshipped], ...Object.entries(shipmentLevel)];
  return {
    selectedOrder: {
      selectedItemShipment: selected && whole(selected),
      itemsInSameShipment: together.filter((entry) => entry !== selected).map(whole),
    },
    /** By shipment; under "0" what no shipment holds yet. */
    otherItemsInSameOrder: Object.fromEntries(
      others
        .filter(([key, entries]) => key !== own && entries.length > 0)
        .map(([key, entries]) => [key, entries.map(whole)]),
    ),
    orderItems,
    addressAndDeliveryDate: reply.deliveredAddressAndExpectedDeliveryDate[0],
    storeExpectedDeliveryDate,
  };
}

export type OrderDetailData = ReturnType<typeof getOrderDetailsData>;
