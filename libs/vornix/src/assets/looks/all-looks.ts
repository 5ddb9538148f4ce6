import { look as A38 } from "./a38";
import type { BrandLook } from "./brand-look";
import { look as DZ } from "./dz";
import { look as FW } from "./fw";
import { look as IW } from "./iw";
import { look as JX } from "./jx";
import { look as MQ } from "./mq";
import { look as NQ } from "./nq";
import { look as PQ } from "./pq";
import { look as QN } from "./qn";
import { look as UZ } from "./uz";
import { look as WJ } from "./wj";

export const looks: Record<string, BrandLook | undefined> = {
  PQ,
  DZ,
  FW,
  MQ,
  QN,
  A38,
  UZ,
  NQ,
  IW,
  JX,
  WJ,
};
