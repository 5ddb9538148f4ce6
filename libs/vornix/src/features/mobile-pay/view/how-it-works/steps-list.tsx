import type { IconName } from "vornix/assets/icon-names";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Center } from "vornix/ui/elements/center";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { OrDivider } from "vornix/widgets/small/or-divider";

interface Step {
  title: string;
  iconName: IconName;
  description: string;
  /** An alternative to this step. */
  option?: Omit<Step, "option">;
}

const stepsFor = (brandName: string): Step[] => [
  {
    title: t("mobilePay.step1.title", "Scan"),
    iconName: "how-mobile-pay-scan-icon",
    description: t(
      "mobilePay.step1.description",
      "Using your phone’s camera, scan the QR code near the bottom of your printed check. This will open a payment screen.",
    ),
    option: {
      title: t("mobilePay.step1.optionalInfo.title", "Enter code manually"),
      iconName: "how-mobile-pay-manual-icon",
      description: t(
        "mobilePay.step1.optionalInfo.description",
        "Enter the payment code listed at the bottom of your check.",
      ),
    },
  },
  {
    title: t("mobilePay.step2.title", "Pay"),
    iconName: "how-mobile-pay-pay-icon",
    description: t(
      "mobilePay.step2.description",
      `Enter your credit card or gift card information, or log in to your ${brandName} Account to pay using your saved payments.`,
      [brandName],
    ),
  },
  {
    title: t("mobilePay.step3.title", "Be On Your Way"),
    iconName: "how-mobile-pay-on-way-icon",
    description: t(
      "mobilePay.step3.description",
      "Your server will automatically be notified. If logged in or requested, you’ll receive an email with your itemized check & payment details.",
    ),
  },
];

export function StepsList({ brandName }: { brandName: string }) {
  const steps = stepsFor(brandName);
  return (
    <>
      <SummaryHeader steps={steps} />
      {steps.map((step, index) => (
        <StepsListItem i={index} key={step.iconName} step={step} />
      ))}
    </>
  );
}

const SummaryHeader = ({ steps }: { steps: Step[] }) => (
  <VStack bg="mobilePayWorksListItemBgColor" px={4} py={5} space={4}>
    <Text color="mobilePayWorksHeaderTextColor" fontSize={14} lineHeight={20}>
      Mobile Pay is a quick and contactless way for you to pay from your phone, whenever you’re
      ready. Please follow the below steps to settle your check and be on your way:
    </Text>
    <HStack flexWrap="wrap" justifyContent="space-between" space={2}>
      {steps.map(({ title }, index) => (
        <HStack alignItems="center" key={title} space={2}>
          <Center bg="secondary.300" boxSize="22px" rounded="full">
            <Text color="mobilePayWhiteTextColor" fontSize={12} fontWeight={600}>
              {index + 1}
            </Text>
          </Center>
          <Text color="mobilePayWorksHeaderTextColor" fontSize={14} fontWeight={500}>
            {title}
          </Text>
        </HStack>
      ))}
    </HStack>
  </VStack>
);

const StepsListItem = ({ step, i }: { step: Step; i: number }) => (
  <Box bg={i % 2 ? "mobilePayWorksListItemBgColor" : undefined} px={4} py={5}>
    <StepRow {...step} title={`${i + 1}. ${step.title}`} titleSize={18} />
    {step.option && (
      <>
        <OrDivider inHowMobilePay />
        <StepRow {...step.option} titleSize={14} />
      </>
    )}
  </Box>
);

const StepRow = ({ title, iconName, description, titleSize }: Step & { titleSize: number }) => (
  <HStack space={4}>
    <BrandIcon height={50} iconName={iconName} width={50} />
    <VStack flex={1} space={1}>
      <Text
        color="mobilePayWorksItemTitleColor"
        fontSize={titleSize}
        fontWeight={500}
        role="heading"
      >
        {title}
      </Text>
      <Text color="themeGrey" fontSize={14} lineHeight={20}>
        {description}
      </Text>
    </VStack>
  </HStack>
);
