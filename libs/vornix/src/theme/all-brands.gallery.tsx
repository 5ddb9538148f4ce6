import { brands } from "../../../../environment/brands";

/** PQC is PQ under another code. */
const { PQC: _, ...shown } = brands;

/** All brands side by side, each on its own page. */
export const AllBrands = () => (
  <div style={{ display: "flex", gap: 8 }}>
    {Object.keys(shown).map((brand) => (
      <iframe
        key={brand}
        src={`?show=theme/theme&brand=${brand}`}
        style={{ border: 0, flex: "none", height: 1680, width: 390 }}
        title={brand}
      />
    ))}
  </div>
);
