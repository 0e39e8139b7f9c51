import type { ComponentProps } from "react";
import { BrandButton } from "../../../components/buttons/BrandButton";
import { useBrandState } from "../../../store/accessors";
import { themeColors } from "../../../theme/palette";

const FILLS: Record<string, string | readonly string[]> = {
  klv: themeColors.klv_navy_blue,
  dv: [themeColors.gr_gold, themeColors.darkOrange],
};

/** The brand's button in the colours that it has among the filters. */
export function FilterButton({ color, ...rest }: ComponentProps<typeof BrandButton>) {
  const { selectedApp = "" } = useBrandState();
  return <BrandButton {...rest} color={FILLS[selectedApp] ?? color} />;
}
