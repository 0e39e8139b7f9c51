/*
 * Joins the shirt flow to its four choosing bodies and the preview.
 */
import { Configurator } from "./frame/Configurator";
import { CSCarousel } from "./shirt/CSCarousel";
import { CSColorSelect } from "./shirt/CSColorSelect";
import { CSPreview } from "./shirt/CSPreview";
import { CSSizeSelect } from "./shirt/CSSizeSelect";
import { SHIRT } from "./state/flows";

/**
 * Collar and fit share one carousel and pass it nothing but a heading.
 */
const CSCollarSelect = () => <CSCarousel heading="SELECT COLLAR" />;
const CSFitSelect = () => <CSCarousel heading="SELECT FIT" />;

/**
 * Looked up by step index, so the order must match SHIRT.steps.
 */
const BODIES = [CSColorSelect, CSCollarSelect, CSSizeSelect, CSFitSelect, CSPreview];

/** A shirt in the shopper's own colour, collar, size and fit. */
export const CSMainPage = () => <Configurator flow={SHIRT} bodies={BODIES} />;
