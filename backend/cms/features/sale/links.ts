import { BRAND_DOMAINS } from "../../../../app/config/hosts";

/** A page of the innerwear line. A bare path would forget its host. */
export const innerwearLink = (path = "/") => `https://innerwear.${BRAND_DOMAINS.gr}${path}`;
