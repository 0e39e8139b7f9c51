import type { ProductRecord } from "../../../utils/catalogue/product";
import type { Measurement, SizeGuide } from "../state/pdpSlice";
import type { SizeDetailsDocument } from "../state/productCalls";

/** The measurements of a size in the guide. */
const ofSize = ({ sizeguide = [] }: SizeGuide, size: string) =>
  sizeguide.find((entry) => size in entry)?.[size];

/** What the guide says of the chosen size: a length of the garment, and the measurement that makes the size. */
export function measurementsOf(
  { Gender = "", ParentCategoryName = "", DefaultCategoryName = "" }: ProductRecord,
  size: string,
  guide: SizeGuide,
  details: SizeDetailsDocument | null | undefined,
): { garment?: Measurement; ofSize?: Measurement } {
  const categories = details?.[Gender];
  const measurements = ofSize(guide, size);
  // Sizes that are numbers are measurements themselves.
  if (!categories || !measurements || !Number.isNaN(Number.parseInt(size, 10))) return {};
  const told = categories[ParentCategoryName] ?? categories[DefaultCategoryName];
  return {
    garment: measurements.find(({ measurement_name }) => measurement_name === told?.Measurement),
    ofSize: measurements.find(
      ({ measurement_name }) => measurement_name && told?.Size?.includes(measurement_name),
    ),
  };
}
