import { DesignToken } from "vornix/widgets/kv/design-token";
import { KVBackgroundContainer } from "vornix/widgets/kv/kv-background-container";
import { KVContainer } from "vornix/widgets/kv/kv-container";
import { KVText } from "vornix/widgets/kv/kv-text";
import { HelpCards } from "./help-cards";
import { useHelpPage } from "./use-help-page";

/** Where guests begin who need help. */
export function Help() {
  const store = useHelpPage("help");
  return (
    <KVBackgroundContainer
      color={DesignToken.color.WhiteFill}
      halign="center"
      px={5}
      py={{ base: 8, lg: 16 }}
    >
      <KVText.Heading1
        i18nKey="title.contactus_label_messages.help_you_text"
        mb={{ base: 6, lg: 10 }}
        textAlign="center"
      >
        How can we help you?
      </KVText.Heading1>
      <KVContainer
        direction={{ base: "vertical", lg: "horizontal" }}
        halign="center"
        maxW="100%"
        space={{ base: 5, lg: 8 }}
        valign="stretch"
      >
        <HelpCards store={store} />
      </KVContainer>
    </KVBackgroundContainer>
  );
}
