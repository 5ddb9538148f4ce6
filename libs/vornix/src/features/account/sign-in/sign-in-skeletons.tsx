import type { ReactNode } from "react";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Line } from "vornix/widgets/skeletons/line";
import { Skeleton } from "vornix/widgets/small/skeleton";

/* The placeholders of two login screens, shown while their code loads. */

const Page = ({ children }: { children: ReactNode }) => (
  <VStack bg="createAccountBackgroundColor" flex={1} px={5} py={8} space={8}>
    <Line alignSelf="center" height={6} width="50%" />
    {children}
  </VStack>
);

const Field = ({ hasButton = false }: { hasButton?: boolean }) => (
  <VStack space={3}>
    <HStack justifyContent="space-between">
      <Line width="35%" />
      {hasButton && <Line width={5} />}
    </HStack>
    <Line height="1px" width="100%" />
  </VStack>
);

const Marks = ({ count }: { count: number }) => (
  <HStack justifyContent="space-between">
    {Array.from({ length: count }, (_, mark) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: they never change
      <Line key={mark} width={12} />
    ))}
  </HStack>
);

export const CreateAccountSkeleton = () => (
  <Page>
    <HStack justifyContent="center" space={6}>
      <Skeleton boxSize="44px" rounded="sm" />
      <Skeleton boxSize="44px" rounded="sm" />
      <Skeleton boxSize="44px" rounded="sm" />
    </HStack>
    <Field />
    <Field />
    <Field />
    <Field hasButton />
    <Marks count={5} />
    <Field />
    <Field />
  </Page>
);

export const ForgotPasswordSkeleton = () => (
  <Page>
    <Field hasButton />
    <Skeleton height={12} rounded="sm" width="100%" />
  </Page>
);
