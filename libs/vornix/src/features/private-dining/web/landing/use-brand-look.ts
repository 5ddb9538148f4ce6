import { type CSSProperties, use } from "react";
import { chooseFont } from "vornix/ui/style/fonts";
import { KitContext } from "vornix/ui/style/kit-context";
import { useToken } from "vornix/ui/style/use-token";
import "./landing.css";

/** Returns the brand's fonts and colours as styles for plain HTML elements. */
export function useBrandLook() {
  const { setting } = use(KitContext);
  const faceOf = (role: string, weight: number) =>
    chooseFont(role, weight, false, setting).fontFamily;
  const [color, title, accent] = useToken("colors", ["role.body", "role.heading", "role.action"]);
  return {
    "--pd-accent": accent,
    "--pd-title": title,
    "--pd-title-font": faceOf("heading", 500),
    color,
    fontFamily: faceOf("body", 400),
  } as CSSProperties;
}
