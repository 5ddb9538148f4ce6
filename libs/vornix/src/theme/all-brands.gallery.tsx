import { brands } from "../../../../environment/brands";

/** Leaves out PQC, which looks like PQ. */
const { PQC: _, ...shown } = brands;

const page = new URLSearchParams(location.search).get("of") ?? "theme/theme";

/**
 * Shows a gallery page for all brands side by side. `&of=theme/palettes/palette` selects another
 * page.
 */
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
