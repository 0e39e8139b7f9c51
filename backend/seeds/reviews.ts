import type { Review } from "../state";

const written = { fit: "true to size", delivery: 9, pictures: [] };

/** What the customer with a long history wrote about an old order: one approved, one rejected, one not yet read. */
export const oldReviews = (): Review[] => [
  {
    ...written,
    id: 801,
    orderItemId: "1070001001",
    approval: 3,
    rating: 5,
    title: "I live in these",
    comment: "Soft, well cut, and they’ve kept their shape after a dozen washes.",
    pictures: ["scene/bn/flatlay/women/1x1/3.webp?w=600", "scene/bn/hanger/women/1x1/8.webp?w=600"],
  },
  {
    ...written,
    id: 802,
    orderItemId: "1070001002",
    approval: 2,
    rating: 2,
    title: "Late again",
    comment: "The courier came two days after the promised date.",
    delivery: 3,
  },
  {
    ...written,
    id: 803,
    orderItemId: "1070001003",
    approval: 1,
    rating: 4,
    title: "Good cotton",
    comment: "A gift for my brother. Take a size up.",
    fit: "tight",
  },
];
