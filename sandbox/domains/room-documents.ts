import type { Call } from "../frame/call";
import type { Restaurant } from "../world/restaurants";
import { pdfOf } from "./pdf";

/** PDFs about the private rooms: type, title and lines. */
const documents = [
  ["Sample-Menu", "Dinner", ["Three courses for each guest", "A choice of four main courses"]],
  ["Sample-Menu", "Lunch", ["Two courses for each guest", "Coffee and tea"]],
  ["Floor-Plan", "Floor Plan", ["The Hearth Room: 40 seats", "The Garden Room: 24 seats"]],
  ["Print-Brochure", "Event Guide", ["From a quiet dinner for twelve", "to a party of sixty"]],
] as const;

const fileOf = (title: string) => `${title.toLowerCase().replace(/ /g, "-")}.pdf`;

export const roomDocuments = ({ origin }: Call, { number, takesReservations }: Restaurant) =>
  takesReservations
    ? documents.map(([docType, title]) => ({
        docType,
        title,
        docUrl: `${origin}/private-rooms/${number}/${fileOf(title)}`,
      }))
    : [];

export function readRoomDocument({ place }: Restaurant, file: string) {
  const [, title, lines] = documents.find(([, name]) => fileOf(name) === file) ?? [];
  return title && pdfOf([`${place.name}: ${title}`, ...(lines ?? [])]);
}
