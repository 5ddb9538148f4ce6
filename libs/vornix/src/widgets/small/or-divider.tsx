import { Divider } from "vornix/ui/elements/divider";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";

export function OrDivider({ inHowMobilePay = false }: { inHowMobilePay?: boolean }) {
  const line = <Divider bg="mobilePayDividerColor" width="30%" />;
  return (
    <HStack
      _android={{ mb: 2, mt: 30 }}
      alignItems="center"
      justifyContent="center"
      mb={inHowMobilePay ? 18 : 4}
      mt={inHowMobilePay ? 18 : 47}
    >
      {line}
      <Text color="mobilePayDividerTextColor" fontSize={18} fontWeight={300} mx={15}>
        or
      </Text>
      {line}
    </HStack>
  );
}
