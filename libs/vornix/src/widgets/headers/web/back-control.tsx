import { t } from "vornix/foundation/texts";
import { Pressable } from "vornix/ui/elements/pressable";
import type { VariantName } from "vornix/ui/style/style-types";
import { BrandIcon } from "../../small/brand-icon";

interface BackControlProps {
  onPress: () => void;
  /** Pass `Button` if the theme defines the variant for buttons. */
  control?: typeof Pressable;
  variant?: VariantName;
}

export const BackControl = ({
  onPress,
  control: Control = Pressable,
  variant = "joinWaitlist_Header_BackButton",
}: BackControlProps) => (
  <Control
    accessibilityLabel={t("accessibility.button.page_header_back", "Go back")}
    accessibilityRole="button"
    onPress={() => onPress()}
    boxSize="44px"
    variant={variant}
  >
    <BrandIcon
      alt="back-arrow"
      fill="pageHeaderText"
      height={28}
      iconName="jw-header-arrow"
      width={28}
    />
  </Control>
);
