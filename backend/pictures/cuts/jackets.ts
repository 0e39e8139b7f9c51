/*
 * Builds a jacket around the body that top() makes. In front, the filling of the opening goes
 * beneath that body, and pockets, lapels, collar and buttons go above it. The value `button` ties
 * these together: the dip of the neckline, the overlap, the lapel points, the filling and the
 * first row of buttons are measured from it. The back view returns early with the body and one
 * added seam.
 */
import type { Needle, Piece } from "../drawing";
import { symmetric } from "../outline";
import { fold, other, type View } from "./sewing";
import { TOP, type TopSpec, top } from "./tops";

/**
 * The neck is left out because jacket() sets it from the view.
 */
export interface JacketSpec extends Omit<TopSpec, "neck" | "front"> {
  /** Where the lapels meet, below the shoulder. */
  button: number;
  /**
   * Rows of buttons, 46 apart; a double-breasted front has two in each row.
   */
  buttons: number;
  double?: boolean;
  lapel?: "notch" | "peak" | "shawl";
  /** What shows in the opening. */
  under?: "lining" | "shirt" | "tie" | "tee";
}

const y = (v: number) => TOP + v;

/**
 * Each variant has a piece that ends 8 below the button point, so the body laid over it overlaps
 * the tip and no gap shows where the lapels meet. Shirt and tie share the last branch.
 */
function beneath({ under = "lining", button }: JacketSpec, n: Needle): Piece[] {
  const opening = symmetric(
    `M200 ${y(-8)}C222 ${y(-8)} 236 ${y(-4)} 242 ${y(2)}L236 ${y(60)}L204 ${y(button + 8)}H200`,
  );
  if (under === "lining") {
    return [
      {
        outline: opening,
        tone: -0.3,
        puff: -8,
        round: 20,
        lift: 0,
        plain: true,
        trims: `${n.seam(`M160 ${y(22)}Q200 ${y(34)} 240 ${y(22)}`, 1, 0.6)}<g transform="translate(200 ${y(4)})"><rect x="-13" width="26" height="12" rx="1" fill="#20242c"/><rect x="-8" y="4" width="16" height="1.400" fill="#d8c28a"/><rect x="-5" y="7.500" width="10" height=".900" fill="#b9a87c"/></g>`,
      },
    ];
  }
  if (under === "tee") {
    return [
      { outline: opening, colour: "#d9d9d7", plain: true, puff: -6, round: 16, lift: 0 },
      {
        outline: symmetric(
          `M200 ${y(20)}C220 ${y(20)} 236 ${y(10)} 238 ${y(0)}L240 ${y(60)}L204 ${y(button + 8)}H200`,
        ),
        colour: "#f4f4f2",
        plain: true,
        puff: 8,
        round: 20,
        lift: 0.3,
        folds: [fold([180, y(50)], [206, y(130)], 6, -4, 4)],
      },
      {
        outline: symmetric(
          `M200 ${y(20)}C220 ${y(20)} 234 ${y(10)} 237 ${y(-1)}L243 ${y(1)}C240 ${y(16)} 224 ${y(28)} 200 ${y(28)}`,
        ),
        colour: "#f4f4f2",
        plain: true,
        puff: 2,
        round: 4,
        lift: 0.25,
      },
    ];
  }
  const white = "#f5f6f7";
  // Left leaf of the shirt collar. It is laid after the tie, so it covers the upper corner of the
  // knot on its side.
  const leaf: Piece = {
    outline: `M170 ${y(-16)}C160 ${y(-10)} 157 ${y(-2)} 156 ${y(6)}C160 ${y(26)} 168 ${y(40)} 178 ${y(50)}C186 ${y(42)} 194 ${y(34)} 200 ${y(28)}C186 ${y(18)} 176 ${y(4)} 170 ${y(-16)}Z`,
    colour: white,
    plain: true,
    puff: 4,
    round: 7,
    lift: 0.5,
  };
  // The blade comes before the knot, which overlaps its top by 2. The stripes begin and end
  // outside the blade's sides and step down by 14; the last of the 16 runs from 270 to 248 below
  // TOP.
  const tie: Piece[] =
    under === "tie"
      ? [
          {
            outline: `M194 ${y(44)}L206 ${y(44)}L214 ${y(button + 20)}H186Z`,
            colour: "#7a2233",
            plain: true,
            puff: 4,
            round: 6,
            lift: 0.4,
            trims: `<g stroke="#c99aa0" stroke-width="2" opacity=".8">${Array.from({ length: 16 }, (_, i) => `<path d="M180 ${y(60 + i * 14)}L222 ${y(38 + i * 14)}"/>`).join("")}</g>`,
          },
          {
            outline: `M189 ${y(27)}H211L206 ${y(46)}H194Z`,
            colour: "#7a2233",
            plain: true,
            puff: 4,
            round: 5,
            lift: 0.4,
            folds: [fold([196, y(28)], [199, y(46)], 2, -2)],
          },
        ]
      : [];
  return [
    {
      outline: symmetric(
        `M200 ${y(-14)}C216 ${y(-14)} 226 ${y(-12)} 232 ${y(-8)}L236 ${y(30)}H200`,
      ),
      colour: "#dcdfe3",
      plain: true,
      puff: -6,
      round: 10,
      lift: 0,
    },
    {
      outline: symmetric(`M200 ${y(30)}L240 ${y(6)}L236 ${y(60)}L204 ${y(button + 8)}H200`),
      colour: white,
      plain: true,
      puff: 8,
      round: 20,
      lift: 0.2,
      trims:
        under === "tie"
          ? ""
          : `${n.seam(`M193 ${y(34)}V${y(button)}M207 ${y(34)}V${y(button)}`, 0.8, 0.25)}${[56, 92, 128].map((at) => n.button(200, y(at), 2.6, "#ffffff")).join("")}`,
    },
    ...tie,
    leaf,
    other(leaf),
  ];
}

