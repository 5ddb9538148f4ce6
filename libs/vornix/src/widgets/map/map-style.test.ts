/*
 * Checks the conversion of style addresses without any network access. The first test covers the
 * sprite, the fonts and a tile source, which each go to a different folder. The second makes sure
 * that ordinary web addresses come back as they were.
 */
import { expect, test } from "vitest";
import { withWebAddresses } from "./map-style";

const service = "https://maps.example.com";
const key = "?access_token=abc";

test("a style with addresses in the service's own scheme gets web addresses with the key", () => {
  const style = {
    version: 8,
    sprite: "mapbox://sprites/group/streets",
    glyphs: "mapbox://fonts/group/{fontstack}/{range}.pbf",
    sources: { streets: { type: "vector", url: "mapbox://group.streets,group.terrain" } },
  };
  expect(withWebAddresses(style, `${service}/styles/v1/group/streets${key}`)).toEqual({
    version: 8,
    sprite: `${service}/styles/v1/group/streets/sprite${key}`,
    glyphs: `${service}/fonts/v1/group/{fontstack}/{range}.pbf${key}`,
    sources: {
      streets: { type: "vector", url: `${service}/v4/group.streets,group.terrain.json${key}` },
    },
  });
});

test("web addresses in a style stay unchanged", () => {
  // Source `c` has no `url` and must survive as it is, as must a style without a sprite.
  const style = { glyphs: "https://a/{range}", sources: { a: { url: "https://a/b" }, c: {} } };
  expect(withWebAddresses(style, service)).toEqual(style);
});
