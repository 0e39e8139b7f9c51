/*
 * Registers a home page and a header for each of seven brands, taking both from the brand's own
 * module. The keys of the object literal become the folders in the paths, so a new brand needs
 * only its import and its key.
 */
import type { BrandKey } from "../../../app/config/brandKeys";
import type { Page } from "../page";
import { bn } from "../pages/bn";
import { dv } from "../pages/dv";
import { gr } from "../pages/gr";
import { klv } from "../pages/klv";
import { nq } from "../pages/nq";
import { ql } from "../pages/ql";
import { tlm } from "../pages/tlm";

export const homePages = [
  ...Object.entries({ bn, tlm, dv, nq, klv, ql, gr }).flatMap(([key, { home, header }]): Page[] => {
    const brand = key as BrandKey;
    return [
      { path: `/${brand}`, brand, components: home, engineNames: ["home"] },
      { path: `/${brand}/header`, brand, components: header },
    ];
  }),
  // The withdrawn brand has no home page, but its other screens have a toolbar.
  { path: "/znr/header", components: () => [] },
];
