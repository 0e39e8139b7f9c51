/*
 * Tests campaign and brand widgets by rendering them and looking at what a user would find on the
 * screen. The first test holds back the server's answers and releases them in reverse, to show
 * that a shelf takes only its own products. The others render given data directly and check tabs,
 * a film hero and the choice of a current banner. Navigation, logging and the video player are
 * mocked.
 */
import { act, fireEvent, screen, waitFor, within } from "@testing-library/react-native";
import type { ComponentType } from "react";
import { View } from "react-native";
import { startWithBackEnd } from "../../../../test/backEnd";
import { show } from "../../../../test/show";
import { openRecommendationsPLP } from "../../../navigation/openers";
import { setSelectedApp } from "../../../store/brand/brandSlice";
import type { AemComponent } from "../../../utils/cms";
import { AemConstants } from "../../aemConstants";
import { MediaStack } from "../brand/banners";
import { NQHeroBannerArray } from "../brand/ProductBanner";
import { NQShopProduct, RecommendationForBLP } from "../brand/shelves";
import { PictureCollection } from "./collections";
import { SubBannerDV } from "./lookbookProducts";
import { ShopTheCollectionBN } from "./rails";

jest.mock("../../../navigation/openers");
jest.mock("../../../utils/logging/log");
jest.mock("../../../components/media/BannerVideo", () => {
  const { Text } = require("react-native");
  return { BannerVideo: ({ video }: { video: string }) => <Text>{video}</Text> };
});

/**
 * The smallest product record these tests use; the name doubles as `_id`, so names have to differ
 * within a list.
 */
const hit = (Name: string) => ({
  _id: Name,
  _source: {
    ProductID: 1,
    ShopID: 2,
    Name,
    Price: 9,
    SellingPrice: 9,
    Media: { Images: [{ ID: 1, Extension: "jpg" }] },
  },
});

/**
 * Adapts the differently named prop, so that this shelf fits the table below.
 */
const ShelfNQ = ({ data }: { data: AemComponent }) => <NQShopProduct NQSubHeroBanner={data} />;

test.each<[route: string, Shelf: ComponentType<{ data: AemComponent }>]>([
  ["blp", RecommendationForBLP],
  ["blp", ShelfNQ],
  ["blppage", PictureCollection],
  ["lookbook", SubBannerDV],
])("shelves of %s keep their own products, in whatever order those come", async (route, Shelf) => {
  const app = await startWithBackEnd();
  app.store.dispatch(setSelectedApp({ data: "nq" }));
  // One function per open request, in the order the requests arrived. Calling it answers that
  // request; without a name the answer has `success: false`.
  const waiting: ((name?: string) => void)[] = [];
  app.answer(
    `/products/${route}/collection`,
    () =>
      new Promise((done) => {
        waiting.push((name) =>
          done({ success: !!name, results: { products: { hits: [hit(name ?? "")] } } }),
        );
      }),
  );
  // Three shelves with a collection and one without. The empty id must not lead to a request,
  // hence the three waiting answers expected below.
  const ids = ["1", "2", "3", ""];
  show(
    <View>
      {ids.map((collectionId) => (
        <View key={collectionId} testID={`shelf ${collectionId}`}>
          <Shelf data={{ collectionId, ctaLabel: "All" }} />
        </View>
      ))}
    </View>,
    app,
  );
  await waitFor(() => expect(waiting).toHaveLength(3));
  // `pop` takes the latest request first: the third fails, then the second gets "Product 2" and
  // the first "Product 1". Each answer has its own `act`, so the shelves render between them.
  for (const name of [undefined, "Product 2", "Product 1"])
    await act(async () => waiting.pop()?.(name));
  await act(app.settled);

  // The `queryAll` form gives an empty list where nothing matches, which the failed shelf and the
  // one without a collection rely on.
  const products = (id: string) =>
    within(screen.getByTestId(`shelf ${id}`))
      .queryAllByLabelText(/Product/)
      .map(({ props }) => props.accessibilityLabel);
  expect(ids.map(products)).toEqual([["Product 1"], ["Product 2"], [], []]);
  // The button stays on all four shelves, also on the two without products.
  expect(screen.getAllByText("All")).toHaveLength(4);
});

test("a tab without a list is left out, and the others keep their products and collections", () => {
  const place = {
    componentName: AemConstants.AEM_RECOMMENDATION,
    componentSelection: AemConstants.NEW_ARRIVAL,
  };
  // The placement equals the message, so the last assertion can tell from which list it was taken.
  const list = (strategyMessage: string) => ({
    ...place,
    strategyMessage,
    placement: strategyMessage,
    hits: [hit(`One of ${strategyMessage}`)],
  });
  const carouselData = {
    ...place,
    title: "New",
    ctaLabel: "View all",
    collectionId: "1,2,3",
    items: ["Shirts", "Ties", "Shoes"].map((title) => ({ title })),
  };
  show(
    <ShopTheCollectionBN
      carouselData={carouselData}
      productsRawData={[list("Shirts"), list("Shoes")]}
    />,
    { brand: "bn" },
  );
  expect(screen.queryByText("Ties")).toBeNull();
  fireEvent.press(screen.getByText("Shoes"));
  expect(screen.getByText("One of Shoes")).toBeTruthy();
  fireEvent.press(screen.getByText("View all"));
  // Shoes is the second visible tab but the third item, so "3" shows that the id goes by the
  // item's place. "Shirts" is the first tab's placement, although Shoes is selected.
  expect(openRecommendationsPLP).toHaveBeenCalledWith(expect.anything(), "Shirts", "New", "3");
});

test("a hero's film plays from either address, with its text once", () => {
  const data = [{ showSection: "show", appVideoSrc: "film.mp4", contentText: "Since 1921" }];
  show(<MediaStack data={{ data }} isHeroBanner />, { brand: "dv" });
  expect(screen.getByText("film.mp4")).toBeTruthy();
  expect(screen.getAllByText("Since 1921")).toHaveLength(1);
});

test("Norquay's hero is the current banner, and a picture when it names no film", () => {
  const now = { startDate: "2020-01-01", endDate: "2999-01-01", appImage: "a.webp" };
  // The current banner stands last, behind a default and an expired one, so simply taking the
  // first entry would fail. `endDate` comes after the spread and so replaces the one from `now`.
  const data = [
    { ...now, title: "Default", defaultBanner: true },
    { ...now, title: "Over", defaultBanner: false, endDate: "2021-01-01" },
    { ...now, title: "Current", defaultBanner: false },
  ];
  show(<NQHeroBannerArray data={{ data }} />, { brand: "nq" });
  expect(screen.getByRole("link", { name: "Current" })).toBeTruthy();
});
