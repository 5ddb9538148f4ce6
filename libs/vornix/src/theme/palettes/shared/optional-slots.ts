/*
 * Offers slot styles that `sharedComponents` leaves out, ready for the `slots` list of those
 * palettes that want them.
 */
import type { OwnComponents } from "../../merge-brand";
import { accordionDetails, accordionSummaries } from "../../shared/accordions";
import { boxes } from "../../shared/boxes";
import { rows } from "../../shared/containers";

/**
 * Taken out by name so that the shorthand below keeps the variant's key.
 */
const { locationSearchSearchThisArea } = rows;

export const mapSearch: OwnComponents = { HStack: { variants: { locationSearchSearchThisArea } } };

export const roundedChoices: OwnComponents = {
  AccordionDetails: { variants: accordionDetails },
  AccordionSummary: { variants: accordionSummaries },
  Box: { variants: { emptyCartModalRadius: boxes.emptyCartModalRadius } },
};
