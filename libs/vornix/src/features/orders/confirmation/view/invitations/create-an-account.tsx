import { t } from "vornix/foundation/texts";
import { Text } from "vornix/ui/elements/text";
import { CardLayout } from "../card-layout";
import { CardButton } from "./card-button";

interface CreateAnAccountProps {
  createAccountAction: () => void;
  /** The guest has ordered ahead for a table. */
  dineInOrder?: unknown;
}

export const CreateAnAccount = ({ createAccountAction, dineInOrder }: CreateAnAccountProps) => (
  <CardLayout p={4} space={4}>
    <Text role="heading" variant="confirmationAccountHeader">
      {t(dineInOrder ? "text.dinein.orderconf.createac.msg" : "text.orderconf.createac.msg")}
    </Text>
    <CardButton buttonAction={createAccountAction} buttonTitle={t("orderconf-createac-lbl")} />
  </CardLayout>
);
