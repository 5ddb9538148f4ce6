import { useEffect, useState } from "react";
import { Box } from "vornix/ui/elements/box";
import { Button } from "vornix/ui/elements/button";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { Input } from "vornix/ui/form/input";
import type { Color, VariantName } from "vornix/ui/style/style-types";
import { ThemeProvider } from "vornix/ui/style/theme-provider";
import type { Theme } from "vornix/ui/style/theme-types";
import { brand, Stage } from "../../../../../gallery/stage";
import { surfaces } from "./shared/colors";
import { loadWebTheme } from "./web-theme";

const scales = ["primary", "secondary", "light", "info", "error", "background"] as const;

const Swatch = ({ color, name }: { color: Color; name: string }) => (
  <Box width="56px">
    <Box bg={color} borderColor="light.175" borderWidth={1} height="24px" />
    <Text fontSize={9} noOfLines={1}>
      {name}
    </Text>
  </Box>
);

const Colors = ({ colors }: Pick<Theme, "colors">) => (
  <Box space={2}>
    {scales.map((scale) => (
      <HStack key={scale} flexWrap="wrap">
        {Object.keys(colors[scale] as object).map((step) => (
          <Swatch key={step} color={`${scale}.${Number(step)}`} name={`${scale}.${step}`} />
        ))}
      </HStack>
    ))}
    <HStack flexWrap="wrap">
      {(Object.keys(surfaces.background) as (keyof typeof surfaces.background)[]).map((name) => (
        <Swatch key={name} color={`surface.background.${name}`} name={name} />
      ))}
    </HStack>
  </Box>
);

const onLight: VariantName[] = [
  "heading1",
  "heading2",
  "heading3",
  "title",
  "subTitle",
  "textL_Dark",
  "textL_Light",
  "textM_Dark",
  "textM_Light",
  "error",
  "buttonM",
  "caption",
  "link",
  "hyperlink",
];
const onDark: VariantName[] = ["display", "tooltip", "buttonL"];

const Texts = ({ variants }: { variants: VariantName[] }) =>
  variants.map((variant) => (
    <Text key={variant} variant={variant}>
      {`${variant}: dinner for two`}
    </Text>
  ));

const Buttons = () => (
  <Box space={2}>
    {(["sm", "lg"] as const).map((size) => (
      <HStack key={size} space={2}>
        <Button size={size}>Order</Button>
        <Button size={size} variant="outline">
          Cancel
        </Button>
      </HStack>
    ))}
    <HStack space={2}>
      <Button isDisabled size="sm">
        Not yet
      </Button>
      <Button variant="link">Change</Button>
      <Button variant="ghost">More</Button>
    </HStack>
  </Box>
);

/** Shows the colours, texts and buttons of a brand's web pages. */
export function Palette() {
  const [theme, setTheme] = useState<Theme>();
  useEffect(() => {
    loadWebTheme(brand).then(setTheme);
  }, []);
  if (!theme) return null;
  return (
    <Stage>
      <ThemeProvider platform="web" theme={theme}>
        <Text variant="heading1">{brand}</Text>
        <Colors colors={theme.colors} />
        <Box bg="surface.background.LightFill" p={3} space={2}>
          <Texts variants={onLight} />
        </Box>
        <Box bg="surface.background.DetailSection" p={3} space={2}>
          <Texts variants={onDark} />
        </Box>
        <Buttons />
        <Input defaultValue="sam@example.com" />
      </ThemeProvider>
    </Stage>
  );
}
