import { Children, cloneElement, isValidElement, type ReactNode } from "react";
import { VStack } from "vornix/ui/elements/stack";
import { useFormInteractionAnalytics } from "../../hooks/use-form-interaction-analytics";
import type { KVFormModel } from "../form-model";
import type { FieldProps } from "./use-bound-field";

interface KVFormProps {
  model: KVFormModel;
  /** The form's name in analytics. */
  name: string;
  children?: ReactNode;
}

type Binding = Required<Pick<FieldProps, "model" | "dispatchFormStart">>;

/**
 * Passes the model to the fields among the children. Containers with a single child aren't
 * searched, so a field in such a container needs its own `model` prop.
 */
function bind(children: ReactNode, binding: Binding): ReactNode {
  return Children.map(children, (child) => {
    if (!isValidElement<Partial<FieldProps> & { children?: ReactNode }>(child)) return child;
    const { keyName, children: inner } = child.props;
    if (Array.isArray(inner)) return cloneElement(child, {}, bind(inner, binding));
    return keyName && !inner ? cloneElement(child, binding) : child;
  });
}

export function Form({ model, name, children }: KVFormProps) {
  const dispatchFormStart = useFormInteractionAnalytics({ formType: name });
  return <VStack>{bind(children, { model, dispatchFormStart })}</VStack>;
}

export const Section = ({ children }: { children?: ReactNode }) => (
  <VStack space={6}>{children}</VStack>
);

export const Body = ({ children }: { children?: ReactNode }) => (
  <VStack my={8} space={{ base: 10, lg: 0 }}>
    {children}
  </VStack>
);
