import type { ReactNode } from "react";
import { Center } from "vornix/ui/elements/center";
import { Spinner } from "vornix/ui/elements/spinner";
import { Text } from "vornix/ui/elements/text";
import { type ElementKind, elementKinds } from "vornix/ui/style/element-kind";
import { useElement } from "vornix/ui/style/kit-context";
import type { KitProps } from "vornix/ui/style/style-types";

/** A spinner in the middle of a button. The invisible label keeps the button's size. */
export function ButtonSpinner({ children, ...button }: KitProps & { children: ReactNode }) {
  const { label } = useElement(elementKinds.get("Button") as ElementKind, button);
  return (
    <>
      <Text {...label} opacity={0}>
        {children}
      </Text>
      <Center bottom={0} left={0} position="absolute" right={0} top={0}>
        <Spinner color={button.variant === "solid" ? "white" : "primary.100"} size={button.size} />
      </Center>
    </>
  );
}
