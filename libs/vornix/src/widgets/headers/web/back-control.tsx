import { t } from "vornix/foundation/texts";
import { Pressable } from "vornix/ui/elements/pressable";
import { BrandIcon } from "../../small/brand-icon";

/** The arrow at the left end of a page's header. */
export const BackControl = ({ onPress }: { onPress: () => void }) => (
  <Pressable
    accessibilityLabel={t("accessibility.button.page_header_back", "Go back")}
    accessibilityRole="button"
    onPress={() => onPress()}
    variant="joinWaitlist_Header_BackButton"
  >
    <BrandIcon
      alt="back-arrow"
      fill="pageHeaderText"
      height={28}
      iconName="jw-header-arrow"
      width={28}
    />
  </Pressable>
);
