import { t } from "vornix/foundation/texts";
import { CardLayout } from "../card-layout";
import { CardTitle } from "../card-title";
import { CardButton } from "./card-button";

interface CreateAnAccountProps {
  createAccountAction: () => void;
  /** Set for dine-in orders. */
  dineInOrder?: unknown;
}

export const CreateAnAccount = ({ createAccountAction, dineInOrder }: CreateAnAccountProps) => (
  <CardLayout p={4} space={4}>
    <CardTitle variant="confirmationAccountHeader">
      {t(dineInOrder ? "text.dinein.orderconf.createac.msg" : "text.orderconf.createac.msg")}
    </CardTitle>
    <CardButton buttonAction={createAccountAction} buttonTitle={t("orderconf-createac-lbl")} />
  </CardLayout>
);
