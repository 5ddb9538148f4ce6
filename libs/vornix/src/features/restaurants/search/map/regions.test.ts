import { expect, test } from "vitest";
import { closeUp, getRegionForCoordinates, regionFrom } from "./regions";

test("the region is centred on the first restaurant", () => {
  const miami = { latitude: 25.7825452, longitude: -80.2996708 };
  const coast = { latitude: 48.081729, longitude: -124.548075 };
  expect(getRegionForCoordinates([miami, coast], true)).toEqual({
    ...miami,
    latitudeDelta: expect.closeTo(22.5991838, 6),
    longitudeDelta: expect.closeTo(44.5484042, 6),
  });
});

test.each([
  [40, 0.0561382],
  [0, 0.0374298],
])("at latitude %i, the region shows the surroundings of a place", (latitude, longitudeDelta) => {
  expect(regionFrom(latitude, -80)).toEqual({
    latitude: latitude - 0.0075,
    longitude: -80,
    latitudeDelta: expect.closeTo(0.0134747, 6),
    longitudeDelta: expect.closeTo(longitudeDelta, 6),
  });
});

test("a close-up is at most 0.06 degrees wide at any latitude", () => {
  for (let latitude = 20; latitude < 50; latitude += 0.01)
    expect(closeUp({ latitude, longitude: -80 }).longitudeDelta).toBeLessThanOrEqual(0.06);
});
