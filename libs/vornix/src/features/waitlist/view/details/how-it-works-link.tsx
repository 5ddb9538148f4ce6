import { t } from "vornix/foundation/texts";
import { Pressable } from "vornix/ui/elements/pressable";
import { Text } from "vornix/ui/elements/text";

/** The link to the explanation of ordering ahead. */
export const HowItWorksLink = ({ onPress }: { onPress: () => void }) => (
  <Pressable
    _pressed={{ opacity: 0.6 }}
    alignSelf="center"
    justifyContent="center"
    minHeight="44px"
    onPress={() => onPress()}
    px={3}
    role="button"
  >
    <Text color="howItWorksText" fontSize={14} underline>
      {t("label.rc.trigger_pre_order_dine_in_instruction", "How it works?")}
    </Text>
  </Pressable>
);
