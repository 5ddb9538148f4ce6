import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import type { StyleRecord } from "vornix/ui/style/style-types";
import { privacyPage, termsPage } from "./legal-pages";
import { PageLink } from "./page-link";

const plain = { variant: "passwordFooter_passiveText" } as const;
const link = { variant: "passwordFooter_activeText" } as const;

/** Links to the terms and the privacy policy, for the account's forms. */
export const PasswordFooterText = ({ containerStyles }: { containerStyles?: StyleRecord }) => (
  <VStack {...containerStyles} variant="terms_conditions_container">
    <HStack flexWrap="wrap" justifyContent="center">
      <Text {...plain}>{"Updating this information, you agree to the "}</Text>
      <HStack>
        <PageLink address={termsPage} text="Terms and Conditions" {...link} />
        <Text {...plain}>.</Text>
      </HStack>
    </HStack>
    <HStack flexWrap="wrap" justifyContent="center">
      <Text {...plain}>{"Check our "}</Text>
      <PageLink address={privacyPage} text="Privacy Policy" {...link} />
      <Text {...plain}>{" for more info."}</Text>
    </HStack>
  </VStack>
);
