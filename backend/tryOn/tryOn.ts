/*
 * Answers the try-on calls of the app: the choices of skin, hair, lips and rooms, the dressed
 * model, bra sizes, and the pictures that go with them. A POST under /api passes the `AuthID`
 * check before it reaches its handler. The lists of choices are built once, when the module loads,
 * and name their thumbs by ids; the thumbs route later reads the same ids back from the file name
 * and draws the picture on request.
 */
import { type Context, Hono } from "hono";
import { keepOne } from "../dev/events";
import { diagram, logo } from "../pictures/tryOn/diagrams";
import { LIPSTICKS, MEN_HAIR, SKINS, WOMEN_HAIR } from "../pictures/tryOn/figure";
import { faceThumb } from "../pictures/tryOn/model";
import { ROOMS, roomPicture, roomThumb } from "../pictures/tryOn/rooms";
import { faceOf, preview } from "./preview";
import { braSizes } from "./sizes";

const AUTH_ID = process.env.EXPO_PUBLIC_TRY_ON_AUTH_ID || "123";

/**
 * Ids count from 1, as `faceOf` and its `pick` expect.
 */
const options = (list: unknown[], thumb: (id: number) => string) =>
  list.map((_, at) => ({ id: at + 1, thumb: `thumbs/${thumb(at + 1)}.png` }));

/** Five of the shades, deeper ones for a deeper skin. */
const lipsticks = (skin: number) =>
  options(LIPSTICKS, (id) => `lips/${skin}-6-${id}`).slice(skin - 1, skin + 4);

/**
 * Only the hair varies; skin 3 and lips 4 stay fixed, so that the thumbs can be compared.
 */
const hair = options(WOMEN_HAIR, (id) => `woman/3-${id}-4`);
const themes = Object.entries(ROOMS).map(([id, { withmirror = false }]) => ({
  id: Number(id),
  thumb: `thumbs/room/${id}.png`,
  withmirror,
}));

/**
 * Skin 3 is also the one that `faceOf` falls back to; its lipsticks are those with ids 3 to 7.
 */
const OPTIONS = {
  skin: options(SKINS, (id) => `woman/${id}-6-4`),
  hair,
  lipstick: lipsticks(3),
  themes,
  skin_male: options(SKINS, (id) => `man/${id}-1`),
  hair_male: options(MEN_HAIR, (id) => `man/3-${id}`),
  celeb_hair: hair,
  celeb_lipstick: lipsticks(3),
  celeb_themes: themes,
};

/**
 * The id comes from the request. A plain lookup would also find inherited members, such as
 * "constructor".
 */
const roomOf = (id = "") => (Object.hasOwn(ROOMS, id) ? ROOMS[id] : undefined);

/**
 * Clients may keep a picture for a day (86400 seconds), so a changed drawing can show up late
 * under the same path.
 */
const answer = (c: Context, picture: Buffer, type = "png") =>
  c.body(new Uint8Array(picture), 200, {
    "Content-Type": `image/${type}`,
    "Cache-Control": "public, max-age=86400",
  });

/** Stands for the outside service that dresses a model. */
export const tryOn = new Hono()
  .post("/api/*", async (c, next) =>
    c.req.header("AuthID") === AUTH_ID ? next() : c.json({ Message: "Unknown AuthID" }, 401),
  )
  .get("/api/getthumbs", (c) => c.json(OPTIONS))
  .get("/api/getlipstick/:skin{[1-5]}", (c) =>
    c.json({ lipstick: lipsticks(Number(c.req.param("skin"))) }),
  )
  .post("/api/virtual/getVirtualData", async (c) => {
    const reply = await preview(await c.req.json());
    // `preview` gives nothing for a garment that it can't put on.
    return reply ? c.json(reply) : c.json({ Message: "Unknown garment" }, 422);
  })
  .get("/api/GetTI/get", async (c) => {
    const { id = "" } = c.req.query();
    const room = roomOf(id);
    if (!room) return c.notFound();
    // The order of the layers sets the reply's names: room is `tImage`, floor is `bImage` and
    // before is `mImage`.
    const layers = (["room", "floor", "before"] as const).map((layer) =>
      roomPicture(id, room, layer),
    );
    const [tImage, bImage, mImage] = (await Promise.all(layers)).map((it) => it.toString("base64"));
    return c.json({ tImage, bImage, mImage });
  })
  .get("/api/GetSizeLingeries", (c) => {
    const { bust, band } = c.req.query();
    // The sizes are JSON text inside the JSON reply; when no bra fits, that text is "null".
    return c.json({ size: JSON.stringify(braSizes(Number(bust), Number(band))) });
  })
  .post("/api/UpdateLogs/postLogs", async (c) => {
    // The event's name is taken out of the record and handed over separately.
    const { EventType, ...record } = await c.req.json();
    keepOne("try-on", EventType, record);
    return c.json({ status: "success" });
  })
  .get("/assets/images/logo.png", async (c) => answer(c, await logo()))
  .get("/thumbs/:kind/:file", async (c) => {
    const { kind, file } = c.req.param();
    // The ids are skin, hair and lips, in the order of `faceOf`: "3-6-5.png" is skin 3, hair 6 and
    // lips 5. For a room, the first part is its id.
    const ids = file.replace(".png", "").split("-");
    if (kind !== "room")
      return answer(c, await faceThumb(faceOf(kind === "man", ...ids), kind === "lips"));
    const room = roomOf(ids[0]);
    return room ? answer(c, await roomThumb(room)) : c.notFound();
  })
  .get("/plugin/lingerie/lingerie/images/:file", async (c) => {
    const [name = "", ending] = c.req.param("file").split(".");
    // "jpg" has to become "jpeg", the name used in the content type; any other ending gives a PNG.
    const type = ending === "jpg" ? "jpeg" : "png";
    const picture = diagram(name);
    return picture ? answer(c, await picture.toFormat(type).toBuffer(), type) : c.notFound();
  });
