import { observer } from "mobx-react-lite";
import type { BoxProps } from "vornix/ui/elements/box";
import { KVContainer } from "vornix/widgets/kv/kv-container";
import { KVText } from "vornix/widgets/kv/kv-text";
import { useAct } from "../use-live-music";

/** The title and the description of the act. */
export const Act = observer(function Act({ px }: Pick<BoxProps, "px">) {
  const { title, description } = useAct();
  if (!title && !description) return null;
  return (
    <KVContainer gap={{ base: "20px", lg: "24px" }} px={px}>
      {title ? <KVText.Heading2 textAlign="center">{title}</KVText.Heading2> : null}
      {description ? <KVText.TextLDark textAlign="center">{description}</KVText.TextLDark> : null}
    </KVContainer>
  );
});
