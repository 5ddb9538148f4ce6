/*
 * Lays out the help page, a heading above a row or column of cards, for two situations. `Help`
 * passes the store, whose flags can still change, while `HelpShell` computes the same flags from
 * attributes given as a prop. Both render through `HelpOutline`, so the layout stays the same when
 * one replaces the other.
 */
import type { AppAttributes } from "vornix/api/types/app-attributes";
import { DesignToken } from "vornix/widgets/kv/design-token";
import { KVBackgroundContainer } from "vornix/widgets/kv/kv-background-container";
import { KVContainer } from "vornix/widgets/kv/kv-container";
import { KVText } from "vornix/widgets/kv/kv-text";
import { HelpCards, type HelpCardsProps } from "./help-cards";
import { useHelpPage } from "./use-help-page";

export const Help = () => <HelpOutline sections={useHelpPage("help")} />;

/** The help page before the stores have loaded. */
export function HelpShell({ attributes }: { attributes?: Partial<AppAttributes> | null }) {
  // Follows the same rule as the store's own flags: only "true" in upper or lower case counts. If
  // the two differed, cards would appear or vanish once the store takes over.
  const isOn = (setting: string) => attributes?.configs?.[setting]?.toLowerCase() === "true";
  const sections = {
    isContactusEnable: isOn("contactusEnableContactus"),
    isFaqsEnable: isOn("contactusEnableFaq"),
    isTeamMembersEnable: isOn("contactusEnableTeamMembers"),
  };
  return <HelpOutline sections={sections} />;
}

function HelpOutline({ sections }: HelpCardsProps) {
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
        <HelpCards sections={sections} />
      </KVContainer>
    </KVBackgroundContainer>
  );
}
