import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { useStore } from "vornix/core/use-store";
import { t } from "vornix/foundation/texts";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { Checkbox } from "vornix/ui/form/checkbox";
import { Input } from "vornix/ui/form/input";
import { useOffersText } from "vornix/widgets/inputs/special-offers-choice";
import { extraTouchArea } from "vornix/widgets/layout/touch-area";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { CardLayout } from "../card-layout";
import { CardTitle } from "../card-title";
import { CardButton } from "./card-button";
import { type SisterClub, SisterClubs } from "./sister-clubs";
import { type ClubChoice, useClubChoice } from "./use-club-choice";

interface JoinEClubProps {
  /** The e-mail address to subscribe, unless the guest changes it. */
  customerEmail?: string;
  subscribeAction?: (email: string, clubs: string[]) => void;
  /** The clubs of the group's other brands. */
  secondarySources?: SisterClub[];
  currentConceptCode?: string;
  hideRestOfTheBrands?: boolean;
  /** An external page for joining. The button opens it instead of calling `subscribeAction`. */
  eclubExternalURL?: string;
  /** Renders only the checkboxes, for the sign-up form. */
  isCreateAccountFlow?: boolean;
}

/** Lets the guest subscribe to the e-mail offers of the brand and its sister brands. */
export const JoinEClub = (props: JoinEClubProps) =>
  props.isCreateAccountFlow ? <ClubsOfNewAccount {...props} /> : <ClubCard {...props} />;

function ClubsOfNewAccount({ secondarySources = [], ...props }: JoinEClubProps) {
  const { signUpModel } = useStore().user;
  const choice = useClubChoice(props.currentConceptCode);
  const { clubs, isWanted } = choice;
  useEffect(() => {
    signUpModel.eClubSubscriptions = clubs;
  }, [signUpModel, clubs]);
  if (secondarySources.length === 0) return null;
  return (
    <VStack space={4}>
      <OptIn choice={choice} hasCheckbox />
      {isWanted && !props.hideRestOfTheBrands && (
        <SisterClubs choice={choice} isInForm sources={secondarySources} />
      )}
    </VStack>
  );
}

const ClubCard = observer(function ClubCard(props: JoinEClubProps) {
  const { customerEmail = "", secondarySources = [], eclubExternalURL } = props;
  const { platformUtil, user } = useStore();
  const { loginModal } = user;
  const choice = useClubChoice(props.currentConceptCode);
  const { isWanted, clubs } = choice;
  const [email, setEmail] = useState(customerEmail);
  useEffect(() => setEmail(customerEmail), [customerEmail]);
  // The login form's model validates the address.
  useEffect(() => {
    loginModal.email = email;
  }, [loginModal, email]);

  const hasClubs = secondarySources.length > 0;
  const canJoin = isWanted && email !== "" && !loginModal.errors.email;
  return (
    <CardLayout p={4} space={4}>
      <CardTitle variant="confirmationEclubHeader">{t("text.orderconf.elcub.title.msg")}</CardTitle>
      {hasClubs && <EmailRow email={email} setEmail={setEmail} />}
      <OptIn choice={choice} hasCheckbox={hasClubs} />
      {isWanted && hasClubs && !props.hideRestOfTheBrands && (
        <SisterClubs choice={choice} sources={secondarySources} />
      )}
      <CardButton
        buttonAction={() => {
          if (eclubExternalURL) platformUtil.openNewUrlTab(eclubExternalURL);
          else props.subscribeAction?.(email, clubs);
        }}
        buttonTitle={t("orderconf-subscribe-lbl")}
        isDisabled={!eclubExternalURL && !canJoin}
      />
    </CardLayout>
  );
});

const OptIn = observer(function OptIn(props: { choice: ClubChoice; hasCheckbox: boolean }) {
  const { choice, hasCheckbox } = props;
  const text = useOffersText();
  if (!hasCheckbox) return <Text variant="confirmationEclubCheckboxText">{text}</Text>;
  return (
    <Checkbox
      alignItems="flex-start"
      isChecked={choice.isWanted}
      onChange={choice.want}
      value="offers"
    >
      <Text flexShrink={1} variant="confirmationEclubCheckboxText">
        {text}
      </Text>
    </Checkbox>
  );
});

interface EmailRowProps {
  email: string;
  setEmail: (email: string) => void;
}

function EmailRow({ email, setEmail }: EmailRowProps) {
  const [isEditing, setIsEditing] = useState(false);
  if (isEditing) {
    const name = t("orderconf-email-lbl");
    return (
      <Input
        accessibilityLabel={name}
        autoCapitalize="none"
        autoCorrect={false}
        autoFocus
        keyboardType="email-address"
        onBlur={() => setIsEditing(false)}
        onChangeText={setEmail}
        placeholder={name}
        value={email}
        variant="underlined"
      />
    );
  }
  return (
    <HStack
      alignContent="center"
      alignItems="center"
      flexWrap="wrap"
      justifyContent="space-between"
      // As high as the input, so that the button below doesn't move while it is being pressed.
      minH="44px"
    >
      <Text flexShrink={1} mr={3} variant="confirmationEclubEmail">
        {email}
      </Text>
      <TrackComp dataLinkInfo="order confirmation|change email">
        <Pressable
          accessibilityRole="button"
          onPress={() => setIsEditing(true)}
          {...extraTouchArea(12)}
        >
          <Text variant="confirmationEclubChangeEmail">
            {t("text.orderconf.elcub.emailCng.label")}
          </Text>
        </Pressable>
      </TrackComp>
    </HStack>
  );
}
