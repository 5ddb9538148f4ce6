import { beforeEach, describe, expect, it } from "vitest";
import { createInstance } from "vornix/api/api-services";
import { createSandbox, type Sandbox } from "../sandbox";
import { findGuest, issueToken } from "../world/guests";

let sandbox: Sandbox;
let services: ReturnType<typeof createInstance>;

beforeEach(() => {
  sandbox = createSandbox({ now: "2026-05-01T16:00:00Z" });
  services = createInstance();
  sandbox.connect().attach(services);
});

const signIn = () => {
  const ana = findGuest(sandbox.world, "ana@example.com");
  if (!ana) throw new Error("The sample guest is missing");
  return issueToken(sandbox.world, ana);
};

describe("the start", () => {
  it("returns the app's attributes and a session without a guest", async () => {
    const attributes = await services.Common.getAppAttributes();
    expect(attributes.currentConceptCode).toBe("PQ");
    expect(attributes.indicatorsMap.NI.longDescription).toBe("New item");
    const session = await services.User.getSessionDetails({ jwtToken: null });
    expect(session).toMatchObject({ profile: { transient: true }, orderContext: { itemCount: 0 } });
  });

  it("identifies a guest by the token, and stores the guest's changes", async () => {
    const jwtToken = signIn();
    const session = await services.User.getSessionDetails({ jwtToken });
    expect(session.profile?.transient).toBe(false);
    const payload = { firstName: "Anna", lastName: "Ortega" };
    await services.User.updateProfileName({ jwtToken, payload });
    await services.User.updatePreferredLocation({
      jwtToken,
      payload: { restaurantNum: "1003", isDefault: true },
    });
    expect(await services.User.getCurrentUserProfile({ jwtToken })).toMatchObject({
      firstName: "Anna",
      preferredRestaurantList: { restaurantNumber: 1003 },
    });
    const favorites = await services.User.updateFavoriteLocation({
      jwtToken,
      restaurantNum: "1003",
      favouriteLocationAction: "add",
    });
    expect(favorites).toContainEqual(expect.objectContaining({ restaurantNumber: "1003" }));
  });

  it("finds restaurants by position, and returns the details of one", async () => {
    const near = await services.Restaurant.searchRestaurants(28.49, -81.43, 5, 100);
    expect(near.map(({ restaurantNumber }) => restaurantNumber)).toEqual([1001, 1002, 1003]);
    expect(near[0]).toMatchObject({
      isClosedToday: false,
      currentDayOPHours: { startTime: "11:00 AM" },
    });
    const closed = await services.Restaurant.getRestaurantByNumbers("1011");
    expect(closed[0].isClosedToday).toBe(true);
    const details = await services.Restaurant.getRestaurantDetailsByNumber("1001");
    expect(details.operationalHours).toEqual({ startTime: "11:00 AM", endTime: "11:00 PM" });
  });
});
