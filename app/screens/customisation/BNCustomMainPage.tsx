/*
 * Joins the jeans flow to the bodies that Configurator draws.
 */
import { BNCustomDenim } from "./denim/BNCustomDenim";
import { BNCustomPattern } from "./denim/BNCustomPattern";
import { BNCustomPreview } from "./denim/BNCustomPreview";
import { BNCustomSize } from "./denim/BNCustomSize";
import { Configurator } from "./frame/Configurator";
import { JEANS } from "./state/flows";

/**
 * Configurator picks a body by the step's index, so the order must follow JEANS.steps, with the
 * preview last.
 */
const BODIES = [BNCustomDenim, BNCustomSize, BNCustomPattern, BNCustomPreview];

/** Jeans in the shopper's own denim, size and pattern. */
export const BNCustomMainPage = () => <Configurator flow={JEANS} bodies={BODIES} />;
