import { type ReactNode, useState } from "react";
import { ScrollView } from "react-native";
import { cardOf } from "vornix/features/menu/browse/cards/card-props";
import { MenuItemCard } from "vornix/features/menu/browse/cards/menu-item-card";
import { galleryDish, MenuStage } from "vornix/features/menu/testing/menu-stage";
import { Box } from "vornix/ui/elements/box";
import { Button } from "vornix/ui/elements/button";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { Checkbox } from "vornix/ui/form/checkbox";
import {
  FormControl,
  FormControlErrorMessage,
  FormControlLabel,
} from "vornix/ui/form/form-control";
import { Input } from "vornix/ui/form/input";
import { Select } from "vornix/ui/form/select";
import { Switch } from "vornix/ui/form/switch";
import type { Color, KitProps, StyleRecord, VariantName } from "vornix/ui/style/style-types";
import { useToken } from "vornix/ui/style/use-token";
import { ErrorPanel } from "vornix/widgets/dialogs/error-panel";
import { ActionSheetViewHeader } from "vornix/widgets/sheets/action-sheet-view-header";
import { brand } from "../../../../gallery/stage";

const nothing = () => {};

const Section = ({ children, ...props }: KitProps & { children: ReactNode }) => (
  <Box p={4} space={3} {...props}>
    {children}
  </Box>
);

const Type = () => (
  <Section>
    <Text variant="restaurantDetails_RestInfo_TitleText">{`${brand} Orlando Millenia`}</Text>
    <Text variant="categoryFontSize">Family favourites</Text>
    <Text variant="subCategoryFontSize">Soups, salads and more</Text>
    <Text variant="restaurantDetails_RestTimings_TitleText">Hours of this restaurant</Text>
    <Text color="role.body">Fire-grilled, served with soup or a garden salad. 620 cal.</Text>
    <Text color="role.muted" fontSize={12} fontWeight={300}>
      Prices and participation may vary by restaurant.
    </Text>
    <Text variant="myAccountChangeLocationChangeText">Change</Text>
  </Section>
);

const swatches: [ground: Color, text: Color, name: string][] = [
  ["role.accent", "role.onAccent", "accent"],
  ["role.accentDark", "role.onAccent", "dark"],
  ["role.action", "role.onAccent", "action"],
  ["role.highlight", "role.onAccent", "highlight"],
  ["role.dark", "role.onDark", "strip"],
  ["role.page", "role.text", "page"],
  ["role.card", "role.heading", "card"],
  ["role.panel", "role.body", "panel"],
  ["role.section", "role.muted", "section"],
  ["role.errorFill", "role.error", "error"],
];

const Colors = () => (
  <HStack flexWrap="wrap">
    {swatches.map(([ground, text, name]) => (
      <Box key={name} alignItems="center" bg={ground} height="44px" justifyContent="center" w="20%">
        <Text color={text} fontSize={11}>
          {name}
        </Text>
      </Box>
    ))}
  </HStack>
);

interface ActionProps extends KitProps {
  text: VariantName;
  label: string;
}

const Action = ({ text, label, ...props }: ActionProps) => (
  <Pressable {...props}>
    <Text disabled={props.disabled} variant={text}>
      {label}
    </Text>
  </Pressable>
);

const Buttons = () => (
  <Section>
    <HStack space={2}>
      <Button isActive isMobile variant="menuButton">
        Menu
      </Button>
      <Button isMobile variant="menuButton">
        Reorder
      </Button>
      <Button variant="orderOnlineBtn">Order</Button>
    </HStack>
    <Action
      label="Order from here"
      text="restaurantDetails_OrderButton_LabelText"
      variant="restaurantDetails_OrderButtonSection_OrderNowButton"
    />
    <Action
      label="View menu"
      text="restaurantDetails_ActionButtons_CTAButtonLabelText"
      variant="restaurantDetails_ActionButtons_ViewMenuButton"
    />
    <Action
      disabled
      label="Join waitlist"
      text="restaurantDetails_RestWaitlist_JoinWaitlistText"
      variant="restaurantDetails_RestWaitlist_JoinWaitlistButton"
    />
    <HStack space={2}>
      <Button flex={1}>Sign in</Button>
      <Button flex={1} variant="outline">
        Cancel
      </Button>
      <Button flex={1} isDisabled>
        Not yet
      </Button>
    </HStack>
  </Section>
);

const texts = {
  email: "Email",
  wrong: "Please enter an email address.",
  remember: "Keep me signed in",
};
const sides = ["French fries", "Garden salad"].map((label) => ({ label, value: label }));

function Fields() {
  const [side, setSide] = useState("Garden salad");
  const [isOn, setIsOn] = useState(true);
  return (
    <Section bg="role.card">
      <FormControl isInvalid>
        <FormControlLabel>{texts.email}</FormControlLabel>
        <Input defaultValue="sam@" />
        <FormControlErrorMessage>{texts.wrong}</FormControlErrorMessage>
      </FormControl>
      <Select onChange={setSide} options={sides} value={side} />
      <HStack alignItems="center" justifyContent="space-between">
        <Checkbox isChecked={isOn} onChange={setIsOn}>
          {texts.remember}
        </Checkbox>
        <Switch isChecked={isOn} onChange={setIsOn} />
      </HStack>
    </Section>
  );
}

const dishes = [
  galleryDish("Caprese Salad", "caprese-salad"),
  galleryDish("Prime Rib with Horseradish", "prime-rib", { isSuggested: true }),
];

const Cards = () => (
  <Section>
    <HStack justifyContent="space-between">
      {dishes.map((dish) => (
        <Box key={dish.id} width="48%">
          <MenuItemCard {...cardOf(dish)} inMobileView isImageDisplayed onAddBtnPress={nothing} />
        </Box>
      ))}
    </HStack>
    <Box p={4} radiusValue={12} variant="giftCardContainer_Box">
      <Text variant="myAccount_paymentOptions_gcl_label">Gift card</Text>
      <Text variant="myAccount_paymentOptions_gcl_bal">$50.00</Text>
    </Box>
  </Section>
);

/** Shows only the content of a sheet, because an open sheet would cover the page. */
function Sheet() {
  const ground = useToken<StyleRecord>(
    "components.ActionsheetContent.variants",
    "myAccount_editFields_actionSheetContent",
  );
  const { bg, ...corners } =
    useToken<StyleRecord>("components.ActionsheetContent", "baseStyle") ?? {};
  return (
    <Box bg={bg} {...corners} {...(ground as KitProps)} mx={-4} overflow="hidden">
      <ActionSheetViewHeader onClose={nothing} titleText="Change your name" />
    </Box>
  );
}

const Dialogs = () => (
  <Section bg="role.backdrop" pb={0}>
    <ErrorPanel
      additionalMessages={[]}
      close={nothing}
      dialogOptions={{}}
      dialogueCode=""
      showDateTimeSelection={false}
      showLeadTimeRadioSelection={false}
      subTitles={["This restaurant closes at 10 PM. Please choose another time."]}
      title="Too late for today"
    />
    <Sheet />
  </Section>
);

/** Shows the texts, colours and elements of a brand on one page. */
export const Brand = () => (
  <MenuStage isScreen>
    <Box bg="customMobileHeaderBG" p={3} shadow={1}>
      <Text color="moreHeaderTitleTextColor" variant="headerTitle">
        My account
      </Text>
    </Box>
    <ScrollView>
      <Type />
      <Colors />
      <Buttons />
      <Fields />
      <Cards />
      <Dialogs />
    </ScrollView>
  </MenuStage>
);