/** Lapels, collar, buttons and pockets on a body whose neckline runs down to the button. */
export function jacket(spec: JacketSpec, n: Needle, view: View): Piece[] {
  const { button, buttons, double, lapel = "notch", bottom, hem, chest } = spec;
  const x0 = double ? 172 : 190;
  const low = bottom + 7;
  const cut = double ? 4 : 42;
  // Edge of the upper front, from 10 above the button point to the hem. Single-breasted it falls
  // at x = 190 and rounds away to 232 at the bottom; double-breasted it falls at 172 and ends
  // almost square at 176.
  const overlap = `M${double ? 186 : 197} ${y(button - 10)}C${x0} ${y(button + 10)} ${x0} ${y(button + 40)} ${x0} ${low - 70}C${x0} ${low - 24} ${x0 + cut * 0.3} ${low - 2} ${x0 + cut} ${low + 1}`;
  const body = top(
    { ...spec, neck: view === "back" ? "collar" : "lapels", dip: button, overlap },
    n,
    view,
  );
  if (view === "back") {
    const vent = n.seam(`M200 ${y(30)}V${bottom + 10}`, 1, 0.6);
    // The seam goes onto the second-last piece that top() returns for the back, so a change of
    // order there would move it to another piece. That piece must have trims, as the template
    // would otherwise print "undefined".
    return body.map((piece, i) =>
      i === body.length - 2 ? { ...piece, trims: `${piece.trims}${vent}` } : piece,
    );
  }
  // Zero for a shawl, whose single leaf runs up to the neck; the other two get a separate collar
  // and a short seam on the lapel.
  const roll = { shawl: 0, notch: 1, peak: 1 }[lapel];
  const wide = lapel === "peak" ? 74 : 66;
  // Left lapel; other() makes the right one. The tip lies at x = 200 - wide, so 134 for a notch
  // and 126 for a peak. Measured from the corner at (150, y(44)), the notch's tip drops to y(50)
  // and the peak's rises to y(34).
  const leaf: Piece = {
    outline: roll
      ? `M168 ${y(0)}L${200 - 50} ${y(44)}L${200 - wide} ${y(lapel === "peak" ? 34 : 50)}C${200 - wide + 2} ${y(84)} 166 ${y(button * 0.62)} 198 ${y(button)}C192 ${y(button * 0.6)} 178 ${y(48)} 168 ${y(0)}Z`
      : `M168 ${y(-12)}C152 ${y(-4)} 142 ${y(10)} 138 ${y(34)}C134 ${y(80)} 164 ${y(button * 0.68)} 198 ${y(button)}C192 ${y(button * 0.6)} 178 ${y(48)} 168 ${y(-12)}Z`,
    puff: 5,
    round: 9,
    lift: 0.5,
    lie: 14,
    plain: lapel === "shawl",
    tone: lapel === "shawl" ? -0.35 : 0.02,
    trims: roll ? n.seam(`M${200 - wide + 8} ${y(56)}L${200 - wide + 20} ${y(52)}`, 1.4, 0.9) : "",
  };
  const collar: Piece = {
    outline: `M168 ${y(-13)}C156 ${y(-8)} 149 ${y(0)} 145 ${y(10)}L${200 - 62} ${y(36)}L${200 - 44} ${y(48)}C166 ${y(40)} 172 ${y(22)} 173 ${y(18)}Z`,
    puff: 4,
    round: 7,
    lift: 0.4,
    lie: 40,
    tone: 0.02,
  };
  // Widens with the hem: a hem of 100 puts it between x 236 and 290. The outer end sits 6 to 7
  // higher than the inner one.
  const flap: Piece = {
    outline: `M${200 + hem * 0.36} ${bottom - 84}L${200 + hem * 0.88} ${bottom - 90}L${200 + hem * 0.9} ${bottom - 72}L${200 + hem * 0.37} ${bottom - 65}Z`,
    puff: 2,
    round: 3,
    lift: 0.4,
  };
  // Stays on one side, without a mirrored twin, and is laid before the lapels so that a wide lapel
  // can cover its inner end.
  const welt: Piece = {
    outline: `M${200 + chest * 0.34} ${y(96)}L${200 + chest * 0.72} ${y(90)}L${200 + chest * 0.73} ${y(100)}L${200 + chest * 0.35} ${y(106)}Z`,
    puff: 1.5,
    round: 2,
    lift: 0.35,
  };
  const dark = "#2a2724";
  const knobs = Array.from({ length: buttons }, (_, i) => {
    // The first row sits 8 below the point where the lapels meet: a button of 130 with three rows
    // gives 138, 184 and 230 below TOP.
    const at = y(button + 8 + i * 46);
    return double
      ? n.button(178, at, 4.6, dark) + n.button(226, at, 4.6, dark)
      : n.button(199, at, 4.6, dark);
  }).join("");
  // Carries the buttons and has no colour of its own. It comes last in the list, so the buttons
  // lie above the lapels and the body.
  const front: Piece = {
    outline: `M160 ${y(button - 4)}H240V${low}H160Z`,
    colour: "none",
    plain: true,
    bare: true,
    trims: knobs,
  };
  return [
    ...beneath(spec, n),
    ...body,
    welt,
    flap,
    other(flap),
    leaf,
    other(leaf),
    ...(roll ? [collar, other(collar)] : []),
    front,
  ];
}
