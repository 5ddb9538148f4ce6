import { existsSync } from "node:fs";
import { join } from "node:path";
import { expect, test } from "vitest";
import { looks } from "./looks/all-looks";
import { browserPictures, commonPictures, phonePictures } from "./picture-files";

test("every named picture has its file, for each brand", () => {
  const files = Object.keys(looks).flatMap((code) =>
    [phonePictures(code), browserPictures(code, false)].flatMap(Object.values),
  );
  const isMissing = (file: string) => !existsSync(join(import.meta.dirname, "pictures", file));
  expect([...files, ...Object.values(commonPictures)].filter(isMissing)).toEqual([]);
  expect(files.length).toBeGreaterThan(1000);
});
