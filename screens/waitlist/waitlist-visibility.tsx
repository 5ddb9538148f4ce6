import { CheckInPage } from "vornix/features/waitlist/view/check-in/check-in-page";
import { readJson } from "vornix/foundation/guards/read-json";
import { readParam } from "../../navigation/route-params";

interface WaitlistVisibilityProps {
  navigation: { goBack(): void };
  route: { params?: unknown };
}

const isLink = (value: unknown): value is { tkn?: unknown } =>
  typeof value === "object" && value !== null;

/** Reads the visit's token from a link, or token and ids from the app's own parameters. */
function readVisit(params: unknown) {
  const named = Array.isArray(params) ? undefined : readParam(params, "params");
  const token = readJson(named as string | undefined, isLink)?.tkn;
  const read = (name: string) => {
    const value = Array.isArray(params) ? readParam(params, name) : undefined;
    return value ? String(value) : "";
  };
  return {
    token: token ? String(token) : read("token"),
    corporationId: read("corporationId"),
    locationNumber: read("locationNumber"),
    visitId: read("visitId"),
  };
}

export const WaitlistVisibilityScreen = ({ navigation, route }: WaitlistVisibilityProps) => (
  <CheckInPage goBack={() => navigation.goBack()} {...readVisit(route.params)} />
);
