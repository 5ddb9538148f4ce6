import { Box } from "vornix/ui/elements/box";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { HtmlComp } from "vornix/widgets/media/html-comp";
import { enlargeHeading } from "./enlarge-heading";

const centred = { color: "role.heading", textAlign: "center" } as const;

export function HeadingBanner({ text }: { text: string }) {
  const sizes = useIsNarrow() ? ["34px", "40px"] : ["72px", "94px"];
  return (
    <Box px={4} py={6}>
      <HtmlComp baseStyle={centred} innerHtml={enlargeHeading(text, sizes)} />
    </Box>
  );
}
