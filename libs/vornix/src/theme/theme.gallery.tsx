import { Fragment, type ReactNode, useEffect, useState } from "react";
import { ScrollView } from "react-native";
import { Box } from "vornix/ui/elements/box";
import { Text } from "vornix/ui/elements/text";
import type { Color, KitProps } from "vornix/ui/style/style-types";
import { ThemeProvider } from "vornix/ui/style/theme-provider";
import { fontFilesOf } from "./fonts";
import { ThemeRegistry } from "./theme-registry";

const brand = new URLSearchParams(location.search).get("brand") ?? "PQ";
const name = brand === "A38" ? "theme38" : `theme${brand}`;
const theme = ThemeRegistry[name as "themePQ"] ?? ThemeRegistry.themePQ;

const here = import.meta.url;
const fontFolder = "../../../../node_modules/@expo-google-fonts";

/** Loads the brand's faces under the names that its theme uses. */
function useFaces() {
  const [faces, setFaces] = useState<ReadonlySet<string>>();
  useEffect(() => {
    const loading = Object.entries(fontFilesOf(brand)).map(async ([face, file]) => {
      const url = new URL(`${fontFolder}/${file}`, here);
      document.fonts.add(await new FontFace(face, `url(${url})`).load());
      return face;
    });
    Promise.all(loading).then((loaded) => setFaces(new Set(loaded)));
  }, []);
  return faces;
}

function Section({ title, children }: { title: string; children: ReactNode }) {
  return (
    <Box bg="mobileAppAuthBg" p={4}>
      <Text color="themeGrey" fontSize={12} mb={2}>
        {title}
      </Text>
      {children}
    </Box>
  );
}

const grounds: [ground: Color, texts: Color[]][] = [
  ["customMobileHeaderBG", ["moreHeaderTitleTextColor", "secondary.300"]],
  [
    "mobileAppAuthBg",
    ["themeTextColor", "role.heading", "role.body", "themeGrey", "secondary.300"],
  ],
  ["role.card", ["themeTextColor", "role.heading", "role.body", "themeGrey", "secondary.300"]],
  ["background.100", ["themeTextColor", "role.heading", "role.body", "themeGrey", "secondary.300"]],
  ["role.section", ["themeTextColor", "role.body", "themeGrey"]],
  ["primary.100", ["role.onAccent"]],
  ["primary.75", ["role.onAccent"]],
  ["role.disabled", ["role.onAccent"]],
  ["role.dark", ["role.onDark"]],
  ["nonExpandedAccordionBackground", ["menuDetailAccordionTextColor"]],
  ["menuLinearGradientStartColor", ["categoriesText", "inActiveCategoriesText"]],
  ["mobileGiftCardGradientFirst", ["mobilePaymentsCardTextColor"]],
];

const Colors = () => (
  <Section title={`${brand}: texts on their grounds`}>
    {grounds.map(([ground, texts]) => (
      <Box key={String(ground)} bg={ground} flexDirection="row" flexWrap="wrap" px={3} py={2}>
        {texts.map((color) => (
          <Text key={String(color)} color={color} fontSize={13} mr={3}>
            {String(color)}
          </Text>
        ))}
      </Box>
    ))}
  </Section>
);

const Type = () => (
  <Section title="Type">
    <Text variant="categoryFontSize">Family favourites</Text>
    <Text variant="subCategoryFontSize">Soups, salads and more</Text>
    <Text variant="menuItemNameWeight">Grilled chicken with lemon</Text>
    <Text color="themeGrey" fontWeight={300}>
      Fire-grilled, served with soup or salad. 620 cal.
    </Text>
    <Text color="secondary.300" variant="menuItemPrice">
      $14.99
    </Text>
    {[300, 400, 500, 600, 700].map((weight) => (
      <Text key={weight} fontWeight={weight}>
        Weight {weight}: Table for four at 7:30 pm
      </Text>
    ))}
    <Text variant="restaurantDetails_RestTimings_TitleText">Hours of this restaurant</Text>
  </Section>
);

type Press = KitProps & { label: string; text?: string };

const presses: Press[] = [
  { variant: "homeScreen_order_button", label: "Order to go", text: "mpPayCTAText" },
  {
    variant: "restaurantDetails_OrderButtonSection_OrderNowButton",
    label: "Order from here",
    text: "restaurantDetails_OrderButton_LabelText",
  },
  {
    variant: "restaurantDetails_ActionButtons_ViewMenuButton",
    label: "View menu",
    text: "restaurantDetails_ActionButtons_CTAButtonLabelText",
  },
  { variant: "joinWaitlist_CTA_JW_Button", label: "Join", text: "joinWaitlist_CTA_JW_Button_Text" },
  {
    variant: "joinWaitlist_CTA_JW_Button",
    label: "Join",
    text: "joinWaitlist_CTA_JW_Button_Text",
    disabled: true,
  },
  { variant: "trackOrderCTA", label: "Track your order", text: "trackOrderCTA" },
  { variant: "suggestedSearchPill", label: "Salmon", text: "menuSearchSuggestSearchText" },
];

const Buttons = () => (
  <Section title="Buttons">
    {presses.map(({ label, text, variant, ...props }) => {
      const slot = theme.components.Pressable?.variants?.[variant ?? ""];
      const record = typeof slot === "function" ? slot(props) : slot;
      return (
        <Fragment key={label + String(props.disabled)}>
          <Box {...(record as KitProps)} my={1}>
            <Text variant={text}>{label}</Text>
          </Box>
        </Fragment>
      );
    })}
  </Section>
);

export function Brand() {
  const faces = useFaces();
  if (!faces) return null;
  return (
    <ThemeProvider theme={theme} platform="ios" faces={faces}>
      <ScrollView>
        <Colors />
        <Type />
        <Buttons />
      </ScrollView>
    </ThemeProvider>
  );
}
