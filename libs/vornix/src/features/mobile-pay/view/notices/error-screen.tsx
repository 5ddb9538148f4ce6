import { Box } from "vornix/ui/elements/box";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useInsets } from "vornix/ui/overlay/use-insets";
import { BrandImage } from "vornix/widgets/brand/brand-image";
import { FullBottomButton } from "vornix/widgets/small/full-bottom-button";

interface ErrorScreenProps {
  imageName: string;
  ErrorData: { header: string; subHeader: string; errorBody: string };
  errorCode: string;
  buttonData: { label: string; buttonAction: () => void };
}

/** Shows why a table's check can't be paid yet. */
export const ErrorScreen = (props: ErrorScreenProps) => {
  const { imageName, ErrorData, errorCode, buttonData } = props;
  return (
    <Box bg="mobilePayBgColor" flex={1}>
      <ScrollView flex={1}>
        <VStack alignItems="center" px={6} py={8} space={3}>
          <BrandImage
            alt=""
            fileName={imageName}
            height="220px"
            mb={3}
            resizeMode="contain"
            width="220px"
          />
          <Text color="role.heading" fontSize={24} fontWeight={500} role="heading" variant="title">
            {ErrorData.header}
          </Text>
          <Text
            color="role.heading"
            fontSize={18}
            fontWeight={500}
            lineHeight={24}
            textAlign="center"
          >
            {ErrorData.subHeader}
          </Text>
          <Text color="role.body" fontSize={16} lineHeight={23} textAlign="center">
            {ErrorData.errorBody}
          </Text>
          {errorCode ? (
            <Text color="role.muted" fontSize={12} mt={2}>
              {errorCode}
            </Text>
          ) : null}
        </VStack>
      </ScrollView>
      <Box pb={`${useInsets().bottom || 10}px`}>
        <FullBottomButton
          buttonAction={buttonData.buttonAction}
          buttonLabel={buttonData.label.toUpperCase()}
          fontSize={18}
        />
      </Box>
    </Box>
  );
};
