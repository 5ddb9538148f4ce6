import type { OwnComponents } from "../../merge-brand";
import { accordionDetails, accordionSummaries } from "../../shared/accordions";
import { boxes } from "../../shared/boxes";
import { rows } from "../../shared/containers";

const { locationSearchSearchThisArea } = rows;

/** The row on the map that contains "search this area". */
export const mapSearch: OwnComponents = { HStack: { variants: { locationSearchSearchThisArea } } };

/** The rounded accordions of a dish's options, and the rounded dialog of the empty cart. */
export const roundedChoices: OwnComponents = {
  AccordionDetails: { variants: accordionDetails },
  AccordionSummary: { variants: accordionSummaries },
  Box: { variants: { emptyCartModalRadius: boxes.emptyCartModalRadius } },
};
