import type { ReactNode } from "react";
import { ScrollView } from "react-native";
import { Box } from "vornix/ui/elements/box";
import { Button } from "vornix/ui/elements/button";
import { Pressable } from "vornix/ui/elements/pressable";
import { Text } from "vornix/ui/elements/text";
import type { Color, KitProps } from "vornix/ui/style/style-types";
import { brand, Stage } from "../../../../gallery/stage";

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

const pressables: [variant: string, text: string, label: string, props?: KitProps][] = [
  [
    "restaurantDetails_OrderButtonSection_OrderNowButton",
    "restaurantDetails_OrderButton_LabelText",
    "Order from here",
  ],
  [
    "restaurantDetails_ActionButtons_ViewMenuButton",
    "restaurantDetails_ActionButtons_CTAButtonLabelText",
    "View menu",
  ],
  ["joinWaitlist_CTA_JW_Button", "joinWaitlist_CTA_JW_Button_Text", "Join waitlist"],
  [
    "joinWaitlist_CTA_JW_Button",
    "joinWaitlist_CTA_JW_Button_Text",
    "Join waitlist",
    { disabled: true },
  ],
  ["trackOrderCTA", "trackOrderCTA", "Track your order"],
  ["suggestedSearchPill", "menuSearchSuggestSearchText", "Salmon"],
];

const Pressables = () => (
  <Section title="Touch areas">
    {pressables.map(([variant, text, label, props]) => (
      <Pressable key={label + String(props?.disabled)} variant={variant} {...props}>
        <Text
          color={variant === "suggestedSearchPill" ? "suggestedSearchTextColor" : undefined}
          variant={text}
        >
          {label}
        </Text>
      </Pressable>
    ))}
  </Section>
);

const buttons = [
  ...["solid", "outline", "ghost", "link", "orderOnlineBtn", "orderOnlineBtnExternalLink"],
  ...["viewMenuBtn", "addToCartSolidButton", "confirmAndAddToCartButton", "FullBottomButton"],
  ...["menuButton", "previousOrderItemAddCta", "deliveryUnavailableModalSwitchToPickupBtn"],
];

const Buttons = () => (
  <Section title="Buttons">
    {buttons.map((variant) => (
      <Button key={variant} variant={variant} isActive isMobile mb={2}>
        {variant}
      </Button>
    ))}
  </Section>
);

export const Brand = () => (
  <Stage isScreen>
    <ScrollView>
      <Colors />
      <Type />
      <Pressables />
      <Buttons />
    </ScrollView>
  </Stage>
);
