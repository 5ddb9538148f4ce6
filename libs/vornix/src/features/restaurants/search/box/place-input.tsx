import { Platform } from "react-native";
import { t } from "vornix/foundation/texts";
import { Input } from "vornix/ui/form/input";
import type { TextFieldProps } from "vornix/ui/form/text-field";

export const PlaceInput = (props: TextFieldProps) => (
  <Input
    accessibilityLabel={t("accessibility.text.location_search", "City, State, or Zip")}
    autoComplete="off"
    autoCorrect={false}
    bg="transparent"
    enterKeyHint="search"
    flex={1}
    fontSize={Platform.OS === "android" ? 14 : 16}
    fontWeight={500}
    maxLength={32}
    minHeight="44px"
    pl={2}
    role="searchbox"
    variant="unstyled"
    {...props}
  />
);
