import * as w from "../../cms/namedWidgets/campaign";
import type { Builder } from "../../cms/pageProvider";

// What several campaigns draw, in whichever brand.
export const playfulDesigns: Builder = ({ component }) => <w.PlayfulDesigns data={component} />;
export const uspBanner: Builder = ({ component }) => <w.TribeFitCollection data={component} />;
export const flashDealBanner: Builder = ({ component }) => (
  <w.DiscoverMoreTribeCollection data={component} />
);
