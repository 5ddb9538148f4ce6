import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { ActiveInputField } from "vornix/core/account/active-input-field";
import type { RouteParams } from "vornix/core/platform-util";
import { useStore } from "vornix/core/use-store";
import { BrandFooter } from "vornix/features/footer/brand-footer";
import { getMaskedDOB, getMaskedEmail, getMaskedMobileNumber } from "vornix/foundation/masking";
import { normalizePhoneNumber } from "vornix/foundation/phone";
import { t } from "vornix/foundation/texts";
import { Pressable } from "vornix/ui/elements/pressable";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { extraTouchArea } from "vornix/widgets/layout/touch-area";
import { CardLayout } from "vornix/widgets/small/card-layout";
import { cardShadow } from "../card-shadow";
import { termsPage } from "../legal-pages";
import { PageLink } from "../page-link";
import { FieldName, ProfileField } from "./profile-field";
import { ProfilePicture } from "./profile-picture";

const { FIRST_NAME, LAST_NAME, MOBILE_NUMBER, EMAIL, DOB } = ActiveInputField;

export const EditProfileInfo = observer(function EditProfileInfo() {
  const { userProfileModel: model } = useStore().user;
  const isNarrow = useIsNarrow();
  useEffect(() => () => model.setIsEditingProfile(false), [model]);
  return (
    <>
      <ScrollView
        bg="myAccountScreenBackroundColor"
        contentContainerStyle={{ gap: 12, paddingVertical: 16 }}
        flex={1}
        showsVerticalScrollIndicator={false}
      >
        <InfoCard />
        <InfoList />
      </ScrollView>
      {isNarrow && <BrandFooter />}
    </>
  );
});

/**
 * Returns a function that opens a field's form. The app has a screen for each form. Web pages open
 * the forms by flags in the profile model.
 */
function useEdit() {
  const { platformUtil, user } = useStore();
  const isPhoneApp = useIsPhoneApp();
  const { userProfileModel: model } = user;
  return (field: ActiveInputField, form: string, params?: RouteParams) => {
    model.setActiveInputField(field);
    if (isPhoneApp) platformUtil.navigateToRoute(form, params);
    else model.setModalProgress({ isEditing: true, isConfirming: false, isCompleted: false });
  };
}

const InfoCard = observer(function InfoCard() {
  const { userProfile } = useStore().user;
  const edit = useEdit();
  const isNarrow = useIsNarrow();
  const { firstName, lastName, defaultPhone, dobDay, dobMonth, dobYear } = userProfile ?? {};
  const phone = normalizePhoneNumber(defaultPhone?.phoneNumber ?? "", "");
  const birthday = dobDay ? getMaskedDOB([dobDay, dobMonth, dobYear].join("/")) : null;
  return (
    <CardLayout style={cardShadow} mx={4} p={5} space={5}>
      {!isNarrow && (
        <VStack>
          <Text aria-level={2} role="heading" variant="myAccount_profileInfo_infoCard_title">
            {t("text.myaccount.profileInfo.title", "Profile Information")}
          </Text>
          <Text variant="myAccount_profileInfo_infoCard_subtext">
            {t("text.myaccount.profileInfo.subtext", "View or edit your profile information")}
          </Text>
        </VStack>
      )}
      <ProfilePicture />
      <ProfileField
        isRequired
        label="First Name"
        onPress={() => edit(FIRST_NAME, "ChangeFirstName")}
        value={firstName}
      />
      <ProfileField
        isRequired
        label="Last Name"
        onPress={() => edit(LAST_NAME, "ChangeLastName")}
        value={lastName}
      />
      <ProfileField
        isRequired
        label="Mobile Number"
        onPress={() => edit(MOBILE_NUMBER, "ChangeMobileNumber")}
        value={getMaskedMobileNumber(phone)}
      />
      <ProfileField
        icon="calendar"
        label="Birthday"
        // A birthday can be added, but not changed.
        onPress={birthday ? undefined : () => edit(DOB, "ChangeBirthday")}
        value={birthday ?? "Add your birthday"}
      />
      <HStack flexWrap="wrap">
        <Text variant="myAccount_profileInfo_infoCard_terms">
          {"Your information stays between us. See our "}
        </Text>
        <PageLink
          address={termsPage}
          text="Terms and Conditions"
          variant="myAccount_profileInfo_infoCard_terms2"
        />
      </HStack>
    </CardLayout>
  );
});

const heading = [{ name: "heading", value: "Edit Email Address" }];

const InfoList = observer(function InfoList() {
  const { userProfile } = useStore().user;
  const edit = useEdit();
  return (
    <CardLayout alignItems="center" style={cardShadow} direction="row" mx={4} p={5} space={3}>
      <VStack flex={1}>
        <FieldName isRequired label="Email" variant="myAccount_profileInfo_infoList_emailLabel" />
        <Text noOfLines={1} variant="myAccount_profileInfo_infoList_maskedEmail">
          {getMaskedEmail(userProfile?.login)}
        </Text>
      </VStack>
      <Pressable
        accessibilityLabel="Change email"
        accessibilityRole="button"
        onPress={() => edit(EMAIL, "EditEmail", heading)}
        {...extraTouchArea(14)}
      >
        <Text variant="myAccount_profileInfo_infoList_emailChange">{"Change"}</Text>
      </Pressable>
    </CardLayout>
  );
});
