import { Children, type ReactNode } from "react";
import { chunkArray } from "vornix/foundation/lists";
import { Box, type BoxProps } from "vornix/ui/elements/box";
import { HStack, Stack, VStack } from "vornix/ui/elements/stack";
import type { Responsive } from "vornix/ui/style/style-types";
import { type Alignment, alignmentOf } from "./alignment";
import { DesignToken, type PaddingTokenKeys } from "./design-token";
import { useAtBreakpoint } from "./use-at-breakpoint";

interface KVContainerProps extends Omit<BoxProps, "direction" | "padding">, Alignment {
  /** The default is vertical. */
  direction?: Responsive<"horizontal" | "vertical">;
  padding?: PaddingTokenKeys;
}

function Container(props: KVContainerProps) {
  const { direction, halign, valign, padding, ...stack } = props;
  const isRow = useAtBreakpoint(direction) === "horizontal";
  return (
    <Stack
      direction={isRow ? "row" : "column"}
      padding={padding && DesignToken.padding[padding]}
      {...alignmentOf({ halign, valign }, isRow)}
      {...stack}
    />
  );
}

interface KVGridProps {
  /** The number of columns. */
  colSpan: Responsive<number>;
  /** The space between the columns. */
  size?: "small" | "medium";
  children?: ReactNode;
}

/** A grid with cells of equal width. An incomplete last row keeps its empty cells. */
function Grid({ colSpan, size = "medium", children }: KVGridProps) {
  const columns = useAtBreakpoint(colSpan) ?? 1;
  const places = Array.from({ length: columns }, (_, place) => place);
  // A single column is as wide as its container.
  const maxWidth = columns > 1 ? `calc(${100 / columns}% - 8px)` : undefined;
  const rows = chunkArray(Children.toArray(children), columns);
  return (
    <VStack space={3}>
      {rows.map((cells, row) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: rows have no other key
        <HStack key={row} space={size === "small" ? 4 : 62}>
          {places.map((place) => (
            <Box key={place} flex={1} maxWidth={maxWidth}>
              {cells[place]}
            </Box>
          ))}
        </HStack>
      ))}
    </VStack>
  );
}

/** The fields of a form: one per row in narrow windows, else two. */
const FormGrid = ({ children }: { children?: ReactNode }) => (
  <Grid colSpan={{ base: 1, md: 2 }}>{children}</Grid>
);

/** A row or a column, with alignment by names such as "left" and "center". */
export const KVContainer = Object.assign(Container, { Grid, FormGrid });
