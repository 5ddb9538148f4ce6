import { brands } from "../../../../environment/brands";

/** PQC is PQ under another code. */
const { PQC: _, ...shown } = brands;

const page = new URLSearchParams(location.search).get("of") ?? "theme/theme";

/** All brands side by side, each on its own page; `&of=theme/palettes/palette` names another one. */
export const AllBrands = () => (
  <div style={{ display: "flex", gap: 8 }}>
    {Object.keys(shown).map((brand) => (
      <iframe
        key={brand}
        src={`?show=${page}&brand=${brand}`}
        style={{ border: 0, flex: "none", height: 1680, width: 390 }}
        title={brand}
      />
    ))}
  </div>
);
