import { CheckInPage } from "vornix/features/waitlist/view/check-in/check-in-page";
import { readJson } from "vornix/foundation/guards/read-json";
import { readParam } from "../../navigation/route-params";
import type { Route } from "../../navigation/screen-params";

interface WaitlistVisibilityProps {
  navigation: { goBack(): void };
  route: Route<"WaitlistVisibility">;
}

const isLink = (value: unknown): value is { tkn?: unknown } =>
  typeof value === "object" && value !== null;

/** Reads the visit's token from a link, or token and ids from the app's own parameters. */
function readVisit({ params }: Route<"WaitlistVisibility">) {
  const token = readJson(readParam(params, "params"), isLink)?.tkn;
  const read = (name: "token" | "corporationId" | "locationNumber" | "visitId") =>
    String(readParam(params, name) || "");
  return {
    token: token ? String(token) : read("token"),
    corporationId: read("corporationId"),
    locationNumber: read("locationNumber"),
    visitId: read("visitId"),
  };
}

export const WaitlistVisibilityScreen = ({ navigation, route }: WaitlistVisibilityProps) => (
  <CheckInPage goBack={() => navigation.goBack()} {...readVisit(route)} />
);
