import { createBox } from "../elements/create-box";

const Notice = createBox("Alert", {
  baseStyle: { alignItems: "center", bg: "gray.100", flexDirection: "row", gap: 2, px: 4, py: 3 },
});

/** A notice that screen readers announce when it appears. */
export function Alert(props: React.ComponentProps<typeof Notice>) {
  return <Notice accessibilityLiveRegion="assertive" role="alert" {...props} />;
}
