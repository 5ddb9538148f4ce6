/*
 * Shows its children as a rounded, shadowed card, in a row below the `lg` breakpoint and in a
 * column from there on, with a body that takes the space left over.
 */
import type { BoxProps } from "vornix/ui/elements/box";
import { Stack, VStack } from "vornix/ui/elements/stack";

const alignment = { base: "flex-start", lg: "center" } as const;

const Card = (props: BoxProps) => (
  <Stack
    alignItems={alignment}
    bg="secondary.100"
    direction={{ base: "row", lg: "column" }}
    maxWidth="100%"
    rounded="lg"
    shadow={2}
    width={{ base: 335, lg: 345 }}
    {...props}
  />
);

const Body = (props: BoxProps) => <VStack alignItems={alignment} flex={1} {...props} />;

export const KVCard = Object.assign(Card, { Body });
