import { createBox } from "../elements/create-box";

/** A notice in the page, which screen readers announce when it appears. */
const Notice = createBox("Alert", {
  baseStyle: { alignItems: "center", bg: "gray.100", flexDirection: "row", gap: 2, px: 4, py: 3 },
});

export function Alert(props: React.ComponentProps<typeof Notice>) {
  return <Notice accessibilityLiveRegion="assertive" role="alert" {...props} />;
}
