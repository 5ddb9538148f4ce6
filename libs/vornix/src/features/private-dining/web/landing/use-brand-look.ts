import type { CSSProperties } from "react";
import { useToken } from "vornix/ui/style/use-token";
import "./landing.css";

/** Tells the style sheet of plain page elements how the brand writes. */
export function useBrandLook() {
  const [fontFamily, heading] = useToken("fonts", ["body", "heading"]);
  const [color, title, accent] = useToken("colors", ["role.body", "role.heading", "role.action"]);
  const forSheet = { "--pd-accent": accent, "--pd-title": title, "--pd-title-font": heading };
  return { ...forSheet, color, fontFamily } as CSSProperties;
}
